import { dialogs } from '@/platform/dialogs/dialogs';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { createDependencies } from '../dependencies';
import { getEntity } from '../entityTable';
import { makeStore } from '../makeStore';
import type { StoreDependencies } from '../thunk';
import { addPost, boostUpPost, deletePost, likePost } from './postActions';
import { createPost, getPost } from './postPageActions';

const me = { id: 'me', name: 'Me' };
const creator = { id: 'ann', name: 'Ann' };

const events = jest.fn();
const listenTo = (name: 'thanksAction' | 'unThanksAction' | 'postCreation') =>
  jest
    .spyOn(analytics.actionEvents, name)
    .mockImplementation((params: object) => ({ name, params, dispatch: () => events(name, params) }));
listenTo('thanksAction');
listenTo('unThanksAction');
listenTo('postCreation');
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const log = jest.spyOn(Logger, 'error').mockReturnValue(undefined);

beforeEach(() => jest.clearAllMocks());

type Answer = () => Promise<unknown>;
const refuse: Answer = () => Promise.reject(new Error('400'));

/** A store whose every request of posts is answered so, with the post "p" in the table and on the board. */
function storeWith(answer: Answer) {
  const requests = jest.fn();
  const posts = new Proxy({}, { get: (_, name) => (params: object) => (requests(name, params), answer()) });
  const dependencies: StoreDependencies = { ...createDependencies(), apiCommands: { posts }, apiQueries: { posts } };
  const store = makeStore({ dependencies });
  store.dispatch(addPost({ post: { id: 'p', likes: 1 } }));
  return { store, requests, post: () => getEntity(store.getState().posts.byId, 'p') };
}

const accept: Answer = () => Promise.resolve({ data: { data: {} } });

describe('a thanks', () => {
  it.each([
    [false, 'like', 'thanksAction', { liked: true, likes: 2 }],
    [true, 'unlike', 'unThanksAction', { liked: false, likes: 1 }],
  ])('shows at once and is told afterwards (thanked before: %s)', async (liked, command, event, expected) => {
    const { store, requests, post } = storeWith(accept);
    if (liked) store.dispatch({ type: 'LIKE_POST', payload: { postId: 'p', liked, actor: me } });
    const sent = store.dispatch(likePost({ postId: 'p', liked, actor: me, creator, originType: 'feed' }));
    expect(post()).toMatchObject(expected);
    expect(events).not.toHaveBeenCalled();
    await sent;
    expect(requests).toHaveBeenLastCalledWith(command, { postId: 'p' });
    const told = { actorId: 'me', entityId: 'p', creatorId: 'ann', screenCollection: 'feed' };
    expect(events.mock.calls).toEqual([[event, expect.objectContaining(told)]]);
  });

  it('stays when the server refuses it, and is logged', async () => {
    const { store, post } = storeWith(refuse);
    await store.dispatch(likePost({ postId: 'p', actor: me }));
    expect(post()).toMatchObject({ liked: true });
    expect(log).toHaveBeenCalledWith(expect.objectContaining({ errType: 'optimisticRendering', action: 'likePost' }));
    expect(events).not.toHaveBeenCalled();
  });
});

it('moves the score with each press, and back when the server refuses it', async () => {
  for (const [answer, kept, alerts] of [
    [accept, 20, 0],
    [refuse, 0, 2],
  ] as const) {
    const { store, post } = storeWith(answer);
    store.dispatch(boostUpPost({ postId: 'p' }));
    store.dispatch(boostUpPost({ postId: 'p' }));
    expect(post()).toMatchObject({ cq: 20 });
    await new Promise(setImmediate);
    expect(post()).toMatchObject({ cq: kept });
    expect(alert).toHaveBeenCalledTimes(alerts);
  }
});

it('removes a post only once the server has', async () => {
  const refused = storeWith(refuse).store;
  await expect(refused.dispatch(deletePost({ postId: 'p' }))).rejects.toThrow('400');
  expect(refused.getState().newsFeed.data).toEqual(['p']);
  const { store } = storeWith(accept);
  await store.dispatch(deletePost({ postId: 'p' }));
  expect(store.getState().newsFeed.data).toEqual([]);
});

it('opens a post, and tells its page of a failure', async () => {
  const { store } = storeWith(() =>
    Promise.resolve({ data: { data: { post: { id: 'p' }, comments: [{ id: 'c' }] } } }),
  );
  const opened = store.dispatch(getPost({ postId: 'p' }));
  expect(store.getState().postPage.p).toMatchObject({ loading: true, post: null });
  await opened;
  expect(store.getState().postPage.p).toMatchObject({ loaded: true, post: { id: 'p' }, comments: ['c'] });

  const refused = storeWith(refuse).store;
  await expect(refused.dispatch(getPost({ postId: 'p' }))).rejects.toThrow('400');
  const empty = { loaded: false, loading: false, post: null, comments: null, likes: null };
  expect(refused.getState().postPage.p).toEqual({ ...empty, err: expect.any(Error) });
});

describe('a new post', () => {
  const data = { postType: 'deal', publisherId: 'owner', nationalityGroupId: 'n', mediaGallery: [{}] };
  const dealPostData = { page: { id: 'page', owners: [{ userId: 'owner' }] } };

  it('heads the loaded feeds and is told with its deal', async () => {
    const { store } = storeWith(() => Promise.resolve({ data: { data: { id: 'new', communityId: 'c' } } }));
    await store.dispatch(createPost({ data, analyticsData: { dealPostData } }));
    expect(store.getState().newsFeed.data).toEqual(['new', 'p']);
    expect(getEntity(store.getState().posts.byId, 'new')).toMatchObject({ eventType: 'post' });
    const told = { success: true, postId: 'new', containsMedia: true, communityId: 'c', isPageOwner: true };
    expect(events.mock.calls).toEqual([['postCreation', expect.objectContaining(told)]]);
  });

  it('is told as failed when the server refuses it', async () => {
    const { store } = storeWith(refuse);
    await expect(store.dispatch(createPost({ data }))).rejects.toThrow('400');
    expect(events.mock.calls).toEqual([['postCreation', { success: false, failureReason: 'Error: 400' }]]);
    expect(store.getState().newsFeed.data).toEqual(['p']);
  });
});
