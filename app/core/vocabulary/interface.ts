import type { ValueOf } from './tables';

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
