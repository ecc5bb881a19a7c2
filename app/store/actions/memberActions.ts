import type { MemberMedia } from '@/core/records/member';
import { user as storedMember } from '@/core/storage/storedItems';

import { apiQuery } from '../requests/apiQuery';
import { slotPath } from '../slots/paths';
import type { AppThunk } from '../thunk';

/** Gives the signed-in member new pictures. One who is still signing up isn't kept on the device yet. */
export const editImages =
  ({ media, newUser }: { media: MemberMedia; newUser?: boolean }): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!newUser) await storedMember.update({ media });
    dispatch({ type: 'AUTH/EDIT_IMAGES', payload: { media } });
  };

/** Loads into `users.hookedEntities` whom the member may act as, and whatever else the member owns or follows. */
export const getUserHookedEntities = (params: {
  /** Entity types, as are the others. */
  ownedEntitiesTypes?: readonly string[];
  hookedEntitiesTypes?: readonly string[];
}) =>
  apiQuery({
    reducerStatePath: slotPath('users', 'hookedEntities'),
    query: { domain: 'users', key: 'getUserHookedEntities', params },
  });
