import { isGroupMember } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';

import type { ActionPayloads } from '../../actionTypes';

/** Shows in one copy of a group that the signed-in member has joined or left it. */
export function setMembership(group: GroupRecord, { member, addMember, patch }: ActionPayloads['GROUP_JOIN_OR_LEAVE']) {
  const step = Number(addMember) - Number(isGroupMember(group.memberType));
  const others = group.lastMembers?.filter(({ id }) => id !== member.id);
  Object.assign(group, patch, { membersCount: Math.max(0, (group.membersCount ?? 0) + step) });
  if (others) group.lastMembers = addMember ? [member, ...others] : others;
}
