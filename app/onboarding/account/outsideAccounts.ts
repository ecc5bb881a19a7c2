import { facebookLogin } from '@/components/media/facebookLogin';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { analytics } from '@/telemetry/analytics';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';
import { Logger } from '@/telemetry/log/Logger';

import { login, type AppleCredential } from './appleAuth';
import { flowNames, type AuthFlow } from './showAuthError';

// Signing in and signing up ask the outside services alike; analytics tells them apart.

/** The access token of the account that the member chooses; null when the member closes the page. */
export async function askFacebook(flow: AuthFlow): Promise<string | null> {
  const clicked = analytics.actionEvents.onboardingClickedContinueWithFacebook;
  const { tabView } = analytics.viewEvents;
  const view = { screenName: `OB - Facebook ${flowNames[flow]}`, origin: 'OB - Add pages' };

  clicked({ success: true }).dispatch();
  try {
    const { isCancelled } = await facebookLogin();
    tabView({ ...view, subTab: 'Approved' }).dispatch();
    if (isCancelled) return null;
    const accessToken = await socialNetwork.getAccessToken();
    if (!accessToken) throw new Error('The login gave no access token');
    return accessToken;
  } catch (err) {
    tabView({ ...view, subTab: 'Canceled' }).dispatch();
    clicked({ success: false, failureReason: String(err) }).dispatch();
    throw err;
  }
}

const appleOrigins: Record<AuthFlow, string> = { signIn: 'OB - Sign In', signUp: 'OB - Welcome' };

/** null when the member closes the sheet. Whoever has a credential from an earlier press isn't asked again. */
export async function askApple(flow: AuthFlow, earlier?: AppleCredential): Promise<AppleCredential | null> {
  const clicked = analytics.actionEvents.onboardingClickedContinueWithApple;
  const { tabView } = analytics.viewEvents;
  const screenName = `OB - Apple ${flowNames[flow]}`;

  if (!earlier) clicked({ success: true }).dispatch();
  try {
    const credential = earlier ?? (await login());
    tabView(
      credential ? { screenName, origin: appleOrigins[flow], subTab: 'Approved' } : { screenName, subTab: 'Canceled' },
    ).dispatch();
    return credential;
  } catch (err) {
    tabView({ screenName, subTab: 'Canceled' }).dispatch();
    clicked({ success: false, failureReason: String(err) }).dispatch();
    throw err;
  }
}

/** The network's own software fails with this code, and tells the member itself. */
const SDK_ERROR = 'FacebookSDK';

const isSDKError = (err: unknown) => err instanceof Object && 'code' in err && err.code === SDK_ERROR;

export function handleFacebookFailure(flow: AuthFlow, err: unknown, showError: (err: unknown) => void) {
  Logger.error(`facebook ${flowNames[flow].toLowerCase()} failed: ${err}`);
  ErrorsLogger.fbSignInError(err);
  if (!isSDKError(err)) showError(err);
}

export function reportAppleFailure(err: unknown) {
  Logger.error(`Apple sign in failed: ${err}`);
  ErrorsLogger.appleSignInError(err);
}
