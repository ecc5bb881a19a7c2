import { groupPrivacyType, groupRoleTypes } from '@/core/vocabulary/groups';

import type { World } from './backend/world';
import type { Group } from './backend/world/groups';
import { memberId } from './backend/world/members';

const { OWNER, MODERATOR, MEMBER, PENDING, INVITED } = groupRoleTypes;

const viewers: [role: string, memberType?: string, privacyType?: string][] = [
  ['owner', OWNER],
  ['moderator', MODERATOR],
  ['member', MEMBER],
  ['waiting', PENDING],
  ['invited', INVITED],
  ['visitor', undefined, groupPrivacyType.PUBLIC],
  ['shut out', undefined, groupPrivacyType.PRIVATE],
];

/** Where the demo member sees a group in each role that a viewer can have, a line each. */
export function listGroupAddresses(appAddress: string, { groups }: World): string[] {
  const find = (memberType?: string, privacyType?: string) =>
    [...groups.values()].find(
      (group: Group) =>
        group.members.get(memberId('maya'))?.memberType === memberType &&
        (!privacyType || group.privacyType === privacyType),
    );
  return viewers.map(([role, memberType, privacyType]) => {
    const link = `vardum://Group?entityId=${find(memberType, privacyType)?.id}`;
    return `${role.padEnd(10)}${appAddress}/?open=${encodeURIComponent(link)}`;
  });
}
