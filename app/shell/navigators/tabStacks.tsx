import { createStackNavigator } from '@react-navigation/stack';

import { Header } from '@/components/shared/headers/Header';
import { postTypes, type ColorName } from '@/core/tokens';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';

import { dealsTabHeader } from './boardHeaders';
import { CreateGroupStack } from './creationStacks';
import { NotificationsHeader } from './NotificationsHeader';
import { flat, titled, untitled } from './routeHeaders';
import { screenRegistry } from './screenRegistry';
import { sharedTabRoutes } from './sharedTabRoutes';
import { SolutionsBreadcrumbHeader } from './SolutionsBreadcrumbHeader';
import { cardsOn, withHeader, withoutAnimation, withoutGestures, type StackRoutes } from './stackOptions';

/** Each tab is a stack: its own routes, of which the first one opens, and those that all tabs share. */
const createTabStack = (ownRoutes: StackRoutes, background: ColorName = 'white') =>
  createStackNavigator({ screenOptions: cardsOn(background), screens: { ...ownRoutes, ...sharedTabRoutes } });

export const HomeTabStack = createTabStack(
  { [screenNames.HomeTab]: { screen: screenRegistry.HomeTab, options: withoutAnimation } },
  'paleGreyTwo',
);

export const PeopleTabStack = createTabStack({
  [screenNames.PeopleTab]: {
    screen: screenRegistry.PeopleTab,
    options: { ...withHeader(() => <Header peopleSearchOnly />), ...withoutAnimation },
  },
  [screenNames.InviteFriends]: {
    screen: screenRegistry.InviteFriends,
    options: titled('people.invite_friends.screen_header'),
  },
  [screenNames.ReferralProgramStatus]: {
    screen: screenRegistry.ReferralProgramStatus,
    options: titled('referral_program_status.screen_header'),
  },
  [screenNames.PrivacySettings]: { screen: screenRegistry.PrivacySettings, options: untitled(flat) },
  [screenNames.ReferralRedeemed]: screenRegistry.ReferralRedeemed,
  [screenNames.FriendRequests]: screenRegistry.FriendRequests,
});

const breadcrumbs = {
  ...withHeader(params => <SolutionsBreadcrumbHeader solution={params} />),
  animation: 'slide_from_right',
} as const;

export const SolutionsTabStack = createTabStack({
  [screenNames.SolutionsHome]: { screen: screenRegistry.SolutionsHome, options: withoutAnimation },
  [screenNames.SolutionsResults]: { screen: screenRegistry.SolutionsResults, options: breadcrumbs },
  [screenNames.SolutionTagResultsView]: { screen: screenRegistry.SolutionTagResultsView, options: breadcrumbs },
});

export const DealsTabStack = createTabStack({
  [screenNames.Deals]: {
    screen: screenRegistry.CityResults,
    initialParams: { postType: postTypes.DEAL },
    options: { ...dealsTabHeader, ...withoutAnimation },
  },
});

export const GroupsTabStack = createTabStack({
  [screenNames.GroupsTab]: { screen: screenRegistry.GroupsTab, options: withoutAnimation },
  [screenNames.InviteMembers]: screenRegistry.InviteMembers,
  [screenGroupNames.CREATE_GROUP_MODAL]: { screen: CreateGroupStack, options: withoutGestures },
});

export const MyCityTabStack = createTabStack({
  [screenGroupNames.MY_CITY]: screenRegistry.Profile,
  [screenNames.EditProfile]: screenRegistry.EditProfile,
  [screenNames.EditProfileRelationship]: {
    screen: screenRegistry.EditProfileRelationship,
    options: titled('profile.edit_profile_relationship.header'),
  },
  [screenNames.EditProfileGender]: {
    screen: screenRegistry.EditProfileGender,
    options: titled('profile.edit.generic_header'),
  },
  [screenNames.PrivacySettings]: { screen: screenRegistry.PrivacySettings, options: untitled(flat) },
  [screenNames.ChangeEmail]: screenRegistry.ChangeEmail,
  [screenNames.DeleteAccountConfirmation]: screenRegistry.DeleteAccountConfirmation,
  [screenNames.DeleteAccount]: screenRegistry.DeleteAccount,
  [screenNames.ConnectedUsersList]: {
    screen: screenRegistry.ConnectedUsersList,
    options: titled('profile.connected_users_list.header'),
  },
});

export const NotificationsTabStack = createTabStack({
  [screenNames.Notifications]: {
    screen: screenRegistry.Notifications,
    options: { ...withHeader(() => <NotificationsHeader />), ...withoutAnimation },
  },
});

export const ChatTabStack = createStackNavigator({
  initialRouteName: screenNames.ChatLobby,
  screenOptions: cardsOn('white'),
  screens: {
    ...sharedTabRoutes,
    [screenNames.ChatUserSelector]: screenRegistry.ChatUserSelector,
    [screenNames.ConversationsList]: screenRegistry.ConversationsList,
  },
});
