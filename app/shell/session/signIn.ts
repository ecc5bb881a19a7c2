import type { UserRecord } from '@/core/records/member';
import type { SignInMethod } from '@/core/vocabulary/signIn';
import type { AuthAnswer } from '@/store/requests/answers';
import { apiCommand, type CommandParams } from '@/store/requests/apiCommand';
import type { ApiResponse } from '@/store/requests/response';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { completeSignIn } from './membersArea';
import { setUser } from './memberState';
import { pushService } from './pushService';
import { createUserRecord } from './userRecord';

type SignInParams = {
  email: CommandParams<'auth.signIn'>;
  facebook: CommandParams<'auth.fbSignIn'>;
  apple: CommandParams<'auth.appleSignIn'>;
};

type SignInCommand<Params> = (params: Params, signal?: AbortSignal) => AppThunk<Promise<ApiResponse<AuthAnswer>>>;

const signInCommands: { [Method in SignInMethod]: SignInCommand<SignInParams[Method]> } = {
  email: (...sent) => apiCommand('auth.signIn', ...sent),
  facebook: (...sent) => apiCommand('auth.fbSignIn', ...sent),
  apple: (...sent) => apiCommand('auth.appleSignIn', ...sent),
};

export type SignIn<Method extends SignInMethod> = {
  method: Method;
  params: SignInParams[Method];
  /** The member has an account and is still on the way through sign-up. */
  onUnregisteredUserSignIn?: (answer: { user: UserRecord }) => void;
  /** Gets the failed request, whose error code the texts go by. */
  onError?: (err: unknown) => void;
  /** Tells that nobody waits any more: a late answer signs nobody in. */
  signal?: AbortSignal;
};

/** Never fails: failures go to `onError`. */
export const signIn =
  <Method extends SignInMethod>({
    method,
    params,
    onUnregisteredUserSignIn,
    onError,
    signal,
  }: SignIn<Method>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { actionEvents } = analytics;
    dispatch({ type: 'AUTH/SIGN_IN_BEGIN' });
    try {
      const { data } = await dispatch(signInCommands[method](params, signal));
      if (signal?.aborted) return;
      const { user, newUser } = data.data;
      const member = createUserRecord({ ...user, token: data.token });
      if (newUser) {
        // The sign-up's last step does the rest.
        dispatch({ type: 'AUTH/SET_USER', payload: member });
        onUnregisteredUserSignIn?.({ user });
        return;
      }

      await dispatch(setUser(member));
      void pushService.claimDevice();
      await dispatch(completeSignIn());
      actionEvents
        .signIn({
          success: true,
          email: user.email,
          name: user.name,
          registrationMethod: method,
          communityId: user.community?.id,
          communityName: getState().auth.user?.community?.name,
        })
        .dispatch();
    } catch (err) {
      dispatch({ type: 'AUTH/SIGN_IN_FAILURE', payload: { err } });
      actionEvents.signIn({ success: false, failureReason: String(err) }).dispatch();
      onError?.(err);
    }
  };
