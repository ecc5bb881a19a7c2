import { createStackNavigator } from '@react-navigation/stack';

import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';

import { persistentAuth } from './persistentAuth';
import { screenRegistry } from './screenRegistry';
import { SignUpWizardStack } from './SignUpWizardStack';
import { cardsOn, withoutGestures } from './stackOptions';

/** Everything that a visitor sees before being a member. */
export const AuthenticationStack = createStackNavigator({
  initialRouteName: screenNames.Welcome,
  screenOptions: cardsOn('white'),
  screens: {
    [screenNames.Welcome]: persistentAuth(screenRegistry.Welcome),
    [screenNames.WebView]: { ...screenRegistry.WebView, linking: null },
    [screenNames.SignIn]: screenRegistry.SignIn,
    [screenNames.ForgotPassword]: screenRegistry.ForgotPassword,
    [screenNames.EmailSent]: screenRegistry.EmailSent,
    [screenNames.ChangePassword]: screenRegistry.ChangePassword,
    [screenGroupNames.SIGN_UP_WIZARD]: { screen: SignUpWizardStack, options: withoutGestures },
  },
});
