import { delayInMilliseconds } from '@/core/values';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { cancelUpload, upload } from './upload';
import type { Backend, Trouble } from '../../../dev/backend/server';
import { startForTests } from '../../../dev/backend/startForTests';
import { memberId } from '../../../dev/backend/world/members';

jest.spyOn(ErrorsLogger, 'apiCommandError').mockReturnValue(undefined);

let backend: Backend;
let store: AppStore;
beforeEach(async () => {
  backend = await startForTests();
  store = makeStore();
  publishStore(store);
  backend.world.sessions.set('session', memberId('maya'));
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: memberId('maya'), token: 'session' } });
});
afterEach(() => backend.close());

const uploadId = 'tea';
const file = { entityType: 'post', fileName: 'my tea.png', uploadId };

/** Uploads a file and tells, in order, what the caller and the store have heard of it. */
async function follow() {
  const steps: unknown[] = [];
  const stop = store.subscribe(() => {
    const state = store.getState().uploads[uploadId]?.state;
    if (steps.at(-1) !== state) steps.push(state);
  });
  const filePath = URL.createObjectURL(new Blob(['tea'], { type: 'image/png' }));
  const onError = (error: unknown) => steps.push((error as { status?: number }).status ?? 'no answer');
  const result = await store.dispatch(upload({ ...file, filePath, onError, onFinish: () => steps.push('finished') }));
  stop();
  return { result, steps };
}

it('brings a file to the media host, which learns nothing of the member', async () => {
  const { result, steps } = await follow();
  expect(steps).toEqual(['uploading', 'succeed', 'finished']);
  expect(store.getState().uploads[uploadId]).toEqual({ state: 'succeed', progress: 1 });

  const hosted = await fetch(result.url ?? '');
  expect([hosted.headers.get('content-type'), await hosted.text()]).toEqual(['image/png', 'tea']);

  const form = backend.received.find(({ path }) => path === '/uploads');
  expect(Object.keys(form?.body ?? {})).toEqual(['key', 'acl', 'policy', 'file']);
  expect(form?.body).toMatchObject({ file: { name: 'my tea.png' } });
  expect(form?.headers).not.toHaveProperty('authorization');
});

it.each<[string, Trouble, number | string]>([
  ['the app may not upload', { path: '/v1/uploads/gettoken', status: 403 }, 403],
  ['the host refuses the file', { path: '/uploads', status: 403 }, 403],
  ['the connection is lost', { path: '/uploads', drop: true }, 'no answer'],
])('tells that an upload has failed when %s, and can try again', async (_, trouble, reason) => {
  backend.trouble({ ...trouble, times: 1 });
  const { result, steps } = await follow();
  expect(result).toEqual({ err: 'failed' });
  expect(steps).toEqual(['uploading', 'failed', reason, 'finished']);
  expect((await follow()).result.url).toContain('/uploads/post/');
});

it.each([
  ['before the file leaves', '/v1/uploads/gettoken', 0],
  ['while the file is on its way', '/uploads', 1],
])('can be cancelled %s', async (_, slowPath, forms) => {
  backend.trouble({ path: slowPath, delay: 300 });
  const requestsTo = (wanted: string) => backend.received.filter(({ path }) => path === wanted).length;
  const following = follow();
  while (requestsTo(slowPath) === 0) await delayInMilliseconds(5);
  store.dispatch(cancelUpload({ uploadId }));

  const { result, steps } = await following;
  expect(result).toEqual({ err: 'cancelled' });
  expect(steps).toEqual(['uploading', 'cancelSignaled', 'cancelled', 'finished']);
  expect(requestsTo('/uploads')).toBe(forms);
});
