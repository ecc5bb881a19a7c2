import { isAxiosError } from 'axios';

import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { startBackend, type Backend, type Trouble } from '../../../dev/backend/server';
import { makeStore } from '../makeStore';
import { publishStore, type AppStore } from '../publishedStore';
import { SignedOutError } from '../session';
import { apiClient, servicesClient } from './apiClient';
import { apiCommand } from './apiCommand';
import { apiQuery, servicesQuery, type QueryOptions } from './apiQuery';
import { slotPath } from '../slots/paths';

const member = { id: 'm1', token: 'secret' };

let backend: Backend;
let store: AppStore;
const reports = {
  command: jest.spyOn(ErrorsLogger, 'apiCommandError').mockReturnValue(undefined),
  query: jest.spyOn(ErrorsLogger, 'apiQueryError').mockReturnValue(undefined),
};

beforeAll(async () => {
  backend = await startBackend();
  apiClient.defaults.baseURL = `http://localhost:${backend.port}/v1`;
  servicesClient.defaults.baseURL = `http://localhost:${backend.port}/services/v1`;
});
afterAll(() => backend.close());

beforeEach(() => {
  jest.clearAllMocks();
  const initialState = makeStore().getState();
  store = makeStore({
    initialState: { ...initialState, auth: { ...initialState.auth, user: member, hiddenPinnedItems: ['hidden'] } },
  });
  publishStore(store);
});

/** What the server answers next. */
const answer = (body: unknown, trouble: Omit<Trouble, 'path'> = {}) =>
  backend.trouble({ path: '/v1', status: 200, body, times: 1, ...trouble });

const slot = () => store.getState().groups;
const suggested = { domain: 'groups', key: 'getSuggested' } as const;
const askForGroups = (options?: QueryOptions, params = {}) =>
  store.dispatch(
    apiQuery({ reducerStatePath: slotPath('groups', 'suggested'), query: { ...suggested, params }, options }),
  );

const failures: [string, Omit<Trouble, 'path'>, object][] = [
  ['a refusal with a code', { status: 400, body: { error: { code: 19 } } }, { message: /400/, status: 400, code: 19 }],
  ['a lapsed session', { status: 401 }, { message: /401/, status: 401 }],
  ['a broken server', { status: 500 }, { message: /500/, status: 500 }],
  ['no network', { drop: true }, { message: /Network Error: (?!timeout)/ }],
  ['no answer in time', { delay: 400 }, { message: /Network Error: timeout/ }],
  ['an answer that is no JSON', { status: 200, body: '<html>' }, { message: /not JSON/, status: 200 }],
];

/** What callers tell failures apart by. */
const describeFailure = (error: unknown) =>
  isAxiosError(error) && {
    message: error.message,
    status: error.response?.status,
    code: error.response?.data.error?.code,
  };

const matching = ({ message, ...rest }: { message?: RegExp }) => ({
  ...rest,
  message: expect.stringMatching(message ?? ''),
});

describe.each(failures)('%s', (_, trouble, expected) => {
  const { timeout } = apiClient.defaults;
  beforeAll(() => void (apiClient.defaults.timeout = trouble.delay ? trouble.delay / 2 : timeout));
  afterAll(() => void (apiClient.defaults.timeout = timeout));

  it('ends a command', async () => {
    backend.trouble({ path: '/v1', times: 1, ...trouble });
    const error = await store.dispatch(apiCommand('posts.like', { postId: 'p1' })).catch(describeFailure);
    expect(error).toMatchObject(matching(expected));
    expect(store.getState().apiCommands).toEqual({ 'posts.like': 'failed' });
    expect(reports.command).toHaveBeenCalledTimes(1);
  });

  it('ends a query', async () => {
    backend.trouble({ path: '/v1', times: 1, ...trouble });
    const error = await askForGroups().catch(describeFailure);
    expect(error).toMatchObject(matching(expected));
    expect(slot()).toMatchObject({
      suggested: { loading: false, loaded: false, err: { message: matching(expected).message } },
    });
    expect(reports.query).toHaveBeenCalledTimes(1);
  });
});

it('keeps how the last call of a command went', async () => {
  answer({});
  const sent = store.dispatch(apiCommand('posts.pin', { postId: 'p1' }));
  expect(store.getState().apiCommands).toEqual({ 'posts.pin': 'processing' });
  await sent;
  expect(store.getState().apiCommands).toEqual({ 'posts.pin': 'succeed' });
});

it('reads the services API into slots too', async () => {
  const query = { domain: 'money', key: 'getTransferQuotes' } as const;
  backend.trouble({ path: '/services', status: 200, body: { data: [{ fee: 1 }] }, times: 1 });
  await store.dispatch(servicesQuery({ query, reducerStatePath: slotPath('solutions', 'sections') }));
  expect(store.getState().solutions).toMatchObject({ sections: { loaded: true, data: [{ fee: 1 }] } });
});

it('names the member and the build in every request', async () => {
  answer({}, { times: 2 });
  await store.dispatch(apiCommand('posts.pin', { postId: 'p1' }));
  store.dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
  await store.dispatch(apiCommand('posts.pin', { postId: 'p1' }));
  const [signedIn, signedOut] = backend.received.slice(-2);
  expect(signedIn?.headers).toMatchObject({
    authorization: 'Bearer secret',
    appbuildnumber: '6248',
    device: 'android',
  });
  expect(signedOut?.headers.authorization).toBeUndefined();
});

describe('a query', () => {
  it('keeps ids in its slot and gives its caller the records', async () => {
    answer({ data: [{ id: 'g1' }], totalCount: 7 });
    const { data } = await store.dispatch(
      apiQuery({ reducerStatePath: slotPath('groups', 'suggested'), normalizedSchema: 'GROUPS', query: suggested }),
    );
    expect(data).toEqual({ data: [{ id: 'g1' }], totalCount: 7 });
    expect(slot()).toMatchObject({ suggested: { loading: false, loaded: true, data: ['g1'], totalCount: 7 } });
  });

  it('reads null as empty, wherever the server says it', async () => {
    answer({ data: [{ id: 'g1', tags: ['food'], media: { url: 'a' } }, null] });
    answer({ data: [{ id: 'g1', tags: null, media: { url: null } }] });
    answer({ data: null });
    const ask = () => store.dispatch(apiQuery({ query: suggested, normalizedSchema: 'GROUPS' }));
    await ask();
    expect(slot().byId).toEqual({ g1: { id: 'g1', tags: ['food'], media: { url: 'a' } } });
    await ask();
    const { tags = [], media } = slot().byId.g1 ?? {};
    expect([tags, media]).toEqual([[], {}]);
    await expect(ask()).resolves.toMatchObject({ data: {} });
  });

  it.each([
    [undefined, null],
    [{ resetData: false }, ['old']],
  ])('with %j shows %j while it runs', async (options, data) => {
    answer({ data: ['old'] }, { times: 2 });
    await askForGroups();
    const running = askForGroups(options);
    expect(slot()).toMatchObject({ suggested: { loading: true, data } });
    await running;
  });

  const numbers = Array.from({ length: 50 }, (_, index) => index);

  it.each<[QueryOptions, boolean]>([
    [{ shuffle: true }, false],
    [{ shuffle: true, intersect: true }, true],
  ])('with %j keeps the order: %j', async (options, isKept) => {
    answer({ data: numbers });
    const { data } = await askForGroups(options);
    expect(JSON.stringify(data.data) === JSON.stringify(numbers)).toBe(isKept);
    expect([...numbers].sort()).toEqual(Array.isArray(data.data) && [...data.data].sort());
  });

  it('shows a pinned post once: on top, or in its place when the member hid it there', async () => {
    const twice = (id: string) => [
      { id, pinned: true, injectedPinnedPost: true },
      { id, pinned: true },
    ];
    answer({ data: [...twice('hidden'), ...twice('shown'), { id: 'plain' }] });
    const { data } = await askForGroups({ removeDuplicatePinnedPosts: true });
    expect(data.data).toEqual([
      { id: 'hidden', pinned: true, injectedPinnedPost: false },
      { id: 'shown', pinned: true, injectedPinnedPost: true },
      { id: 'plain' },
    ]);
  });

  it('fails when its answer can not be reshaped', async () => {
    answer({ data: [] });
    const failing = askForGroups({
      responseMutator: () => {
        throw new Error('unexpected');
      },
    });
    await expect(failing).rejects.toThrow('unexpected');
    expect(slot()).toMatchObject({ suggested: { loading: false, err: new Error('unexpected') } });
  });
});

describe('an answer that comes too late', () => {
  it('leaves the slot to the newer query', async () => {
    answer({ data: ['old filter'] }, { delay: 80 });
    answer({ data: ['new filter'] });
    const older = askForGroups({}, { theme: 'food' });
    // The two travel on connections of their own; the first one has to arrive first.
    await new Promise(resolve => setTimeout(resolve, 30));
    await askForGroups({}, { theme: 'kids' });
    await older;
    expect(slot()).toMatchObject({ suggested: { loading: false, data: ['new filter'] } });
  });

  it.each([
    ['query', () => store.dispatch(apiQuery({ query: suggested, normalizedSchema: 'GROUPS' }))],
    ['slot', () => askForGroups()],
    ['command', () => store.dispatch(apiCommand('auth.refreshUserData'))],
  ])('changes nothing after sign-out (%s)', async (_, ask) => {
    answer({ data: [{ id: 'g1' }] }, { delay: 50 });
    const pending = ask();
    store.dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
    const signedOut = store.getState();
    await expect(pending).rejects.toThrow(SignedOutError);
    expect(store.getState()).toBe(signedOut);
    expect(reports.command).not.toHaveBeenCalled();
    expect(reports.query).not.toHaveBeenCalled();
  });
});
