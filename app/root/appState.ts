import type { AppStateStatus } from 'react-native';

import { postViewTracker } from '@/components/lists/postViewTracker';
import { appConfig, isDevEnv } from '@/core/config/appConfig';
import { noticeTimezone } from '@/core/dates/deviceTime';
import { createQueue } from '@/core/queue';
import { misc, user } from '@/core/storage/storedItems';
import { delayInMilliseconds } from '@/core/values';
import { uploadStateTypes } from '@/core/vocabulary/media';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { updates } from '@/platform/updates/updates';
import { navigationService } from '@/shell/navigation/navigationService';
import { chatService } from '@/shell/session/chat/chatService';
import { LocationCache } from '@/shell/session/LocationCache';
import { refreshUserData } from '@/shell/session/memberState';
import { resetStore } from '@/shell/session/resetStore';
import { pauseRecord, resumeRecord } from '@/shell/session/sessionRecording';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

/** After so long an absence the member begins anew at home. */
const LONG_ABSENCE = 300_000;

/** A push that is opened as the app returns is told a moment later. */
const TIME_TO_TELL_PUSH = 300;

const MINIMUM_BACKGROUND_SECONDS = 20;

let appState: AppStateStatus = 'active';
/** When the app was last left, or a link or push opened. */
let inactiveTimestamp: number | undefined;
let pushReceivedAndNotOpened = false;

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

export function handlePushReceived() {
  pushReceivedAndNotOpened = true;
}

/** A link or a push leads somewhere: the return that follows must not lead home. */
export function noteLinkOpened() {
  inactiveTimestamp = Date.now();
}

export function notePushOpened() {
  noteLinkOpened();
  pushReceivedAndNotOpened = false;
}

const beginAnew = () => navigationService.navigateToReset(() => getStore().dispatch(resetStore()));

async function resetAfterAbsence() {
  if (pushReceivedAndNotOpened) {
    await delayInMilliseconds(TIME_TO_TELL_PUSH);
    if (!pushReceivedAndNotOpened) return;
  }
  await beginAnew();
}

/** What a restart would lose. */
const hasUnfinishedWork = () =>
  navigationService.isProtected() ||
  mediaPicker.isOpen() ||
  Object.values(getStore().getState().uploads).some(upload => upload?.state === uploadStateTypes.UPLOADING);

async function checkForUpdate() {
  if (isDevEnv || __DEV__) return;
  try {
    await updates.sync({
      deploymentKey: appConfig.updateDeploymentKey,
      minimumBackgroundSeconds: MINIMUM_BACKGROUND_SECONDS,
      isBusy: hasUnfinishedWork,
    });
  } catch (err) {
    Logger.error({ message: 'Failed to look for an update', err });
  }
}

async function bringUpToDate(absence: number) {
  const { dispatch, getState } = getStore();
  // Read first: a reset empties it.
  const isImpersonateMode = Boolean(getState().general.selectedNationalityGroup.id);
  if (absence > LONG_ABSENCE) {
    void LocationCache.setCachedLocation();
    await resetAfterAbsence();
  }
  // After the reset, or it would empty the new counts.
  if (!isImpersonateMode) await dispatch(refreshUserData());
}

async function comeBack(now: number) {
  resumeRecord();
  void chatService.resume();
  analytics.lifecycleEvents.appOpened().dispatch();
  if ((await misc.isNewUser()) || inactiveTimestamp === undefined) return;
  // The next change of state doesn't wait for it.
  void bringUpToDate(now - inactiveTimestamp);
  void checkForUpdate();
}

function leave(now: number) {
  pauseRecord();
  postViewTracker.sendItems();
  inactiveTimestamp = now;
  analytics.lifecycleEvents.appClosed().dispatch();
}

const inTurn = createQueue();

/** Only members are followed: visitors may stay away for as long as they like. */
export function handleAppStateChanged(next: AppStateStatus): Promise<void> {
  // The system may stop the app before the device's store answers.
  const now = Date.now();
  if (next === 'active') noticeTimezone();
  return inTurn(async () => {
    const before = appState;
    appState = next;
    if (!(await user.get().catch(() => null))) return;
    if (isAway(before) && next === 'active') await comeBack(now);
    else if (before === 'active' && isAway(next)) leave(now);
    // Nobody has left while "inactive": the member looks at the system's notifications.
    if (next === 'background') void chatService.pause();
  });
}

/**
 * Android may end the screens and keep the rest of the app, where nobody hears of the return to new ones. Those begin at
 * home, or where a link leads, and bring the member up to date by themselves: there has been no absence. One begins with
 * them if a push has started an iPhone's app, which the member may open hours later.
 */
export async function handleScreensStarted(state: AppStateStatus) {
  inactiveTimestamp = isAway(state) ? Date.now() : undefined;
  if (state === 'active') await handleAppStateChanged(state);
  else await inTurn(async () => void (appState = state));
}
