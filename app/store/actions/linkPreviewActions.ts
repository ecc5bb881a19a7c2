import type { StoreAction } from '../actionTypes';
import { apiCommand } from '../requests/apiCommand';
import type { UrlScrapingState } from '../slices/urlScraping';
import type { AppThunk } from '../thunk';
import { watchPart } from './watchPart';

/**
 * Asks the server what a written link leads to. Never fails, and changes nothing once the preview was cleared or that
 * of another link asked for.
 */
export const scrapeUrl =
  ({ url }: { url: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'SCRAPING_START' });
    const isAwaited = watchPart(() => getState().urlScraping);
    try {
      const { data } = await dispatch(apiCommand('scraping.scrapeUrl', { url }));
      if (isAwaited()) dispatch({ type: 'SCRAPING_SUCCESS', payload: { data: data.data } });
    } catch {
      // The command reports its own failure.
      if (isAwaited()) dispatch({ type: 'SCRAPING_FAILURE' });
    }
  };

export const clearScraping = (): StoreAction => ({ type: 'SCRAPING_CLEAR' });
export const cancelScraping = (): StoreAction => ({ type: 'SCRAPING_CANCEL' });

/** Leaves the preview as it was once, be it there or taken away. */
export const restoreScraping = ({ data, isCleared }: Partial<UrlScrapingState> = {}): StoreAction => {
  if (data) return { type: 'SCRAPING_SUCCESS', payload: { data } };
  return isCleared ? clearScraping() : cancelScraping();
};
