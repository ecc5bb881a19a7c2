import { Platform } from 'react-native';
import { PERMISSIONS, request } from 'react-native-permissions';

import type { SocialNetwork } from './types';

const load = () => import('react-native-fbsdk-next');

const linkContent = (url: string) => ({ contentType: 'link' as const, contentUrl: url });

/** Members of iPhones who don't let apps track them get the network's "limited" login, and a token that only says who they are. */
async function isTrackingAllowed() {
  const status = await request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY);
  return status === 'granted' || status === 'unavailable';
}

export const socialNetwork: SocialNetwork = {
  init: () => void load().then(({ Settings }) => Settings.initializeSDK()),
  async logIn(permissions) {
    const { LoginManager } = await load();
    if (Platform.OS === 'android') LoginManager.setLoginBehavior('native_with_fallback');
    const tracking = Platform.OS === 'android' || (await isTrackingAllowed()) ? 'enabled' : 'limited';
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions, tracking);
    return { isCancelled };
  },
  logOut: () => void load().then(({ LoginManager }) => LoginManager.logOut()),
  async getAccessToken() {
    const { AccessToken, AuthenticationToken } = await load();
    const full = await AccessToken.getCurrentAccessToken();
    const limited = full ? null : await AuthenticationToken.getAuthenticationTokenIOS();
    return full?.accessToken ?? limited?.authenticationToken ?? null;
  },
  logEvent: (name, valueToSum, parameters = {}) =>
    void load()
      .then(({ AppEventsLogger }) =>
        valueToSum === undefined
          ? AppEventsLogger.logEvent(name, parameters)
          : AppEventsLogger.logEvent(name, valueToSum, parameters),
      )
      .catch(() => {}),
  async canShareLink(url) {
    const { ShareDialog } = await load();
    return ShareDialog.canShow(linkContent(url));
  },
  async shareLink(url) {
    const { ShareDialog } = await load();
    const { isCancelled } = await ShareDialog.show(linkContent(url));
    return { isCancelled };
  },
};
