import type { ValueOf } from './tables';

export const eventPrivacyTypes = {
  PUBLIC: '0',
  PRIVATE: '1',
} as const;
export type EventPrivacyType = ValueOf<typeof eventPrivacyTypes>;

/** A member's answer to an event. */
export const rsvpStatuses = {
  INVITED: 0,
  YES: 1,
  NO: 2,
  MAYBE: 3,
  NO_RSVP: 4,
} as const;
export type RsvpStatus = ValueOf<typeof rsvpStatuses>;

/** The `userRoleFilter` parameter of event queries. */
export const userRolesPerEventFilter = {
  ANY: 0,
  HOST: 1,
  INVITEE: 2,
  INVITEE_INVITED: 3,
  INVITEE_YES: 4,
  INVITEE_NO: 5,
  INVITEE_MAYBE: 6,
  ATTENDEE: 7,
  MY_EVENTS: 8,
} as const;
export type UserRolePerEventFilter = ValueOf<typeof userRolesPerEventFilter>;

/** The `listType` of an event's invitees. */
export const inviteesListTypes = {
  GOING: 'going',
  INTERESTED: 'interested',
  INVITED: 'invited',
  CANT_GO: 'cantGo',
} as const;
export type InviteesListType = ValueOf<typeof inviteesListTypes>;

export const eventHostTypes = {
  PHYSICAL: 'physical',
  ONLINE: 'online',
} as const;
export type EventHostType = ValueOf<typeof eventHostTypes>;

export const eventTimeSelectorModes = {
  startTime: 'startTime',
  endTime: 'endTime',
} as const;
export type EventTimeSelectorMode = ValueOf<typeof eventTimeSelectorModes>;

export const dateTimeSelectorModes = {
  startDate: 'startDate',
  endDate: 'endDate',
} as const;
export type DateTimeSelectorMode = ValueOf<typeof dateTimeSelectorModes>;
