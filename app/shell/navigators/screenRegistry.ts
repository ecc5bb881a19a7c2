import { Welcome } from '@/onboarding/Welcome/Welcome';

import { lazyScreen, registerScreen } from './registerScreen';
import { ResetPage } from './ResetPage';
import { ScreenPlaceholder } from './ScreenPlaceholder';

const placeholder = registerScreen(ScreenPlaceholder);

/**
 * Every screen by its component's name; the navigators pair it with a route. A screen that has been built takes the
 * place of its placeholder: `SignIn: lazyScreen(async () => (await import('@/onboarding/SignIn/SignIn')).SignIn)`.
 */
export const screenRegistry = {
  Welcome: registerScreen(Welcome, { modalError: true }),
  WebView: lazyScreen(async () => (await import('./WebView/WebView')).WebView),
  ResetPage: registerScreen(ResetPage),

  // onboarding
  ChangePassword: lazyScreen(async () => (await import('@/onboarding/ChangePassword/ChangePassword')).ChangePassword),
  SignUp: lazyScreen(async () => (await import('@/onboarding/SignUp/SignUp')).SignUp, { modalError: true }),
  SetUserGender: lazyScreen(async () => (await import('@/onboarding/SetUserGender/SetUserGender')).SetUserGender, {
    modalError: true,
  }),
  SetUserNationality: lazyScreen(
    async () => (await import('@/onboarding/SetUserNationality/SetUserNationality')).SetUserNationality,
    { modalError: true },
  ),
  ContinueWithNationality: lazyScreen(
    async () => (await import('@/onboarding/ContinueWithNationality/ContinueWithNationality')).ContinueWithNationality,
    { modalError: true },
  ),
  SearchCountry: placeholder,
  OnBoardingAddFriends: lazyScreen(
    async () => (await import('@/onboarding/OnBoardingAddFriends/OnBoardingAddFriends')).OnBoardingAddFriends,
    { modalError: true },
  ),
  AllowNotifications: lazyScreen(
    async () => (await import('@/onboarding/AllowNotifications/AllowNotifications')).AllowNotifications,
    { modalError: true },
  ),
  SetUserDetails: lazyScreen(async () => (await import('@/onboarding/SetUserDetails/SetUserDetails')).SetUserDetails, {
    modalError: true,
  }),
  NoNationality: lazyScreen(async () => (await import('@/onboarding/NoNationality/NoNationality')).NoNationality, {
    modalError: true,
  }),
  SignUpMethods: lazyScreen(async () => (await import('@/onboarding/SignUpMethods/SignUpMethods')).SignUpMethods, {
    modalError: true,
  }),
  SignIn: lazyScreen(async () => (await import('@/onboarding/SignIn')).SignIn, { modalError: true }),
  ForgotPassword: lazyScreen(async () => (await import('@/onboarding/SignIn')).ForgotPassword, { modalError: true }),
  EmailSent: lazyScreen(async () => (await import('@/onboarding/SignIn')).EmailSent, { modalError: true }),
  ImageUpload: lazyScreen(async () => (await import('@/onboarding/ImageUpload/ImageUploadScreen')).ImageUploadScreen, {
    modalError: true,
  }),
  SearchAddress: lazyScreen(async () => (await import('@/onboarding/SearchAddress')).SearchAddressScreen, {
    modalError: true,
  }),

  // feed
  HomeTab: placeholder,

  // discovery
  PeopleTab: placeholder,
  InviteFriends: placeholder,
  ReferralProgramStatus: placeholder,
  ReferralRedeemed: placeholder,
  FriendRequests: placeholder,
  GroupsTab: placeholder,
  SolutionsResults: placeholder,
  SolutionsHome: placeholder,
  SolutionTagResultsView: placeholder,
  Events: placeholder,
  CityResults: placeholder,
  EntitiesInLocation: placeholder,
  HookedEntitiesList: placeholder,
  EntitiesList: placeholder,
  PostListsView: placeholder,
  AlertPage: placeholder,

  // posts
  CommentEditor: placeholder,
  AbusiveReportForm: placeholder,

  // editor
  PostPage: placeholder,
  PostEditor: placeholder,
  AddDescription: placeholder,
  ContextPicker: placeholder,
  DatesPicker: placeholder,
  IntroductionPostEditorScreen: placeholder,
  RichTextEditor: placeholder,

  // media
  MediaModal: placeholder,
  MediaGalleryModal: placeholder,
  PostVideoModal: placeholder,
  Medias: placeholder,

  // profile
  Profile: placeholder,
  EditProfile: placeholder,
  EditProfileRelationship: placeholder,
  EditProfileGender: placeholder,
  EditProfileDate: placeholder,
  ConnectedUsersList: placeholder,
  OthersFriendsList: placeholder,
  Settings: placeholder,
  SettingsSection: placeholder,
  PrivacySettings: placeholder,
  ChangeEmail: placeholder,
  DeleteAccount: placeholder,
  DeleteAccountConfirmation: placeholder,
  ProfileGroupsList: placeholder,
  ProfilePagesList: placeholder,

  // pages
  CreatePage: placeholder,
  AddPageDetails: placeholder,
  PageEdit: placeholder,
  PageView: placeholder,
  SaversAndFollowers: placeholder,
  PageInviteFollowers: placeholder,
  OpeningHoursSelector: placeholder,
  Pages: placeholder,
  ReviewPage: placeholder,
  ReviewEditor: placeholder,
  ReviewRating: placeholder,

  // groups and events
  CreateGroup: placeholder,
  InviteMembers: placeholder,
  GroupView: placeholder,
  GroupEdit: placeholder,
  ViewOnlyMembersList: placeholder,
  ManageGroupMembers: placeholder,
  GroupRules: placeholder,
  CreateEvent: placeholder,
  EventEdit: placeholder,
  EventView: placeholder,
  EventDateAndTime: placeholder,
  EventInviteGuests: placeholder,
  EventInviteesList: placeholder,

  // communication
  Notifications: placeholder,
  ChatLobby: placeholder,
  ChatUserSelector: placeholder,
  ChatInteraction: placeholder,
  ConversationsList: placeholder,
  Chat: placeholder,

  // search
  Search: placeholder,

  // lists, themes and saved items
  AddListItem: placeholder,
  ListsPage: placeholder,
  ListView: placeholder,
  CategoryPicker: placeholder,
  MyThemeView: placeholder,
  MyNeighborhoodView: placeholder,
  OthersThemeView: placeholder,
  MapScreen: placeholder,
  SavedItemsView: placeholder,
};
