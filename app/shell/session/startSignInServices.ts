import { appConfig } from '@/core/config/appConfig';
import { shouldAvoidFBSDK } from '@/core/device';
import { appleSignIn } from '@/platform/appleSignIn/appleSignIn';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';

/** The outside accounts with which members sign in. Analytics tells the social network of sign-ups, too. */
export function startSignInServices() {
  const { standInUrl } = appConfig;
  if (!shouldAvoidFBSDK) socialNetwork.init({ standInUrl });
  appleSignIn.init({ standInUrl });
}
