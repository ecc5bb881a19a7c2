import type { ValueOf } from './tables';

/** The viewer's role in a group; `PENDING` is a join request that waits for approval. */
export const groupRoleTypes = {
  OWNER: '0',
  MODERATOR: '1',
  MEMBER: '2',
  PENDING: '3',
  NOT_MEMBER: '4',
  INVITED: '5',
  IN_THE_GROUP: '6',
} as const;
export type GroupRoleType = ValueOf<typeof groupRoleTypes>;

export const groupPrivacyType = {
  PUBLIC: '0',
  PRIVATE: '1',
} as const;
export type GroupPrivacyType = ValueOf<typeof groupPrivacyType>;

export const groupType = {
  GROUP: '0',
  TOPIC: '1',
} as const;
export type GroupType = ValueOf<typeof groupType>;
