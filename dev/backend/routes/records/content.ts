import { countBy } from '@/core/collections';

import type { World } from '../../world';

/** To whom something is said. */
type Place = { communityId: string | null; nationalityGroupId: string | null };

/** What there is of each kind in some place, by the names under which the app looks for it. */
export function countContent({ events, posts, lists }: World, isThere: (entity: Place) => boolean) {
  const count = (entities: Iterable<Place>) => [...entities].filter(isThere).length;
  return {
    ...countBy([...posts.values()].filter(isThere), 'postType'),
    events: count(events.values()),
    lists: count(lists.values()),
  };
}
