import type { GroupRecord } from '@/core/records/community';
import { groupRoleTypes } from '@/core/vocabulary/groups';

import type { ActionPayloads } from '../../actionTypes';

/** A request that waits for approval is not counted yet. */
const countedRoles: unknown[] = [
  groupRoleTypes.OWNER,
  groupRoleTypes.MODERATOR,
  groupRoleTypes.MEMBER,
  groupRoleTypes.IN_THE_GROUP,
];

/** Shows in one copy of a group that the signed-in member has joined or left it. */
export function setMembership(group: GroupRecord, { member, addMember, patch }: ActionPayloads['GROUP_JOIN_OR_LEAVE']) {
  const step = Number(addMember) - Number(countedRoles.includes(group.memberType));
  const others = group.lastMembers?.filter(({ id }) => id !== member.id);
  Object.assign(group, patch, { membersCount: Math.max(0, (group.membersCount ?? 0) + step) });
  if (others) group.lastMembers = addMember ? [member, ...others] : others;
}
