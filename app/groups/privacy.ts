import type { EventRecord, GroupRecord } from '@/core/records/community';
import { eventPrivacyTypes } from '@/core/vocabulary/events';
import { groupPrivacyType, type GroupPrivacyType } from '@/core/vocabulary/groups';

export const isClosed = ({ privacyType }: Pick<GroupRecord, 'privacyType'>) => privacyType === groupPrivacyType.PRIVATE;

/** Only who runs the event brings guests to it. */
export const isPrivate = ({ privacyType }: EventRecord) => privacyType === eventPrivacyTypes.PRIVATE;

/** Every switch between open and closed turns the privacy round. */
export const otherPrivacy = (privacyType: GroupPrivacyType): GroupPrivacyType =>
  privacyType === groupPrivacyType.PUBLIC ? groupPrivacyType.PRIVATE : groupPrivacyType.PUBLIC;
