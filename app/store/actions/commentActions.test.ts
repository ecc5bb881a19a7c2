import { analytics } from '@/telemetry/analytics';

import { createComment, deleteComment, editComment, likeComment } from './commentActions';
import { addPost } from './postActions';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { getEntity } from '../entityTable';
import { apiQuery } from '../requests/apiQuery';

const events = jest.fn();
for (const name of ['comment', 'commentLike'] as const) {
  jest
    .spyOn(analytics.actionEvents, name)
    .mockImplementation((params: object) => ({ name, params, dispatch: () => events(name, params) }));
}
beforeEach(() => events.mockClear());

const me = { id: 'me', name: 'Me' };
const post = { type: 'post', id: 'post', postType: 'tipRequest' };
const reply = { contextEntity: { type: 'comment', id: 'c1' }, topContextEntity: post };

/** A post with a comment that has a reply, on its page and in a feed. */
function load(answers: Record<string, object>) {
  const { store, requests } = makeAnsweringStore({}, answers);
  store.dispatch(addPost({ post: { id: 'post', comments: 2 } }));
  store.dispatch({
    type: 'GET_POST_SUCCESS',
    payload: { postId: 'post', post: { id: 'post', comments: 2 }, comments: [{ id: 'c1', comments: [{ id: 'r1' }] }] },
  });
  const read = () => {
    const { posts, postPage, comments } = store.getState();
    const counts = [getEntity(posts.byId, 'post')?.comments, postPage.post?.post?.comments];
    return { counts, thread: comments.c1?.comments };
  };
  return { store, requests, read };
}

const before = { counts: [2, 2], thread: ['r1'] };

const mention = { entity: { objectID: 'ann', entityType: 'user', name: 'Ann' }, startIndex: 0, endIndex: 3 };
const written = { ...reply, actor: me, text: '@user:ann hi', mentions: [mention], mediaUrl: 'https://host/a.jpg' };

it('shows a reply at once, with its picture, and counts it in feeds when it has arrived', async () => {
  const { store, requests, read } = load({ 'comments.create': { data: { id: 'new', actor: me, text: 'hi' } } });
  const sent = store.dispatch(createComment(written));
  const [, tempId = ''] = read().thread ?? [];
  expect(tempId).toMatch(/^tempId[^.]+$/);
  expect(store.getState().comments[tempId]).toMatchObject({ posting: true, media: { url: 'https://host/a.jpg' } });
  expect(read().counts).toEqual([2, 3]);

  await sent;
  expect(read()).toEqual({ counts: [3, 3], thread: ['r1', 'new'] });
  expect(requests).toEqual([['comments.create', expect.objectContaining({ text: '@user:ann hi' })]]);
  const told = { commentId: 'new', postId: 'post', postType: 'tipRequest', isReply: true, hasMentions: false };
  expect(events.mock.calls).toEqual([['comment', expect.objectContaining(told)]]);
});

it.each([
  ['a comment', createComment(written)],
  ['a deletion', deleteComment({ ...reply, commentId: 'r1' })],
  ['an edit', editComment({ commentId: 'c1', text: 'New', mentionsList: [] })],
])('leaves everything as it was when %s is refused', async (_what, change) => {
  const { store, read } = load({});
  await expect(store.dispatch(change)).rejects.toThrow('is refused');
  expect(read()).toEqual(before);
  expect(store.getState().comments.c1?.text).toBeUndefined();
});

it('deletes a comment with its replies', async () => {
  const { store, read } = load({ 'comments.delete': {} });
  const place = { contextEntity: post, topContextEntity: post };
  await store.dispatch(deleteComment({ ...place, commentId: 'c1', replies: ['r1'] }));
  expect(read()).toEqual({ counts: [0, 0], thread: undefined });
});

it.each([
  ['an answer', createComment(written)],
  ['a deletion', deleteComment({ ...reply, commentId: 'r1' })],
])('takes no count of comments from a feed that comes after %s and is from before it', async (_what, change) => {
  const feed = { data: [{ id: 'post', comments: 2 }] };
  const { store, requests } = load({
    'comments.create': { data: { id: 'new' } },
    'comments.delete': {},
    'feed.news': feed,
  });
  await Promise.all([store.dispatch(apiQuery({ query: { domain: 'feed', key: 'news' } })), store.dispatch(change)]);
  expect(requests.filter(([name]) => name === 'feed.news')).toHaveLength(2);
});

it('keeps whom an edited comment mentions, as the server would tell it', async () => {
  const { store } = load({ 'comments.edit': {} });
  await store.dispatch(editComment({ commentId: 'c1', text: '@user:ann', mentionsList: [mention] }));
  expect(store.getState().comments.c1?.mentions).toEqual([{ entityType: 'user', entity: { id: 'ann', name: 'Ann' } }]);
});

it('ends a like as it was last wished', async () => {
  const { store, requests } = load({ 'comments.like': {}, 'comments.unlike': {} });
  const press = () => store.dispatch(likeComment({ comment: store.getState().comments.c1 ?? { id: '' } }));
  await Promise.all([press(), press(), press()]);
  expect(store.getState().comments.c1).toMatchObject({ liked: true, likes: 1 });
  expect(requests.map(([name]) => name)).toEqual(['comments.like']);
  expect(events).toHaveBeenCalledTimes(1);
});
