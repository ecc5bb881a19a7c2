import { loadCatalog } from './catalogs/byLanguage';
import { getAge, getArrival, getYearsAgo } from './timesSince';

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00') }));
afterAll(() => jest.useRealTimers());

test('an age grows on the birthday', () => {
  expect(getAge('1990-12-17T00:00:00.000Z')).toBe('36 years old');
  expect(getAge('1990-12-18')).toBe('35 years old');
  expect([getAge(null), getAge('nonsense')]).toEqual(['', '']);
});

test.each(['歳', '세'])('in Japanese and Korean "%s" follows its number at once', word => {
  expect(getAge('1990-12-17', { p: () => word })).toBe(`36${word}`);
});

test('years are counted from the month, and the first month by its days', () => {
  expect(getYearsAgo('2024-12-31', 'en')).toBe('2 years');
  expect(getYearsAgo('2026-12-15', 'en')).toBe('2 days');
  expect(getYearsAgo(undefined)).toBe('');
});

test.each(['08:00', '23:30'])('at %s the day of arrival is today, whatever the hour', time => {
  jest.setSystemTime(new Date(`2026-12-17T${time}`));
  const days = ['2026-12-17T00:00:00.000Z', '2026-12-16T00:00:00.000Z', '2026-12-15T00:00:00.000Z'];
  expect(days.map(day => getArrival(day))).toEqual(['today', 'a day ago', '2 days ago']);
});

test.each([
  ['ru', ['2 года', '5 лет', '12 лет', '21 год', '22 года']],
  ['pl', ['2 lata', '5 lat', '12 lat', '21 lat', '22 lata']],
  ['ar', ['سنتين', '5 سنوات', '12 سنة', '21 سنة', '22 سنة']],
  ['de', ['2 Jahren', '5 Jahren', '12 Jahren', '21 Jahren', '22 Jahren']],
] as const)('in %s the word bends to the number', async (language, times) => {
  await loadCatalog(language);

  expect([2, 5, 12, 21, 22].map(years => getYearsAgo(`${2026 - years}-12-01`, language))).toEqual(times);
});

test('in Urdu a time that starts with its number still reads from the right, beside Latin letters too', async () => {
  await loadCatalog('ur');

  expect(getYearsAgo('2024-12-01', 'ur')).toBe('\u200F2 سال');
});
