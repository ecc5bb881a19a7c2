import { misc, user } from '@/core/storage/storedItems';
import type { StoredUser } from '@/core/storage/UserItem';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { openMembersArea } from '@/shell/session/membersArea';
import { refreshUserData, setUser } from '@/shell/session/memberState';
import { updateAnnotations } from '@/store/actions/generalActions';
import type { AppThunk } from '@/store/thunk';

const hasCompleteJourney = ({ journey }: StoredUser) =>
  Boolean(journey?.originCountry?.countryCode && journey.destinationCountry?.countryCode);

/**
 * Takes up where this device left off. Answers the way on, into the members' area or to a step of the sign-up wizard;
 * a visitor has none.
 */
export const restoreSession = (): AppThunk<Promise<(() => void) | undefined>> => async (dispatch, getState) => {
  const [member, device] = await Promise.all([user.get(), misc.get(), i18n.whenStarted()]);
  const isSigningUp = member ? device?.isNewUser : device?.nationalityChoices;
  const step = member && hasCompleteJourney(member) ? device?.onboardingPersistentScreen : undefined;

  if (member) {
    if (!isSigningUp) dispatch(updateAnnotations(device?.annotations));
    // A failed write has been reported by the stored item.
    dispatch(setUser(member)).catch(() => {});
    if (!isSigningUp || step === screenNames.OnBoardingAddFriends) await dispatch(refreshUserData());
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
