import { useEffect, useEffectEvent } from 'react';

import type { SolutionRecord } from '@/core/records/schemes';
import { originTypes } from '@/core/vocabulary/analytics';
import { getSolutionDataForAnalytics } from '@/feed/solutions/openSolution';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

/** Tells, once, that the member looks at what there is for a solution. */
export function useSolutionView(screenName: string, solution: SolutionRecord) {
  const tell = useEffectEvent(() =>
    analytics.viewEvents
      .screenView({
        screenName,
        origin: navigationService.getPrevScreenName(),
        originType: originTypes.SOLUTIONS_TAB,
        extraData: getSolutionDataForAnalytics(solution),
      })
      .dispatch(),
  );
  useEffect(() => tell(), []);
}
