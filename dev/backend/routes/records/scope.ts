import { entityTypes } from '@/core/vocabulary/content';

import { describeActor } from './member';
import type { World } from '../../world';
import type { Reference } from '../../world/groups';
import type { Member } from '../../world/members';

/** Who looks at which world: most records say how the viewer stands with them. */
export type Scope = { world: World; viewer: Member };

export const isOf =
  ({ entityType, entityId }: Reference) =>
  (other: Reference) =>
    other.entityId === entityId && other.entityType === entityType;

export const describeActors = ({ world, viewer }: Scope, ids: Iterable<string>) =>
  [...ids].flatMap(id => {
    const member = world.members.get(id);
    return member ? [describeActor(member, viewer)] : [];
  });

/** The thanks for a post, and who gave them last. */
export const describeThanks = (scope: Scope, { likers }: { likers: string[] }) => ({
  liked: likers.includes(scope.viewer.id),
  likes: likers.length,
  likers: describeActors(scope, likers.slice(0, 3)),
});

/** An item of a list is kept as the page that it recommends. */
export const getListed = ({ listItems }: World, { entityType, entityId }: Reference): Reference =>
  entityType === entityTypes.LIST_ITEM
    ? { entityType: entityTypes.PAGE, entityId: listItems.get(entityId)?.pageId ?? '' }
    : { entityType, entityId };

/** Tells what keeps an entity, be it through an item of a list. */
export const isSaveOf = (world: World, entity: Reference) => (save: Reference) =>
  isOf(entity)(save) || isOf(entity)(getListed(world, save));

/** Ids of those who keep something, the latest first; who keeps it in two ways is one of them. */
export function getSavers(world: World, entity: Reference) {
  const savers = world.saves.filter(isSaveOf(world, entity)).map(({ memberId }) => memberId);
  return [...new Set(savers.reverse())];
}
