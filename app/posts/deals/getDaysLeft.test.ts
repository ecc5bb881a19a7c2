import { getDaysLeft } from './getDaysLeft';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-07-09T21:59:59Z', 7, 1],
  ['2026-07-10T21:59:59Z', 2, 2],
  ['2026-07-09T09:59:59Z', 1, 0],
  ['2026-07-01T09:59:59Z', undefined, 0],
  ['2026-07-20T21:59:59Z', undefined, undefined],
  [undefined, 3, 3],
])('a deal that ends at %s, with %s days when it was loaded, has %s left', (end, counted, left) => {
  jest.useFakeTimers({ now: new Date('2026-07-09T10:00:00Z') });
  expect(getDaysLeft(end, counted)).toBe(left);
});
