import { vardumColors } from '@/core/tokens/colors';

import { entityTypes, postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** Codes of members and their relations, of filters and of notifications, as the server sends them. */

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

export const pageRoleTypes = {
  EXPERT: 'expert',
} as const;
export type PageRoleType = ValueOf<typeof pageRoleTypes>;

export const signInMethodTypes = {
  EMAIL: 'email',
  FACEBOOK: 'facebook',
  APPLE: 'apple',
} as const;
export type SignInMethod = ValueOf<typeof signInMethodTypes>;

export const signUpMethodTypes = {
  EMAIL: 'email',
  FACEBOOK: 'facebook',
  APPLE: 'apple',
} as const;
export type SignUpMethod = ValueOf<typeof signUpMethodTypes>;

/** The state of a referred friend in the referral program. */
export const referrerStatus = {
  ELIGIBLE: 'eligble',
  NOT_ELIGIBLE: 'not_eligble',
  REDEEMED: 'redeemed',
  REDEEM_IN_PROGRESS: 'redeem_in_progress',
} as const;
export type ReferrerStatus = ValueOf<typeof referrerStatus>;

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

export { userPermissions, type UserPermission } from './content';

export const listPermissions = {
  ADD: 'add_list_item',
  EDIT: 'edit',
  DELETE: 'delete',
} as const;
export type ListPermission = ValueOf<typeof listPermissions>;

export const listItemPermissions = {
  EDIT: 'edit',
  DELETE: 'delete',
} as const;
export type ListItemPermission = ValueOf<typeof listItemPermissions>;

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

/** The filters of lists and boards; a value names the filter's catalog section and, mostly, the field it fills. */
export const filterTypes = {
  PRICE: 'price',
  DATES: 'dates',
  ROOMS: 'rooms',
  HOODS: 'neighborhoodsIds',
  COMMUNITY: 'community',
  REGION: 'region',
  NATIONALITY_GROUP: 'nationalityGroup',
  RELATIONSHIP_STATUS: 'relationshipStatuses',
  GENDER: 'genders',
  AGE: 'age',
  FRIENDSHIP_STATUS: 'friendshipStatuses',
  INSIDERS: 'roles',
  LISTING_TYPE: 'tags',
  RECENTLY_JOINED: 'recentlyJoined',
  PEOPLE_SEARCH: 'peopleSearch',
  COUNTRY: 'contextCountryCode',
  ORIGIN_COUNTRY: 'originCountry',
  POST_SUB_TYPE: 'postSubType',
  SAVED_BY_USER: 'savedByUser',
  LIST_ITEMS: 'listItemsSortType',
  LANGUAGE: 'languages',
} as const;
export type FilterType = ValueOf<typeof filterTypes>;

/** The special choices of a place filter. */
export const filterValues = {
  ALL: 'all',
  NEAR_ME: 'nearMe',
} as const;

/** The choice of all communities in a community selector. */
export const allPlaceholderFilterType = { id: 'All', name: 'All', cityName: 'All' } as const;

/** A list whose `filtersBy` holds this is filtered by place. */
export const filterByTypes = {
  LOCATION: 'location',
} as const;

/** Three filters have names of their own in analytics. */
export const filterTypeNamesForAnalytics = lookupTable({
  [filterTypes.HOODS]: 'Neighborhoods',
  [filterTypes.LISTING_TYPE]: 'Category',
  [filterTypes.COUNTRY]: 'Country',
});

export type FilterUiDefinition = { iconName: string; iconColor?: string; hideMask?: boolean; withShadow?: boolean };

/** The glyph of a filter's chip; that of the listing type depends on the post or entity type. */
export const filtersUiDefinitions: Readonly<
  Partial<Record<Exclude<FilterType, 'tags'>, FilterUiDefinition>> & { tags: Record<string, FilterUiDefinition> }
> = {
  [filterTypes.COUNTRY]: { iconName: 'globe' },
  [filterTypes.PEOPLE_SEARCH]: { iconName: 'search' },
  [filterTypes.GENDER]: { iconName: 'venus-mars' },
  [filterTypes.AGE]: { iconName: 'birthday-cake' },
  [filterTypes.RELATIONSHIP_STATUS]: { iconName: 'heart-circle' },
  [filterTypes.COMMUNITY]: { iconName: 'map-marker-alt' },
  [filterTypes.HOODS]: { iconName: 'map-signs' },
  [filterTypes.FRIENDSHIP_STATUS]: { iconName: 'user-check' },
  [filterTypes.INSIDERS]: { iconName: 'crown', iconColor: vardumColors.orange, hideMask: true, withShadow: true },
  [filterTypes.PRICE]: { iconName: 'badge-dollar' },
  [filterTypes.ROOMS]: { iconName: 'door-closed' },
  [filterTypes.POST_SUB_TYPE]: { iconName: 'list-alt' },
  [filterTypes.DATES]: { iconName: 'calendar-alt' },
  [filterTypes.SAVED_BY_USER]: { iconName: 'bookmark' },
  [filterTypes.LISTING_TYPE]: {
    [postTypes.JOB]: { iconName: 'briefcase' },
    [postTypes.REAL_ESTATE]: { iconName: 'home' },
    [postTypes.GIVE_TAKE]: { iconName: 'box-check' },
    [entityTypes.EVENT]: { iconName: 'glass-cheers' },
    [postTypes.DEAL]: { iconName: 'list-alt' },
  },
};

/** The scope of a search. */
export const searchTypes = {
  GENERAL: 'general',
  PEOPLE: 'people',
  CHAT: 'chat',
  COMMUNITIES: 'communities',
  NATIONALITY_GROUPS: 'nationalityGroups',
} as const;
export type SearchType = ValueOf<typeof searchTypes>;

/** The `eventType` of a notification. */
export const notificationsEventTypes = {
  COMMENTS: 'aggregated_comments',
  POSTS: 'aggregated_posts',
  LIKES: 'aggregated_likes',
  FRIENDSHIPS: 'aggregated_friendships',
  GROUPS: 'aggregated_groups',
  EVENTS: 'aggregated_events',
  PAGES: 'aggregated_pages',
  NEIGHBORHOODS: 'aggregated_neighborhoods',
  LISTS: 'aggregated_lists',
  LIST_ITEMS: 'aggregated_listitems',
  BROADCAST: 'aggregated_broadcasts',
  USERS: 'aggregated_users',
  ALERT: 'aggregated_userPresets',
} as const;
export type NotificationsEventType = ValueOf<typeof notificationsEventTypes>;

export const notificationsUsersEventActions = {
  COMPLETE_YOUR_PROFILE: 'completeProfile',
  FB_FRIEND_JOINED: 'fbFriendJoined',
} as const;

export const notificationPagesEventActions = {
  DEFAULT: 'default',
  FOLLOW: 'follow',
  RECOMMENDATION: 'recommendation',
  INVITED: 'invited',
  RATING: 'rating',
} as const;

export const notificationGroupsEventActions = {
  DEFAULT: 'default',
  REQUEST: 'request',
  INVITED: 'invited',
  JOINED_BY_OTHER: 'joinedByOther',
  JOINED_BY_SELF: 'joinedBySelf',
  POST_IN_GROUP: 'postInGroup',
  FRND_POST: 'frndPost',
  APPROVED: 'approved',
  IS_ADMIN: 'isAdmin',
} as const;

export const notificationsTipRequestEventActions = [
  'tipRequest',
  'by_friends_tipRequest',
  'in_tag_tipRequest',
  'unanswered_tipRequest',
] as const;

export const notificationPostsEventActions = {
  DEFAULT: 'default',
  MENTIONED: 'mentioned',
  GROUP_ANNOUNCEMENT: 'groupAnnounce',
  SAVED: 'saved',
  INACTIVE: 'inactive',
  ENTITY_SHARE: 'entityShare',
  RECOMMENDATION: 'recommendation',
  SAVED_DEAL: 'saved_deal',
  EXPIRING_SOON_DEAL: 'expiring_deal',
  YOUR_EXPIRING_SOON_DEAL: 'your_expiring_deal',
  POST_REACHED_VIEWS: 'reached_views',
} as const;

/** The actions that the app knows of each notification type; a notification with any other is not drawn. */
export const notificationsEventTypeToActions: Readonly<Record<string, readonly string[] | undefined>> = lookupTable({
  [notificationsEventTypes.COMMENTS]: ['default', 'post', 'followed', 'mentioned', 'listitem', 'comment'],
  [notificationsEventTypes.POSTS]: [
    ...Object.values(notificationPostsEventActions),
    ...notificationsTipRequestEventActions,
  ],
  [notificationsEventTypes.LIKES]: ['default', 'post', 'comment'],
  [notificationsEventTypes.FRIENDSHIPS]: ['default', 'request', 'approved'],
  [notificationsEventTypes.GROUPS]: Object.values(notificationGroupsEventActions),
  [notificationsEventTypes.EVENTS]: ['invited', 'upcomingTMR', 'upcomingEventOneHourBefore', 'changed', 'canceled'],
  [notificationsEventTypes.PAGES]: Object.values(notificationPagesEventActions),
  [notificationsEventTypes.NEIGHBORHOODS]: ['default', 'joined'],
  [notificationsEventTypes.LISTS]: ['itemAdded', 'saved'],
  [notificationsEventTypes.LIST_ITEMS]: ['saved', 'itemVoted'],
  [notificationsEventTypes.BROADCAST]: ['notif'],
  [notificationsEventTypes.USERS]: Object.values(notificationsUsersEventActions),
  [notificationsEventTypes.ALERT]: ['notif'],
});
