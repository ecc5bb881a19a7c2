import { RefreshControl as PlatformControl, type RefreshControlProps } from 'react-native';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';

/** An iPhone's spinner that turns when its screen is left hangs when the member comes back. */
export function RefreshControl({ refreshing, ...control }: RefreshControlProps) {
  const isOnShow = useIsOnShow();
  return <PlatformControl {...control} refreshing={refreshing && isOnShow} />;
}
