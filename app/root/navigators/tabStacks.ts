import { createStackNavigator } from '@react-navigation/stack';

import type { ColorName } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';

import { CreateGroupStack } from './creationStacks';
import { ofCommunity } from './ofCommunity';
import { screenRegistry } from './screenRegistry';
import { sharedTabRoutes } from './sharedTabRoutes';
import { cardsOn, withoutAnimation, withoutGestures, type StackRoutes } from './stackOptions';

/** Each tab is a stack: its own routes, of which the first one opens, and those that all tabs share. */
const createTabStack = (ownRoutes: StackRoutes, background: ColorName = 'white') =>
  createStackNavigator({ screenOptions: cardsOn(background), screens: { ...ownRoutes, ...sharedTabRoutes } });

export const HomeTabStack = createTabStack(
  { [screenNames.HomeTab]: ofCommunity(screenRegistry.HomeTab) },
  'paleGreyTwo',
);

export const PeopleTabStack = createTabStack({
  [screenNames.PeopleTab]: ofCommunity(screenRegistry.PeopleTab),
  [screenNames.InviteFriends]: screenRegistry.InviteFriends,
  [screenNames.ReferralProgramStatus]: screenRegistry.ReferralProgramStatus,
  [screenNames.PrivacySettings]: screenRegistry.PrivacySettings,
  [screenNames.ReferralRedeemed]: screenRegistry.ReferralRedeemed,
  [screenNames.FriendRequests]: screenRegistry.FriendRequests,
});

export const SolutionsTabStack = createTabStack({
  [screenNames.SolutionsHome]: ofCommunity(screenRegistry.SolutionsHome),
  [screenNames.SolutionsResults]: screenRegistry.SolutionsResults,
  [screenNames.SolutionTagResultsView]: screenRegistry.SolutionTagResultsView,
});

export const DealsTabStack = createTabStack({
  [screenNames.Deals]: ofCommunity({
    ...screenRegistry.CityResults,
    initialParams: { postType: postTypes.DEAL },
    options: { ...screenRegistry.CityResults.options, ...withoutAnimation },
  }),
});

export const GroupsTabStack = createTabStack({
  [screenNames.GroupsTab]: screenRegistry.GroupsTab,
  [screenNames.InviteMembers]: screenRegistry.InviteMembers,
  [screenGroupNames.CREATE_GROUP_MODAL]: { screen: CreateGroupStack, options: withoutGestures },
});

export const MyCityTabStack = createTabStack({
  [screenGroupNames.MY_CITY]: screenRegistry.Profile,
  [screenNames.EditProfile]: screenRegistry.EditProfile,
  [screenNames.EditProfileRelationship]: screenRegistry.EditProfileRelationship,
  [screenNames.EditProfileGender]: screenRegistry.EditProfileGender,
  [screenNames.PrivacySettings]: screenRegistry.PrivacySettings,
  [screenNames.ChangeEmail]: screenRegistry.ChangeEmail,
  [screenNames.DeleteAccountConfirmation]: screenRegistry.DeleteAccountConfirmation,
  [screenNames.DeleteAccount]: screenRegistry.DeleteAccount,
  [screenNames.ConnectedUsersList]: screenRegistry.ConnectedUsersList,
});

export const NotificationsTabStack = createTabStack({ [screenNames.Notifications]: screenRegistry.Notifications });

export const ChatTabStack = createStackNavigator({
  initialRouteName: screenNames.ChatLobby,
  screenOptions: cardsOn('white'),
  screens: {
    ...sharedTabRoutes,
    [screenNames.ChatUserSelector]: screenRegistry.ChatUserSelector,
    [screenNames.ConversationsList]: screenRegistry.ConversationsList,
  },
});
