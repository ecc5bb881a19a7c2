import { isSpinnerDue } from './searchSpinner';
import { createReducer } from '../createReducer';
import type { SearchHit } from './search';

/** A mention in the text being written. One that was just chosen has no place yet; `index` is its row in the results. */
export type Mention = {
  entity: { id?: string; name?: string; [field: string]: unknown };
  startIndex?: number;
  endIndex?: number;
  index?: number;
  /** Leads a reply. */
  isReplyMention?: boolean;
};

type MentionSearch = {
  results: SearchHit[];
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
  SEARCH_MENTION_START: ({ searchMentions }, { query, page }: { query: string; page: number }) => {
    const isSearching = isSpinnerDue(searchMentions, query);
    Object.assign(searchMentions, { query, page, isSearching });
    if (page === 0) searchMentions.results = [];
  },
  SEARCH_MENTION: ({ searchMentions }, { results, ...answer }: Omit<MentionSearch, 'isSearching'>) => {
    // The member has typed on.
    if (answer.query !== searchMentions.query) return;
    const earlier = answer.page > 0 ? searchMentions.results : [];
    Object.assign(searchMentions, answer, { results: [...earlier, ...results], isSearching: false });
  },
  CLEAR_SEARCH_MENTIONS: state => {
    state.searchMentions = initialState.searchMentions;
  },
  ADD_NEW_MENTION: ({ mentionsList }, mention: Mention) => {
    mentionsList.push(mention);
  },
  UPDATE_MENTIONS_LIST: (state, mentionsList?: Mention[]) => {
    state.mentionsList = mentionsList ?? [];
  },
  CLEAR_MENTIONS_LIST: () => initialState,
});
