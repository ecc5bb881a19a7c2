/*
 * Holds a fixed set of board posts (jobs, homes and things to give, sell or find) and the comments
 * under them, as plain data built once on load. A post is a positional row: key, author, post
 * type, two numbers, body text, then an object of optional fields. A comment starts with the key
 * of the post it belongs to, so renaming a post means renaming it under `comments` too. The number
 * in a comment stays below the first number of its post, as with 'sublet' at 7 and its comment at
 * 6. Replies hang on a comment as a nested list of author and text.
 */
import { postSubTypes, postTypes } from '@/core/vocabulary/content';

import type { Talk } from './row';

/**
 * Every row here names one of these two, because the post type alone doesn't say which side the
 * author is on. Both 'cook' and 'kitchen-job' are JOB posts tagged 'food', but the first offers
 * the work and the second, by 'dor', seeks it. In the GIVE_TAKE rows the price varies as well, and
 * the forms are not the same: 0 on 'sofa', which is tagged 'free', null on 'piano', which is
 * sought, and no `templateData` at all on 'cot'. Keep these cases apart when editing, since each
 * row shows a different shape of data.
 */
const { OFFERING, SEEKING } = postSubTypes;

/**
 * Body of the 'sublet' row, and the one text on these boards that carries HTML, so its list tags
 * must stay balanced when the wording changes. It has to stand above `boards`, whose literal reads
 * it while the module loads; moved below, it would throw a ReferenceError. Nothing ties the prose
 * to the structured fields: size, rooms and price live in `templateData` and must be kept in step
 * by hand. The rows tagged 'sublet' carry both `startDate` and `endDate`, with the end the larger
 * number (1000 and 3100 here), while 'studio-rent' has a start of 600 and no end.
 */
const lease =
  'Bright rooms, a bath with a window and a landlady who likes music. <ul><li>Third floor, no lift</li><li>Washing machine</li><li>Two minutes from the U8</li></ul>';
/**
 * Body of the 'frontend' row, kept apart so that the one-line row stays readable. The employer is
 * not named in it, because the name sits in `templateData.company`. That row also sets
 * `workFromHome` to false, which is not the same as leaving it out: 'cook' has a company but no
 * such field, and 'sitter' has no `templateData`. Other optional fields vary in the same way, so
 * code that reads the rows meets posts without `hood`, `media` or `tags`, an empty body on 'bike',
 * and `active: false` on 'skates'.
 */
const opening =
  'We build tools for people who draw for a living. You would join four developers, write TypeScript all day and own the editor from the first week. We work in English, eat lunch together and go home at six.';

/** Jobs, places to live, and things that look for a new home. */
// prettier-ignore
export const boards: Talk = {
  posts: [
    ['frontend', 'shira', postTypes.JOB, 5, 7, opening, { title: 'Frontend developer', postSubType: OFFERING, tags: ['tech'], hood: 'Friedrichshain', templateData: { company: 'Lichtung', workFromHome: false } }],
    ['cook', 'omer', postTypes.JOB, 101, 3, 'You know what a good breakfast is and you are up before it. Three days a week to begin with, more from autumn on. We speak Hebrew, English and kitchen German, pay above tariff and close on Mondays.', { title: 'Breakfast cook', postSubType: OFFERING, tags: ['food'], hood: 'Mitte', templateData: { company: 'Café Shemesh' } }],
    ['translator', 'alexandra', postTypes.JOB, 107, 2, 'Fifteen years of subtitles, plays and contracts. Hebrew, German, French.', { title: 'Translator is looking for projects', postSubType: SEEKING, tags: ['education'], templateData: { workFromHome: true } }],
    ['data', 'ran', postTypes.JOB, 111, 1, 'A small team in Munich measures how water moves below the ground and needs somebody who is not afraid of a million sensors. Remote is fine, two visits a year are a pleasure. You write Python, we write everything else down.', { title: 'Data engineer', postSubType: OFFERING, tags: ['tech'], templateData: { company: 'Grundwasser GmbH', workFromHome: true } }],
    ['sitter', 'tsion', postTypes.JOB, 17, 2, 'Two girls, four and seven, Tuesdays and Thursdays from three to six. They speak Hebrew, argue in German and fall asleep in English.', { title: 'Babysitter with good nerves', postSubType: OFFERING, tags: ['babysitter'], hood: 'Schöneberg' }],
    ['nurse', 'yael', postTypes.JOB, 58, 5, 'Our practice grows. You take blood without leaving a mark, keep calm at the telephone and speak German and one more language. Part time is fine, the coffee is good.', { title: 'Practice nurse', postSubType: OFFERING, tags: ['services'], hood: 'Charlottenburg', templateData: { company: 'Dr. Yael Stern' }, media: ['health'] }],
    ['kitchen-job', 'dor', postTypes.JOB, 77, 8, 'Six years of kitchens between Eilat and Lisbon. Fast, clean, early. I also wash up.', { title: 'Cook, new in town', postSubType: SEEKING, tags: ['food'], media: ['meal tall'] }],
    ['sales', 'beni', postTypes.JOB, 190, 1, 'A Berlin company for solar roofs wants to sell in Israel and needs somebody who knows both kinds of sun.', { title: 'Sales manager for Israel', postSubType: OFFERING, tags: ['sales'], hood: 'Mitte', templateData: { company: 'Dachstrom', workFromHome: true } }],
    ['sublet', 'alexandra', postTypes.REAL_ESTATE, 7, 3, lease, { title: 'Two rooms in Schöneberg, for one season', postSubType: OFFERING, tags: ['sublet'], hood: 'Schöneberg', media: ['home', 'furniture', 'city'], templateData: { price: 980, size: 62, rooms: 2, startDate: 1000, endDate: 3100 } }],
    ['room', 'gal', postTypes.REAL_ESTATE, 115, 4, 'A dancer, a drummer and a cat look for a third human.', { title: 'Room in a flat of three', postSubType: OFFERING, tags: ['roommates'], hood: 'Neukölln', media: ['home'], templateData: { price: 540, size: 16, rooms: 1 } }],
    ['flat-wanted', 'noa', postTypes.REAL_ESTATE, 119, 6, 'Quiet violinist, pays on time, practises until eight at the latest.', { title: 'Looking for a small flat near the park', postSubType: SEEKING, tags: ['rent'], templateData: { price: 850, rooms: 2 } }],
    ['studio-rent', 'liora', postTypes.REAL_ESTATE, 24, 6, 'An attic with a view over every chimney in Wedding. Warm in summer, honest in winter. The kitchen stays, the table can.', { title: 'Studio under the roof', postSubType: OFFERING, tags: ['rent'], hood: 'Wedding', media: ['home tall', 'furniture', 'city wide'], templateData: { price: 720, size: 38, rooms: 1.5, startDate: 600 } }],
    ['family-flat', 'tsion', postTypes.REAL_ESTATE, 65, 4, 'אנחנו ארבעה, שקטים אחרי שמונה. מחפשים ארבעה חדרים עם מרפסת, רצוי ליד בית ספר.', { title: 'דירה למשפחה בשנברג או בסביבה', postSubType: SEEKING, tags: ['rent'], hood: 'Schöneberg', templateData: { price: 1900, rooms: 4 } }],
    ['house-sale', 'avi', postTypes.REAL_ESTATE, 175, 3, 'Built in 1928, loved since 2009. Three floors, a cellar full of wine shelves and a garden that knows more than I do.', { title: 'Terraced house with a walnut tree', postSubType: OFFERING, tags: ['buy/sell'], hood: 'Charlottenburg', media: ['home', 'park', 'wine', 'furniture', 'city', 'children'], templateData: { price: 845000, size: 142, rooms: 5 } }],
    ['august-sublet', 'noa', postTypes.REAL_ESTATE, 210, 2, 'I am on tour. My plants are not.', { title: 'One room and eleven plants', postSubType: OFFERING, tags: ['sublet'], hood: 'Prenzlauer Berg', media: ['home square'], templateData: { price: 650, size: 45, rooms: 1, startDate: 500, endDate: 1250 } }],
    ['sofa', 'itai', postTypes.GIVE_TAKE, 9, 5, 'Has heard many conversations. Pick-up from the second floor, I help carrying.', { title: 'Yellow sofa', postSubType: OFFERING, tags: ['free'], hood: 'Kreuzberg', media: ['furniture'], templateData: { price: 0 } }],
    ['bike', 'ran', postTypes.GIVE_TAKE, 123, 2, '', { title: 'Children’s bike, 20 inch', postSubType: OFFERING, tags: ['for sale'], media: ['tools'], templateData: { price: 60 } }],
    ['piano', 'noa', postTypes.GIVE_TAKE, 130, 1, 'It may be out of tune.', { title: 'Does somebody have a piano to lend?', postSubType: SEEKING, templateData: { price: null } }],
    ['books-box', 'alexandra', postTypes.GIVE_TAKE, 27, 10, 'Novels in Hebrew, two dictionaries, one bad thriller. Take one or take all.', { title: 'A box of books', postSubType: OFFERING, tags: ['free'], hood: 'Schöneberg', media: ['books', 'books tall'], templateData: { price: 0 } }],
    ['desk', 'yonatan', postTypes.GIVE_TAKE, 52, 3, 'Oak, 160 by 80. One part of it sings.', { title: 'Table that has seen deadlines', postSubType: OFFERING, tags: ['for sale'], hood: 'Neukölln', media: ['furniture tall', 'work'], templateData: { price: 140 } }],
    ['cot', 'kinneret', postTypes.GIVE_TAKE, 69, 5, 'מיטת תינוק, שידת החתלה או סתם עצות. אנחנו מתחילים מאפס, בשמחה.', { title: 'מחפשים מיטת תינוק', postSubType: SEEKING, tags: ['free'] }],
    ['camera', 'lior', postTypes.GIVE_TAKE, 145, 4, 'Analogue, with a film inside. I don’t know what is on it.', { title: 'Camera with a secret', postSubType: OFFERING, tags: ['for sale'], media: ['art square'], templateData: { price: 85 } }],
    ['skates', 'gal', postTypes.GIVE_TAKE, 230, 1, 'Worn once. It was a long fall.', { title: 'Roller skates, size 40', postSubType: OFFERING, tags: ['for sale'], hood: 'Neukölln', media: ['gift'], active: false, templateData: { price: 30 } }],
  ],
  comments: [
    ['frontend', 'dor', 4, 'Would you take somebody who learned it at the stove?'],
    ['sublet', 'noa', 6, 'Is the landlady fine with a violin?', [['alexandra', 'She asked me to find a violinist.']]],
    ['sofa', 'gal', 8, 'Mine!', [['itai', 'Bring a friend and a belt.']]],
    ['sitter', 'hadas', 16, 'My niece studies pedagogy and fears nothing. I ask her.'],
    ['studio-rent', 'noam', 23, 'אפשר לראות מחר?', [['liora', 'מחר בשש, צלצול פעמיים.']]],
    ['studio-rent', 'katya', 21, 'Are cats allowed?'],
    ['kitchen-job', 'omer', 76, 'Come tomorrow at five. In the morning.', [['dor', 'I am already there.']]],
    ['books-box', 'avi', 26, 'The bad thriller, please.'],
    ['desk', 'shira', 50, 'What does it sing?', [['yonatan', 'Mostly blues.']]],
    ['cot', 'rotem', 68, 'יש לנו אחת במרתף, עם מדבקות של דינוזאורים.'],
    ['camera', 'maya', 144, 'Please develop it here.'],
  ],
};
