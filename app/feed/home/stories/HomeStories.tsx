import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import { shuffleStoriesWithSameRank } from '@/posts/stories/shuffleStories';
import { slotPath } from '@/store/slots/paths';

import { StoriesLoadingState } from './StoriesLoadingState';
import { StoryCard } from './StoryCard';

export type HomeStoriesRef = { refresh: () => void };

const query = { domain: 'stories', key: 'getStories' } as const;
const options = { responseMutator: shuffleStoriesWithSameRank };

/** What the community's editors want members to see first. */
export function HomeStories({ ref }: { ref?: Ref<HomeStoriesRef> }) {
  const list = useRef<InfiniteScrollRef>(null);
  useImperativeHandle(ref, () => ({ refresh: () => void list.current?.fetchTop() }));
  return (
    <InfiniteScroll
      horizontal
      ref={list}
      reducerStatePath={slotPath('stories')}
      apiQuery={query}
      options={options}
      ListItemComponent={StoryCard}
      ListLoadingComponent={<StoriesLoadingState />}
      ListFooterComponent={<View style={styles.end} />}
      contentContainerStyle={styles.row}
      testID="homeStories"
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 5 },
  end: { width: 5 },
});
