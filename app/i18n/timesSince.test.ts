import { getAge, getYearsAgo } from './timesSince';

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00') }));
afterAll(() => jest.useRealTimers());

test('an age grows on the birthday', () => {
  expect(getAge('1990-12-17T00:00:00.000Z')).toBe('36 years old');
  expect(getAge('1990-12-18')).toBe('35 years old');
  expect([getAge(null), getAge('nonsense')]).toEqual(['', '']);
});

test('years are counted from the month', () => {
  expect(getYearsAgo('2024-12-31', 'en')).toBe('2 years');
  expect(getYearsAgo(undefined)).toBe('');
});
