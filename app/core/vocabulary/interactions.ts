import { vardumColors } from '@/core/tokens/colors';

import { entityTypes, postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** Where an action started, as analytics knows it; screens pass it on as `originType` or `origin`. */
export const originTypes = {
  CITY: 'city',
  DISCOVER: 'discover',
  VIEW: 'view',
  HOME_FEED: 'Home Feed',
  PROFILE_FEED: 'Profile Feed',
  GROUP_FEED: 'Group Feed',
  PAGE_FEED: 'Page Feed',
  EVENT_FEED: 'Event Feed',
  NEIGHBORHOOD_FEED: 'Neighborhood Feed',
  POST_PAGE: 'Post Page',
  LIST_PAGE: 'List Page',
  LIST_ITEM_PAGE: 'List Item Page',
  POST_RESULT: 'Post Result List',
  CITY_SAVED: 'City Saved Items',
  SUGGESTED: 'suggested',
  MEDIA: 'media',
  ONBOARDING: 'onboarding',
  NOTIFICATIONS_CENTER: 'Notifications Center',
  CHAT_LOBBY: 'Chat Lobby',
  CHAT_CONVERSATION: 'Chat Conversation',
  HOME_TAB: 'Home',
  SOLUTIONS_TAB: 'Solutions',
  MY_PROFILE: 'My Profile',
  USER_PROFILE: 'User Profile',
  SAVED_THEME: 'Saved Theme',
  PAGE_VIEW: 'Page View',
  THEME_VIEW: 'Theme View',
  PROFILE_PAGES: 'Profile Pages',
  JOB_VIEW: 'Job View',
  REAL_ESTATE_VIEW: 'Real Estate View',
  GIVE_TAKE_VIEW: 'Give and Take View',
  EXPERTS_LOBBY: 'Experts Lobby',
  POST_EDITOR: 'Post Editor',
  DEALS_LOBBY: 'Deals Lobby',
} as const;
export type OriginType = ValueOf<typeof originTypes>;

/** The component in which the member acted, as analytics knows it. */
export const componentNamesForAnalytics = {
  CAROUSEL: 'carousel',
  FEED_ITEM: 'feed item',
  HIGHLIGHT: 'highlight',
  POST: 'post',
  LIST: 'list',
  LIST_ITEM: 'list item',
  PAGE: 'page',
  GROUP: 'group',
  COMMENT: 'comment',
  USER_PROFILE: 'user profile',
  PEOPLE_TAB: 'people tab',
  HEADER: 'header',
  FOOTER: 'footer',
  ACTION_SHEET: 'action sheet',
} as const;
export type ComponentNameForAnalytics = ValueOf<typeof componentNamesForAnalytics>;

export const componentNameMapEntityType = lookupTable({
  [entityTypes.LIST]: componentNamesForAnalytics.LIST,
  [entityTypes.POST]: componentNamesForAnalytics.POST,
});

/** A page's contact actions, as analytics knows them. */
export const clickToTypes = {
  MESSAGE: 'Message',
  MESSAGES: 'Messages',
  WEBSITE: 'Website',
  RATE: 'Rate',
  CALL: 'Call',
  NAVIGATE: 'Navigate',
  INVITE: 'Invite',
} as const;
export type ClickToType = ValueOf<typeof clickToTypes>;

export const rolesApplyOriginTypes = {
  BANNER: 'banner',
  POPUP: 'popup',
} as const;
export type RolesApplyOriginType = ValueOf<typeof rolesApplyOriginTypes>;

/** The `targeting` parameter of a board's carousels; other boards have none. */
export const carouselTargeting = lookupTable({
  [postTypes.JOB]: 'jobsBoard',
  [postTypes.DEAL]: 'dealsBoard',
  [entityTypes.EVENT]: 'eventsBoard',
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

type AuthErrorTexts = { message: string; header?: string; button?: string };

/** Texts of any flow, or of the flows named; `field` is the form field at fault. */
export type AuthError = Partial<AuthErrorTexts> & {
  field?: 'email';
  signIn?: AuthErrorTexts;
  signUp?: AuthErrorTexts;
  changePassword?: AuthErrorTexts;
};

const wrongCredentials = {
  message: 'The password or email you entered are incorrect. Please try again',
  header: 'Incorrect Email or Password',
  button: 'Try again',
};

const facebookNotAllowed = 'Make sure you’ve allowed Vardum to use Facebook and try again';

/** The texts of a failed sign-in or sign-up by the answer's error code, English in every language; 0: no connection. */
export const authErrors: Readonly<Record<number, AuthError>> = {
  0: { message: 'Make sure you have network connection', header: 'No network connection', button: 'Try again' },
  1: {
    signIn: { message: 'Sorry! We could not sign you in', header: 'Couldn’t Sign In', button: 'Try again' },
    signUp: { message: 'Sorry! We could not sign you up', header: 'Couldn’t Sign Up', button: 'Try again' },
  },
  2: { message: 'Unauthenticated. you must log-in to access this endpoint' },
  3: { message: 'Unauthorized. You do not have sufficient permissions to access this endpoint' },
  4: { message: 'Unauthorized command.' },
  5: { message: 'Token is invalid' },
  6: { message: 'Validation error occurred.' },
  7: { message: 'Endpoint not found' },
  8: { message: 'Not Found' },
  9: {
    signIn: wrongCredentials,
    changePassword: { message: 'That reset link has expired or isn’t valid.', header: 'Error', button: 'Dismiss' },
  },
  10: { signIn: wrongCredentials },
  11: { message: 'Registration Failed' },
  12: { message: 'This email address is already taken.', field: 'email' },
  13: { signUp: { message: 'Something went wrong', header: 'Couldn’t Sign Up', button: 'Try again' } },
  14: { message: '' },
  15: {
    signIn: { message: facebookNotAllowed, header: 'Couldn’t Sign In', button: 'Try again' },
    signUp: { message: facebookNotAllowed, header: 'Couldn’t Sign Up', button: 'Try again' },
  },
};

export const dateAndTimeFormats = {
  dateTime: 'dddd, MMMM Do [at] h:mm A',
  dateTimeWithYear: 'dddd, MMMM Do YYYY [at] h:mm A',
  isoDateOnly: 'YYYY-MM-DD',
  isoTimeOnly: 'HH:mm',
  eventDatePicker: 'ddd MMM DD',
  eventDateInput: 'dddd - MMM DD, YYYY - h:mm A',
  eventShortDate: 'dddd, MMMM Do',
  eventStartTime: 'DD-MMM-hh:mm A',
  eventEndTime: 'hh:mm A',
  dayMonthYear: 'DD MMM, YYYY',
  eventDayMonthTime: 'DD MMM, YYYY · HH:mm',
  eventDayTime: 'DD MMM · HH:mm',
  dealExpiry: 'MMM DD, YYYY',
} as const;

/** Placeholders in a list's title, written in double braces: "polygon" is the member's city or destination. */
export const PlaceholderTypes = { POLYGON: 'polygon' } as const;

/** The tabs of the chat lobby; each member's copy of a conversation lies in one of them. */
export const chatTabTypes = {
  INBOX: 'inbox',
  REQUESTS: 'requests',
  BLOCKED: 'blocked',
  PAGES: 'pages',
} as const;
export type ChatTabType = ValueOf<typeof chatTabTypes>;

/** Who blocks whom between the viewer and another member. */
export const chatStatuses = {
  UNKNOWN: -1,
  NOT_BLOCKED: 0,
  BLOCKED: 1,
  BLOCKER: 2,
  BLOCKED_AND_BLOCKER: 3,
} as const;
export type ChatStatus = ValueOf<typeof chatStatuses>;

/** A message of the viewer's that the chat service has not confirmed. */
export const chatMessageStatuses = {
  SENDING: 'sending',
  FAILED: 'failed',
} as const;
export type ChatMessageStatus = ValueOf<typeof chatMessageStatuses>;

/** The `vardumChannelType` of a conversation with a page. */
export const internalConversationTypes = {
  PAGE: 'page',
} as const;

/** What a conversation was opened for. */
export const interactionTypes = {
  DRINK: 'drink',
  COFFEE: 'coffee',
  BUSINESS: 'business',
  GENERAL: 'general',
  [postTypes.REAL_ESTATE]: postTypes.REAL_ESTATE,
  [postTypes.GIVE_TAKE]: postTypes.GIVE_TAKE,
  [postTypes.JOB]: postTypes.JOB,
} as const;
export type InteractionType = ValueOf<typeof interactionTypes>;

export type ChatInteractionDefinition = {
  name: string;
  iconName: string;
  iconColor?: string;
  titleColor?: string;
  iconSize: number;
  /** Starts from a board post; the interaction picker never offers it. */
  isBoardsInteraction?: boolean;
  /** A glyph of the general icon font, not of the app's own. */
  isAwesomeIcon?: boolean;
};

/** How an interaction is drawn; the picker offers them in this order. */
export const chatInteractionDefinitions = lookupTable({
  [interactionTypes.DRINK]: {
    name: interactionTypes.DRINK,
    iconName: 'glass-cheers',
    iconColor: 'rgba(240,217,255,1)',
    titleColor: 'rgba(176,133,204,1)',
    iconSize: 15,
  },
  [interactionTypes.COFFEE]: {
    name: interactionTypes.COFFEE,
    iconName: 'coffee',
    iconColor: 'rgba(255,233,217,1)',
    titleColor: 'rgba(217,160,119,1)',
    iconSize: 15,
  },
  [interactionTypes.BUSINESS]: {
    name: interactionTypes.BUSINESS,
    iconName: 'briefcase',
    iconColor: 'rgba(255,217,217,1)',
    titleColor: 'rgba(204,133,133,1)',
    iconSize: 15,
  },
  [interactionTypes.GENERAL]: {
    name: interactionTypes.GENERAL,
    iconName: 'comment',
    iconColor: vardumColors.veryLightBlueTwo,
    titleColor: vardumColors.veryLightBlueTwo,
    iconSize: 15,
  },
  [postTypes.GIVE_TAKE]: {
    name: postTypes.GIVE_TAKE,
    iconName: 'giveAndTake',
    iconSize: 32,
    isBoardsInteraction: true,
  },
  [postTypes.REAL_ESTATE]: {
    name: postTypes.REAL_ESTATE,
    iconName: 'realEstate',
    iconSize: 32,
    isBoardsInteraction: true,
  },
  [postTypes.JOB]: { name: postTypes.JOB, iconName: 'job', iconSize: 32, isBoardsInteraction: true },
  [postTypes.DEAL]: {
    name: postTypes.DEAL,
    iconName: 'tags',
    iconColor: vardumColors.lightIndigo,
    iconSize: 16,
    isBoardsInteraction: true,
    isAwesomeIcon: true,
  },
} satisfies Record<string, ChatInteractionDefinition>);

/** The controls of a post card's footer. */
export const postFooterActions = {
  THANKS: 'thanks',
  COMMENT: 'comment',
  SHARE: 'share',
  ANSWER: 'answer',
  REACTION: 'reaction',
} as const;
export type PostFooterAction = ValueOf<typeof postFooterActions>;

/** The `mode` of every editor and form screen. */
export const editModes = {
  CREATE: 0,
  EDIT: 1,
} as const;
export type EditMode = ValueOf<typeof editModes>;

/** "submitPending": the member has submitted while an upload still runs. */
export const screenStateTypes = {
  COMPOSE: 'compose',
  UPLOAD: 'upload',
  SUBMIT_PENDING: 'submitPending',
  SUBMITTING: 'submitting',
} as const;
export type ScreenState = ValueOf<typeof screenStateTypes>;

/** What an activation allows its answer to use. */
export const editorFeaturesTypes = {
  IMAGES: 'images',
  VIDEOS: 'videos',
  TEXT: 'text',
} as const;
export type EditorFeature = ValueOf<typeof editorFeaturesTypes>;

/** The kinds of error boundary. */
export const boundaryNames = {
  FEED: 'feed',
  SCREEN: 'Screen',
  MODAL: 'Modal',
} as const;
export type BoundaryName = ValueOf<typeof boundaryNames>;

export const snackbarTypes = {
  CONNECTION: 'connection',
  SETTINGS: 'settings',
  CHAT: 'chat',
} as const;
export type SnackbarType = ValueOf<typeof snackbarTypes>;

/** Hints that are shown once. */
export const annotationTypes = {
  GROUPS: 'groups',
  ALERT: 'alert',
} as const;
export type AnnotationType = ValueOf<typeof annotationTypes>;

export const myCityTabs = {
  PAGES: 'pages',
  LISTS: 'lists',
  ITEMS: 'items',
  POSTS: 'posts',
} as const;
export type MyCityTab = ValueOf<typeof myCityTabs>;

export const settingsSectionsTypes = {
  NOTIFICATIONS: 'Notifications',
  EMAIL_NOTIFICATIONS: 'Email Notifications',
  PRIVACY: 'Leagal & Privacy',
} as const;
export type SettingsSectionType = ValueOf<typeof settingsSectionsTypes>;

/** The mask of an option row's icon. */
export const iconMaskTypes = {
  DEFAULT: 'default',
  DOUBLE: 'double',
  AVATAR: 'avatar',
} as const;
export type IconMaskType = ValueOf<typeof iconMaskTypes>;

/** The check mark of an option row. */
export const checkboxStyles = {
  CIRCLE: 'circle',
  RADIAL: 'radial',
  RECTANGLE: 'rectangle',
  RADIAL_END: 'radialEnd',
  RECTANGLE_END: 'rectangleEnd',
} as const;
export type CheckboxStyle = ValueOf<typeof checkboxStyles>;

export const avatarBadgePosition = {
  TOP: 'top',
  BOTTOM: 'bottom',
} as const;
export type AvatarBadgePosition = ValueOf<typeof avatarBadgePosition>;

export const orientationTypes = {
  LANDSCAPE: 'LANDSCAPE',
  PORTRAIT_UPSIDE_DOWN: 'PORTRAITUPSIDEDOWN',
  PORTRAIT: 'PORTRAIT',
} as const;
export type OrientationType = ValueOf<typeof orientationTypes>;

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

export const environmentTypes = {
  PRODUCTION: 'production',
  STAGING: 'staging',
  DEVELOPMENT: 'development',
} as const;
export type EnvironmentType = ValueOf<typeof environmentTypes>;

/** The device type that requests carry. */
export const deviceTypes = {
  IOS: 'iOS',
  ANDROID: 'android',
  UNKNOWN: 'unknown',
} as const;
export type DeviceType = ValueOf<typeof deviceTypes>;

/** Fields of the stored `misc` item. */
export const storageKeys = { HAS_VIEWED_DEALS: 'hasViewedDeals' } as const;

export const campaignTypes = {
  in_usa: 'Indians USA',
  il_usa: 'Israelis USA',
  mx_usa: 'Mexicans USA',
  fr_usa: 'French USA',
  fr_il: 'French IL',
  'FR Africans USA': 'FR Africans USA',
  'French Speaking USA': 'French Speaking USA',
  'Latinos USA': 'Latinos USA',
  'Colombians USA': 'Colombians USA',
} as const;

export const communityTypes = {
  EXPATS: 'expats',
  ORIGIN_COUNTRY: 'originCountry',
} as const;

export const pageServiceTypes = {
  TRANSFER_WISE: 'transferWise',
  REMITLY: 'remitly',
} as const;
