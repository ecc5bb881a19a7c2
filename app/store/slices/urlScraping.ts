import type { LinkPreview } from '@/core/records/common';

import { createReducer } from '../createReducer';

/** The preview of the link that is being written into a post. */
export type UrlScrapingState = {
  scraping: boolean;
  /** The last fetch gave a preview. */
  success: boolean;
  data: LinkPreview | null;
};

const initialState: UrlScrapingState = { scraping: false, success: false, data: null };

const clear = () => initialState;

export const urlScrapingReducer = createReducer<UrlScrapingState>(initialState, {
  SCRAPING_START: () => ({ ...initialState, scraping: true }),
  SCRAPING_SUCCESS: (_state, { data }) => ({ scraping: false, success: true, data }),
  SCRAPING_FAILURE: state => {
    state.scraping = false;
    state.success = false;
  },
  SCRAPING_CANCEL: clear,
  SCRAPING_CLEAR: clear,
});
