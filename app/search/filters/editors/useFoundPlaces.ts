import { useEffect, useEffectEvent, useId } from 'react';

import type { searchTypes } from '@/core/vocabulary/filters';
import { initSearchInStack, removeSearchFromStack, search } from '@/store/actions/searchActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

type PlaceSearch = typeof searchTypes.COMMUNITIES | typeof searchTypes.NATIONALITY_GROUPS;

/** Searches communities of the member's nationality group, or all groups; at first for all that there are. */
export function useFoundPlaces(searchType: PlaceSearch) {
  const dispatch = useAppDispatch();
  const openedBy = useId();
  const nationalityGroupId = useAppSelector(selectNationalityGroup)?.id;
  const slot = useAppSelector(state => state.search.searchStack[searchType]);

  const look = (text: string) =>
    void dispatch(search({ query: text.trim(), searchType, nationalityGroupId, page: 0, perPage: 100 }));

  const open = useEffectEvent(() => {
    dispatch(initSearchInStack({ searchTypes: [searchType], openedBy }));
    look('');
  });
  useEffect(() => {
    open();
    return () => void dispatch(removeSearchFromStack({ searchTypes: [searchType], openedBy }));
  }, [dispatch, openedBy, searchType]);

  const { results, isSearching, query } = slot ?? { isSearching: true };
  const onRetry = results === null ? () => look(query ?? '') : undefined;
  return { hits: results ?? [], state: { isSearching, onRetry, query: query ?? '' }, look };
}
