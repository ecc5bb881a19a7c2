import { useEffect, useEffectEvent } from 'react';

import { analytics } from '@/telemetry/analytics';

/** Tells once that a collection is looked at. */
export function useThemeView(theme: string, { origin, originType }: { origin?: string; originType?: string } = {}) {
  const tell = useEffectEvent(() =>
    analytics.viewEvents.entityView({ screenName: `Theme ${theme}`, origin, originType, entityName: theme }).dispatch(),
  );
  useEffect(() => tell(), []);
}
