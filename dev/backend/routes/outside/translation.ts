import type { Route } from '../../route';

/** The texts of the community that aren't in English, by a word that stands in no other. */
// prettier-ignore
const translations: [word: string, english: string, language: string][] = [
  ['תלתלים', 'Does anybody know a good hairdresser in the centre? Preferably one who is not afraid of curls 😅', 'he'],
  ['קובה', 'Beetroot kubbeh for Friday: three hours, one pot, no regrets.', 'he'],
  ['טחינה', 'Recipes from home, where to buy good tahini, and Friday dinners together.', 'he'],
  ['כרית', 'For children between 3 and 6. Bring a pillow.', 'he'],
  ['התעופה', 'Thank you! This should be printed and handed out at the airport.', 'he'],
  ['קרוב', 'The place that is closest to home.', 'he'],
  ['boulangerie', 'Does anybody know a bakery where the baguette still cracks? The coffee is on me.', 'fr'],
  ['الناصرة', 'Who knows a good falafel place in Wedding? I miss the taste of Nazareth.', 'ar'],
  ['سامي', 'Also in a small shop on Sonnenallee, ask for Abu Sami.', 'ar'],
];

/** Knows what the community's members have written; any other text comes back as it is. */
export const translationRoutes: Route[] = [
  [
    'POST',
    '/translate/language/translate/v2',
    ({ query: { q = '' } }) => {
      const [, translatedText = q, detectedSourceLanguage = 'en'] =
        translations.find(([word]) => q.includes(word)) ?? [];
      return { data: { translations: [{ translatedText, detectedSourceLanguage }] } };
    },
  ],
];
