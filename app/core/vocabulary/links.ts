import { appConfig } from '@/core/config/appConfig';

import { entityTypes, postTypes } from './content';
import { pageRoleTypes } from './pages';
import { screenNames } from './routes';
import { lookupTable, type ValueOf } from './tables';

/** The path slugs of the web site. */
export const webDomainRoutes = {
  POSTS: 'posts',
  GUIDES: 'guides',
  DEALS: 'deals',
  LISTS: 'lists',
  PAGES: 'pages',
  FRIEND_REQUESTS: 'friendRequests',
  RECOMMENDED_USERS: 'recommendedUsers',
  GROUPS: 'groups',
  CHANNELS: 'channels',
  EVENTS: 'events',
  JOBS: 'jobs',
  REAL_ESTATE: 'real-estate',
  GIVE_TAKE: 'give-and-take',
  TIP_REQUEST: 'questions',
  CHAT: 'chat',
  PEOPLE: 'people',
  FEED: 'feed',
} as const;
export type WebDomainRoute = ValueOf<typeof webDomainRoutes>;

/** The route behind a web link's slug. A link is matched against the slugs in this order. */
export const screenNamesByUniversalLinks = lookupTable({
  [entityTypes.PROFILE]: screenNames.Profile,
  [webDomainRoutes.PEOPLE]: screenNames.Profile,
  [webDomainRoutes.LISTS]: screenNames.ListView,
  [webDomainRoutes.PAGES]: screenNames.PageView,
  [webDomainRoutes.GROUPS]: screenNames.GroupView,
  [webDomainRoutes.EVENTS]: screenNames.EventView,
  [webDomainRoutes.POSTS]: screenNames.PostPage,
  [webDomainRoutes.GIVE_TAKE]: screenNames.PostPage,
  [webDomainRoutes.REAL_ESTATE]: screenNames.PostPage,
  [webDomainRoutes.JOBS]: screenNames.PostPage,
  [webDomainRoutes.TIP_REQUEST]: screenNames.PostPage,
  [webDomainRoutes.GUIDES]: screenNames.PostPage,
  [webDomainRoutes.DEALS]: screenNames.PostPage,
  [webDomainRoutes.CHANNELS]: screenNames.GroupView,
  [webDomainRoutes.CHAT]: screenNames.Chat,
  [webDomainRoutes.FEED]: screenNames.HomeTab,
  [postTypes.ACTIVATION]: screenNames.PostPage,
  // As the app itself writes a link to a member.
  [`${entityTypes.USER}s`]: screenNames.Profile,
});

/** A link to one of these slugs without an id opens the lobby of the entity type. */
export const entityTypeBySlug = lookupTable({
  [webDomainRoutes.REAL_ESTATE]: entityTypes.POST,
  [webDomainRoutes.GIVE_TAKE]: entityTypes.POST,
  [webDomainRoutes.JOBS]: entityTypes.POST,
  [webDomainRoutes.DEALS]: entityTypes.POST,
  [webDomainRoutes.GUIDES]: entityTypes.POST,
  [webDomainRoutes.TIP_REQUEST]: entityTypes.POST,
  [webDomainRoutes.CHANNELS]: entityTypes.GROUP,
  [webDomainRoutes.GROUPS]: entityTypes.GROUP,
  [entityTypes.PROFILE]: entityTypes.USER,
  [webDomainRoutes.PEOPLE]: entityTypes.USER,
  [webDomainRoutes.EVENTS]: entityTypes.EVENT,
  [webDomainRoutes.LISTS]: entityTypes.LIST,
});

/** The `postType` param of that lobby. */
export const postTypeBySlug = lookupTable({
  [webDomainRoutes.POSTS]: postTypes.GUIDE,
  [webDomainRoutes.REAL_ESTATE]: postTypes.REAL_ESTATE,
  [webDomainRoutes.GIVE_TAKE]: postTypes.GIVE_TAKE,
  [webDomainRoutes.JOBS]: postTypes.JOB,
  [webDomainRoutes.DEALS]: postTypes.DEAL,
  [webDomainRoutes.TIP_REQUEST]: postTypes.TIP_REQUEST,
  [webDomainRoutes.GUIDES]: postTypes.GUIDE,
});

/** A link of the app's own scheme names a route or one of these. */
export const screenNamesAliases = lookupTable({
  Page: screenNames.PageView,
  Event: screenNames.EventView,
  Group: screenNames.GroupView,
  List: screenNames.ListView,
  Experts: screenNames.Pages,
});

/** What an alias adds to the link's own params. */
export const screenNamesAliasesParams = lookupTable({ Experts: { type: pageRoleTypes.EXPERT } });

const invitationLink = (path: string) => `${appConfig.invitationUrl}/${path}`;

/** The invitation short link of each channel; senders append query parameters of their own. */
export const downloadLinks = {
  sms: invitationLink('app-invite-sms'),
  email: invitationLink('app-invite-email'),
  whatsapp: invitationLink('app-invite-whatsapp'),
  messenger: invitationLink('app-invite-fb'),
  download: invitationLink('app-invite-download'),
};

export const userInviteMethods = {
  MESSENGER: 'messenger',
  WHATSAPP: 'whatsapp',
  EMAIL: 'email',
  SMS: 'sms',
} as const;
export type UserInviteMethod = ValueOf<typeof userInviteMethods>;

/** Paths of the web site that the app opens. */
export const webRoutes = { FAQ: 'help-center' } as const;

/** The `origin` query parameter of web pages that the app opens. */
export const webOriginTypes = { APP: 'app' } as const;
