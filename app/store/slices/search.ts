import type { SearchType } from '@/core/vocabulary/codes';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';

/** One record of the search index, as the index stores it. Which fields it has depends on its kind. */
export type SearchHit = {
  objectID: string;
  id?: string;
  name?: string;
  /** A neighborhood's name with its city. */
  fullname?: string;
  entityType?: string;
  groupType?: string;
  thumbnail?: string;
  themeColor?: string;
  tags?: string[];
  subTags?: string[];
  numOfItems?: number;
  /** In milliseconds; below 0 for what has no time. */
  startTime?: number;
  /** What the search has matched, added by the index. */
  _highlightResult?: { subTags?: { matchedWords?: string[] }[] };
  [field: string]: unknown;
};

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

type Start = Pick<SearchOfType, 'singleEntityType' | 'showOnlyPostTypes'> & {
  searchType: SearchType;
  query: string;
  page: number;
};

type Answer = Pick<SearchOfType, 'resultsNumberPages' | 'resultsHits'> & {
  searchType: SearchType;
  /** Missing when the search failed. */
  results?: SearchHit[];
  query: string;
  page: number;
};

type Types = { searchTypes: SearchType[] };

const freshSearch = { results: null, page: 0, query: null, resultsNumberPages: 0, resultsHits: 0, isSearching: false };

const setSearchTerms = (state: SearchState, { searchTerms }: { searchTerms: string[] }) => {
  state.searchTerms = searchTerms;
};

export const searchReducer = createReducer<SearchState>(
  { searchStack: {}, searchTerms: [] },
  {
    SEARCH_START: ({ searchStack }, { searchType, ...asked }: Start) => {
      const search = searchStack[searchType] ?? {};
      searchStack[searchType] = {
        ...search,
        ...asked,
        isSearching: isSpinnerDue(search, asked.query),
        results: asked.page === 0 ? [] : search.results,
      };
    },
    SEARCH: ({ searchStack }, { searchType, query, page, results, ...totals }: Answer) => {
      const search = searchStack[searchType] ?? {};
      const earlier = (page > 0 && query === search.query && search.results) || null;
      const answer = results ? { ...totals, results: [...(earlier ?? []), ...results] } : { results: earlier };
      searchStack[searchType] = { ...search, ...answer, isSearching: false };
    },
    CLEAR_SEARCH: ({ searchStack }, { searchTypes }: Types) => {
      for (const type of searchTypes) searchStack[type] = {};
    },
    INIT_SEARCH: ({ searchStack }, { searchTypes }: Types) => {
      for (const type of searchTypes) searchStack[type] = freshSearch;
    },
    REMOVE_SEARCH: ({ searchStack }, { searchTypes }: Types) => {
      for (const type of searchTypes) delete searchStack[type];
    },
    INIT_SEARCH_TERMS: setSearchTerms,
    ADD_SEARCH_TERM: setSearchTerms,
  },
);
