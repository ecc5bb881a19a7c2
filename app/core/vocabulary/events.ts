export {
  eventPrivacyTypes,
  type EventPrivacyType,
  rsvpStatuses,
  type RsvpStatus,
  userRolesPerEventFilter,
  type UserRolePerEventFilter,
  inviteesListTypes,
  type InviteesListType,
} from './codes';
export { eventHostTypes, type EventHostType } from './content';
export {
  eventTimeSelectorModes,
  type EventTimeSelectorMode,
  dateTimeSelectorModes,
  type DateTimeSelectorMode,
} from './interactions';
