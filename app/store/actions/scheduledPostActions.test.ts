import { makeAnsweringStore } from '../../../test/answeringStore';
import { getEntity } from '../entityTable';
import { createScheduledPost, deleteScheduledPost, updateScheduledPost } from './scheduledPostActions';

const later = '2031-01-01T10:00:00Z';
const post = { id: 'new', scheduledDate: later, payload: { text: 'Hi' } };

const open = (answers: Record<string, object> = {}) => {
  const { store, requests } = makeAnsweringStore(
    { scheduledPosts: { data: ['old'] }, newsFeed: { data: ['published'] } },
    { 'posts.create': { data: post }, ...answers },
  );
  const listed = () => store.getState().scheduledPosts.data;
  return { store, requests, listed };
};

it('a new post with a date joins the scheduled ones, with a new date it stays there, without one it is published', async () => {
  const { store, listed } = open();
  const stored = () => getEntity(store.getState().posts.byId, 'new');
  await store.dispatch(createScheduledPost({ data: { scheduledDate: later } }));
  expect(listed()).toEqual(['new', 'old']);

  const edited = { ...post, scheduledDate: '2032-01-01', payload: { text: 'Hello' } };
  store.dispatch(updateScheduledPost({ postId: 'new', post: edited }));
  expect(listed()).toEqual(['new', 'old']);
  expect(stored()).toMatchObject({ ...edited, edited: true });

  const published = { id: 'new', payload: { text: 'Hello all' } };
  store.dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: 'new', post: edited } });
  store.dispatch(updateScheduledPost({ postId: 'new', post: published }));
  expect(listed()).toEqual(['old']);
  const now = { ...published, scheduledDate: undefined };
  expect([stored(), store.getState().postPage.new?.post]).toMatchObject([now, now]);
  expect(store.getState().newsFeed.data).toEqual(['new', 'published']);
});

it('leaves the list once the server has deleted it', async () => {
  const refused = open();
  await expect(refused.store.dispatch(deleteScheduledPost({ postId: 'old' }))).rejects.toThrow();
  expect(refused.listed()).toEqual(['old']);

  const { store, requests, listed } = open({ 'posts.delete': {} });
  await store.dispatch(deleteScheduledPost({ postId: 'old' }));
  expect(requests).toEqual([['posts.delete', { postId: 'old', isScheduled: true }]]);
  expect(listed()).toEqual([]);
});
