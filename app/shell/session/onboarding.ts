import { misc } from '@/core/storage/storedItems';
import { waitAtMost } from '@/core/values';
import type { StoreAction } from '@/store/actionTypes';
import { apiCommand, type CommandParams } from '@/store/requests/apiCommand';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { extractBranchLinkData } from './installReferrer';
import { openMembersArea } from './membersArea';
import { refreshUserData } from './memberState';
import { pushService } from './pushService';

// What ends a sign-up. Requests that nobody waits for report their own failures.

type JoinedCommunity = {
  communityId?: string;
  communityName?: string;
  destinationCity?: object;
  isOnWaitingList?: boolean;
};

async function sendJoinedCommunityEvent(joined: JoinedCommunity) {
  const linkData = await extractBranchLinkData();
  analytics.actionEvents.onboardingJoinedCommunity({ ...linkData, ...joined }).dispatch();
}

/** The next step can do without what the server knows of the community. */
const LONGEST_WAIT = 2000;

export const joinedCommunity =
  (joined: JoinedCommunity): AppThunk<Promise<void>> =>
  async dispatch => {
    misc.update({ isNewUser: false, isNewToServer: true }).catch(() => {});
    void sendJoinedCommunityEvent(joined);
    await waitAtMost(LONGEST_WAIT, dispatch(refreshUserData()));
  };

/** A member whom the server takes for new is sent through the sign-up again, on the next device. Never fails. */
export const tellOnboarded = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(apiCommand('auth.onboarded'));
    await misc.update({ isNewToServer: false });
  } catch {
    // The next start of the app tells it.
  }
};

export const finishedOnBoarding = (): AppThunk => dispatch => {
  dispatch({ type: 'TURN_ON_NEW_USER_WELCOME' });
  dispatch({ type: 'AUTH/SIGN_IN_SUCCESS' });
  void dispatch(tellOnboarded());
  void pushService.claimDevice();
  openMembersArea();
};

/** The welcome at home has been dismissed. */
export const turnOffNewUserWelcome = (): StoreAction => ({ type: 'TURN_OFF_NEW_USER_WELCOME' });

type Waiting = CommandParams<'waitingList.add'> & { fromCountry?: string; toCountry?: string };

/** There is no community yet where the member goes. Fails as the request does. */
export const addToWaitingList =
  ({ userId, fromCountry, toCountry, email }: Waiting): AppThunk<Promise<unknown>> =>
  dispatch => {
    dispatch({ type: 'ADDED_TO_WAITING_LIST' });
    analytics.actionEvents.onboardingMissingCommunity({ fromCountry, toCountry }).dispatch();
    return dispatch(apiCommand('waitingList.add', { userId, fromCountry, toCountry, email }));
  };
