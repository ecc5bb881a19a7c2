import { makeAnsweringStore } from '../../../test/answeringStore';
import { createPage, deletePage, setFollowed } from '../actions/pageActions';
import { deleteReview, editReview } from '../actions/reviewActions';
import type { StoreAction } from '../actionTypes';
import { selectPage } from '../selectors/entities';

const rating = (r3: number, r4: number, r5: number, avgRating: number) => ({
  avgRating,
  ratingsBreakdown: { r1: 0, r2: 0, r3, r4, r5 },
});
const page = { id: 'p', name: 'Bakery', reviewsCount: 3, didRate: true, rating: rating(1, 1, 1, 4) };
const review = { id: 'mine', rating: 5, text: 'a' };

const load = (reviews: object[], answers = {}) =>
  makeAnsweringStore({ pages: { p: { data: { page } }, reviews: { p: { data: reviews } } } }, answers);

describe('the rating of a page', () => {
  it.each<[string, StoreAction, object]>([
    [
      'counts a new review',
      { type: 'PAGES/CREATE_REVIEW', payload: { pageId: 'p', payload: { id: 'new', rating: 4 } } },
      { reviewsCount: 4, rating: rating(1, 2, 1, 4) },
    ],
    [
      'follows an edit',
      { type: 'PAGES/EDIT_REVIEW', payload: { pageId: 'p', reviewId: 'mine', payload: { rating: 3 } } },
      { reviewsCount: 3, rating: rating(2, 1, 0, 10 / 3) },
    ],
    [
      'loses a deleted review',
      { type: 'PAGES/DELETE_REVIEW', payload: { pageId: 'p', reviewId: 'mine' } },
      { reviewsCount: 2, didRate: false, rating: rating(1, 1, 0, 3.5) },
    ],
  ])('%s', (_, action, expected) => {
    const { store } = load([review, { id: 'other' }]);
    store.dispatch(action);
    expect(store.getState().pages.p?.data?.page).toEqual({ ...page, ...expected });
  });

  it.each([
    ['edited', editReview({ pageId: 'p', reviewId: 'mine', payload: { rating: 1 } })],
    ['deleted', deleteReview({ pageId: 'p', reviewId: 'mine' })],
  ])('comes from the server when the %s review is not loaded', async (_, action) => {
    const reloaded = { ...page, rating: rating(1, 1, 0, 2.7) };
    const { store } = load([], { 'pages.getPage': { data: { page: reloaded } }, 'reviews.delete': {} });
    await store.dispatch(action);
    expect(store.getState().pages.p?.data?.page?.rating).toEqual(page.rating);
    await new Promise(setImmediate);
    expect(store.getState().pages.p?.data?.page).toEqual(reloaded);
  });
});

it('lists and counts the comments of a review while they are written, sent and deleted', () => {
  const { store } = load([{ id: 'r', commentsCount: 1 }]);
  const contextEntity = { type: 'review', pageId: 'p', id: 'r' };
  const comments = () => store.getState().pages.reviewsComments.p?.r;
  const reviews = () => store.getState().pages.reviews.p?.data;
  const pending: StoreAction = {
    type: 'ADD_COMMENT_PENDING',
    payload: { contextEntity, topContextEntity: contextEntity, tempId: 't', actor: { id: 'me' }, text: 'Hi' },
  };
  store.dispatch(pending);
  expect(comments()).toBeUndefined();
  expect(reviews()).toEqual([{ id: 'r', commentsCount: 2 }]);

  const loaded = { pageId: 'p', reviewId: 'r', comments: [{ id: 'a' }] };
  store.dispatch({ type: 'PAGES/REVIEW_COMMENTS_LOADED', payload: loaded });
  store.dispatch(pending);
  expect(comments()).toEqual(['a', 't']);
  const place = { contextEntity, topContextEntity: contextEntity };
  store.dispatch({ type: 'ADD_COMMENT_SUCCESS', payload: { ...place, tempId: 't', data: { data: { id: 'b' } } } });
  store.dispatch({ type: 'DELETE_COMMENT', payload: { ...place, commentId: 'a', numberOfCommentsDeleted: 1 } });
  expect(comments()).toEqual(['b']);
  expect(reviews()).toEqual([{ id: 'r', commentsCount: 2 }]);
});

it('shows a new recommendation first among the reviews that are loaded, until it is deleted', () => {
  const { store } = load([review]);
  const newPost = { id: 'post', payload: { postType: 'recommendation', pageId: 'p' } };
  store.dispatch({ type: 'ADD_POST', payload: { newPost } });
  expect(store.getState().pages.reviews.p?.data).toEqual([
    { entity: newPost, entityId: 'post', entityType: 'post' },
    review,
  ]);

  store.dispatch({ type: 'DELETE_POST', payload: { postId: 'post' } });
  expect(store.getState().pages.reviews.p?.data).toEqual([review]);
});

it('counts the deals of a page as they come and go', () => {
  const { store } = makeAnsweringStore({ pages: { deals: { p: { data: ['old'], totalCount: 1 } } } });
  const deals = () => store.getState().pages.deals.p;
  store.dispatch({ type: 'ADD_POST', payload: { newPost: { id: 'new', payload: { postType: 'deal', pageId: 'p' } } } });
  expect(deals()).toEqual({ data: ['new', 'old'], totalCount: 2 });
  store.dispatch({ type: 'DELETE_POST', payload: { postId: 'old' } });
  expect(deals()).toEqual({ data: ['new'], totalCount: 1 });
});

it('keeps the pages that the member follows among the member’s own', () => {
  const lists = { suggestedPages: { data: [page] }, myPages: { data: [{ id: 'own', ownedByYou: true }] } };
  const { store } = makeAnsweringStore({ pages: lists });
  const follow = (pageId: string, followed: boolean) => {
    store.dispatch(setFollowed({ pageId, followed }));
    return store.getState().pages.myPages?.data?.map(({ id, followed: isFollowed }) => [id, isFollowed]);
  };
  expect(follow('p', true)).toEqual([
    ['p', true],
    ['own', undefined],
  ]);
  expect(follow('p', false)).toEqual([['own', undefined]]);
  expect(follow('met elsewhere', true)).toBeUndefined();
});

it('takes a deleted page out of every list, and reads the member’s own anew after another was made', async () => {
  const lists = { suggestedPages: { data: [page] }, myPages: { data: [page, { id: 'q' }] }, owned: { data: [page] } };
  const opened = { p: { data: { page } } };
  const { store } = makeAnsweringStore(
    { pages: { ...lists, ...opened } },
    { 'pages.delete': {}, 'pages.create': { data: page } },
  );
  const getIds = () => {
    const { suggestedPages, myPages, owned } = store.getState().pages;
    return [suggestedPages, myPages, owned].map(slot => slot?.data?.map(({ id }) => id));
  };
  await store.dispatch(deletePage({ pageId: 'p' }));
  expect(getIds()).toEqual([[], ['q'], []]);
  expect(selectPage(store.getState(), 'p')).toBeNull();
  await store.dispatch(createPage({ name: 'Bakery' }));
  expect(getIds()).toEqual([[], undefined, undefined]);
});
