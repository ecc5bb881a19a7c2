import type { LinkPreview } from '@/core/records/common';

import { createReducer } from '../createReducer';

/** The preview of the link that is being written into a post. */
export type UrlScrapingState = {
  scraping: boolean;
  /** The last fetch gave a preview. */
  success: boolean;
  data: LinkPreview | null;
  /** The preview was taken away, by the member or with the link; not so before there was one, or when it can't be had. */
  isCleared?: boolean;
};

const initialState: UrlScrapingState = { scraping: false, success: false, data: null };

export const urlScrapingReducer = createReducer<UrlScrapingState>(initialState, {
  SCRAPING_START: () => ({ ...initialState, scraping: true }),
  SCRAPING_SUCCESS: (_state, { data }) => ({ scraping: false, success: true, data }),
  SCRAPING_FAILURE: state => {
    state.scraping = false;
    state.success = false;
  },
  SCRAPING_CANCEL: () => initialState,
  SCRAPING_CLEAR: () => ({ ...initialState, isCleared: true }),
});
