import { i18n } from '@/i18n/i18n';

import { getTopicName } from './themeLooks';

afterEach(() => i18n.setLocale('en'));

it.each([
  ['in the member’s language', { name: 'Food & Drinks', tags: ['eatDrink', 'coffee'] }, 'Essen & Trinken'],
  ['as the server does while the app doesn’t know it', { name: 'Gardens', tags: ['gardens'] }, 'Gardens'],
  ['as the server does without a tag', { name: 'Gardens' }, 'Gardens'],
])('names a topic %s', async (_case, topic, name) => {
  await i18n.setLocale('de');
  expect(getTopicName(topic, { t: i18n.t, p: i18n.p, locale: 'de' })).toBe(name);
});
