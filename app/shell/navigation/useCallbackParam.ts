import { useEffect } from 'react';

import { navigationService } from './navigationService';

/**
 * Where a screen takes what the member has chosen or written. A link may have opened the screen: then nobody waits for
 * an answer, and it closes.
 */
export function useCallbackParam<Callback extends (...args: never[]) => unknown>(
  callback: Callback | undefined,
  { key }: { key: string },
) {
  const awaited = typeof callback === 'function' ? callback : undefined;
  const isAwaited = Boolean(awaited);
  useEffect(() => {
    if (!isAwaited) navigationService.goBack({ key });
  }, [isAwaited, key]);
  return awaited;
}
