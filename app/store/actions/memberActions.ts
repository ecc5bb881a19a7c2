import type { MemberMedia } from '@/core/records/member';
import { user as storedMember } from '@/core/storage/storedItems';

import type { AppThunk } from '../thunk';

/** Gives the signed-in member new pictures. One who is still signing up isn't kept on the device yet. */
export const editImages =
  ({ media, newUser }: { media: MemberMedia; newUser?: boolean }): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!newUser) await storedMember.update({ media });
    dispatch({ type: 'AUTH/EDIT_IMAGES', payload: { media } });
  };
