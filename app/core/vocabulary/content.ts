import type { ValueOf } from './tables';

/**
 * The kinds of content. The values of the vocabulary travel to the server and form keys of the translation catalog, so
 * their spelling is fixed, also where it looks irregular.
 */

export const postTypes = {
  STATUS_UPDATE: 'statusUpdate',
  DEAL: 'deal',
  TIP_REQUEST: 'tipRequest',
  RECOMMENDATION: 'recommendation',
  MEETING: 'meeting',
  HOME_NOSTALGIC: 'homeNostalgic',
  PACKAGE: 'package',
  GUIDE: 'guide',
  SHARE: 'entityShare',
  PROMOTION: 'promotion',
  JOB: 'job',
  REAL_ESTATE: 'realEstate',
  GIVE_TAKE: 'giveAndTake',
  GROUP_ANNOUNCEMENT: 'groupAnnouncement',
  PASSIVE_POST: 'passive',
  INTRODUCTION: 'introduction',
  ACTIVATION: 'activation',
  NEWS: 'news',
} as const;
export type PostType = ValueOf<typeof postTypes>;

export const entityTypes = {
  USER: 'user',
  PAGE: 'page',
  POST: 'post',
  GROUP: 'group',
  CATEGORY: 'category',
  EVENT: 'event',
  PROFILE: 'profile',
  LIST: 'list',
  LIST_ITEM: 'listitem',
  COMMENT: 'comment',
  NEIGHBORHOOD: 'neighborhood',
  CHAT_MESSAGE: 'chatMessage',
  ACTIVATION: 'activation',
  SCHEDULED_POST: 'scheduledPost',
  COMMUNITY: 'community',
  NATIONALITY_GROUP: 'nationalityGroup',
  STORY: 'story',
  REVIEW: 'review',
  REGION: 'region',
} as const;
export type EntityType = ValueOf<typeof entityTypes>;

/** Whether a board post offers or seeks. */
export const postSubTypes = {
  OFFERING: 'offering',
  SEEKING: 'seeking',
} as const;
export type PostSubType = ValueOf<typeof postSubTypes>;

export const realEstateTypes = {
  RENT: 'rent',
  BUY_SELL: 'buy/sell',
  SUBLET: 'sublet',
  ROOMMATES: 'roommates',
} as const;
export type RealEstateType = ValueOf<typeof realEstateTypes>;

export const jobTypes = {
  WORK_FROM_HOME: 'workFromHome',
  TECH: 'tech',
  FOOD: 'food',
  BABYSITTER: 'babysitter',
  REAL_ESTATE: 'realEstate',
  FINANCE: 'finance',
  SALES: 'sales',
  PRODUCTION: 'production',
  ADMINISTRATION: 'administration',
  EDUCATION: 'education',
  SERVICES: 'services',
} as const;
export type JobType = ValueOf<typeof jobTypes>;

export const giveTakeTypes = {
  FREE: 'free',
  PRICE: 'for sale',
} as const;
export type GiveTakeType = ValueOf<typeof giveTakeTypes>;

/** What a post reports that the system writes for a member's action. */
export const passivePostSubTypes = {
  LIST_ITEM_CREATED: 'itemCreated',
  INSTAGRAM_CONNECT: 'instagramConnect',
  COMMUNITY_JOINED: 'communityJoined',
} as const;
export type PassivePostSubType = ValueOf<typeof passivePostSubTypes>;

/** The `eventType` of one feed entry. */
export const feedEventTypes = {
  POST: 'post',
  ACTIVATION: 'activation_v2',
  ACTION_ACTIVATION: 'activation_action',
} as const;
export type FeedEventType = ValueOf<typeof feedEventTypes>;

/** The post types for which a member can set an alert. */
export const alertTypes: readonly string[] = [postTypes.JOB];

/** The reason of an abuse report. */
export const reportTypes = {
  SPAM: 0,
  OFFENSIVE: 1,
  SCAM: 2,
  DUPLICATE: 3,
  NOT_RELEVANT: 4,
  I_AM_THE_OWNER: 5,
  BAD_CONTENT: 6,
} as const;
export type ReportType = ValueOf<typeof reportTypes>;

/** What the server lets the viewer do with a post. */
export const userPermissions = {
  EDIT: 'edit',
  DELETE: 'delete',
  PIN_POST: 'pin_post',
  HIGHLIGHT: 'highlight_post',
} as const;
export type UserPermission = ValueOf<typeof userPermissions>;
