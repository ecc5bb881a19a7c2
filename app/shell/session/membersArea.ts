import { waitAtMost } from '@/core/values';
import { screenGroupNames } from '@/core/vocabulary/routes';
import type { AppThunk } from '@/store/thunk';

import { refreshUserData } from './memberState';
import { navigationService } from '../navigation/navigationService';

/** Opens the signed-in screens, and then the link that has waited for a member. */
export function openMembersArea() {
  navigationService.navigate(screenGroupNames.SIGNED_IN, {}, { noPush: true });
  navigationService.conditionallyNavigateToDeferred();
}

/** Whoever has been signed in begins with what the sign-in has told; what else there is to know may come later. */
const LONGEST_WAIT = 2000;

/** The last steps of every way to sign in. Fails when the server refuses the new session, or doesn't tell whose it is. */
export const completeSignIn = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch({ type: 'AUTH/SIGN_IN_SUCCESS' });
  await waitAtMost(LONGEST_WAIT, dispatch(refreshUserData()));
  if (!getState().auth.user?.id) throw new Error('The server has ended the new session');
  openMembersArea();
};
