import { search as storedTerms } from '@/core/storage/storedItems';
import { MAX_SEARCH_TERM } from '@/shell/navigation/appConstants';
import type { StoreAction } from '@/store/actionTypes';
import type { AppThunk } from '@/store/thunk';
import { Logger } from '@/telemetry/log/Logger';

const initSearchTerms = (searchTerms: string[]): StoreAction => ({
  type: 'INIT_SEARCH_TERMS',
  payload: { searchTerms },
});

/** Loads what the member has searched for lately, newest first. */
export const getSearchTerms =
  (memberId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    let searchTerms: string[] = [];
    try {
      searchTerms = (await storedTerms.get())?.[memberId] ?? [];
    } catch (err) {
      Logger.error(`Failed to fetch search local storage ${String(err)}`);
    }
    dispatch(initSearchTerms(searchTerms));
  };

/** Puts a term first. The device keeps the terms of one member at a time. */
export const addSearchTerm =
  (memberId: string, currentTerms: readonly string[], term: string): AppThunk<Promise<void>> =>
  async dispatch => {
    const others = currentTerms.filter(each => each !== term);
    const searchTerms = [term, ...others].slice(0, MAX_SEARCH_TERM);
    await storedTerms.set({ [memberId]: searchTerms });
    dispatch(initSearchTerms(searchTerms));
  };
