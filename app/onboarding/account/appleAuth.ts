import { appleSignIn } from '@/platform/appleSignIn/appleSignIn';

export type AppleCredential = {
  firstName: string | null;
  lastName: string | null;
  appleIdToken: string;
  appleId: string;
};

export const isAppleAuthSupported = () => appleSignIn.isSupported();

/** Rejects when the member closes Apple's sheet. */
export async function login(): Promise<AppleCredential> {
  const { givenName, familyName, identityToken, userId } = await appleSignIn.logIn();
  return { firstName: givenName, lastName: familyName, appleIdToken: identityToken, appleId: userId };
}
