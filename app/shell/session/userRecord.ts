import { pick } from '@/core/collections';
import type { UserRecord } from '@/core/records/member';

const fields = [
  'instagramToken',
  'instagramV2Token',
  'token',
  'gender',
  'id',
  'email',
  'name',
  'media',
  'themeColor',
  'settings',
  'userType',
  'community',
  'nationalityGroup',
  'journey',
  'roles',
  'totals',
  'activations',
  'createdAt',
  'tempLocked',
] as const satisfies (keyof UserRecord)[];

/** What the app keeps of the signed-in member, from any record of the server's. */
export const createUserRecord = (member: UserRecord): UserRecord => ({
  ...pick(member, fields),
  settings: member.settings ?? {},
  activations: member.activations ?? [],
});
