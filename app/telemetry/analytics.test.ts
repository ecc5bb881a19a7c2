import type { ProductAnalytics } from '@/platform/productAnalytics/types';

import type * as Analytics from './analytics';

/** The app's analytics as a build with these settings makes it. */
function startBuild(settings: Record<string, string>) {
  const init = jest.fn<Promise<void>, Parameters<ProductAnalytics['init']>>(async () => {});
  const before = process.env;
  process.env = { ...before, ...settings };
  jest.isolateModules(() => {
    jest.doMock('@/platform/productAnalytics/productAnalytics', () => ({ productAnalytics: { init } }));
    const { analytics, startAnalytics } = jest.requireActual<typeof Analytics>('./analytics');
    analytics.lifecycleEvents.appOpened().dispatch();
    expect(init).not.toHaveBeenCalled();
    startAnalytics({ getToken: () => undefined });
  });
  process.env = before;
  return init;
}

test.each([
  ['development', 'false', 0],
  ['development', 'true', 1],
  ['production', 'false', 1],
])('product analytics in %s, with EXPO_PUBLIC_FIRE_EVENTS %s', (environment, fireEvents, starts) => {
  const init = startBuild({
    EXPO_PUBLIC_ENVIRONMENT: environment,
    EXPO_PUBLIC_FIRE_EVENTS: fireEvents,
    EXPO_PUBLIC_MIXPANEL_TOKEN: 'project',
  });
  expect(init).toHaveBeenCalledTimes(starts);
  if (starts) expect(init).toHaveBeenCalledWith(expect.objectContaining({ token: 'project' }));
});
