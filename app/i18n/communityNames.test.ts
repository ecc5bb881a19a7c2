import {
  getCommunityTranslationByOriginAndDestination,
  getTranslatedDestination,
  getTranslatedOriginNativesName,
} from './communityNames';
import { i18n } from './i18n';

beforeEach(() => i18n.setLocale('en'));

it.each([
  [{ originNativesName: 'Africans', language: 'fr' }, 'French Speaking Africans'],
  [{ originNativesName: 'Africans', language: 'he' }, 'Africans'],
  [{ originNativesName: 'South Asians' }, 'South Asians'],
  [{ originNativesName: 'Israelis', plural: false }, 'Israeli'],
  [{ originNativesName: 'Norwegians', language: 'en' }, 'Norwegians'],
])('calls the people of %j %s', (people, name) => {
  expect(getTranslatedOriginNativesName(people)).toBe(name);
});

it('names the people of one country in another', async () => {
  const way = { originCountry: { countryCode: 380, name: 'Italy' }, destinationCountry: { name: 'Atlantis' } };
  expect(getCommunityTranslationByOriginAndDestination(way)).toBe('Italians in Atlantis');

  await i18n.setLocale('he');
  const german = { ...way, destinationCountry: { countryCode: 276, name: 'Germany' } };
  expect(getCommunityTranslationByOriginAndDestination(german)).toContain('גרמניה');
  expect(getCommunityTranslationByOriginAndDestination({ ...german, forcedLocale: 'en' })).toBe('Italians in Germany');
});

it.each([
  ['es-mx', 376, 'Israelíes en Alemania'],
  ['de', 376, 'Israelis – Deutschland'],
  ['ja', 840, 'ドイツのアメリカ人'],
  ['ja', 578, 'ドイツのノルウェー人'],
  ['th', 764, 'ชาวไทย ใน เยอรมนี'],
  ['ru', 643, 'Россияне — Германия'],
  ['ar', 818, 'مصريون في ألمانيا'],
  ['de', 380, 'Italiener – Deutschland'],
  ['hi', 380, 'जर्मनी में इटली के लोग'],
  ['he', 344, 'אנשים מהונג קונג בגרמניה'],
])('calls people as one does in %s', async (locale, countryCode, name) => {
  await i18n.setLocale(locale);
  const destinationCountry = { countryCode: 276, name: 'Germany' };
  expect(getCommunityTranslationByOriginAndDestination({ originCountry: { countryCode }, destinationCountry })).toBe(
    name,
  );
});

it('names where a community lives, as far as it is known', async () => {
  await i18n.setLocale('he');
  expect(getTranslatedDestination({ destinationCountryName: 'New York Area' })).toBe('אזור ניו יורק');
  expect(getTranslatedDestination({ destinationCountryName: 'Atlantis' })).toBe('Atlantis');
});
