/*
 * Holds the one address search: its settings, the typed text and the results. INIT_SEARCH_ADDRESS
 * starts over from the defaults, and the later actions touch only their own fields, so the
 * settings outlast a cleared search.
 */
import type { AddressSearch } from '@/core/records/search';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';

/** The address search on screen. */
export type SearchAddressState = AddressSearch;

const initialState: SearchAddressState = {
  isNeighborhoods: false,
  prefix: '',
  types: '',
  country: '',
  results: [],
  coordinates: [],
  query: '',
  isSearching: false,
};

export const searchAddressReducer = createReducer<SearchAddressState>(initialState, {
  INIT_SEARCH_ADDRESS: (_state, settings) => ({ ...initialState, ...settings }),
  TYPE_ADDRESS: (state, { typed }) => {
    state.typed = typed;
  },
  SEARCH_ADDRESS_START: (state, { query }) => {
    // Must come before the results are emptied, since an empty list would read as an answer that
    // found nothing.
    state.isSearching = isSpinnerDue(state, query);
    state.results = [];
  },
  SEARCH_ADDRESS: (state, { results, query }) => {
    // The query is stored with its answer, so the next start is compared with the text that was
    // answered.
    Object.assign(state, { results: results ?? null, query, isSearching: false });
  },
  CLEAR_SEARCH_ADDRESS: state => {
    Object.assign(state, { query: '', typed: undefined, results: [], isSearching: false });
  },
});
