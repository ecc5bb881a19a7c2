/*
 * Collects the names under which analytics records where a member acted, in which component and
 * through which contact action. Each table is constant and yields a type of its values, so a call
 * typed with it rejects free text. One lookup leads from the entity types of the content
 * vocabulary to component names.
 */
import { entityTypes } from './content';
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
/**
 * Spelling and case vary between the values, as in 'city' and 'Home Feed', so take them from the
 * table instead of deriving them from a key.
 */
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
/**
 * Some values also occur in `entityTypes`, but not all agree: a list item is 'list item' here and
 * 'listitem' there.
 */
export type ComponentNameForAnalytics = ValueOf<typeof componentNamesForAnalytics>;

/**
 * Covers lists and posts alone. Another entity type needs its own entry before it can be looked
 * up, even where its text equals a component name, as with 'page'.
 */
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
/**
 * 'Message' and 'Messages' are separate values, one letter apart, and the type accepts both.
 */
export type ClickToType = ValueOf<typeof clickToTypes>;

/**
 * Kept apart from `originTypes`: neither 'banner' nor 'popup' is an `OriginType`, so these values
 * don't fit where one is expected.
 */
export const rolesApplyOriginTypes = {
  BANNER: 'banner',
  POPUP: 'popup',
} as const;
export type RolesApplyOriginType = ValueOf<typeof rolesApplyOriginTypes>;
