import type { ValueOf } from './tables';

export const userTypes = {
  USER: 0,
  ADMIN: 1,
  SUPER_ADMIN: 2,
} as const;
export type UserType = ValueOf<typeof userTypes>;

/** Community managers, in a member's `roles`. */
export const userRoleTypes = {
  REGIONAL_MANAGER: 'regionalManager',
  NATIONAL_MANAGER: 'nationalManager',
} as const;
export type UserRoleType = ValueOf<typeof userRoleTypes>;

/** Roles that a member can apply for. */
export const communityRoleTypes = {
  EXPERT: 'expert',
  INSIDER: 'insiders',
} as const;
export type CommunityRoleType = ValueOf<typeof communityRoleTypes>;

/** The state of a referred friend in the referral program. */
export const referrerStatus = {
  ELIGIBLE: 'eligble',
  NOT_ELIGIBLE: 'not_eligble',
  REDEEMED: 'redeemed',
  REDEEM_IN_PROGRESS: 'redeem_in_progress',
} as const;
export type ReferrerStatus = ValueOf<typeof referrerStatus>;

export const genderType = {
  MALE: 0,
  FEMALE: 1,
  OTHER: 2,
  UNKNOWN: 3,
} as const;
export type GenderType = ValueOf<typeof genderType>;

export const relationshipType = {
  SINGLE: 0,
  IN_RELATIONSHIP: 1,
  ENGAGED: 2,
  MARRIED: 3,
  DIVORCED: 4,
  WIDOWED: 5,
  ITS_COMPLICATED: 6,
  UNKNOWN: 7,
} as const;
export type RelationshipType = ValueOf<typeof relationshipType>;

export const friendshipStatusType = {
  NOT_FRIENDS: 0,
  FRIENDS: 1,
  REQUEST_SENT: 2,
  REQUEST_RECEIVED: 3,
  REJECTED: 4,
} as const;
export type FriendshipStatusType = ValueOf<typeof friendshipStatusType>;

/** Those who come from a place, or those who live in it. */
export const locationTypes = {
  ORIGIN: 'origin',
  LIVE_IN: 'liveIn',
} as const;
export type LocationType = ValueOf<typeof locationTypes>;

/** How a community is divided into areas; the value is part of catalog keys. */
export const destinationPartitionLevel = {
  CITY: 'city',
  NEIGHBOURHOOD: 'neighbourhood',
} as const;
export type DestinationPartitionLevel = ValueOf<typeof destinationPartitionLevel>;

/** Fields of a member's `settings.privacy`. */
export const privacySettingsTypes = {
  FRIEND_REQUESTS: 'friendRequests',
  CHAT_REQUESTS: 'chatRequests',
} as const;
export type PrivacySettingsType = ValueOf<typeof privacySettingsTypes>;

/** Who may send the member a friend request. */
export const friendRequestsPrivacyPermissions = {
  ALL: 'all',
  MALE: 'male',
  FEMALE: 'female',
  NONE: 'none',
} as const;
export type FriendRequestsPrivacyPermission = ValueOf<typeof friendRequestsPrivacyPermissions>;

/** Holds while a member has no privacy settings. */
export const defaultPrivacyPermissions: Readonly<Record<PrivacySettingsType, FriendRequestsPrivacyPermission[]>> = {
  [privacySettingsTypes.FRIEND_REQUESTS]: [friendRequestsPrivacyPermissions.ALL],
  [privacySettingsTypes.CHAT_REQUESTS]: [friendRequestsPrivacyPermissions.ALL],
};

export const settingsSectionsTypes = {
  NOTIFICATIONS: 'Notifications',
  EMAIL_NOTIFICATIONS: 'Email Notifications',
  PRIVACY: 'Leagal & Privacy',
} as const;
export type SettingsSectionType = ValueOf<typeof settingsSectionsTypes>;

export const communityTypes = {
  EXPATS: 'expats',
  ORIGIN_COUNTRY: 'originCountry',
} as const;
