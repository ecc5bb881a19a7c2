import { useEffect, useEffectEvent, useState } from 'react';

import { useReturnFromSteps } from '@/components/kit/hooks/useReturnFromSteps';
import { useAppSelector } from '@/store/hooks';
import type { ApiResponse } from '@/store/requests/response';

/**
 * The answer to a query that nobody else needs; nothing after a failure, which the request reports. It is asked anew when
 * the number of entries has changed, when the connection is back, and when the member returns from having done something.
 */
export function useListOnce<Item>(load: () => Promise<ApiResponse<Item[]>>, count?: number) {
  const [list, setList] = useState<Item[]>();
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const [returns, setReturns] = useState(0);
  useReturnFromSteps(() => setReturns(times => times + 1));
  const ask = useEffectEvent(load);

  useEffect(() => {
    if (!isOnline) return undefined;
    let isWanted = true;
    ask().then(
      ({ data }) => isWanted && setList(data.data),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [count, isOnline, returns]);
  return list;
}
