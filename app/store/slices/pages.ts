import type { ItemEntry } from '@/core/records/common';
import type { OpenedPage, PageRecord, ReviewRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { changeInSlots } from './copies/changeInSlots';
import { changesOfComments } from './copies/changesOfComments';
import { changesOfEntities } from './copies/changesOfEntities';
import { copiesIn } from './copies/copiesIn';
import { setInLists } from './copies/friendship';
import { insertFirst, removeFirst, removeFromLists } from './copies/listEdits';
import { recomputePageRating } from './pageRating';

type Pages = InfiniteScrollSlot<PageRecord>;

/** Posts that recommend a page stand among its reviews. */
type Reviews = InfiniteScrollSlot<ReviewRecord | (ItemEntry & { id?: undefined; rating?: undefined })>;

type Lists = {
  suggested: Pages;
  suggestedPages: Pages;
  suggestedPagesCarousel: Pages;
  experts: Pages;
  /** The signed-in member's own. */
  owned: Pages;
  followed?: Pages;
  /** Those that the member owns or follows. */
  myPages?: Pages;
  suggestedPagesTags: Partial<QuerySlot<string[]>>;
  /** By page, as is the next. */
  reviews: Record<string, Reviews>;
  /** Ids of comments in order, by the review that they are written under. */
  reviewsComments: Record<string, Record<string, string[]>>;
  deals: Record<string, InfiniteScrollSlot>;
  saversAndFollowers?: Record<string, InfiniteScrollSlot<MemberRecord>>;
};

/** `page` is null once it was deleted here. */
type KnownPage = Omit<OpenedPage, 'page'> & { page: PageRecord | null };

/** Pages have no table: lists hold them whole, and each opened page has a slot of its own under its id. */
export type PagesState = Lists & { [pageId: string]: Partial<QuerySlot<KnownPage>> };

const initialState: PagesState = {
  suggested: {},
  suggestedPages: {},
  suggestedPagesCarousel: {},
  experts: {},
  owned: {},
  suggestedPagesTags: {},
  reviews: {},
  reviewsComments: {},
  deals: {},
};

function changeCopiesOfPages<Kind>(state: PagesState, id: string, change: (copy: Kind) => void) {
  copiesIn<Kind>(state[id]?.data?.page, id).forEach(change);
  changeInSlots(state, id, change);
}

/** A copy of the page, wherever the member may have met it. */
const findPage = (state: PagesState, pageId: string) =>
  state[pageId]?.data?.page ??
  [state.suggestedPages, state.experts, state.suggested, state.suggestedPagesCarousel]
    .flatMap(({ data }) => data ?? [])
    .find(({ id }) => id === pageId);

/** What the member follows stands among the member's own pages. Unknown pages come with them when they load anew. */
function listFollowed(state: PagesState, { pageId, followed }: ActionPayloads['PAGES/LIST_FOLLOWED']) {
  const { myPages } = state;
  const page = findPage(state, pageId);
  if (!myPages?.data || page?.ownedByYou) return;
  removeFirst(myPages, pageId);
  if (followed && page) myPages.data.unshift(page);
  else if (followed) emptyLists(myPages);
}

const findReview = ({ reviews }: PagesState, pageId: string, reviewId: string) =>
  reviews[pageId]?.data?.find(({ id }) => id === reviewId);

/** Changes the ids of the comments under a review, and their number on its card, where these are loaded. */
function changeComments(
  { reviews, reviewsComments }: PagesState,
  reviewId: string,
  add: number,
  change: (ids: string[]) => string[],
) {
  for (const comments of Object.values(reviewsComments)) {
    if (comments[reviewId]) comments[reviewId] = change(comments[reviewId]);
  }
  for (const review of Object.values(reviews).flatMap(({ data }) => data ?? [])) {
    if (review.id === reviewId) review.commentsCount = Math.max(0, (review.commentsCount ?? 0) + add);
  }
}

export const pagesReducer = createReducer<PagesState>(initialState, {
  ...changesOfEntities<PagesState>(changeCopiesOfPages),
  ...changesOfComments<PagesState>(entityTypes.REVIEW, changeComments),

  'PAGES/DELETE_PAGE': (state, { pageId }) => {
    const { suggested, suggestedPages, experts, owned, followed, myPages } = state;
    removeFromLists({ suggested, suggestedPages, experts, owned, followed, myPages }, pageId);
    const opened = state[pageId]?.data;
    if (opened) opened.page = null;
  },
  'PAGES/LIST_FOLLOWED': listFollowed,
  'PAGES/RESET_OWN_PAGES': ({ owned, myPages }) => emptyLists({ owned, myPages }),
  'PAGES/RESET_SUGGESTED_PAGES': ({ suggestedPages, experts }) => emptyLists({ suggestedPages, experts }),

  'PAGES/CREATE_REVIEW': (state, { pageId, payload }) => {
    const page = state[pageId]?.data?.page;
    if (!page) return;
    const reviewsCount = (page.reviewsCount ?? 0) + 1;
    const rating = recomputePageRating({ page, rating: payload.rating, reviewsCount });
    Object.assign(page, { didRate: true, reviewsCount, rating });
  },
  // A review that isn't loaded leaves the rating as it is: how many stars it gave is unknown here.
  'PAGES/EDIT_REVIEW': (state, { pageId, reviewId, payload }) => {
    const page = state[pageId]?.data?.page;
    const review = findReview(state, pageId, reviewId);
    if (!page || !review) return;
    const { reviewsCount } = page;
    page.rating = recomputePageRating({ page, rating: payload.rating, prevRating: review.rating, reviewsCount });
    Object.assign(review, payload);
  },
  'PAGES/DELETE_REVIEW': (state, { pageId, reviewId }) => {
    const page = state[pageId]?.data?.page;
    if (!page) return;
    const reviewsCount = Math.max(0, (page.reviewsCount ?? 0) - 1);
    Object.assign(page, { didRate: false, reviewsCount });
    const review = findReview(state, pageId, reviewId);
    if (review) page.rating = recomputePageRating({ page, prevRating: review.rating, reviewsCount });
    removeFirst(state.reviews[pageId], reviewId);
  },
  ADD_POST: (state, { newPost }) => {
    const { postType, pageId } = newPost.payload ?? {};
    const deals = state.deals[String(pageId)];
    if (postType === postTypes.DEAL) insertFirst(deals, newPost.id);
    const reviews = state.reviews[String(pageId)];
    if (postType !== postTypes.RECOMMENDATION || !reviews) return;
    reviews.data = [{ entity: newPost, entityId: newPost.id, entityType: entityTypes.POST }, ...(reviews.data ?? [])];
  },
  DELETE_POST: ({ reviews, deals }, { postId }) => {
    removeFromLists(reviews, postId);
    removeFromLists(deals, postId);
  },

  UPDATE_FRIEND_STATUS: ({ saversAndFollowers }, payload) => setInLists(saversAndFollowers, payload),

  'PAGES/REVIEW_COMMENTS_LOADED': ({ reviewsComments }, { comments = [], reviewId, pageId }) => {
    reviewsComments[pageId] = { ...reviewsComments[pageId], [reviewId]: comments.map(({ id }) => id) };
  },
});
