import { appleSignIn } from '@/platform/appleSignIn/appleSignIn';

export type AppleCredential = {
  firstName: string | null;
  lastName: string | null;
  appleIdToken: string;
  appleId: string;
};

export const isAppleAuthSupported = () => appleSignIn.isSupported();

/** null when the member closes Apple's sheet. */
export async function login(): Promise<AppleCredential | null> {
  const account = await appleSignIn.logIn();
  if (!account) return null;
  const { givenName, familyName, identityToken, userId } = account;
  return { firstName: givenName, lastName: familyName, appleIdToken: identityToken, appleId: userId };
}
