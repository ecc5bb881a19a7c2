/*
 * Stands in for a translation service with a fixed table. A text is recognised by one telling word
 * in it, not by comparing it whole, so markup or small changes around that word do no harm. The
 * answer is the English text and the language noted beside it. Whoever changes a text of the
 * community must keep its word, or the text comes back untranslated.
 */
import type { Route } from '../../route';

/** The texts of the community that aren't in English, by a word that stands in no other. */
// prettier-ignore
const translations: [word: string, english: string, language: string][] = [
  ['כולת', 'Found him. He listens to Umm Kulthum and isn’t afraid of curls.', 'he'],
  ['תלתלים', 'Does anybody know a good hairdresser in the centre? Preferably one who is not afraid of curls 😅', 'he'],
  ['קובה', 'Beetroot kubbeh for Friday: three hours, one pot, no regrets.', 'he'],
  ['טחינה', 'Recipes from home, where to buy good tahini, and Friday dinners together.', 'he'],
  ['כרית', 'For children between 3 and 6. Bring a pillow.', 'he'],
  ['התעופה', 'Thank you! This should be printed and handed out at the airport.', 'he'],
  ['קרוב', 'The place that is closest to home.', 'he'],
  ['boulangerie', 'Does anybody know a bakery where the baguette still cracks? The coffee is on me.', 'fr'],
  ['الناصرة', 'Who knows a good falafel place in Wedding? I miss the taste of Nazareth.', 'ar'],
  ['Meldebescheinigung', 'After fourteen years, three flats and countless forms, the letter came today. I am a citizen.\n\nI didn’t cry at the office. I cried in the bakery across the street, when the woman asked whether to slice the bread.\n\nThank you to everybody who translated letters for me, kept my place in the queue and explained to me for the tenth time what a “Meldebescheinigung” is. Cake at my place next Friday, there is room for all.', 'he'],
  ['כבושים', 'Grandma’s pickled cucumbers: water, salt, garlic, dill and one secret. The secret is a vine leaf.', 'he'],
  ['הבחינה', 'I passed the German exam! B1, 87 points, and in the oral part I talked about hummus for ten minutes.', 'he'],
  ['דו־לשוני', 'A bilingual school in Kreuzberg or the neighborhoods around: who is happy, who is less so, and when does one have to register?', 'he'],
  ['שולחן שבת', 'An open Shabbat table at our place this week. Bring a story or a salad, you don’t have to bring both.', 'he'],
  ['ג׳חנון', 'Who makes jachnun for more than twenty people and can lend a pot?', 'he'],
  ['חלות', 'Challah for Shabbat: order until Thursday noon. This week also with sesame.', 'he'],
  ['грозы', 'Did anybody else not sleep because of the storm? My cat lives in the wardrobe now and says hello to everybody.', 'ru'],
  ['دوخ', 'The word “Doch” has become a part of my life. Today I said it to my mother on the phone and she didn’t understand what I wanted.\nHonestly, neither did I.', 'ar'],
  ['سامي', 'Also in a small shop on Sonnenallee, ask for Abu Sami.', 'ar'],
];

/** Knows what the community's members have written; any other text comes back as it is. */
export const translationRoutes: Route[] = [
  [
    'POST',
    '/translate/language/translate/v2',
    ({ query: { q = '' } }) => {
      // The first row whose word occurs anywhere in the text wins, so a word must not turn up in a
      // text that belongs to a later row. Upper and lower case count. A text with "boulangerie" in
      // it gives the bakery sentence and "fr". When no row fits, the empty array lets both
      // defaults step in: the text itself and "en". A request without q ends there, too, with an
      // empty text.
      const [, translatedText = q, detectedSourceLanguage = 'en'] =
        translations.find(([word]) => q.includes(word)) ?? [];
      // Always one translation in the list, and always into English: of the query only q is read.
      return { data: { translations: [{ translatedText, detectedSourceLanguage }] } };
    },
  ],
];
