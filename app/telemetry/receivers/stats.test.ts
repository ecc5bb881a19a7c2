import { createStats } from './stats';

const request = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  jest.useFakeTimers({ now: 1234 });
  request.mockReset().mockRejectedValue(new Error('offline'));
});

const post = { id: 'a', timestamp: 5 };
const create = (url: string) => createStats({ url, getToken: () => undefined });

test.each([
  ['https://stats.example/v1', 'https://stats.example/v1/posts/views/a:5,b%2Fc:6'],
  ['https://stats.example/v1/', 'https://stats.example/v1/posts/views/a:5,b%2Fc:6'],
  ['http://localhost:4010/stats', 'http://localhost:4010/stats/posts/views/a:5,b%2Fc:6'],
])('posts seen are told at %s', (url, address) => {
  create(url).postsViews([post, { id: 'b/c', timestamp: 6 }]);
  expect(request).toHaveBeenCalledWith(address, { headers: {} });
});

test('a share is told with its time and channel', () => {
  create('https://stats.example').share({ entityType: 'posts', entityId: 'a', shareType: 2 });
  expect(request).toHaveBeenCalledWith('https://stats.example/posts/shares/a:1234:2', { headers: {} });
});

test('each request carries the token of whoever is signed in by then', () => {
  let token: string | undefined = 'first';
  const stats = createStats({ url: 'https://stats.example', getToken: () => token });
  stats.postsViews([post]);
  token = undefined;
  stats.postsViews([post]);
  expect(request.mock.calls.map(([, options]) => options?.headers)).toEqual([{ Authorization: 'Bearer first' }, {}]);
});

test('an address that is not safe is told nothing', () => {
  create('http://stats.example').postsViews([post]);
  expect(request).not.toHaveBeenCalled();
});
