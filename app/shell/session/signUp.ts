import { getDeviceLang, getDeviceLocales } from '@/core/device';
import type { NationalityGroupRecord, UserRecord } from '@/core/records/member';
import { misc, user as storedMember } from '@/core/storage/storedItems';
import type { SignUpMethod } from '@/core/vocabulary/signIn';
import { i18n } from '@/i18n/i18n';
import { apiCommand, type CommandParams } from '@/store/requests/apiCommand';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { extractBranchLinkData } from './installReferrer';
import { completeSignIn } from './membersArea';
import { describeMember } from './memberState';
import { pushService } from './pushService';
import { createUserRecord } from './userRecord';

const signUpCommands = {
  email: 'auth.signUp',
  facebook: 'auth.fbSignUp',
  apple: 'auth.appleSignUp',
} as const satisfies Record<SignUpMethod, string>;

type SignUpResult = { success: boolean; registrationMethod: SignUpMethod; failureReason?: string };

/** Tells analytics which campaign has won the member. */
async function sendSignUpEvent({ success, ...fields }: SignUpResult) {
  const { signup, signupFailed } = analytics.actionEvents;
  const event = { ...fields, ...(await extractBranchLinkData()) };
  (success ? signup(event) : signupFailed(event)).dispatch();
}

type SignUp = {
  method: SignUpMethod;
  params: Omit<CommandParams<'auth.signUp'>, 'referrer'>;
  onNewUserSignUp?: (answer: { user: UserRecord }) => void;
  /** Gets the failed request, whose error code the texts go by. */
  onError?: (err: unknown) => void;
  /** Tells that nobody waits any more: a late answer leads nowhere. */
  signal?: AbortSignal;
  /** The group that the member has chosen. */
  matchedNationality?: Pick<NationalityGroupRecord, 'id' | 'name'> | null;
};

/** Whoever has an account already is signed in to it. Never fails: failures go to `onError`. */
export const signUp =
  ({ method, params, onNewUserSignUp, onError, signal, matchedNationality }: SignUp): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { actionEvents, lifecycleEvents } = analytics;
    dispatch({ type: 'AUTH/SIGN_UP_BEGIN' });
    try {
      const { referrer } = getState().auth;
      const { data } = await dispatch(apiCommand(signUpCommands[method], { ...params, referrer }, signal));
      if (signal?.aborted) return;
      const { user, newUser } = data.data;
      const { token } = data;
      dispatch({ type: 'AUTH/SET_USER', payload: createUserRecord({ ...user, token }) });

      if (!newUser) {
        void pushService.claimDevice();
        await dispatch(completeSignIn());
        const { email, name, community } = user;
        actionEvents
          .signIn({ success: true, email, name, registrationMethod: method, communityId: community?.id })
          .dispatch();
        return;
      }

      dispatch({ type: 'AUTH/SIGN_UP_SUCCESS' });
      lifecycleEvents
        .createIdentity({
          ...describeMember(user),
          nationalityGroupId: matchedNationality?.id,
          nationalityGroupName: matchedNationality?.name,
          languageCode: user.settings ? user.settings.language : i18n.getLocale(),
          deviceLanguage: getDeviceLang(),
          deviceLocales: getDeviceLocales(),
        })
        .dispatch();
      void sendSignUpEvent({ success: true, registrationMethod: method });
      // From here the next start of the app goes on with the sign-up.
      await Promise.all([storedMember.set({ ...user, token }), misc.update({ isNewUser: true })]);
      onNewUserSignUp?.({ user });
    } catch (err) {
      dispatch({ type: 'AUTH/SIGN_UP_FAILURE', payload: { err } });
      void sendSignUpEvent({ success: false, registrationMethod: method, failureReason: String(err) });
      onError?.(err);
    }
  };
