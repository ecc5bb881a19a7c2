import { useEffect, useEffectEvent, useState } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { initSearchInStack, removeSearchFromStack } from '@/store/actions/searchActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { searchAround, selectOwnSearch, type ScreenSearchType } from '../searchScreen';

/**
 * One search of a search screen. A screen that comes back into sight after another one has searched puts back what it
 * had found, and asks again for what was still on its way.
 */
export function useOwnSearch(searchType: ScreenSearchType, screenKey: string, isWanted: boolean) {
  const dispatch = useAppDispatch();
  const isOnShow = useIsOnShow();
  const search = useAppSelector(state => selectOwnSearch(state, searchType, screenKey));
  const [earlier, setEarlier] = useState(search);
  if (search && search !== earlier) setEarlier(search);

  const open = useEffectEvent(() => {
    dispatch(initSearchInStack({ searchTypes: [searchType], openedBy: screenKey, earlier }));
    if (!earlier?.isSearching) return;
    const { results, page = 0, query, singleEntityType, showOnlyPostTypes } = earlier;
    const next = { query: query ?? '', page: results?.length ? page + 1 : 0 };
    void dispatch(searchAround({ ...next, searchType, singleEntityType, showOnlyPostTypes }));
  });
  const isMissing = isWanted && isOnShow && !search;
  useEffect(() => {
    if (isMissing) open();
  }, [isMissing]);

  useEffect(
    () => () => void dispatch(removeSearchFromStack({ searchTypes: [searchType], openedBy: screenKey })),
    [dispatch, searchType, screenKey],
  );

  return search ?? earlier;
}
