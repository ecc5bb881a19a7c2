import type { StoredUser } from '@/core/storage/UserItem';
import { waitAtMost } from '@/core/values';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { openMembersArea } from '@/shell/session/membersArea';
import { refreshUserData, setUser } from '@/shell/session/memberState';
import { tellOnboarded } from '@/shell/session/onboarding';
import { updateAnnotations } from '@/store/actions/generalActions';
import type { AppThunk } from '@/store/thunk';

import { readStoredStart } from './storedStart';

/** Whoever waits longer for fresh data begins with what the device knows; the answer changes it on screen. */
const LONGEST_WAIT = 300;

const hasCompleteJourney = ({ journey }: StoredUser) =>
  Boolean(journey?.originCountry?.countryCode && journey.destinationCountry?.countryCode);

/**
 * Takes up where this device left off. Answers the way on, into the members' area or to a step of the sign-up wizard;
 * a visitor has none.
 */
export const restoreSession = (): AppThunk<Promise<(() => void) | undefined>> => async (dispatch, getState) => {
  const { member, device, isSigningUp } = await readStoredStart();
  const step = member && hasCompleteJourney(member) ? device?.onboardingPersistentScreen : undefined;

  if (member) {
    if (!isSigningUp) dispatch(updateAnnotations(device?.annotations));
    void dispatch(setUser(member));
    if (!isSigningUp && device?.isNewToServer) void dispatch(tellOnboarded());
    if (!isSigningUp || step === screenNames.OnBoardingAddFriends) {
      await waitAtMost(LONGEST_WAIT, dispatch(refreshUserData()));
    }
    // A session that has lapsed is signed out by now.
    if (!getState().auth.user?.id) return undefined;
    if (!isSigningUp) return openMembersArea;
  }
  if (!isSigningUp) return undefined;
  return () =>
    navigationService.navigate(screenGroupNames.SIGN_UP_WIZARD, step ? {} : (device?.nationalityChoices ?? {}), {
      initialScreen: step ?? screenNames.SetUserNationality,
    });
};
