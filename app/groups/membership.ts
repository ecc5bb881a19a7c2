import type { GroupRecord } from '@/core/records/community';
import { isSuperAdmin } from '@/core/roles';
import { groupPrivacyType, groupRoleTypes, type GroupPrivacyType } from '@/core/vocabulary/groups';

const { OWNER, MODERATOR, MEMBER } = groupRoleTypes;

type Role = string | null | undefined;

/** Whoever has asked to join or is invited stands outside still. */
export const isInsider = (role: Role) => role === MEMBER || isManager(role);

export const isManager = (role: Role) => role === OWNER || role === MODERATOR;

/** May change the group: its managers, and those who run the whole app. */
export const isGroupAdmin = (role: Role, member: Parameters<typeof isSuperAdmin>[0]) =>
  isManager(role) || isSuperAdmin(member);

export const isClosed = ({ privacyType }: Pick<GroupRecord, 'privacyType'>) => privacyType === groupPrivacyType.PRIVATE;

/** Every switch between open and closed turns the privacy round. */
export const otherPrivacy = (privacyType: GroupPrivacyType): GroupPrivacyType =>
  privacyType === groupPrivacyType.PUBLIC ? groupPrivacyType.PRIVATE : groupPrivacyType.PUBLIC;
