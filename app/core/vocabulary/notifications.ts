import { postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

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

/** What analytics says of a notification's inline action. */
export const notificationAnalyticEvents = {
  COMPLETE_PROFILE: 'Clicked on complete your vardum profile',
  VIEW_DEAL: 'Clicked on view deal',
  EXTEND_DEAL: 'Clicked on extend deal',
  VIEW_PROFILE: 'Clicked on view profile',
  CHAT: 'Clicked on message',
  COMMENT_REPLY: 'Clicked on comment reply',
  ANSWER: 'Clicked on answer',
  REPLY: 'Clicked on reply',
  FOLLOW_PAGE: 'Clicked on follow page',
  IS_GOING_EVENT: 'Clicked on is going event',
  INTERESTED_EVENT: 'Clicked on interested event',
  JOIN_GROUP: 'Clicked on join group',
  APPROVE_GROUP: 'Clicked on approve',
  COMMENT_LIKE: 'Clicked on comment like',
  POST_LIKE: 'Clicked on post thanks',
  ALERT: { [postTypes.JOB]: 'Clicked on see new jobs' },
} as const;
