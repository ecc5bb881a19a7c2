import { isAxiosError } from 'axios';

import { isEmpty, omit } from '@/core/collections';
import type { CommunityRecord, UserRecord } from '@/core/records/member';
import { flags, misc, user as storedMember } from '@/core/storage/storedItems';
import { updateFriendRequests } from '@/store/actions/friendshipActions';
import { updateHasViewedDeals } from '@/store/actions/generalActions';
import { setGroupsLastVisit } from '@/store/actions/groupActions';
import { updateUnseenNotifications } from '@/store/actions/notificationActions';
import { setSavedThemes } from '@/store/actions/savingActions';
import type { FlowInitData } from '@/store/requests/answers';
import { apiCommand } from '@/store/requests/apiCommand';
import { apiQuery } from '@/store/requests/apiQuery';
import { readUpToDate } from '@/store/requests/readUpToDate';
import { hasProfilePicture } from '@/store/selectors/member';
import { watchMember } from '@/store/session';
import { slotPath } from '@/store/slots/paths';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { chatService } from './chat/chatService';
import { addFeatureFlagsFromServer } from './featureFlags';
import { setHiddenPinnedItems, setHiddenPosts } from './hiddenItems';
import { updatePermission, updateUserLanguage } from './memberDetails';
import { PermissionsHelper } from './PermissionsHelper';
import { isAdministratorsDevice, pushService } from './pushService';
import { addAnalyticsPushToken, updatePushNotificationStatus } from './pushStatus';
import { setTestFairyUserData } from './sessionRecording';
import { logout } from './signOut';
import { createUserRecord } from './userRecord';

/** What both the beginning of a session and a new member's identity tell analytics. */
export const describeMember = ({ id, email, name, journey, nationalityGroup, roles, settings, media }: UserRecord) => ({
  email,
  userId: id,
  userName: name,
  nationalityGroupId: nationalityGroup?.id,
  nationalityGroupName: nationalityGroup?.name,
  contextCountryName: journey?.originCountry?.name,
  contextCountryCode: journey?.originCountry?.countryCode,
  destinationCountryName: journey?.destinationCountry?.name,
  roles,
  hasProfilePicture: hasProfilePicture({ media }),
  friendRequestsPermission: settings?.privacy?.friendRequests,
  languageCode: settings?.language,
});

const ignoreFailure = () => {};

/**
 * Makes a member the signed-in one: in the store, on the device and for every service. It settles when the store and
 * the device know; the services go on by themselves.
 */
export const setUser =
  (member: UserRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    setTestFairyUserData(member);
    dispatch({ type: 'AUTH/SET_USER', payload: member });

    const hasSignedOut = watchMember(getState);
    const ownFlags = await flags.get().catch(() => null);
    if (hasSignedOut()) return;
    dispatch({ type: 'LOAD_FEATURE_FLAGS', payload: ownFlags });
    await storedMember.set(member);
    const isAdministrators = await isAdministratorsDevice();
    if (hasSignedOut()) return;

    if (!isAdministrators) {
      pushService.setUserId(member.id);
      pushService.setUserTags(member);
    }
    void chatService.init(member.id);
    for (const load of [setHiddenPinnedItems(), setHiddenPosts(), setGroupsLastVisit(member.id)]) {
      // The stored items report their own failures.
      dispatch(load).catch(ignoreFailure);
    }

    const { community, gender, journey } = member;
    analytics.lifecycleEvents
      .startSession({
        ...describeMember(member),
        communityId: community?.id,
        communityName: community?.name,
        gender,
        origin: journey?.origin,
        currentlyLiveIn: journey?.currentlyLiveIn,
      })
      .dispatch();
    void dispatch(addAnalyticsPushToken());
  };

/** Asks the server who the member is by now. */
export const refreshUser = (): AppThunk<Promise<FlowInitData>> => async (dispatch, getState) => {
  const ask = () => dispatch(apiCommand('auth.refreshUserData'));
  const { data } = await dispatch(readUpToDate({ userId: getState().auth.user?.id }, ask, answer => answer.data));
  const { user, token, community, nationalityGroup, featureFlags, tempLocked } = data.data;
  if (!user?.id) throw new Error('The server tells of no member');
  if (!isEmpty(featureFlags)) dispatch(addFeatureFlagsFromServer(featureFlags));
  await dispatch(setUser(createUserRecord({ ...user, token, community, nationalityGroup, tempLocked })));
  return data.data;
};

export const getCommunitySettings = ({ community }: { community: CommunityRecord }) =>
  apiQuery({
    reducerStatePath: slotPath('auth', 'appSettings'),
    query: { domain: 'auth', key: 'getCommunitySettings', params: { communityId: community.id } },
  });

const checkLocationPermission = (): AppThunk<Promise<void>> => async dispatch => {
  const permissionState = await PermissionsHelper.isPermitted(PermissionsHelper.types.location);
  dispatch(updatePermission({ permission: 'location', permissionState }));
};

const refreshAll = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasSignedOut = watchMember(getState);
  const { user, community, unseenNotifications, friendRequests, totals } = await dispatch(refreshUser());
  if (hasSignedOut()) return;
  dispatch(updateUnseenNotifications(unseenNotifications));
  dispatch(updateFriendRequests(friendRequests));
  dispatch(updateUserLanguage({ locale: user.settings?.language }));
  void dispatch(updatePushNotificationStatus());
  if (totals) {
    dispatch({ type: 'UPDATE_APP_TOTALS', payload: omit(totals, 'savedThemes') });
    dispatch(setSavedThemes({ savedThemes: totals.savedThemes ?? [] }));
  }

  if (!community) return;
  await dispatch(getCommunitySettings({ community }));
  dispatch(checkLocationPermission()).catch(ignoreFailure);
  const hasViewedDeals = await misc.get('hasViewedDeals');
  if (!hasSignedOut()) dispatch(updateHasViewedDeals(hasViewedDeals ?? false));
};

const isSessionLapsed = (err: unknown) =>
  (isAxiosError(err) && err.response?.status === 401) || String(err).includes('Unauthenticated');

/** Brings everything up to date that hangs on the member. A lapsed session ends in sign-out; never fails. */
export const refreshUserData = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(refreshAll());
  } catch (err) {
    // Any other failure has been reported where it happened, and the next return tries again.
    if (isSessionLapsed(err)) await dispatch(logout());
  }
};
