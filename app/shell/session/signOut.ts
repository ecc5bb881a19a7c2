import { shouldAvoidFBSDK } from '@/core/device';
import * as storedItems from '@/core/storage/storedItems';
import { waitAtMost } from '@/core/values';
import { screenNames } from '@/core/vocabulary/routes';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { webCookies } from '@/platform/webView/webCookies';
import { updateHasViewedDeals } from '@/store/actions/generalActions';
import { inNameOf } from '@/store/requests/apiClient';
import { apiCommand } from '@/store/requests/apiCommand';
import { endSession } from '@/store/session';
import type { AppDispatch, AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { navigationService } from '../navigation/navigationService';
import { chatService } from './chat/chatService';
import { pushService } from './pushService';
import { endAnalyticsSession, findPushToken } from './pushStatus';
import { clearTestFairyUserData } from './sessionRecording';

/** Removes what the device keeps of the member. The next one's items come after: each item's changes keep their order. */
export async function clearLocalStorage({ keepFlags = false } = {}) {
  // Visits of groups lie there by member, and the editor's page is nobody's.
  const { groups, richTextEditorCacheFlag, flags, ...ofMember } = storedItems;
  const items = [...Object.values(ofMember), ...(keepFlags ? [] : [flags])];
  const removals = items.map(item =>
    item
      .remove()
      .catch(err => Logger.error({ message: 'Failed to clean something in local storage', key: item.key, err })),
  );
  await Promise.all(removals);
}

/** The deals' introduction is shown once on a device, whoever signs in. */
export async function getOriginalHasViewdDeals(): Promise<boolean | undefined> {
  try {
    return await storedItems.misc.get('hasViewedDeals');
  } catch (err) {
    Logger.error({ message: 'getOriginalHasViewdDeals failed', err });
    return undefined;
  }
}

/** Of the session that an administrator has beside the member's. */
export const getAdministratorToken = () => storedItems.administrator.get('token').catch(() => undefined);

/** The device's pushes stop first: afterwards the server takes no request of these sessions. */
async function takeLeave(dispatch: AppDispatch, sessionTokens: (string | undefined)[]) {
  await pushService.releaseDevice(sessionTokens);
  // The requests report their own failures.
  const leave = () => dispatch(apiCommand('auth.logout'));
  await Promise.allSettled(sessionTokens.map(sessionToken => inNameOf(sessionToken, leave)));
}

function logoutProviders() {
  const report = (err: unknown) => Logger.error({ message: 'logoutProviders failed', err });
  chatService.resetUser().catch(report);
  pushService.resetUser().catch(report);
  clearTestFairyUserData();
  // Otherwise the next member would find the last one's pictures and accounts there.
  webCookies.clear().catch(report);
  mediaPicker.clean().catch(report);
  if (!shouldAvoidFBSDK) socialNetwork.logOut();
}

async function signOut(dispatch: AppDispatch, onError?: (err: unknown) => void) {
  dispatch({ type: 'AUTH/LOGOUT_BEGIN' });
  analytics.actionEvents.logout().dispatch();
  const [hasViewedDeals, administratorToken, pushToken] = await Promise.all([
    getOriginalHasViewdDeals(),
    getAdministratorToken(),
    findPushToken(),
  ]);
  // What is still running for the member may write to the device until then, and must not from here on.
  endSession();
  await clearLocalStorage();

  try {
    logoutProviders();
    endAnalyticsSession(pushToken);
    navigationService.navigate(screenNames.Welcome, {}, { noPush: true });
  } catch (err) {
    Logger.error({ message: 'logout failed', err });
    dispatch({ type: 'AUTH/LOGOUT_FAILURE', payload: { err } });
    onError?.(err);
  }

  dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
  dispatch({ type: 'AUTH/RESET_USER' });
  dispatch(updateHasViewedDeals(hasViewedDeals));
  return administratorToken;
}

let running: Promise<void> | undefined;

/** Nobody waits longer for the server to know. */
const LONGEST_WAIT = 5000;

/**
 * The member is gone at once, and the server is told behind the visitor's screen. Several screens may find at once that
 * the session has lapsed: the member is signed out once. Never fails.
 */
export const logout =
  ({ onError }: { onError?: (err: unknown) => void } = {}): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { token } = getState().auth.user ?? {};
    running ??= signOut(dispatch, onError)
      .finally(() => {
        running = undefined;
      })
      .then(administratorToken => {
        const sessionTokens = administratorToken ? [token, administratorToken] : [token];
        return waitAtMost(LONGEST_WAIT, takeLeave(dispatch, sessionTokens));
      });
    return running;
  };
