import type { CommentThread } from '@/core/records/comment';
import type { ReviewRecord } from '@/core/records/community';

import type { StoreAction } from '../actionTypes';
import { apiCommand } from '../requests/apiCommand';
import type { AppThunk } from '../thunk';
import { getPage } from './pageActions';

type PageId = { pageId: string };
type ReviewId = PageId & { reviewId: string };

/** The review editor has sent the review already. */
export const createReview = (created: PageId & { payload: ReviewRecord }): StoreAction => ({
  type: 'PAGES/CREATE_REVIEW',
  payload: created,
});

/**
 * Changes a review in the store and the rating of its page. How a review that isn't loaded was rated before is known
 * to the server only, so then the page is loaded anew.
 */
const changeReview =
  (action: StoreAction, { pageId, reviewId }: ReviewId): AppThunk =>
  (dispatch, getState) => {
    const isLoaded = getState().pages.reviews[pageId]?.data?.some(({ id }) => id === reviewId);
    dispatch(action);
    // A failure is reported already, and the page goes on showing what it did.
    if (!isLoaded) dispatch(getPage({ pageId, resetData: false })).catch(() => {});
  };

/** As `createReview`. */
export const editReview = (edited: ReviewId & { payload: Partial<ReviewRecord> }) =>
  changeReview({ type: 'PAGES/EDIT_REVIEW', payload: edited }, edited);

export const deleteReview =
  ({ pageId, reviewId }: ReviewId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('reviews.delete', { reviewId }));
    dispatch(changeReview({ type: 'PAGES/DELETE_REVIEW', payload: { pageId, reviewId } }, { pageId, reviewId }));
  };

export const setLoadedReviewComments = (loaded: ReviewId & { comments?: CommentThread[] }): StoreAction => ({
  type: 'PAGES/REVIEW_COMMENTS_LOADED',
  payload: loaded,
});
