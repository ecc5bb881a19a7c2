import { clearSearch } from '@/store/actions/searchActions';
import { clearSearchAddress, searchAddress } from '@/store/actions/searchAddressActions';
import type { AppThunk } from '@/store/thunk';

import { readSearchRoute, searchAround, selectOwnSearch, type SearchRoute } from './searchScreen';

/** A search that failed has answered nothing, so the same words are asked again. */
const isAnswered = (slot: { query?: string | null; results?: unknown[] | null }, query: string) =>
  slot.query === query && slot.results !== null;

/** Whether the words are others than those that the screen has searched for last. */
export const isNewQuery =
  (route: SearchRoute, text: string): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const [mainType] = readSearchRoute(route).types;
    const main = mainType && selectOwnSearch(getState(), mainType, route.key);
    return Boolean(main && !isAnswered(main, text.trim()));
  };

/** Runs the searches of the route's screen; without text it clears them. */
export const searchTyped =
  (route: SearchRoute, text: string): AppThunk =>
  (dispatch, getState) => {
    const { types, restriction } = readSearchRoute(route);
    if (!text) {
      dispatch(clearSearch({ searchTypes: types }));
      return;
    }
    if (!dispatch(isNewQuery(route, text))) return;
    for (const searchType of types) {
      // The chip that narrows the results stays chosen while they are on show.
      const { results, singleEntityType, showOnlyPostTypes } = getState().search.searchStack[searchType] ?? {};
      const limits = results ? { singleEntityType, showOnlyPostTypes } : restriction;
      void dispatch(searchAround({ searchType, query: text.trim(), page: 0, ...limits }));
    }
  };

/** Runs the address search with the settings it was opened with; without text it clears it. */
export const searchTypedAddress =
  (text: string): AppThunk =>
  (dispatch, getState) => {
    if (!text) {
      dispatch(clearSearchAddress());
      return;
    }
    const { searchAddress: settings, auth } = getState();
    const query = text.trim();
    // The last answer is gone as soon as other words are searched for.
    if (!settings.isSearching && isAnswered(settings, query)) return;
    const { destinationTagName = auth.user?.community?.destinationTagName } = settings;
    void dispatch(searchAddress({ ...settings, query, destinationTagName }));
  };
