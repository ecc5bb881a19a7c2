import { pick } from '@/core/collections';
import type { CommentThread } from '@/core/records/comment';
import type { ReviewRecord } from '@/core/records/community';

import type { StoreAction } from '../actionTypes';
import { apiCommand } from '../requests/apiCommand';
import { selectPage } from '../selectors/entities';
import type { AppThunk } from '../thunk';
import { getPage, patchPage } from './pageActions';

type PageId = { pageId: string };
type ReviewId = PageId & { reviewId: string };

/** The page has counted a review: its copies in lists and on cards follow. */
const spreadRating =
  (pageId: string): AppThunk =>
  (dispatch, getState) => {
    const page = selectPage(getState(), pageId);
    if (page) dispatch(patchPage({ pageId, patch: () => pick(page, ['didRate', 'rating', 'reviewsCount']) }));
  };

/** The review editor has sent the review already. */
export const createReview =
  (created: PageId & { payload: ReviewRecord }): AppThunk =>
  dispatch => {
    dispatch({ type: 'PAGES/CREATE_REVIEW', payload: created });
    dispatch(spreadRating(created.pageId));
  };

/**
 * Changes a review in the store and the rating of its page. How a review that isn't loaded was rated before is known
 * to the server only, so then the page is loaded anew.
 */
const changeReview =
  (action: StoreAction, { pageId, reviewId }: ReviewId): AppThunk =>
  (dispatch, getState) => {
    const isLoaded = getState().pages.reviews[pageId]?.data?.some(({ id }) => id === reviewId);
    dispatch(action);
    const spread = () => dispatch(spreadRating(pageId));
    if (isLoaded) spread();
    // A failure is reported already, and the page goes on showing what it did.
    else dispatch(getPage({ pageId, resetData: false })).then(spread, () => {});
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
