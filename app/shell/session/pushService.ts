import { once } from '@/core/collections';
import { appConfig } from '@/core/config/appConfig';
import { getDeviceUUID, isAndroid } from '@/core/device';
import type { UserRecord } from '@/core/records/member';
import { administrator } from '@/core/storage/storedItems';
import { getFirstName, getLastName } from '@/core/text/names';
import { genderType } from '@/core/vocabulary/members';
import { push } from '@/platform/push/push';
import { setBadgeNumber } from '@/store/actions/iconBadge';
import { getStore } from '@/store/publishedStore';
import { inNameOf } from '@/store/requests/apiClient';
import { apiCommand } from '@/store/requests/apiCommand';
import { watchMember } from '@/store/session';
import { Logger } from '@/telemetry/log/Logger';

import { PermissionsHelper } from './PermissionsHelper';

/** The service starts with the first call. */
const getService = once(() => {
  const { appId, projectNumber } = appConfig.providers.pushwoosh;
  push.init({ appId, projectNumber, standInUrl: appConfig.standInUrl });
  return push;
});

const getPushToken = () => getService().getToken();

/** Registers a device that has no token yet with the push service, and tells nobody else. */
const getNonRegisteredPushToken = async () => (await getPushToken()) ?? getService().register();

const setUserId = (id: string) => getService().setUserId(id);

/** Pushes are sent by these. Each is always set: one left out would keep the last member's value. */
const setUserTags = ({ community, journey, name, gender }: Partial<UserRecord>) =>
  getService().setTags({
    communityId: community?.id ?? '',
    neighborhoodId: journey?.neighborhood?.id ?? '',
    neighborhoodName: journey?.neighborhood?.name ?? '',
    firstName: getFirstName(name),
    lastName: getLastName(name),
    gender: gender ?? genderType.UNKNOWN,
  });

/** The last member's farewell, which must not undo the next one's arrival. */
let farewell: Promise<unknown> = Promise.resolve();

// The request reports its own failure.
const tellServer = (token: string) =>
  void farewell.then(() => getStore().dispatch(apiCommand('auth.addDeviceToken', { token }))).catch(() => {});

/** Pushes to this device stop for who leaves: the member, and the administrator behind them. Never fails. */
async function releaseDevice(sessionTokens: (string | undefined)[]) {
  const token = await getPushToken().catch(() => undefined);
  if (!token) return;
  const release = () => getStore().dispatch(apiCommand('auth.removeDeviceToken', { token }));
  farewell = Promise.allSettled(sessionTokens.map(sessionToken => inNameOf(sessionToken, release)));
  await farewell;
}

/** Whoever acts as a member reads along in the app, and their phone doesn't get the member's pushes. */
export const isAdministratorsDevice = async () => Boolean(await administrator.get().catch(() => null));

async function register(member: UserRecord): Promise<string | undefined> {
  const hasSignedOut = watchMember(getStore().getState);
  try {
    const token = await getService().register();
    const isAdministrators = await isAdministratorsDevice();
    if (hasSignedOut()) return undefined;
    if (isAdministrators) return token;
    tellServer(token);
    setUserId(member.id);
    // Without a network it takes long, and the member may have changed meanwhile.
    setUserTags({ ...member, ...getStore().getState().auth.user });
    return token;
  } catch (err) {
    Logger.error({ errType: 'pushwoosh', err, action: 'register push notifications' });
    return undefined;
  }
}

/** Registers a device that has no token yet. One that can't tell whether it has is left as it is. */
async function registerIfNeeded(member: UserRecord) {
  try {
    if (!(await getPushToken())) await register(member);
  } catch (err) {
    Logger.error({ message: 'Failed to enable push notifications', err });
  }
}

/**
 * For each start: a device's token changes, as when a backup takes the app to a new phone, and only a registration tells the
 * new one. Since it may also ask for the permission, devices without it are left alone, but for an Android's first token.
 */
async function renewRegistration(member: UserRecord) {
  const hasSignedOut = watchMember(getStore().getState);
  const isPermitted = await PermissionsHelper.isPermitted('notification').catch(() => false);
  if (hasSignedOut()) return;
  if (isPermitted) await register(member);
  else if (isAndroid) await registerIfNeeded(member);
}

/** The device may have its token from the member before: from now on its pushes are for the one who is signed in. */
async function claimDevice() {
  const hasSignedOut = watchMember(getStore().getState);
  const token = await getPushToken();
  if (token && !hasSignedOut()) tellServer(token);
}

/** At once, so that it can't undo the next member's sign-in. */
async function resetUser() {
  setUserId(getDeviceUUID());
  setUserTags({});
  await getStore().dispatch(setBadgeNumber(0));
}

async function unregisterPushNotifications() {
  const { user } = getStore().getState().auth;
  const record = {
    domain: 'push',
    method: 'unregisterPushNotifications',
    userName: user?.name,
    userId: user?.id,
  };
  try {
    await getService().unregister();
    Logger.info({ ...record, case: 'success' });
  } catch (err) {
    Logger.info({ ...record, case: 'failure', err });
    throw new Error("couldn't unregister device for push notifications", { cause: err });
  }
}

/** The device's pushes: who gets them, and the number on the app's icon. */
export const pushService = {
  configurePushNotificationOptions: () => getService().showEachPush(),
  getPushToken,
  getNonRegisteredPushToken,
  register,
  registerIfNeeded,
  renewRegistration,
  claimDevice,
  releaseDevice,
  setUserId,
  setUserTags,
  setBadgeNumber: (badgeNumber: number) => getStore().dispatch(setBadgeNumber(badgeNumber)),
  resetUser,
  unregisterPushNotifications,
};
