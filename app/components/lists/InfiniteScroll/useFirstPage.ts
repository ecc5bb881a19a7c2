import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useBackOnline } from '@/components/kit/hooks/useBackOnline';
import { useNews } from '@/components/kit/hooks/useNews';
import { useReturnFromSteps } from '@/components/kit/hooks/useReturnFromSteps';
import { fetchTop, renewPages, type PagedList } from '@/store/actions/pagedListActions';
import { useAppDispatch } from '@/store/hooks';

import { useLostList } from './useLostList';
import type { DrawnSlot } from './useOwnSlot';

/** Whether the list came on the screen with this request, and whether it had been loaded before. */
export type FirstPageRequest = { isInitialFetch: boolean; hasData: boolean };

export type FirstPageOptions = {
  /** Whatever asks for the first page empties the list. */
  resetDataOnFetchTop?: boolean;
  /** The list waits with its first page until the screen turns this off, or loads it itself. */
  disableInitialFetch?: boolean;
  /** For what the member has: it changes on other screens too, and is loaded anew when they come back from there. */
  renewsOnReturn?: boolean;
  onTopPrefetchAction?: (request: FirstPageRequest) => void;
  /** After success. */
  onTopFetchAction?: (request: FirstPageRequest) => void;
  onTopFailureAction?: (error: unknown) => void;
};

/** Loads a list when it appears, when asked, and when it has been given another query to which it holds no answer. */
export function useFirstPage(
  list: PagedList,
  { data, isFetchingTop = false }: DrawnSlot,
  {
    resetDataOnFetchTop,
    disableInitialFetch = false,
    renewsOnReturn = false,
    onTopPrefetchAction,
    onTopFetchAction,
    onTopFailureAction,
  }: FirstPageOptions,
) {
  const dispatch = useAppDispatch();
  const [hasLoaded, setHasLoaded] = useState(false);
  const [failure, setFailure] = useState<{ error: unknown; wanted: string }>();

  const wanted = JSON.stringify([list.reducerStatePath, list.query]);
  const asked = useRef(wanted);

  const load = (isInitialFetch = false) => {
    const request = { isInitialFetch, hasData: Boolean(data) };
    asked.current = wanted;
    onTopPrefetchAction?.(request);
    return dispatch(fetchTop({ ...list, resetData: resetDataOnFetchTop })).then(
      () => {
        setHasLoaded(true);
        setFailure(undefined);
        onTopFetchAction?.(request);
      },
      (error: unknown) => {
        setFailure({ error, wanted });
        onTopFailureAction?.(error);
      },
    );
  };

  const loadInitially = useEffectEvent(() => {
    if (!disableInitialFetch) void load(true);
  });
  useEffect(() => loadInitially(), [disableInitialFetch]);

  const isIdleAndEmpty = !data && !isFetchingTop;
  const loadOther = useEffectEvent(() => {
    if (isIdleAndEmpty && asked.current !== wanted) void load();
  });
  useEffect(() => loadOther(), [isIdleAndEmpty, wanted]);

  const hasFailed = failure?.wanted === wanted;
  useBackOnline(() => {
    if (hasFailed) void load();
  });
  useLostList(hasLoaded && isIdleAndEmpty && !hasFailed, load);
  const renew = () => void dispatch(renewPages(list)).catch(() => {});
  useReturnFromSteps(() => {
    if (renewsOnReturn) renew();
  });

  // A member who still sees a list needs not hear of a failure.
  const isFailureShown = hasFailed && !isFetchingTop && !data?.length;
  useNews(() => (isFailureShown ? void load() : renew()));
  return { load, hasLoaded, failure: isFailureShown ? failure : undefined };
}
