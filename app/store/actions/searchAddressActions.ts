import type { StoreAction } from '../actionTypes';
import type { SearchAddressState } from '../slices/searchAddress';

/** Says what the address search on the next screen looks for. */
export const initSearchAddress = (settings: Partial<SearchAddressState>): StoreAction => ({
  type: 'INIT_SEARCH_ADDRESS',
  payload: settings,
});
