import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { Platform } from 'react-native';

import type { AppleSignIn } from './types';

export const appleSignIn: AppleSignIn = {
  init: () => {},
  isSupported: () => Platform.OS === 'ios',
  async logIn() {
    const { user, identityToken, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    });
    if (!identityToken) throw new Error('The sign-in gave no identity token');
    return {
      userId: user,
      identityToken,
      givenName: fullName?.givenName ?? null,
      familyName: fullName?.familyName ?? null,
    };
  },
};
