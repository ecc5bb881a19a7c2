import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { CustomTabBar } from '@/components/shared/CustomTabBar/CustomTabBar';
import { screenGroupNames } from '@/core/vocabulary/routes';

import { noteTabChoice } from './ArrivalGuard';
import {
  ChatTabStack,
  DealsTabStack,
  GroupsTabStack,
  HomeTabStack,
  MyCityTabStack,
  NotificationsTabStack,
  PeopleTabStack,
  SolutionsTabStack,
} from './tabStacks';

const testIDs: Record<string, string | undefined> = {
  [screenGroupNames.HOME_TAB]: 'homeTabBtn',
  [screenGroupNames.SOLUTIONS]: 'solutionsTabBtn',
  [screenGroupNames.GROUPS_TAB]: 'groupsTabBtn',
};

/** The tabs, each built when it is first opened. */
export const MainTabNavigator = createBottomTabNavigator({
  initialRouteName: screenGroupNames.HOME_TAB,
  // Back returns to the tab that was open before.
  backBehavior: 'history',
  screenOptions: { headerShown: false, animation: 'none', lazy: true },
  tabBar: ({ state, navigation }) => (
    <CustomTabBar
      navigation={{ state }}
      onTabPress={({ route }) => {
        noteTabChoice();
        navigation.navigate(route.name);
      }}
      getTestID={({ route }) => testIDs[route.name]}
    />
  ),
  screens: {
    [screenGroupNames.HOME_TAB]: HomeTabStack,
    [screenGroupNames.PEOPLE_TAB]: PeopleTabStack,
    [screenGroupNames.SOLUTIONS]: SolutionsTabStack,
    [screenGroupNames.DEALS]: DealsTabStack,
    [screenGroupNames.GROUPS_TAB]: GroupsTabStack,
    [screenGroupNames.MY_CITY]: MyCityTabStack,
    [screenGroupNames.NOTIFICATIONS]: NotificationsTabStack,
    [screenGroupNames.CHAT_LOBBY]: ChatTabStack,
  },
});
