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

/** Ids of those who keep something, the latest first. */
export const getSavers = ({ saves }: World, entity: Reference) =>
  saves
    .filter(isOf(entity))
    .map(({ memberId }) => memberId)
    .reverse();
