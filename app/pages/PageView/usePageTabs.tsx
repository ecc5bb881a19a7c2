import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import type { PageRecord } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';
import type { FeedTab } from '@/feed/FeedWithSubheader';
import { getEntityFeedInfiniteScrollProps } from '@/feed/getEntityFeedInfiniteScrollProps';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { getSlot, slotPath } from '@/store/slots/paths';

import { FeedPlaceholderOwner, FeedPlaceholderVisitor } from './FeedPlaceholders';
import { useOwnRating } from './useOwnRating';
import { OwnNonTextReview } from '../reviews/OwnNonTextReview';
import { ReviewItem } from '../reviews/ReviewItem';
import { ReviewsTabHeader } from '../reviews/ReviewsTabHeader';

type Options = {
  isScrollToReview?: boolean;
  onInvite: () => void;
  onRate: (stars: number) => void;
  /** Loads the tab on show anew. */
  refresh: () => void;
};

/** What a page has published, and what members say of it. A page that nobody owns publishes nothing. */
export function usePageTabs(page: PageRecord, { isScrollToReview = false, onInvite, onRate, refresh }: Options) {
  const { id: pageId, owners = [], ownedByYou: isOwner = false } = page;
  const { t } = useTexts();
  const userId = useAppSelector(selectMemberId);
  const ownRating = useOwnRating(page);
  const feedList = getEntityFeedInfiniteScrollProps({ entityId: pageId });
  const reviewsPath = slotPath('pages', 'reviews', pageId);
  const hasNoPosts = useAppSelector(state => getSlot(state, feedList.reducerStatePath)?.data?.length === 0);
  const hasReviews = useAppSelector(state => Boolean(getSlot(state, reviewsPath)?.data));

  const feed: FeedTab = {
    ...feedList,
    name: t('page.view.sub_tab_1.header'),
    value: 'feed',
    normalizedSchema: 'FEED',
    ListEmptyComponent: isOwner ? <FeedPlaceholderOwner /> : <FeedPlaceholderVisitor onInvite={onInvite} />,
  };
  const reviews: FeedTab = {
    name: t('page.view.sub_tab_2.header'),
    value: 'reviews',
    apiQuery: { domain: 'reviews', key: 'getReviews', params: { pageId } },
    reducerStatePath: reviewsPath,
    normalizedSchema: 'MIXED_TYPE_ENTITIES',
    ListItemComponent: ReviewItem,
    listItemProps: { page, userId, isBelowOwnRating: Boolean(ownRating), onDelete: refresh },
    ListHeaderComponent: <ReviewsTabHeader page={page} onChangeRating={onRate} />,
    extraTopComponentIndependent: ownRating && <OwnNonTextReview data={ownRating} onChange={refresh} />,
    ListEmptyComponent: (
      <GenericListEmptyState type={entityTypes.PAGE} bodyText={t('page.view.sub_tab_2.empty_state')} />
    ),
  };
  const showsReviewsFirst = isScrollToReview || (!isOwner && hasNoPosts);
  return {
    tabs: owners.length > 0 ? [feed, reviews] : [reviews],
    initialTab: showsReviewsFirst ? reviews.value : undefined,
    hasReviews,
  };
}
