import type { GroupRecord } from './records/community';
import { isSuperAdmin } from './roles';
import { groupPrivacyType, groupRoleTypes } from './vocabulary/groups';

/** Who may do what in a group, told from the role that the group's record gives the viewer in `memberType`. */

type Role = GroupRecord['memberType'];
type Member = Parameters<typeof isSuperAdmin>[0];

const { OWNER, MODERATOR, MEMBER, PENDING, NOT_MEMBER, INVITED } = groupRoleTypes;

const isOneOf = (roles: readonly string[], role: Role) => roles.includes(role ?? '');

/** Runs the group. */
export const isGroupManager = (role: Role) => isOneOf([OWNER, MODERATOR], role);

/** Belongs to the group, and may add others; a request that waits for approval doesn't count yet. */
export const isGroupMember = (role: Role) => isOneOf([OWNER, MODERATOR, MEMBER], role);

/** Is shown the group as somebody who may still join it. */
export const isOutsider = (role: Role) => isOneOf([PENDING, NOT_MEMBER, INVITED], role);

/** Is shown the group as one of its own; follows the topic. */
export const isInsider = (role: Role) => !isOutsider(role);

/** May change the group: those who run it, and whoever runs the whole app. */
export const isGroupAdmin = (role: Role, member?: Member) => isGroupManager(role) || isSuperAdmin(member);

/** May read what is written in the group. */
export const canReadGroup = ({ privacyType, memberType }: GroupRecord, member?: Member) =>
  privacyType === groupPrivacyType.PUBLIC || isGroupMember(memberType) || isSuperAdmin(member);
