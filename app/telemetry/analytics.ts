import { appConfig, isDevEnv } from '@/core/config/appConfig';
import { attribution } from '@/platform/attribution/attribution';
import { productAnalytics } from '@/platform/productAnalytics/productAnalytics';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';

import { createAnalytics } from './createAnalytics';
import { createProductAnalyticsLine } from './receivers/productAnalyticsLine';
import { createStats } from './receivers/stats';

type ReadToken = () => string | null | undefined;

let readToken: ReadToken = () => undefined;

const productAnalyticsLine = createProductAnalyticsLine(productAnalytics);

/** Tells the outside services what happens in the app: `analytics.actionEvents.saveAction({ ... }).dispatch()`. */
export const analytics = createAnalytics({
  productAnalytics: productAnalyticsLine.calls,
  socialNetwork,
  attribution,
  stats: createStats({ url: appConfig.providers.stats.url, getToken: () => readToken() }),
});

/**
 * Called once, after the first screen has been drawn: only then is the service's package loaded. `getToken` reads the
 * signed-in member's token, which is kept above this floor.
 */
export function startAnalytics({ getToken }: { getToken: ReadToken }) {
  readToken = getToken;
  const { token, fireEvents } = appConfig.providers.mixpanel;
  const isSilent = isDevEnv && !fireEvents;
  void productAnalyticsLine.start(isSilent ? undefined : { token, standInUrl: appConfig.standInUrl });
}
