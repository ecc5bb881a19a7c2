import { makeStore } from '../makeStore';
import { endSession } from '../session';
import { apiCommand } from './apiCommand';
import { apiQuery } from './apiQuery';

type Ending = { accept: (data?: unknown) => void; refuse: () => void };

/** A member's store, and the server's side: what has arrived, by name, and how each request ends. */
function meet() {
  const arrived: [name: string, ending: Ending][] = [];
  const named = (make: (name: string) => unknown) => new Proxy({}, { get: (_, name) => make(String(name)) });
  const table = named(domain =>
    named(
      method => () =>
        new Promise((resolve, reject) => {
          const accept = (data: unknown = {}) => resolve({ data: { data } });
          arrived.push([`${domain}.${method}`, { accept, refuse: () => reject(new Error('500')) }]);
        }),
    ),
  );
  const dependencies = { now: Date.now, apiCommands: table, apiQueries: table, servicesQueries: table };
  const { dispatch } = makeStore({ dependencies });
  dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });

  const settle = () => new Promise(setImmediate);
  return {
    names: () => arrived.map(([name]) => name),
    end: async (place: number, how: keyof Ending, data?: unknown) => {
      arrived[place]?.[1][how](data);
      await settle();
    },
    like: () => dispatch(apiCommand('posts.like', { postId: 'p' })).catch(() => {}),
    getPost: async (postId = 'p') => {
      const { data } = await dispatch(apiQuery({ query: { domain: 'posts', key: 'getPost', params: { postId } } }));
      return data.data;
    },
  };
}

const before = { post: { id: 'p' } };
const after = { post: { id: 'p', liked: true } };

test.each([
  ['after the read has left', ['getPost', 'like']],
  ['before it, and is answered after it', ['like', 'getPost']],
] as const)('what a member changes %s is not undone by its answer', async (_, [first, second]) => {
  const server = meet();
  const begun = { [first]: server[first](), [second]: server[second]() };
  const read = server.names().indexOf('posts.getPost');
  await server.end(read, 'accept', before);
  expect(server.names()).toHaveLength(2);
  await server.end(1 - read, 'accept');
  expect(server.names()[2]).toBe('posts.getPost');
  await server.end(2, 'accept', after);
  expect(await begun.getPost).toEqual(after);
});

test('an answer counts as it is when it tells of something else, or the change has failed', async () => {
  const server = meet();
  const reads = [server.getPost('other'), server.getPost()];
  void server.like();
  await server.end(0, 'accept', { post: { id: 'other' } });
  expect(await reads[0]).toEqual({ post: { id: 'other' } });
  await server.end(1, 'accept', before);
  await server.end(2, 'refuse');
  expect(await reads[1]).toEqual(before);
  expect(server.names()).toHaveLength(3);
});

test('a command that hangs keeps nobody waiting for long', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const server = meet();
  const read = server.getPost();
  void server.like();
  await server.end(0, 'accept', before);
  jest.runAllTimers();
  expect(await read).toEqual(before);
  jest.useRealTimers();
});

test('nothing is asked for anew once the member has signed out', async () => {
  const server = meet();
  const read = server.getPost();
  void server.like();
  await server.end(0, 'accept', before);
  endSession();
  const refusal = expect(read).rejects.toThrow('signed out');
  await server.end(1, 'accept');
  await refusal;
  expect(server.names()).toHaveLength(2);
});
