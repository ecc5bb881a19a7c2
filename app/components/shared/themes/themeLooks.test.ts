import { i18n } from '@/i18n/i18n';

import { getTopicName } from './themeLooks';

afterEach(() => i18n.setLocale('en'));

it.each([
  ['in the member’s language', 'de', { name: 'Eating out', tags: ['eatDrink', 'coffee'] }, 'Essen & Trinken'],
  ['as the server does in English', 'en', { name: 'Eating out', tags: ['eatDrink'] }, 'Eating out'],
  ['as the server does while the app doesn’t know it', 'de', { name: 'Gardens', tags: ['gardens'] }, 'Gardens'],
  ['as the server does without a tag', 'de', { name: 'Gardens' }, 'Gardens'],
])('names a topic %s', async (_case, locale, topic, name) => {
  await i18n.setLocale(locale);
  expect(getTopicName(topic, { t: i18n.t, p: i18n.p, locale })).toBe(name);
});
