import { vardumColors } from '@/core/tokens/colors';

import { lookupTable, type ValueOf } from './tables';

/**
 * The kinds of content and how each is drawn. The values travel to the server and form keys of the translation
 * catalog, so their spelling is fixed, also where it looks irregular.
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

export const activationTypes = {
  QUESTION: 'activation_question',
  ACTION: 'activation_action',
  LIST: 'activation_list',
} as const;
export type ActivationType = ValueOf<typeof activationTypes>;

export const activationSubTypes = {
  REAL_ESTATE_LOOKING_SUBLET: 'realEstateLookingSublet',
  REAL_ESTATE_OFFERING_SUBLET: 'realEstateOfferingSublet',
  REAL_ESTATE_LOOKING_RENT: 'realEstateLookingRent',
  REAL_ESTATE_OFFERING_RENT: 'realEstateOfferingRent',
  REAL_ESTATE_LOOKING_ROOMMATES: 'realEstateLookingRoommates',
  REAL_ESTATE_OFFERING_ROOMMATES: 'realEstateOfferingRoommates',
  SELL: 'sell',
  BUY: 'buy',
  JOB_LOOKING: 'jobLooking',
  JOB_OFFERING: 'jobOffering',
  LIST_ITEM: 'listItem',
  LIST: 'list',
  INVITE_FRIENDS: 'inviteFriends',
  PROMOTION: 'promotion',
  GROUP: 'group',
  GUIDE: 'guide',
  RECOMMENDATION: 'recommendation',
  EVENT: 'event',
  DEAL: 'deal',
} as const;
export type ActivationSubType = ValueOf<typeof activationSubTypes>;

/** The `eventType` of one feed entry. */
export const feedEventTypes = {
  POST: 'post',
  ACTIVATION: 'activation_v2',
  ACTION_ACTIVATION: 'activation_action',
} as const;
export type FeedEventType = ValueOf<typeof feedEventTypes>;

export const dealRedeemTypes = {
  STORE: 'store',
  ONLINE: 'online',
  ONLINE_AND_STORE: 'onlineAndStore',
} as const;
export type DealRedeemType = ValueOf<typeof dealRedeemTypes>;

export const dealOfferTypes = {
  IN_PERCENTAGE: 'inPercentage',
  IN_UNITS: 'inUnits',
  FIXED_PRICE: 'fixedPrice',
  FREE: 'free',
} as const;
export type DealOfferType = ValueOf<typeof dealOfferTypes>;

export const dealDurationTypes = {
  ONE_MONTH: 'one_month',
  TWO_MONTHS: 'two_months',
  CUSTOM: 'custom',
} as const;
export type DealDurationType = ValueOf<typeof dealDurationTypes>;

/** The community's setting of who sees deals. */
export const dealsVisibleToType = {
  NONE: 'none',
  EXPERTS_AND_ADMINS: 'expertsAndAdmins',
  ADMINS: 'admins',
  ALL: 'all',
} as const;
export type DealsVisibleTo = ValueOf<typeof dealsVisibleToType>;

export const groupType = {
  GROUP: '0',
  TOPIC: '1',
} as const;
export type GroupType = ValueOf<typeof groupType>;

export const eventHostTypes = {
  PHYSICAL: 'physical',
  ONLINE: 'online',
} as const;
export type EventHostType = ValueOf<typeof eventHostTypes>;

export const listViewTypes = {
  DEFAULT: 'default',
  POLL: 'poll',
} as const;
export type ListViewType = ValueOf<typeof listViewTypes>;

/** The `sortBy` parameter of list-item queries. */
export const itemsSortTypes = {
  VOTERS: '0',
  DISTANCE: '1',
  RATING: '2',
} as const;
export type ItemsSortType = ValueOf<typeof itemsSortTypes>;

/** Catalog names of the sort codes. */
export const itemsSortTypeNames = lookupTable({
  [itemsSortTypes.VOTERS]: 'voted',
  [itemsSortTypes.DISTANCE]: 'nearMe',
  [itemsSortTypes.RATING]: 'rating',
});

export const listFormTypes = {
  TRANSFER_MONEY: 'transferMoney',
} as const;
export type ListFormType = ValueOf<typeof listFormTypes>;

/** The field of a list's record that holds the results of its form. */
export const reducerPathNameByFormType = lookupTable({ [listFormTypes.TRANSFER_MONEY]: 'quotes' });

export const reviewContextTypes = {
  LIST: 'list',
  POST: 'post',
  PAGE: 'page',
} as const;
export type ReviewContextType = ValueOf<typeof reviewContextTypes>;

/** A feed entry of one of these types is drawn as a carousel of suggestions. */
export const suggestedItemTypes = {
  SUGGESTED_PAGES: 'suggestedPages',
  SUGGESTED_POSTS: 'suggestedPosts',
  SUGGESTED_GROUPS: 'suggestedGroups',
  SUGGESTED_EVENTS: 'suggestedEvents',
  SUGGESTED_LISTS: 'suggestedLists',
  SUGGESTED_MIXED: 'suggestedMixed',
  SUGGESTED_THEMES: 'suggestedThemes',
  SUGGESTED_SOLUTIONS: 'suggestedSolutions',
} as const;
export type SuggestedItemType = ValueOf<typeof suggestedItemTypes>;

/** The suggested carousels of a solution's results. */
export const suggestedSolutionsTypes = {
  SUGGESTED_LISTS: 'suggestedLists',
  SUGGESTED_EXPERTS: 'suggestedExperts',
  SUGGESTED_GUIDES: 'suggestedGuides',
  SUGGESTED_GROUPS: 'suggestedGroups',
  SUGGESTED_COMMUNITY_POSTS: 'suggestedCommunityPosts',
} as const;
export type SuggestedSolutionsType = ValueOf<typeof suggestedSolutionsTypes>;

export const solutionTypes = {
  ENTITY: 'entity',
  TREE: 'tree',
  TAG: 'tag',
  SCREEN: 'screen',
  SECTION: 'section',
} as const;
export type SolutionType = ValueOf<typeof solutionTypes>;

export const solutionSectionLayoutTypes = {
  TAGS: 'tags',
  BOXES: 'boxes',
  BLOCKS: 'blocks',
} as const;
export type SolutionSectionLayoutType = ValueOf<typeof solutionSectionLayoutTypes>;

export const solutionItemLayoutTypes = {
  ICON: 'icon',
  IMAGE: 'image',
} as const;
export type SolutionItemLayoutType = ValueOf<typeof solutionItemLayoutTypes>;

/** The `featuredIn` query parameter. */
export const featuredTypes = {
  CAROUSELS: 'carousels',
  TOPICS: 'topics',
  SOLUTIONS: 'solutions',
  ENTITY_LOBBY: 'entityLobby',
} as const;
export type FeaturedType = ValueOf<typeof featuredTypes>;

export const storyActions = {
  NAVIGATE: 'navigate',
  CREATE: 'create',
} as const;
export type StoryAction = ValueOf<typeof storyActions>;

/** The types whose share button opens the share sheet; for the others it opens the post editor. */
export const shareableTypes: readonly string[] = [
  postTypes.STATUS_UPDATE,
  postTypes.NEWS,
  postTypes.TIP_REQUEST,
  postTypes.RECOMMENDATION,
  postTypes.PROMOTION,
  postTypes.GROUP_ANNOUNCEMENT,
  postTypes.GUIDE,
  postTypes.REAL_ESTATE,
  postTypes.JOB,
  postTypes.GIVE_TAKE,
  entityTypes.LIST,
  entityTypes.LIST_ITEM,
  entityTypes.EVENT,
  entityTypes.PAGE,
  entityTypes.POST,
  entityTypes.GROUP,
];

/** Search result filters in the order shown, after the choice of all. */
export const searchFilters: readonly string[] = [
  entityTypes.LIST,
  postTypes.GUIDE,
  entityTypes.PAGE,
  entityTypes.GROUP,
  postTypes.JOB,
  postTypes.DEAL,
  postTypes.REAL_ESTATE,
  postTypes.GIVE_TAKE,
  postTypes.TIP_REQUEST,
  entityTypes.EVENT,
];

/** The post types for which a member can set an alert. */
export const alertTypes: readonly string[] = [postTypes.JOB];

export const shareTypes = {
  VARDUM: 'vardum',
  WHATSAPP: 'whatsApp',
  EMAIL: 'email',
  LINK: 'copy link',
  SMS: 'sms',
  FACEBOOK: 'facebook',
  MORE: 'more',
} as const;
export type ShareType = ValueOf<typeof shareTypes>;

/** The number by which analytics knows a share channel. */
export const numericShareTypes = lookupTable({
  [shareTypes.VARDUM]: 1,
  [shareTypes.WHATSAPP]: 2,
  [shareTypes.EMAIL]: 3,
  [shareTypes.LINK]: 4,
  [shareTypes.SMS]: 5,
  [shareTypes.FACEBOOK]: 6,
  [shareTypes.MORE]: 7,
});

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

export const mediaTypes = {
  IMAGE: 'image',
  VIDEO: 'video',
} as const;
export type MediaType = ValueOf<typeof mediaTypes>;

export const mediaSourceTypes = {
  GALLERY: 'gallery',
  CAMERA: 'camera',
  UNSPLASH: 'unsplash',
  FACEBOOK: 'facebook',
} as const;
export type MediaSourceType = ValueOf<typeof mediaSourceTypes>;

export const fetchTypes = {
  UPLOAD: 'upload',
  DOWNLOAD: 'download',
} as const;
export type FetchType = ValueOf<typeof fetchTypes>;

/** "cancelSignaled": a cancel was asked for and the transfer has not stopped yet. */
export const uploadStateTypes = {
  UPLOADING: 'uploading',
  SUCCEED: 'succeed',
  CANCEL_SIGNALED: 'cancelSignaled',
  CANCELLED: 'cancelled',
  FAILED: 'failed',
} as const;
export type UploadState = ValueOf<typeof uploadStateTypes>;

/** How far the server is with a video. */
export const videoStatus = {
  UPLOADED: 0,
  ENCODING_STARTED: 1,
  ENCODING_PROGRESS: 2,
  ENCODING_COMPLETED: 3,
  ENCODING_ERROR: 4,
} as const;
export type VideoStatus = ValueOf<typeof videoStatus>;

export type UiDefinition = {
  /** The glyph, from the general icon font unless `isVardumIcon`. */
  name: string;
  isVardumIcon?: boolean;
  /** Path of the type's illustration in the image registry; an empty state shows it in place of the glyph. */
  image?: `city.${'job' | 'realEstate' | 'giveAndTake' | 'event'}`;
  breadcrumbIconSize?: number;
  breadcrumbLineHeight?: number;
  /** In the tag chips of a post card. */
  postBreadcrumbIconSize?: number;
  postBreadcrumbIconLineHeight?: number;
};

/** The glyph of each post or entity type; "passive", "introduction" and some entity types have none. */
export const uiDefinitions = lookupTable({
  [postTypes.ACTIVATION]: { name: 'comment-alt' },
  [postTypes.STATUS_UPDATE]: { name: 'comment-alt' },
  [postTypes.NEWS]: { name: 'bullhorn' },
  [postTypes.DEAL]: { name: 'tags' },
  [postTypes.TIP_REQUEST]: { name: 'lightbulb' },
  [postTypes.RECOMMENDATION]: { name: 'star' },
  [postTypes.MEETING]: { name: 'hand-paper' },
  [postTypes.GUIDE]: { name: 'book' },
  [postTypes.HOME_NOSTALGIC]: { name: 'frown' },
  [postTypes.PACKAGE]: { name: 'archive' },
  [postTypes.SHARE]: { name: 'comment-alt' },
  [postTypes.PROMOTION]: { name: 'gift' },
  [postTypes.JOB]: { name: 'briefcase', image: 'city.job' },
  [postTypes.REAL_ESTATE]: { name: 'home', image: 'city.realEstate', postBreadcrumbIconLineHeight: 12 },
  [postTypes.GIVE_TAKE]: {
    name: 'handshake',
    image: 'city.giveAndTake',
    breadcrumbLineHeight: 15,
    postBreadcrumbIconLineHeight: 13,
  },
  [postTypes.GROUP_ANNOUNCEMENT]: {
    name: 'page-post',
    isVardumIcon: true,
    breadcrumbIconSize: 16,
    breadcrumbLineHeight: 15,
  },
  [entityTypes.EVENT]: { name: 'calendar', image: 'city.event', breadcrumbLineHeight: 14 },
  [entityTypes.LIST]: { name: 'list-ul', breadcrumbLineHeight: 15 },
  [entityTypes.LIST_ITEM]: { name: 'list-ul' },
  [entityTypes.GROUP]: {
    name: 'groups-fill',
    isVardumIcon: true,
    breadcrumbIconSize: 11,
    breadcrumbLineHeight: 14,
    postBreadcrumbIconSize: 10,
    postBreadcrumbIconLineHeight: 13,
  },
  [entityTypes.PAGE]: { name: 'globe', breadcrumbIconSize: 12, postBreadcrumbIconLineHeight: 13 },
  [entityTypes.SCHEDULED_POST]: { name: 'clock' },
  theme: { name: 'user-astronaut' },
} satisfies Record<string, UiDefinition>);

/** The accent of a type: its glyph, tag text and chips. */
export const uiColorDefinitions = lookupTable({
  [postTypes.STATUS_UPDATE]: vardumColors.aquaMarineTwo,
  [postTypes.NEWS]: vardumColors.watermelon,
  [postTypes.TIP_REQUEST]: vardumColors.green,
  [postTypes.DEAL]: vardumColors.lightIndigo,
  [postTypes.RECOMMENDATION]: vardumColors.cerise,
  [postTypes.MEETING]: vardumColors.green,
  [postTypes.HOME_NOSTALGIC]: vardumColors.green,
  [postTypes.PACKAGE]: vardumColors.golden,
  [postTypes.GUIDE]: vardumColors.redOrange,
  [postTypes.SHARE]: vardumColors.green,
  [postTypes.PROMOTION]: vardumColors.blueGrey,
  [postTypes.JOB]: vardumColors.azureTwo,
  [postTypes.REAL_ESTATE]: vardumColors.pinkRed,
  [postTypes.GIVE_TAKE]: vardumColors.aquaBlue,
  [postTypes.GROUP_ANNOUNCEMENT]: vardumColors.green,
  [entityTypes.EVENT]: vardumColors.marigold,
  [entityTypes.LIST]: vardumColors.shamrock,
  [entityTypes.LIST_ITEM]: vardumColors.shamrock,
  [entityTypes.PAGE]: vardumColors.blueberry,
  [entityTypes.GROUP]: vardumColors.golden,
  [entityTypes.USER]: vardumColors.aquaMarineTwo,
});

/** The post editor's type picker has glyphs of its own; "children" opens a group of sub-types. */
export const postUiDefinitions = lookupTable({
  children: { name: 'newspaper', color: '#60878b' },
  [postTypes.TIP_REQUEST]: { name: 'lightbulb', color: uiColorDefinitions[postTypes.TIP_REQUEST] },
  [postTypes.RECOMMENDATION]: { name: 'star', color: uiColorDefinitions[postTypes.RECOMMENDATION] },
  [entityTypes.LIST]: { name: 'list-ul', color: uiColorDefinitions[entityTypes.LIST] },
  [postTypes.GUIDE]: { name: 'book', color: uiColorDefinitions[postTypes.GUIDE] },
  [entityTypes.EVENT]: { name: 'calendar-star', color: uiColorDefinitions[entityTypes.EVENT] },
  [postTypes.JOB]: { name: 'id-card', color: uiColorDefinitions[postTypes.JOB] },
  [postTypes.GIVE_TAKE]: { name: 'box-full', color: uiColorDefinitions[postTypes.GIVE_TAKE] },
  [postTypes.REAL_ESTATE]: { name: 'home-lg-alt', color: uiColorDefinitions[postTypes.REAL_ESTATE] },
  [postTypes.PROMOTION]: { name: 'gift', color: uiColorDefinitions[postTypes.PROMOTION] },
});

/** What an avatar shows for an entity without a picture. */
export const entityIconAndColorByEntityType = lookupTable({
  [entityTypes.USER]: { entityIcon: 'discover', entityColor: vardumColors.pink, isAwesomeIcon: false },
  [entityTypes.GROUP]: { entityIcon: 'groups-fill', entityColor: vardumColors.golden, isAwesomeIcon: false },
  [entityTypes.POST]: { entityIcon: 'guide', entityColor: vardumColors.orange, isAwesomeIcon: false },
  [entityTypes.CATEGORY]: { entityIcon: 'directory-small', entityColor: vardumColors.blueberry, isAwesomeIcon: false },
  [entityTypes.PAGE]: { entityIcon: 'globe', entityColor: vardumColors.blueberry, isAwesomeIcon: true },
  [entityTypes.EVENT]: { entityIcon: 'events', entityColor: vardumColors.darkCoral, isAwesomeIcon: false },
  [entityTypes.LIST]: { entityIcon: 'list-ul', entityColor: vardumColors.pinkishRed, isAwesomeIcon: true },
  [entityTypes.NEIGHBORHOOD]: { entityIcon: 'location', entityColor: vardumColors.skyBlue, isAwesomeIcon: false },
});

export const boardTypeColors = lookupTable({
  [postTypes.JOB]: vardumColors.azureTwo,
  [postTypes.REAL_ESTATE]: vardumColors.rose,
  [postTypes.GIVE_TAKE]: vardumColors.aquaBlue,
  [postTypes.DEAL]: vardumColors.lightIndigo,
  [entityTypes.EVENT]: vardumColors.marigold,
});

/** Behind a board's glyph. */
export const boardTypeBackground = lookupTable({ [postTypes.JOB]: vardumColors.azureTwo10 });

/** What the server lets the viewer do with a post. */
export const userPermissions = {
  EDIT: 'edit',
  DELETE: 'delete',
  PIN_POST: 'pin_post',
  HIGHLIGHT: 'highlight_post',
} as const;
export type UserPermission = ValueOf<typeof userPermissions>;
