import { createStackNavigator } from '@react-navigation/stack';

import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';

import { screenRegistry, screensOfEveryTab } from './screenRegistry';
import { cardsOn, type StackRoutes } from './stackOptions';

const PostStack = createStackNavigator({
  screenOptions: cardsOn('white'),
  screens: { [screenNames.PostPage]: screenRegistry.PostPage },
});

/** The routes that every tab has, so that a post or a profile opens in the tab where the member is. */
export const sharedTabRoutes = {
  [screenGroupNames.POST]: PostStack,
  ...screensOfEveryTab,
  // Tabs elsewhere, cards here.
  [screenGroupNames.MY_CITY]: screenRegistry.Profile,
  [screenNames.GroupsView]: screenRegistry.GroupsTab,
} satisfies StackRoutes;
