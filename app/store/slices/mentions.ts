import type { Mention, SearchHit } from '@/core/records/search';

import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';

type MentionSearch = {
  /** Null after a search that failed. */
  results: SearchHit[] | null;
  /** The last one in the results, from 0. */
  page: number;
  query: string | null;
  resultsNumberPages: number;
  /** -1 until a search has been answered. */
  resultsHits: number;
  isSearching: boolean;
};

export type MentionsState = { mentionsList: Mention[]; searchMentions: MentionSearch };

const initialState: MentionsState = {
  mentionsList: [],
  searchMentions: { results: [], page: 0, query: null, resultsNumberPages: 0, resultsHits: -1, isSearching: false },
};

export const mentionsReducer = createReducer<MentionsState>(initialState, {
  SEARCH_MENTION_START: ({ searchMentions }, { query, page }) => {
    const isSearching = isSpinnerDue(searchMentions, query);
    Object.assign(searchMentions, { query, isSearching });
    if (page > 0) return;
    const { resultsHits } = initialState.searchMentions;
    Object.assign(searchMentions, { page, results: [], resultsHits });
  },
  SEARCH_MENTION: ({ searchMentions }, { results, ...answer }) => {
    // The member has typed on.
    if (answer.query !== searchMentions.query) return;
    searchMentions.isSearching = false;
    const earlier = answer.page > 0 ? searchMentions.results : null;
    if (results) Object.assign(searchMentions, answer, { results: [...(earlier ?? []), ...results] });
    else searchMentions.results = earlier;
  },
  CLEAR_SEARCH_MENTIONS: state => {
    state.searchMentions = initialState.searchMentions;
  },
  ADD_NEW_MENTION: ({ mentionsList }, mention) => {
    mentionsList.push(mention);
  },
  UPDATE_MENTIONS_LIST: (state, mentionsList?) => {
    state.mentionsList = mentionsList ?? [];
  },
  CLEAR_MENTIONS_LIST: () => initialState,
});
