import { createStackNavigator } from '@react-navigation/stack';

import { screenNames } from '@/core/vocabulary/routes';
import { titled } from '@/shell/navigation/screenHeader';

import { withHeader } from './RouteHeader';
import { screenRegistry } from './screenRegistry';
import { cardsOn, withoutAnimation, withoutGestures } from './stackOptions';

const step = <Route extends object>(route: Route) => ({ ...route, options: withoutGestures });

/** The steps of signing up. Each decides itself which one follows. */
export const SignUpWizardStack = createStackNavigator({
  initialRouteName: screenNames.SetUserNationality,
  screenOptions: { ...cardsOn('white'), ...withoutAnimation },
  screens: {
    [screenNames.SignUp]: step(screenRegistry.SignUp),
    [screenNames.SetUserGender]: step(screenRegistry.SetUserGender),
    [screenNames.SetUserNationality]: step(screenRegistry.SetUserNationality),
    [screenNames.ContinueWithNationality]: step(screenRegistry.ContinueWithNationality),
    [screenNames.SignUpMethods]: step(screenRegistry.SignUpMethods),
    [screenNames.SetUserDetails]: step(screenRegistry.SetUserDetails),
    [screenNames.NoNationality]: step(screenRegistry.NoNationality),
    [screenNames.ImageUpload]: { ...step(screenRegistry.ImageUpload), linking: null },
    [screenNames.EditProfileDate]: {
      ...screenRegistry.EditProfileDate,
      options: withHeader({ header: titled('onboarding.set_arrival_date.title') }),
      linking: null,
    },
    [screenNames.SearchAddress]: { ...screenRegistry.SearchAddress, linking: null },
    [screenNames.OnBoardingAddFriends]: step(screenRegistry.OnBoardingAddFriends),
    [screenNames.AllowNotifications]: step(screenRegistry.AllowNotifications),
    [screenNames.WebView]: { ...screenRegistry.WebView, linking: null },
  },
});
