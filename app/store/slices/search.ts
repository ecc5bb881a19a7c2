/*
 * Keeps one search per type, and the member's latest search terms. INIT_SEARCH sets a search up,
 * SEARCH_START marks it as running, SEARCH fills it page by page, and CLEAR_SEARCH and
 * REMOVE_SEARCH empty or drop it. `openedBy` says whose search it is, so that a screen can't drop
 * one that another has taken over.
 */
import { isEqual } from '@/core/collections';
import type { SearchOfType } from '@/core/records/search';
import type { SearchType } from '@/core/vocabulary/filters';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';
import { onEntityGone } from './copies/onEntityGone';

export type SearchState = {
  searchStack: Partial<Record<SearchType, SearchOfType>>;
  /** What the member has searched for last, newest first. */
  searchTerms: string[];
};

/**
 * Null results mean that nothing was answered yet, which `isSpinnerDue` tells from an empty
 * answer.
 */
const freshSearch = { results: null, page: 0, query: null, resultsNumberPages: 0, resultsHits: 0, isSearching: false };

const setSearchTerms = (state: SearchState, { searchTerms }: { searchTerms: string[] }) => {
  state.searchTerms = searchTerms;
};

function removeHit({ searchStack }: SearchState, entityId: string) {
  for (const { results } of Object.values(searchStack)) {
    // A hit without an `id` goes by its `objectID`.
    const index = results?.findIndex(({ objectID, id = objectID }) => id === entityId) ?? -1;
    if (index >= 0) results?.splice(index, 1);
  }
}

export const searchReducer = createReducer<SearchState>(
  { searchStack: {}, searchTerms: [] },
  {
    SEARCH_START: ({ searchStack }, { searchType, page, ...asked }) => {
      const search = searchStack[searchType] ?? {};
      const limits = ({ singleEntityType, showOnlyPostTypes }: SearchOfType) => [singleEntityType, showOnlyPostTypes];
      // Only page 0 drops the earlier results; a later page keeps them for SEARCH to add to. Other
      // limits may find something where the same words found nothing, so they bring the spinner
      // back.
      searchStack[searchType] = {
        ...search,
        ...asked,
        ...(page === 0 && { page, results: [] }),
        isSearching: isSpinnerDue(search, asked.query) || !isEqual(limits(search), limits(asked)),
      };
    },
    SEARCH: ({ searchStack }, { searchType, query, results, ...answer }) => {
      const search = searchStack[searchType] ?? {};
      // After `x` for `a`, page 1 of `a` gives `x` and `y`, but page 1 of `b` gives `y` alone.
      const earlier = (answer.page > 0 && query === search.query && search.results) || null;
      // An answer without results keeps the earlier ones, and its page number isn't taken over.
      const found = results ? { ...answer, results: [...(earlier ?? []), ...results] } : { results: earlier };
      searchStack[searchType] = { ...search, ...found, isSearching: false };
    },
    CLEAR_SEARCH: ({ searchStack }, { searchTypes }) => {
      for (const type of searchTypes) searchStack[type] = { openedBy: searchStack[type]?.openedBy };
    },
    INIT_SEARCH: ({ searchStack }, { searchTypes, openedBy, earlier = freshSearch }) => {
      for (const type of searchTypes) searchStack[type] = { ...earlier, openedBy };
    },
    REMOVE_SEARCH: ({ searchStack }, { searchTypes, openedBy }) => {
      // Missing openers match each other too.
      for (const type of searchTypes) if (searchStack[type]?.openedBy === openedBy) delete searchStack[type];
    },
    ...onEntityGone(removeHit),
    INIT_SEARCH_TERMS: setSearchTerms,
    ADD_SEARCH_TERM: setSearchTerms,
  },
);
