import { createStackNavigator } from '@react-navigation/stack';

import { screenNames } from '@/core/vocabulary/routes';

import { createModalStack } from './createModalStack';
import { screenRegistry } from './screenRegistry';
import { cardsOn } from './stackOptions';

export const CreateGroupStack = createModalStack({
  initialRouteName: screenNames.CreateGroup,
  screenOptions: cardsOn('white'),
  screens: {
    [screenNames.CreateGroup]: screenRegistry.CreateGroup,
    [screenNames.InviteMembers]: screenRegistry.InviteMembers,
  },
});

export const CreateEventStack = createModalStack({
  initialRouteName: screenNames.CreateEvent,
  screenOptions: cardsOn('white'),
  screens: {
    [screenNames.CreateEvent]: screenRegistry.CreateEvent,
    [screenNames.HookedEntitiesList]: screenRegistry.HookedEntitiesList,
    [screenNames.EventDateAndTime]: screenRegistry.EventDateAndTime,
    [screenNames.SearchAddress]: screenRegistry.SearchAddress,
  },
});

export const CreatePageStack = createStackNavigator({
  initialRouteName: screenNames.CreatePage,
  // By default an iPhone's modal cards begin lower, and the ends of their screens would lie under the keyboard.
  screenOptions: { ...cardsOn('paleGreyTwo'), presentation: 'modal', animation: 'slide_from_bottom' },
  screens: {
    [screenNames.CreatePage]: screenRegistry.CreatePage,
    [screenNames.AddPageDetails]: screenRegistry.AddPageDetails,
    [screenNames.SearchAddress]: screenRegistry.SearchAddress,
  },
});
