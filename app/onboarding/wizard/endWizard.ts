import { isIOS } from '@/core/device';
import { misc } from '@/core/storage/storedItems';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { finishedOnBoarding } from '@/shell/session/onboarding';
import { pushService } from '@/shell/session/pushService';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

/** The next start of the app opens the members' area. */
const forgetWizard = () =>
  misc.update({ onboardingPersistentScreen: null, isNewUser: false, nationalityChoices: null, language: null });

/** Called by the last step with questions. An iPhone still asks whether it may notify; Android phones may from the start. */
export const endWizard = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await forgetWizard();
  const member = getState().auth.user;
  if (!member) return; // the session has lapsed, and the member is back at the beginning
  if (isIOS) {
    navigationService.navigate(screenNames.AllowNotifications);
    return;
  }
  analytics.actionEvents.onboardingEnableNotificationsPopup({ userId: member.id, enabled: true }).dispatch();
  void pushService.register(member);
  dispatch(finishedOnBoarding());
};
