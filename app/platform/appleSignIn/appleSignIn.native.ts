import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { Platform } from 'react-native';

import type { AppleSignIn } from './types';

function endQuietly(error: { code?: string }): null {
  if (error.code === 'ERR_REQUEST_CANCELED') return null;
  throw error;
}

export const appleSignIn: AppleSignIn = {
  init: () => {},
  isSupported: () => Platform.OS === 'ios',
  async logIn() {
    const credential = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    }).catch(endQuietly);
    if (!credential) return null;
    const { user, identityToken, fullName } = credential;
    if (!identityToken) throw new Error('The sign-in gave no identity token');
    return {
      userId: user,
      identityToken,
      givenName: fullName?.givenName ?? null,
      familyName: fullName?.familyName ?? null,
    };
  },
};
