export { groupRoleTypes, type GroupRoleType, groupPrivacyType, type GroupPrivacyType } from './codes';
export { groupType, type GroupType } from './content';
