import { useEffect } from 'react';

import { entityTypes } from '@/core/vocabulary/content';
import { searchTypes } from '@/core/vocabulary/filters';
import {
  clearSearch,
  initSearchInStack,
  removeSearchFromStack,
  search as searchFor,
} from '@/store/actions/searchActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/thunk';

const searchType = searchTypes.CHAT;
const own = { searchTypes: [searchType] };

const lookFor =
  (query: string, page: number): AppThunk =>
  (dispatch, getState) => {
    const { community, nationalityGroup } = getState().auth.user ?? {};
    void dispatch(
      searchFor({
        query,
        page,
        searchType,
        communityId: community?.id ?? '',
        destinationTagName: community?.destinationTagName,
        nationalityGroupId: nationalityGroup?.id,
        singleEntityType: entityTypes.USER,
      }),
    );
  };

/** Searches all members of the community. */
export function useMemberSearch() {
  const dispatch = useAppDispatch();
  const search = useAppSelector(state => state.search.searchStack[searchType]);
  useEffect(() => {
    dispatch(initSearchInStack(own));
    return () => void dispatch(removeSearchFromStack(own));
  }, [dispatch]);

  return {
    search,
    /** The same words again find nothing new; without words nothing is on show. */
    look: (query: string, page = 0) => {
      if (!query) dispatch(clearSearch(own));
      else if (page || query !== search?.query) dispatch(lookFor(query, page));
    },
  };
}
