import type { MemberMedia } from '@/core/records/member';
import { user as storedMember } from '@/core/storage/storedItems';

import type { StoreAction } from '../actionTypes';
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

type Place = { latitude: number; longitude: number; name: string; numberOfUsers: number };

/** Loads the first of those who live around a place, where the whole list of them is kept. */
export const getUsersAround = ({ latitude, longitude, name, numberOfUsers }: Place) =>
  apiQuery({
    reducerStatePath: slotPath('users', 'around', name),
    query: { domain: 'users', key: 'around', params: { latitude, longitude, perPage: numberOfUsers } },
  });

/** Empties what a people search has found. */
export const resetUsersResults = (): StoreAction => ({ type: 'RESET_USERS' });
