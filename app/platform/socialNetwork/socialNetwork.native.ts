import { Platform } from 'react-native';

import type { SocialNetwork } from './types';

const load = () => import('react-native-fbsdk-next');

const linkContent = (url: string) => ({ contentType: 'link' as const, contentUrl: url });

export const socialNetwork: SocialNetwork = {
  init: () => void load().then(({ Settings }) => Settings.initializeSDK()),
  async logIn(permissions) {
    const { LoginManager } = await load();
    if (Platform.OS === 'android') LoginManager.setLoginBehavior('native_with_fallback');
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    return { isCancelled };
  },
  logOut: () => void load().then(({ LoginManager }) => LoginManager.logOut()),
  async getAccessToken() {
    const { AccessToken } = await load();
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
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
