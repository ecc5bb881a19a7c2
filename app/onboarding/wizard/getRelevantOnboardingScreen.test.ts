import { getRelevantOnboardingScreen } from './getRelevantOnboardingScreen';

const matchedNationality = { id: 'israelis' };
const country = { countryCode: 376 };
const journey = { originCountry: country, destinationCountry: country };

it.each([
  ['SignUp', { matchedNationality }],
  ['SetUserGender', { matchedNationality, user: {} }],
  ['SetUserGender', { matchedNationality, user: { gender: 3 } }],
  ['SetUserDetails', { matchedNationality, user: { gender: 0 } }],
  ['NoNationality', { user: { journey }, suggestedNationalities: [] }],
  ['SetUserNationality', { user: { journey } }],
  ['SetUserNationality', { user: { journey: { originCountry: country } }, suggestedNationalities: [] }],
])('leads to %s with %j', (screen, progress) => {
  expect(getRelevantOnboardingScreen(progress)).toBe(screen);
});
