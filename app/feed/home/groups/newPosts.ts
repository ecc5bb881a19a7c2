import { orderBy } from '@/core/collections';
import type { GroupRecord } from '@/core/records/community';

const DAY = 86_400_000;

type Visited = Readonly<Record<string, string>>;

/** Since the member's last visit; in a group that was never visited, since yesterday. */
export function hasNewPosts({ id, lastPostPublishedAt }: GroupRecord, visited: Visited = {}): boolean {
  const visit = visited[id];
  return Date.parse(lastPostPublishedAt ?? '') > (visit ? Date.parse(visit) : Date.now() - DAY);
}

/** Groups with new posts come first; otherwise the order stays. */
export const sortByNewPosts = (groups: readonly GroupRecord[], visited?: Visited): GroupRecord[] =>
  orderBy(groups, group => hasNewPosts(group, visited), 'desc');
