import { useAppSelector } from '@/store/hooks';

import { useReturnOf } from './useReturnOf';

/** Runs once the connection has been lost and is back. */
export const useBackOnline = (onBack: () => void) =>
  useReturnOf(
    useAppSelector(({ general }) => general.isOnline),
    onBack,
  );
