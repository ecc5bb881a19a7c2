import type { Coordinates } from '@/core/records/common';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';

/** A city or neighborhood, or a prediction of the places service. */
export type AddressHit = { id?: string; name?: string; description?: string; [field: string]: unknown };

/** The address search on screen: what the places service is asked with, and its last answer. */
export type SearchAddressState = {
  isNeighborhoods: boolean;
  prefix: string;
  types: string;
  country: string;
  coordinates: Coordinates | [];
  results: AddressHit[];
  query: string;
  isSearching: boolean;
};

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
  INIT_SEARCH_ADDRESS: (_state, settings: Partial<SearchAddressState>) => ({ ...initialState, ...settings }),
  SEARCH_ADDRESS_START: (state, { query }: { query: string }) => {
    state.isSearching = isSpinnerDue(state, query);
    state.results = [];
  },
  SEARCH_ADDRESS: (state, { results, query }: Pick<SearchAddressState, 'results' | 'query'>) => {
    Object.assign(state, { results, query, isSearching: false });
  },
  CLEAR_SEARCH_ADDRESS: state => {
    Object.assign(state, { query: '', results: [] });
  },
});
