import { searchTypes, type SearchType } from '@/core/vocabulary/filters';

import type { ActionPayloads, StoreAction } from '../actionTypes';
import { supersetSearchService, type SupersetSearch } from '../requests/supersetSearchService';
import type { AppThunk } from '../thunk';
import { watchPart } from './watchPart';

export type SearchRequest = SupersetSearch & { searchType: SearchType; page: number };

/** Opens a slot for each type; whoever opens them closes them with `removeSearchFromStack`. */
export const initSearchInStack = (payload: ActionPayloads['INIT_SEARCH']): StoreAction => ({
  type: 'INIT_SEARCH',
  payload,
});

export const removeSearchFromStack = (payload: ActionPayloads['REMOVE_SEARCH']): StoreAction => ({
  type: 'REMOVE_SEARCH',
  payload,
});

/** Forgets what was found; the slots stay. */
export const clearSearch = (payload: ActionPayloads['CLEAR_SEARCH']): StoreAction => ({
  type: 'CLEAR_SEARCH',
  payload,
});

function findHits({ searchType, ...request }: SearchRequest) {
  if (searchType === searchTypes.COMMUNITIES) return supersetSearchService.searchCommunities(request);
  if (searchType === searchTypes.NATIONALITY_GROUPS) return supersetSearchService.searchNationalityGroups(request);
  return supersetSearchService.search({ ...request, typoTolerance: true });
}

/** Fills the slot of the search's type. An answer that comes after a newer search, or after the slot is closed, is dropped. */
export const search =
  (request: SearchRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { query, searchType, page, singleEntityType, showOnlyPostTypes } = request;
    dispatch({ type: 'SEARCH_START', payload: { query, searchType, page, singleEntityType, showOnlyPostTypes } });
    const isAwaited = watchPart(() => getState().search.searchStack[searchType]);
    const { hits: results, nbPages: resultsNumberPages, nbHits: resultsHits } = await findHits(request);
    if (!isAwaited()) return;
    dispatch({ type: 'SEARCH', payload: { results, resultsNumberPages, resultsHits, query, page, searchType } });
  };
