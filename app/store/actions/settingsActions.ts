import { pick } from '@/core/collections';
import type { UserSettings } from '@/core/records/member';

import { getMemberId } from '../selectors/member';
import { getSettings } from '../selectors/settings';
import type { AppThunk } from '../thunk';
import { updateProfile } from './profileActions';
import { sendLastWish } from './sendLastWish';

type Options = {
  /** Leaves out what the server knows already. */
  onlyChanged?: boolean;
  /** Adds the flags that are switched on this device. */
  withFeatureFlags?: boolean;
};

/**
 * Changes some settings at once and sends all of them, as they are when their turn comes: of quick changes none undoes
 * another. After a failure they are again what the server knows. A newer change takes over what an older one has failed
 * to save, so only the last one fails.
 */
export const changeSettings =
  (changes: UserSettings, { onlyChanged = false, withFeatureFlags = false }: Options = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'CHANGE_SETTINGS', payload: changes });
    const latest = getState().auth.unsavedSettings;
    const isLatest = () => getState().auth.unsavedSettings === latest;

    const send: AppThunk<Promise<unknown>> = () => {
      const { featureFlags, unsavedSettings = {} } = getState().auth;
      const all = getSettings(getState());
      const settings = {
        ...(onlyChanged ? pick(all, Object.keys(unsavedSettings)) : all),
        ...(withFeatureFlags && { featureFlags }),
      };
      return dispatch(updateProfile({ userId: getMemberId(getState()), delta: { settings } }));
    };
    try {
      await dispatch(sendLastWish('settings', latest, send));
    } catch (error) {
      if (isLatest()) throw error;
    } finally {
      if (isLatest()) dispatch({ type: 'SETTLE_SETTINGS' });
    }
  };
