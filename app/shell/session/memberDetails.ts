import type { CommunityRecord, MemberRecord, NeighborhoodRecord } from '@/core/records/member';
import { i18n } from '@/i18n/i18n';
import type { StoreAction } from '@/store/actionTypes';
import { apiQuery } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';
import type { AppThunk } from '@/store/thunk';

// Single fields of the signed-in member.

export const setCommunity = ({ community }: { community: CommunityRecord }): StoreAction => ({
  type: 'AUTH/SET_COMMUNITY',
  payload: { community },
});

/** Without a language the interface stays in the one it has. */
export function updateUserLanguage({ locale }: { locale?: string | null }): StoreAction {
  i18n.changeUserLocalization({ locale });
  return { type: 'UPDATE_USER_LANGUAGE', payload: locale || 'en' };
}

export const updatePermission = (payload: { permission: string; permissionState: boolean }): StoreAction => ({
  type: 'UPDATE_PERMISSION',
  payload,
});

type Destination = { destinationCity?: { googlePlaceId?: string } | null; destinationTagName?: string | null };

/** The neighborhood in which the chosen place lies; an empty record when there is none. */
export const updateUserDestinationNeighborhood =
  ({ destinationCity, destinationTagName }: Destination): AppThunk<Promise<void>> =>
  async dispatch => {
    let destinationNeighborhood: Partial<NeighborhoodRecord> = {};
    if (destinationCity && destinationTagName) {
      const { googlePlaceId } = destinationCity;
      const params = { googlePlaceId, destinationTagNames: destinationTagName, populated: false };
      const { data } = await dispatch(
        apiQuery({ query: { domain: 'neighborhoods', key: 'getNeighborhoods', params } }),
      );
      destinationNeighborhood = data.data[0] ?? {};
    }
    dispatch({ type: 'UPDATE_USER_DESTINATION_NEIGHBORHOOD', payload: { destinationNeighborhood } });
  };

/** The accounts that an administrator may use, asked for once. */
export const getConnectedAcounts = (): AppThunk<Promise<MemberRecord[]>> => async (dispatch, getState) => {
  const known = getState().auth.user?.connectedAccounts?.data;
  if (known) return known;
  const query = { domain: 'users', key: 'getConnectedAccounts' } as const;
  const { data } = await dispatch(apiQuery({ reducerStatePath: slotPath('auth', 'user', 'connectedAccounts'), query }));
  return data.data;
};
