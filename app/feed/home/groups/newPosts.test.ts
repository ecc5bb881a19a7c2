import { hasNewPosts, sortByNewPosts } from './newPosts';

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
const groupOf = (id: string, hours?: number) => ({
  id,
  name: id,
  lastPostPublishedAt: hours === undefined ? undefined : hoursAgo(hours),
});

test.each([
  ['never visited, a post of today', 23, undefined, true],
  ['never visited, an older post', 25, undefined, false],
  ['a post before the visit', 3, 2, false],
  ['a post after the visit', 2, 3, true],
  ['no post', undefined, 3, false],
])('%s', (_, published, visited, isNew) => {
  const visits: Record<string, string> = visited === undefined ? {} : { a: new Date(hoursAgo(visited)).toUTCString() };
  expect(hasNewPosts(groupOf('a', published), visits)).toBe(isNew);
});

test('groups with new posts come first', () => {
  const groups = [groupOf('A', 50), groupOf('B', 1), groupOf('C'), groupOf('D', 2)];
  expect(sortByNewPosts(groups).map(({ id }) => id)).toEqual(['B', 'D', 'A', 'C']);
});
