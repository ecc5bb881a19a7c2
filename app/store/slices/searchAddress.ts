import type { Coordinates } from '@/core/records/common';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';

/** A city or neighborhood, or a prediction of the places service. */
export type AddressHit = {
  id?: string;
  name?: string;
  description?: string;
  /** Of a place. */
  place_id?: string;
  [field: string]: unknown;
};

/** The address search on screen: what the places service is asked with, and its last answer. */
export type SearchAddressState = {
  isNeighborhoods: boolean;
  /** Wins over the neighborhoods. */
  isCities?: boolean;
  prefix: string;
  types: string;
  country: string;
  coordinates: Coordinates | [];
  /** Null after a search that failed. */
  results: AddressHit[] | null;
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
  SEARCH_ADDRESS: (state, { results, query }: { results?: AddressHit[]; query: string }) => {
    Object.assign(state, { results: results ?? null, query, isSearching: false });
  },
  CLEAR_SEARCH_ADDRESS: state => {
    Object.assign(state, { query: '', results: [], isSearching: false });
  },
});
