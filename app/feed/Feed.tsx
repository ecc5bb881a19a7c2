import { useImperativeHandle, useRef, type Ref } from 'react';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef, ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { postViewTracker } from '@/components/lists/postViewTracker';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { keyOf } from '@/core/collections';
import { boundaryNames } from '@/core/vocabulary/interface';
import type { QueryDescriptor } from '@/store/requests/apiQuery';

import { FeedItem, type FeedItemProps } from './FeedItem';

export type FeedRef = Pick<InfiniteScrollRef, 'scrollToIndex' | 'scrollToOffset'> & {
  /** Loads the feed anew. */
  refreshFeed: () => void;
};

/** Whatever a feed needs not decide itself, its screen may. */
type ListProps = Omit<
  InfiniteScrollProps<ListItemProps>,
  'ref' | 'apiQuery' | 'customFetchAction' | 'ListItemComponent' | 'listItemProps'
>;

type Props = ListProps &
  Omit<FeedItemProps, 'feedPath' | 'refreshFeed' | 'onInitialEntryLayout'> & {
    ref?: Ref<FeedRef>;
    apiQuery: QueryDescriptor;
    /** Off where the screen shows the failure of the feed itself. */
    showErrorPageOnFail?: boolean;
  };

/** A post that is pinned at the top and the same post in its own place are two rows. */
export const feedKey = (entry: unknown, index: number) =>
  `${index === 0 ? 'possiblyPinned-' : ''}${String(keyOf(entry))}`;

const onePinnedCopy = { removeDuplicatePinnedPosts: true };

/** Posts, prompts and suggestions, in the order of the server. */
export function Feed({
  ref,
  showErrorPageOnFail = true,
  screenContextType,
  screenContextId,
  scrollToFeedTop,
  initialScrollToId,
  activeHomeTab,
  originType,
  ...listProps
}: Props) {
  const list = useRef<InfiniteScrollRef>(null);
  const refreshFeed = () => void list.current?.fetchTop();
  useImperativeHandle(ref, () => ({
    scrollToIndex: place => list.current?.scrollToIndex(place),
    scrollToOffset: place => list.current?.scrollToOffset(place),
    refreshFeed,
  }));

  // Whatever changes the entry's height later must not throw the reader back to it.
  const hasShownInitialEntry = useRef(false);
  const showInitialEntry = () => {
    if (hasShownInitialEntry.current) return;
    hasShownInitialEntry.current = true;
    scrollToFeedTop?.();
  };

  const entries = (
    <InfiniteScroll
      ref={list}
      ListItemComponent={FeedItem}
      listItemProps={{
        feedPath: listProps.reducerStatePath,
        screenContextType,
        screenContextId,
        scrollToFeedTop,
        initialScrollToId,
        onInitialEntryLayout: showInitialEntry,
        activeHomeTab,
        refreshFeed,
        originType,
      }}
      normalizedSchema="FEED"
      keyExtractor={feedKey}
      ListLoadingComponent={<EntitiesLoadingState />}
      viewabilityConfig={postViewTracker.postViewabilityConfig}
      onViewableItemsChanged={postViewTracker.handleFeedViewableItemsChange}
      options={onePinnedCopy}
      {...listProps}
    />
  );
  return showErrorPageOnFail ? (
    <ScreenErrorBoundary boundaryName={boundaryNames.FEED}>{entries}</ScreenErrorBoundary>
  ) : (
    entries
  );
}
