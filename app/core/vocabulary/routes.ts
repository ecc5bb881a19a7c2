import { appConfig } from '@/core/config/appConfig';

import { pageRoleTypes } from './codes';
import { entityTypes, postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** The routes under which screens are registered and opened. A key isn't always its route: `HomeTab` is "Home". */
export const screenNames = {
  Welcome: 'Welcome',
  SignIn: 'SignIn',
  ForgotPassword: 'ForgotPassword',
  EmailSent: 'EmailSent',
  ChangePassword: 'ChangePassword',
  SignUp: 'SignUp',
  SetUserNationality: 'SetUserNationality',
  ContinueWithNationality: 'ContinueWithNationality',
  SetUserGender: 'SetUserGender',
  OnBoardingAddFriends: 'OnBoardingAddFriends',
  AllowNotifications: 'AllowNotifications',
  HomeTab: 'Home',
  PeopleTab: 'Discover',
  InviteFriends: 'InviteFriends',
  GroupsTab: 'Groups',
  GroupsView: 'GroupsView',
  SolutionsHome: 'Solutions',
  SolutionsResults: 'SolutionsResults',
  CreateGroup: 'CreateGroup',
  GroupView: 'GroupView',
  GroupRules: 'GroupRules',
  GroupEdit: 'GroupEdit',
  ManageGroupMembers: 'ManageGroupMembers',
  InviteMembers: 'InviteMembers',
  Events: 'Events',
  CreateEvent: 'CreateEvent',
  EventEdit: 'EventEdit',
  EventView: 'EventView',
  EventDateAndTime: 'EventDateAndTime',
  DatesPicker: 'DatesPicker',
  HookedEntitiesList: 'HookedEntitiesList',
  SearchAddress: 'SearchAddress',
  EventInviteGuests: 'EventInviteGuests',
  EventInviteesList: 'EventInviteesList',
  CityTab: 'CityGuide',
  CityResults: 'CityResults',
  Deals: 'Deals',
  Pages: 'Pages',
  CreatePage: 'CreatePage',
  AddPageDetails: 'AddPageDetails',
  AddDescription: 'AddDescription',
  ContextPicker: 'ContextPicker',
  OpeningHoursSelector: 'OpeningHours',
  PageView: 'PageView',
  SaversAndFollowers: 'SaversAndFollowers',
  PageEdit: 'PageEdit',
  InviteFollowers: 'PageInviteFollowers',
  Chat: 'Chat',
  ChatInteraction: 'ChatInteraction',
  ChatUserSelector: 'ChatUserSelector',
  ConversationsList: 'ConversationsList',
  Notifications: 'Notifications',
  ChatLobby: 'ChatLobby',
  ImageUpload: 'ImageUpload',
  MediaGalleryModal: 'MediaGalleryModal',
  PostVideoModal: 'PostVideoModal',
  PostEditor: 'PostEditor',
  CategoryPicker: 'CategoryPicker',
  PostPage: 'Post',
  Profile: 'Profile',
  ConnectedUsersList: 'ConnectedUsersList',
  OthersFriendsList: 'ViewerFriendsList',
  ProfileGroupsList: 'ProfileGroupsList',
  ProfilePagesList: 'ProfilePagesList',
  EditProfile: 'EditProfile',
  EditProfileRelationship: 'EditProfileRelationship',
  EditProfileGender: 'EditProfileGender',
  EditProfileDate: 'EditProfileDate',
  Settings: 'Settings',
  SettingsSection: 'SettingsSection',
  PrivacySettings: 'PrivacySettings',
  WebView: 'WebView',
  ViewOnlyMembersList: 'ViewOnlyMembersList',
  EntitiesList: 'EntitiesList',
  MediaModal: 'MediaModal',
  Search: 'Search',
  EntitiesInLocation: 'EntitiesInLocation',
  CommentEditor: 'CommentEditor',
  AbusiveReportForm: 'AbusiveReportForm',
  AddListItem: 'AddListItem',
  ListsPage: 'ListsPage',
  ListView: 'ListView',
  ListForm: 'ListForm',
  Medias: 'Medias',
  PostListsView: 'PostListsView',
  MyThemeView: 'MyThemeView',
  MyNeighborhoodView: 'MyNeighborhoodView',
  OthersThemeView: 'OthersThemeView',
  ChangeEmail: 'ChangeEmail',
  ReferralProgramStatus: 'ReferralProgramStatus',
  ReferralRedeemed: 'ReferralRedeemed',
  SetUserDetails: 'SetUserDetails',
  NoNationality: 'NoNationality',
  IntroductionPostEditorScreen: 'IntroductionPostEditorScreen',
  MapScreen: 'MapScreen',
  DeleteAccount: 'DeleteAccount',
  DeleteAccountConfirmation: 'DeleteAccountConfirmation',
  SignUpMethods: 'SignUpMethods',
  RichTextEditor: 'RichTextEditor',
  SavedItemsView: 'SavedItemsView',
  FriendRequests: 'FriendRequests',
  ReviewPage: 'ReviewPage',
  ReviewEditor: 'ReviewEditor',
  SolutionTagResultsView: 'SolutionTagResultsView',
  AlertPage: 'AlertPage',
  ResetPage: 'ResetPage',
} as const;
export type ScreenName = ValueOf<typeof screenNames>;

/** The routes that hold a navigator: tabs, stacks and modal groups. Some share their text with a screen's route. */
export const screenGroupNames = {
  AUTHENTICATION: 'authentication',
  SIGN_UP_WIZARD: 'SignUpWizard',
  SIGNED_IN: 'SignedIn',
  TABS: 'Tabs',
  HOME_TAB: 'HomeTab',
  PEOPLE_TAB: 'PeopleTab',
  GROUPS_TAB: 'Groups',
  CITY_TAB: 'CityTab',
  POST: 'Post',
  CREATE_PAGE_MODAL: 'CreatePageModal',
  CREATE_GROUP_MODAL: 'CreateGroupModal',
  CREATE_EVENT_MODAL: 'CreateEventModal',
  CREATE_POST_MODAL: screenNames.PostEditor,
  NOTIFICATIONS: 'Notifications',
  SOLUTIONS: 'Solutions',
  CHAT_LOBBY: 'ChatLobby',
  MY_CITY: 'MyCity',
  DEALS: 'DealsTab',
} as const;
export type ScreenGroupName = ValueOf<typeof screenGroupNames>;

export type RouteName = ScreenName | ScreenGroupName;

/** The routes on which the bottom tab bar hides. */
export const screensWithoutFooter: ReadonlySet<string> = new Set([
  screenNames.PageView,
  screenNames.PostEditor,
  screenNames.PostPage,
  screenNames.PostVideoModal,
  screenGroupNames.CREATE_GROUP_MODAL,
  screenNames.CreateGroup,
  screenNames.GroupEdit,
  screenNames.ManageGroupMembers,
  screenNames.InviteMembers,
  screenNames.InviteFollowers,
  screenGroupNames.CREATE_EVENT_MODAL,
  screenNames.CreateEvent,
  screenNames.CategoryPicker,
  screenNames.SearchAddress,
  screenNames.EventInviteGuests,
  screenNames.EventEdit,
  screenNames.EventDateAndTime,
  screenNames.HookedEntitiesList,
  screenNames.EventInviteesList,
  screenGroupNames.CREATE_PAGE_MODAL,
  screenNames.OpeningHoursSelector,
  screenNames.PageEdit,
  screenNames.WebView,
  screenNames.Search,
  screenNames.EntitiesInLocation,
  screenNames.MediaModal,
  screenNames.ImageUpload,
  screenNames.Chat,
  screenNames.EditProfile,
  screenNames.EditProfileRelationship,
  screenNames.EditProfileGender,
  screenNames.EditProfileDate,
  screenNames.Settings,
  screenNames.PrivacySettings,
  screenNames.SettingsSection,
  screenNames.InviteFriends,
  screenNames.CommentEditor,
  screenNames.AddDescription,
  screenNames.ContextPicker,
  screenNames.ChangeEmail,
  screenNames.ReferralProgramStatus,
  screenNames.ReferralRedeemed,
  screenNames.IntroductionPostEditorScreen,
  screenNames.ChatUserSelector,
  screenNames.ChatInteraction,
  screenNames.MapScreen,
  screenNames.DeleteAccount,
  screenNames.DeleteAccountConfirmation,
]);

/** The tab that is selected before a link opens the route. */
export const screenNamesWithTabNavigation = lookupTable({ [screenNames.GroupView]: screenGroupNames.GROUPS_TAB });

/** The route that shows one entity. */
export const screenNamesByEntityType = lookupTable({
  [entityTypes.PAGE]: screenNames.PageView,
  [entityTypes.POST]: screenNames.PostPage,
  [entityTypes.EVENT]: screenNames.EventView,
  [entityTypes.USER]: screenNames.Profile,
  [entityTypes.PROFILE]: screenNames.Profile,
  [entityTypes.GROUP]: screenNames.GroupView,
  [entityTypes.LIST]: screenNames.ListView,
  [entityTypes.REVIEW]: screenNames.ReviewPage,
});

/** The route that lists the entities of a type; "feed" stands for the home feed. */
export const screenNamesTabByEntityType = lookupTable({
  [entityTypes.EVENT]: screenNames.Events,
  [entityTypes.USER]: screenNames.PeopleTab,
  [entityTypes.GROUP]: screenNames.GroupsTab,
  [entityTypes.POST]: screenNames.CityResults,
  [entityTypes.LIST]: screenNames.ListsPage,
  feed: screenNames.HomeTab,
});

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

/** Where the target of a story or a solution leads, by its lower-case name; a post type leads to a bare route. */
export const storyAndSolutionNavigationScreen = lookupTable({
  [entityTypes.PAGE]: { screenName: screenNames.PageView },
  [entityTypes.EVENT]: { screenName: screenNames.EventView },
  [entityTypes.GROUP]: { screenName: screenNames.GroupView },
  [entityTypes.LIST]: { screenName: screenNames.ListView },
  experts: { screenName: screenNames.Pages, screenParams: { type: pageRoleTypes.EXPERT } },
  [postTypes.GUIDE]: screenNames.PostListsView,
});

/** Where a story leads that invites to create something. */
export const storyCreateScreen = lookupTable({
  [entityTypes.POST]: screenNames.PostEditor,
  [entityTypes.PAGE]: screenGroupNames.CREATE_PAGE_MODAL,
  [entityTypes.GROUP]: screenGroupNames.CREATE_GROUP_MODAL,
  [entityTypes.EVENT]: screenGroupNames.CREATE_EVENT_MODAL,
});

/** Targets of stories and solutions that are no routes. */
export const storyAndSolutionNestedScreenAliases = { POSTS_LOBBY: 'PostsLobby', CUSTOM_LINK: 'CustomLink' } as const;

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
