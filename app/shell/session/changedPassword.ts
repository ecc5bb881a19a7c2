import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import type { StoreAction } from '@/store/actionTypes';
import { ErrorModal } from '@/store/ErrorModal';
import { inNameOf } from '@/store/requests/apiClient';
import { apiCommand } from '@/store/requests/apiCommand';
import { endSession } from '@/store/session';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { completeSignIn } from './membersArea';
import { pushService } from './pushService';
import { logout } from './signOut';
import { navigationService } from '../navigation/navigationService';

/** Requests go out in the name of the token from here on, and the store knows nothing else of a member. */
export const setToken = ({ token }: { token: string }): StoreAction => ({ type: 'AUTH/SET_TOKEN', payload: { token } });

/** A sign-up that comes later still tells what has led to the install. */
const forgetToken = (): AppThunk => (dispatch, getState) => {
  const { referrer, branchData } = getState().auth;
  dispatch({ type: 'AUTH/RESET_USER' });
  dispatch({ type: 'UPDATE_REFERRER', payload: { referrer } });
  if (branchData) dispatch({ type: 'ADD_BRANCH_REFERER_DATA', payload: branchData });
};

type PasswordChange = {
  oldPassword?: string;
  newPassword: string;
  /** Of the link in the mail, for who has forgotten the password. */
  token?: string;
  /** Tells that nobody waits any more: the password changes all the same, and everybody stays where they are. */
  signal?: AbortSignal;
  onError: (err: unknown) => void;
};

const tellOfChange = () =>
  ErrorModal.showAlert(i18n.t('change_password.header'), i18n.t('profile.settings.settings_updated_snackbar'));

/** The member signs in with the new password. */
function leadToSignIn() {
  navigationService.navigate(screenNames.Welcome, {}, { noPush: true });
  navigationService.navigate(screenNames.SignIn);
  tellOfChange();
}

const enterWithNewPassword = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(completeSignIn());
    void pushService.claimDevice();
  } catch {
    // The request has reported its failure. If it is still answered, somebody else may have signed in.
    endSession();
    dispatch(forgetToken());
    leadToSignIn();
  }
};

/**
 * Changes the password and signs in with it. A link's token counts for this request alone: the link may be another's.
 * Whoever is signed in goes on as themselves until the server has accepted it, and then says who they are. Never fails:
 * failures go to `onError`.
 */
export const changedPassword =
  ({ oldPassword, newPassword, token, signal, onError }: PasswordChange): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await inNameOf(token, () => dispatch(apiCommand('auth.changePassword', { oldPassword, newPassword })));
    } catch (err) {
      dispatch({ type: 'AUTH/SIGN_IN_FAILURE', payload: { err } });
      analytics.actionEvents.signIn({ success: false, failureReason: String(err) }).dispatch();
      onError(err);
      return;
    }
    if (signal?.aborted) {
      tellOfChange();
      return;
    }
    if (token && getState().auth.user?.id) {
      await dispatch(logout());
      leadToSignIn();
      return;
    }
    if (token) dispatch(setToken({ token }));
    await dispatch(enterWithNewPassword());
  };
