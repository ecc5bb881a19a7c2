import type { GroupRecord } from '@/core/records/community';
import { groupPrivacyType, type GroupPrivacyType } from '@/core/vocabulary/groups';

export const isClosed = ({ privacyType }: Pick<GroupRecord, 'privacyType'>) => privacyType === groupPrivacyType.PRIVATE;

/** Every switch between open and closed turns the privacy round. */
export const otherPrivacy = (privacyType: GroupPrivacyType): GroupPrivacyType =>
  privacyType === groupPrivacyType.PUBLIC ? groupPrivacyType.PRIVATE : groupPrivacyType.PUBLIC;
