import { administrator } from '@/core/storage/storedItems';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { updateAnnotations, updateHasViewedDeals } from '@/store/actions/generalActions';
import { tellFailure } from '@/store/ErrorModal';
import { apiCommand, type CommandParams } from '@/store/requests/apiCommand';
import { endSession } from '@/store/session';
import type { AppThunk } from '@/store/thunk';
import { Logger } from '@/telemetry/log/Logger';

import { completeSignIn } from './membersArea';
import { setUser } from './memberState';
import { endAnalyticsSession, findPushToken } from './pushStatus';
import { clearTestFairyUserData } from './sessionRecording';
import { clearLocalStorage, getAdministratorToken, getOriginalHasViewdDeals } from './signOut';
import { createUserRecord } from './userRecord';
import { navigationService } from '../navigation/navigationService';

/** An administrator goes on as another member, or learns that it has failed. */
export const impersonate =
  ({ userId }: { userId: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { data } = await dispatch(apiCommand('auth.impersonate', { userId }));
      const hasViewedDeals = await getOriginalHasViewdDeals();
      // From one member to the next they stay who they are.
      const ownToken = (await getAdministratorToken()) ?? getState().auth.user?.token;
      const pushToken = await findPushToken();
      endSession();
      await clearLocalStorage({ keepFlags: true });
      await administrator.set({ token: ownToken });
      endAnalyticsSession(pushToken);
      clearTestFairyUserData();
      navigationService.navigate(screenGroupNames.AUTHENTICATION, {}, { noPush: true });
      dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
      dispatch({ type: 'AUTH/RESET_USER' });

      dispatch(updateAnnotations({ welcome: true, alert: true }));
      await dispatch(setUser(createUserRecord({ ...data.data.user, token: data.token })));
      dispatch(updateHasViewedDeals(hasViewedDeals));
      await dispatch(completeSignIn());
    } catch (err) {
      dispatch({ type: 'AUTH/SIGN_IN_FAILURE', payload: { err } });
      tellFailure(err);
    }
  };

/** An administrator sees the app as the members of another nationality group or community do. */
export const impersonateBeam =
  (where: CommandParams<'auth.impersonateBeam'>): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('auth.impersonateBeam', where));
    endSession();
    try {
      await dispatch(setUser(createUserRecord({ ...data.data.user, token: data.token })));
    } catch (err) {
      Logger.error(`Impersonate beam failed: ${err}`);
    }
  };
