import { user as storedMember } from '@/core/storage/storedItems';
import { updateProfile } from '@/store/actions/profileActions';
import { getMemberId } from '@/store/selectors/member';
import type { AppThunk } from '@/store/thunk';
import { Logger } from '@/telemetry/log/Logger';

/** Goes on in the background: the member is at the next step already. */
export const saveGender =
  (gender: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getMemberId(getState());
    const delta = { id: userId, settings: getState().auth.user?.settings, gender };
    try {
      const { user } = await dispatch(updateProfile({ userId, delta }));
      await storedMember.update(user);
    } catch (err) {
      Logger.error({ message: 'failed to update profile', delta, err });
    }
  };
