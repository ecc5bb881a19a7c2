import { View } from 'react-native';

import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
import type { SolutionRecord } from '@/core/records/schemes';
import { feedEventTypes, postTypes } from '@/core/vocabulary/content';
import { suggestedItemTypes, type SuggestedItemType } from '@/core/vocabulary/suggestions';
import type { ScreenContext } from '@/posts/cardProps';
import { IntroductionPost } from '@/posts/introduction/IntroductionPost';
import { Post } from '@/posts/Post';
import { useAppSelector } from '@/store/hooks';
import { getSlot, type SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import { ActivationCtaPost } from './activation/ActivationCtaPost';
import { SolutionSectionContainer } from './solutions/SolutionSectionContainer';
import { SuggestedItems } from './suggestedItems/SuggestedItems';

const { SUGGESTED_SOLUTIONS } = suggestedItemTypes;

type SolutionsEntry = { id: string; eventType: typeof SUGGESTED_SOLUTIONS; sectionData: SolutionRecord };

type CarouselEntry = {
  id: string;
  eventType: Exclude<SuggestedItemType, typeof SUGGESTED_SOLUTIONS>;
  title?: string;
  postType?: string;
  postSubType?: string;
  tags?: string;
  theme?: string;
  activationId?: string;
  onlyFeatured?: boolean;
  itemsToShow?: number;
};

/** What the server mixes in a feed. */
export type FeedEntry =
  | (PostRecord & { eventType: typeof feedEventTypes.POST })
  | (ActivationRecord & { eventType: typeof feedEventTypes.ACTIVATION | typeof feedEventTypes.ACTION_ACTIVATION })
  | SolutionsEntry
  | CarouselEntry;

export type FeedItemProps = ScreenContext & {
  /** Where the feed is kept, which knows what is pinned at its top. */
  feedPath: SlotPath<Pick<InfiniteScrollSlot, 'pinnedOnTop'>>;
  activeHomeTab?: string;
  originType?: string;
  /** After something that changes the feed, such as pinning. */
  refreshFeed?: () => void;
  scrollToFeedTop?: () => void;
  /** The entry for which the screen was opened; it tells whenever it has been laid out. */
  initialScrollToId?: string;
  onInitialEntryLayout?: () => void;
};

/** One entry of a feed, as the card of its kind. */
export function FeedItem({
  data,
  feedPath,
  initialScrollToId,
  onInitialEntryLayout,
  ...place
}: ListItemProps & FeedItemProps) {
  const entry = useDenormalizedData<FeedEntry>(data);
  const isPinned = useAppSelector(state => Boolean(getSlot(state, feedPath)?.pinnedOnTop?.includes(data)));
  const isHidden = useAppSelector(({ auth }) => isPinned && auth.hiddenPinnedItems.includes(data));
  if (isHidden) return null;

  const card = <Card entry={entry} isPinned={isPinned} {...place} />;
  return entry.id === initialScrollToId ? <View onLayout={onInitialEntryLayout}>{card}</View> : card;
}

/** Any other kind of entry may come from a newer server. */
const carouselTypes: readonly string[] = Object.values(suggestedItemTypes);

type CardProps = Omit<FeedItemProps, 'feedPath' | 'initialScrollToId' | 'onInitialEntryLayout'> & {
  entry: FeedEntry;
  /** At the top of this feed. */
  isPinned: boolean;
};

function Card({ entry, isPinned, ...place }: CardProps) {
  const { originType, screenContextType, screenContextId, scrollToFeedTop, activeHomeTab, refreshFeed } = place;
  const context = { originType, screenContextType, screenContextId };
  switch (entry.eventType) {
    case feedEventTypes.POST: {
      const post = { ...entry, injectedPinnedPost: isPinned };
      return post.payload?.postType === postTypes.INTRODUCTION ? (
        <IntroductionPost data={post} />
      ) : (
        <Post data={post} {...context} activeHomeTab={activeHomeTab} refreshFeed={refreshFeed} testID="feedItemView" />
      );
    }
    case feedEventTypes.ACTIVATION:
    case feedEventTypes.ACTION_ACTIVATION:
      return <ActivationCtaPost isFeedPost data={entry} {...context} scrollToFeedTop={scrollToFeedTop} />;
    case SUGGESTED_SOLUTIONS:
      return (
        <SolutionSectionContainer {...entry.sectionData} horizontalMargin={10} titleSize={22} style={solutionsStyle} />
      );
    default:
      return carouselTypes.includes(entry.eventType) ? (
        <SuggestedItems
          id={entry.id}
          type={entry.eventType}
          title={entry.title}
          postType={entry.postType}
          postSubType={entry.postSubType}
          tags={entry.tags}
          theme={entry.theme}
          activationId={entry.activationId}
          onlyFeatured={entry.onlyFeatured}
          numOfItemsToShow={entry.itemsToShow}
          originType={originType}
        />
      ) : null;
  }
}

const solutionsStyle = { marginTop: 24, marginBottom: 0 };
