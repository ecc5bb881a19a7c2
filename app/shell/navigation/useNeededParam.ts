import { useEffect } from 'react';

import { navigationService } from './navigationService';

type Route = { key: string };

/** What a screen can't do without. A link may have opened it with nothing: then it closes. */
export function useNeededParam<Value>(value: Value | undefined, { key }: Route) {
  const isMissing = value === undefined;
  useEffect(() => {
    if (isMissing) navigationService.goBack({ key });
  }, [isMissing, key]);
  return value;
}

/** The same for who waits for what the member chooses or writes. */
export const useCallbackParam = <Callback extends (...args: never[]) => unknown>(
  callback: Callback | undefined,
  route: Route,
) => useNeededParam(typeof callback === 'function' ? callback : undefined, route);
