import type { ProductAnalytics } from '@/platform/productAnalytics/types';

import { createProductAnalyticsLine } from './productAnalyticsLine';
import { Logger } from '../log/Logger';

const logged = jest.spyOn(Logger, 'error').mockImplementation();
beforeEach(() => logged.mockClear());

const settings = { token: 'project' };

function createService(changes: Partial<ProductAnalytics> = {}) {
  const heard: unknown[][] = [];
  const hear =
    (operation: string) =>
    async (...args: unknown[]) =>
      void heard.push([operation, ...args]);
  const service: ProductAnalytics = {
    init: hear('init'),
    track: hear('track'),
    identify: hear('identify'),
    alias: hear('alias'),
    registerSuperProperties: hear('registerSuperProperties'),
    setPeople: hear('setPeople'),
    setPeopleOnce: hear('setPeopleOnce'),
    incrementPeople: hear('incrementPeople'),
    setPushToken: hear('setPushToken'),
    removePushToken: hear('removePushToken'),
    reset: hear('reset'),
    ...changes,
  };
  return { heard, ...createProductAnalyticsLine(service) };
}

test('calls wait for the start, and each for the one before it', async () => {
  const { heard, calls, start } = createService({
    alias: async id => {
      await new Promise(setImmediate);
      heard.push(['slow alias', id]);
    },
  });
  void calls.track('App Opened', { a: 1, b: null, c: undefined });
  void calls.alias('u1');
  void calls.identify('u1');
  await new Promise(setImmediate);
  expect(heard).toEqual([]);

  await start(settings);
  await calls.track('Like');
  expect(heard).toEqual([
    ['init', settings],
    ['track', 'App Opened', { a: 1 }],
    ['slow alias', 'u1'],
    ['identify', 'u1'],
    ['track', 'Like', undefined],
  ]);
});

test('a start that fails is logged once, and calls come to nothing', async () => {
  const { heard, calls, start } = createService({ init: () => Promise.reject(new Error('no network')) });
  const waiting = calls.track('App Opened');
  await start(settings);
  await Promise.all([waiting, calls.track('Like')]);
  expect(heard).toEqual([]);
  expect(logged.mock.calls).toEqual([['Failed to initialize Mixpanel, no network']]);
});

test('without settings the service is left alone', async () => {
  const { heard, calls, start } = createService();
  await start();
  await calls.track('Like');
  expect(heard).toEqual([]);
});

test('a call that fails does not hold up the next', async () => {
  const { heard, calls, start } = createService({ identify: () => Promise.reject(new Error('no id')) });
  await start(settings);
  void calls.identify('');
  await calls.track('Like');
  expect(heard).toContainEqual(['track', 'Like', undefined]);
});
