import type { Mention } from '@/core/records/search';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { StoreAction } from '../actionTypes';
import { supersetSearchService } from '../requests/supersetSearchService';
import type { AppThunk } from '../thunk';

export const clearSearchMentions = (): StoreAction => ({ type: 'CLEAR_SEARCH_MENTIONS' });

/** The mentions of the text being written. */
export const updateMentionsList = (mentions?: Mention[]): StoreAction => ({
  type: 'UPDATE_MENTIONS_LIST',
  payload: mentions,
});

export const addNewMention = (mention: Mention): StoreAction => ({ type: 'ADD_NEW_MENTION', payload: mention });

export const clearMentionsList = (): StoreAction => ({ type: 'CLEAR_MENTIONS_LIST' });

/** Looks for who or what is meant by the text after an "@". Pages count from 0. */
export const searchMentions =
  (
    query: string,
    page: number,
    communityId?: string,
    nationalityGroupId?: string,
    regionIds?: string[],
  ): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch({ type: 'SEARCH_MENTION_START', payload: { query, page } });
    const { hits, nbPages, nbHits } = await supersetSearchService.search({
      query,
      page,
      communityId,
      nationalityGroupId,
      regionIds,
      typoTolerance: false,
      entityTypeFilter: entityTypes.NEIGHBORHOOD,
      extraPostTypes: [postTypes.GUIDE],
    });
    const answer = { results: hits, resultsNumberPages: nbPages, resultsHits: nbHits, query, page };
    dispatch({ type: 'SEARCH_MENTION', payload: answer });
  };
