import { AppState } from 'react-native';

import { postViewTracker } from '@/components/lists/postViewTracker';
import { watchConnection } from '@/components/shared/watchConnection';
import { medias } from '@/core/storage/storedItems';
import { push } from '@/platform/push/push';
import { deviceScreen } from '@/platform/screen/screen';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { chatService } from '@/shell/session/chat/chatService';
import { branchSubscribePromise, getRefferer } from '@/shell/session/installReferrer';
import { LocationCache } from '@/shell/session/LocationCache';
import { pushService } from '@/shell/session/pushService';
import { startSignInServices } from '@/shell/session/startSignInServices';
import { getStore } from '@/store/publishedStore';
import { beforeSessionEnds } from '@/store/session';
import { startAnalytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { handleAppStateChanged, handlePushReceived, handleScreensStarted } from './appState';
import { handleBranchSubscribe } from './linkSessions';
import { handleUrl, handleUrlOnce } from './openedLinks';
import { handlePushOpened } from './openedPushes';

/** Everything that reaches the app from outside, from its first screen on. The answer ends what new screens begin anew. */
export function followDevice() {
  startAnalytics({ getToken: () => getStore().getState().auth.user?.token });
  startSignInServices();
  deviceScreen.lockPortrait();
  const appState = AppState.addEventListener('change', state => void handleAppStateChanged(state));
  void handleScreensStarted(AppState.currentState);
  const stopWatching = watchConnection(true, chatService.noteNetwork);

  push.onOpened(handlePushOpened);
  push.onReceived(handlePushReceived);
  const stopListening = systemLinks.onUrl(url => {
    if (url) handleUrl(url);
    else Logger.debug('Linking url event - no URL passed to handleUrl');
  });
  void systemLinks.getInitialUrl().then(url => {
    if (url) handleUrlOnce(url);
  });
  void branchSubscribePromise(session => void handleBranchSubscribe(session));

  medias.init();
  pushService.configurePushNotificationOptions();
  void getStore().dispatch(getRefferer());
  void LocationCache.setCachedLocation();
  const forgetSession = beforeSessionEnds(postViewTracker.endSession);
  return () => {
    appState.remove();
    stopWatching();
    stopListening();
    forgetSession();
  };
}
