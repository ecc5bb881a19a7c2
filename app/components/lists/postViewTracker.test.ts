import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';

import { postViewTracker } from './postViewTracker';

const report = jest.fn();
jest
  .spyOn(analytics.viewEvents, 'postsViews')
  .mockImplementation(({ posts }) => ({ name: '', params: {}, dispatch: () => report(posts) }));

const MINUTE = 60_000;
const a = 'a'.repeat(24);
const b = 'b'.repeat(24);
const c = 'c'.repeat(24);
const sharing = 'd'.repeat(24);
const shared = 'e'.repeat(24);
const opened = 'f'.repeat(24);

beforeAll(() => {
  jest.useFakeTimers({ now: 0 });
  const store = makeStore();
  const sharedEntity = { entityType: 'post' as const, entityId: shared, entity: { post: { id: shared } } };
  const post = { id: sharing, sharedEntity };
  store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { posts: { [sharing]: post } } } });
  publishStore(store);
});

/** A post comes into view or leaves it. */
const see = (item: unknown) => postViewTracker.handleFeedViewableItemsChange({ changed: [{ item }] });
const reported = () => report.mock.calls.splice(0).map(([posts]) => posts.map((view: { id: string }) => view.id));

it('reports by threes: once in the first minute of a post, and afterwards whenever it comes or goes', () => {
  see(a);
  see(a);
  see({ id: b });
  see('activation');
  jest.advanceTimersByTime(MINUTE);
  see(a);
  see(b);
  expect(reported()).toEqual([]);
  jest.advanceTimersByTime(1);
  see(a);
  expect(reported()).toEqual([[a, b, a]]);

  see(a);
  postViewTracker.sendItems();
  expect(reported()).toEqual([[a]]);
});

it('counts a shared post too, and reports the rest when asked', () => {
  see(c);
  see(sharing);
  expect(report.mock.lastCall).toEqual([
    [
      { id: c, timestamp: expect.any(Number) },
      { id: sharing, timestamp: Date.now() },
      { id: shared, timestamp: Date.now() },
    ],
  ]);
  reported();
  postViewTracker.handlePostViewEvent({ id: opened });
  postViewTracker.sendItems();
  postViewTracker.sendItems();
  expect(reported()).toEqual([[opened]]);
});

it('reports what a member has seen before the next one comes, who sees everything anew', () => {
  jest.advanceTimersByTime(2 * MINUTE);
  see(a);
  postViewTracker.endSession();
  expect(reported()).toEqual([[a]]);
  see(a);
  postViewTracker.sendItems();
  expect(reported()).toEqual([[a]]);
});
