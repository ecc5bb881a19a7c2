import type { SearchHit } from '@/core/records/search';
import type { SearchType } from '@/core/vocabulary/codes';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';

/** The search of one type. Pages count from 0. */
export type SearchOfType = {
  /** Null before the first search, and after one that failed. */
  results?: SearchHit[] | null;
  page?: number;
  query?: string | null;
  resultsNumberPages?: number;
  resultsHits?: number;
  isSearching?: boolean;
  singleEntityType?: string;
  showOnlyPostTypes?: string[];
};

export type SearchState = {
  searchStack: Partial<Record<SearchType, SearchOfType>>;
  /** What the member has searched for last, newest first. */
  searchTerms: string[];
};

const freshSearch = { results: null, page: 0, query: null, resultsNumberPages: 0, resultsHits: 0, isSearching: false };

const setSearchTerms = (state: SearchState, { searchTerms }: { searchTerms: string[] }) => {
  state.searchTerms = searchTerms;
};

export const searchReducer = createReducer<SearchState>(
  { searchStack: {}, searchTerms: [] },
  {
    SEARCH_START: ({ searchStack }, { searchType, ...asked }) => {
      const search = searchStack[searchType] ?? {};
      searchStack[searchType] = {
        ...search,
        ...asked,
        isSearching: isSpinnerDue(search, asked.query),
        results: asked.page === 0 ? [] : search.results,
      };
    },
    SEARCH: ({ searchStack }, { searchType, query, page, results, ...totals }) => {
      const search = searchStack[searchType] ?? {};
      const earlier = (page > 0 && query === search.query && search.results) || null;
      const answer = results ? { ...totals, results: [...(earlier ?? []), ...results] } : { results: earlier };
      searchStack[searchType] = { ...search, ...answer, isSearching: false };
    },
    CLEAR_SEARCH: ({ searchStack }, { searchTypes }) => {
      for (const type of searchTypes) searchStack[type] = {};
    },
    INIT_SEARCH: ({ searchStack }, { searchTypes }) => {
      for (const type of searchTypes) searchStack[type] = freshSearch;
    },
    REMOVE_SEARCH: ({ searchStack }, { searchTypes }) => {
      for (const type of searchTypes) delete searchStack[type];
    },
    INIT_SEARCH_TERMS: setSearchTerms,
    ADD_SEARCH_TERM: setSearchTerms,
  },
);
