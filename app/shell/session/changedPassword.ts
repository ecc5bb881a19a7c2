import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import type { StoreAction } from '@/store/actionTypes';
import { ErrorModal } from '@/store/ErrorModal';
import { apiCommand } from '@/store/requests/apiCommand';
import type { AuthState } from '@/store/slices/auth';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { completeSignIn } from './membersArea';
import { pushService } from './pushService';
import { logout } from './signOut';
import { navigationService } from '../navigation/navigationService';

/** Requests go out in the name of the token from here on, and the store knows nothing else of a member. */
export const setToken = ({ token }: { token: string }): StoreAction => ({ type: 'AUTH/SET_TOKEN', payload: { token } });

const restore =
  (user: AuthState['user']): AppThunk =>
  (dispatch, getState) => {
    if (user) return void dispatch({ type: 'AUTH/SET_USER', payload: user });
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
  onError: (err: unknown) => void;
};

/** Tells that the password has changed, where the member signs in with it. */
function leadToSignIn() {
  navigationService.navigate(screenNames.Welcome, {}, { noPush: true });
  navigationService.navigate(screenNames.SignIn);
  ErrorModal.showAlert(i18n.t('change_password.header'), i18n.t('profile.settings.settings_updated_snackbar'));
}

const enterWithNewPassword = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    await dispatch(completeSignIn());
    void pushService.claimDevice();
  } catch {
    // The request has reported its failure.
    if (!getState().auth.user?.id) dispatch(restore(null));
    leadToSignIn();
  }
};

/**
 * Changes the password and signs in with it. A link's token counts for this request only: whoever is signed in stays
 * so until the server has accepted it, and then says who they are: the link may be another's, who would read what they
 * go on writing. Never fails: failures go to `onError`.
 */
export const changedPassword =
  ({ oldPassword, newPassword, token, onError }: PasswordChange): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { user } = getState().auth;
    // An earlier attempt may still be under way.
    const memberBefore = user?.id ? user : null;
    try {
      if (token) dispatch(setToken({ token }));
      await dispatch(apiCommand('auth.changePassword', { oldPassword, newPassword }));
    } catch (err) {
      if (token && !getState().auth.user?.id) dispatch(restore(memberBefore));
      dispatch({ type: 'AUTH/SIGN_IN_FAILURE', payload: { err } });
      analytics.actionEvents.signIn({ success: false, failureReason: String(err) }).dispatch();
      onError(err);
      return;
    }
    if (token && memberBefore) {
      dispatch(restore(memberBefore));
      await dispatch(logout());
      leadToSignIn();
      return;
    }
    await dispatch(enterWithNewPassword());
  };
