/*
 * Holds posts that lean on something else: shares of an event, list, page, group or post,
 * introductions, answers to a question, and passive posts about the community. A share points to
 * its target through `shared`, and the target may be written elsewhere, as 'flat-share' points to
 * the 'sublet' post of the boards. The helpers below build the repeated options for answers and
 * introductions, and must come before `occasions`, which uses them on load. Most targets are given
 * to `at` by key, but 'review-share' passes an id made by `idOf`.
 */
import { activationTypes } from '@/core/vocabulary/activations';
import { entityTypes, passivePostSubTypes, postTypes } from '@/core/vocabulary/content';

import { idOf } from '../ids';
import { at, mention, type Talk } from './row';

/**
 * Builds the options for an answer: the question goes into `title`, while `templateData` holds the
 * activation's id and the fixed type QUESTION. The answer itself is the row's body text. Spreading
 * the result is shallow, so a row that adds its own `templateData` would replace the whole object
 * and lose `activationId`. Adding `media`, as 'home-katya' does, leaves it intact.
 */
const answerTo = (activation: string, title: string) => ({
  title,
  templateData: { activationId: idOf('activation', activation), activationType: activationTypes.QUESTION },
});
/**
 * Built once so that all answers to this question carry the same title and id. 'home-list' and
 * 'home-avi' pass this very object, and the rows that spread it still share its `templateData`, so
 * changing it in place for one answer would change the others.
 */
const missing = answerTo('home', 'What do you miss most from home?');
/**
 * Its key 'word' differs from 'home' above, and the id is derived from that key, so 'word-noam',
 * 'word-liora' and 'word-yael' belong together and apart from the other answers.
 */
const firstWord = answerTo('word', 'Which word did you learn first?');

/**
 * Ties an introduction to the member's own profile as its `context`. The name must repeat the
 * author of the row, as in the 'dor' row with `introduce('dor', ...)`; nothing checks that they
 * agree. `introText` is separate from the body text: 'intro-beni' has an empty body and still
 * introduces itself here. Some of these texts end in a line break ('intro-hadas',
 * 'intro-kinneret') and others don't, so both forms reach whatever reads them.
 */
const introduce = (name: string, introText: string) => ({
  context: at(entityTypes.USER, name),
  templateData: { introText },
});

/** What members pass on, answer and tell of themselves, and what the community tells of them. */
// prettier-ignore
export const occasions: Talk = {
  posts: [
    ['picnic-share', 'tamar', postTypes.SHARE, 14, 8, `Who brings the watermelon? ${mention(entityTypes.USER, 'omer')}, you promised.`, { shared: at(entityTypes.EVENT, 'picnic') }],
    ['poll-share', 'tamar', postTypes.SHARE, 16, 6, 'Vote until Sunday!', { shared: at(entityTypes.LIST, 'summer-poll') }],
    ['post-share', 'yonatan', postTypes.SHARE, 70, 4, 'This saved me a morning.', { shared: at(entityTypes.POST, 'registration-guide') }],
    ['page-share', 'itai', postTypes.SHARE, 78, 3, 'She is wonderful with backs.', { shared: at(entityTypes.PAGE, 'stern') }],
    ['group-share', 'alexandra', postTypes.SHARE, 84, 2, 'Two seats left at the German table.', { shared: at(entityTypes.GROUP, 'language') }],
    ['concert-share', 'noa', postTypes.SHARE, 5.6, 12, 'I am nervous already. Come and be a friendly face.', { shared: at(entityTypes.EVENT, 'concert') }],
    ['playgrounds-share', 'rotem', postTypes.SHARE, 32, 7, 'Tested by eight children and their bakers.', { shared: at(entityTypes.LIST, 'playgrounds') }],
    ['books-share', 'alexandra', postTypes.SHARE, 79, 4, '', { shared: at(entityTypes.LIST, 'books'), templateData: { entityCreation: true } }],
    ['review-share', 'itai', postTypes.SHARE, 86, 3, 'He is too modest to post this himself.', { shared: at(entityTypes.POST, idOf('review', 'yonatan on studio')) }],
    ['status-share', 'dana', postTypes.SHARE, 25.5, 9, 'This is why we do all this.', { shared: at(entityTypes.POST, 'neighbors') }],
    ['flat-share', 'michal', postTypes.SHARE, 94, 2, 'The landlady is real, I have met her.', { shared: at(entityTypes.POST, 'sublet') }],
    ['page-news', 'michal', postTypes.SHARE, 100, 6, '', { shared: at(entityTypes.PAGE, 'yoga'), templateData: { entityCreation: true } }],
    ['runners-share', 'itai', postTypes.SHARE, 121, 5, 'Half an hour, half a city.', { shared: at(entityTypes.GROUP, 'runners') }],
    ['online-share', 'shira', postTypes.SHARE, 147, 3, `For everybody who asked. ${mention(entityTypes.USER, 'katya')}, this is the one.`, { shared: at(entityTypes.EVENT, 'tax') }],
    ['gone-share', 'beni', postTypes.SHARE, 165, 1, 'Too late, but what a table it was.', { shared: at(entityTypes.POST, 'a table that was given away') }],
    ['intro', 'dor', postTypes.INTRODUCTION, 22, 14, 'I cook, climb and look for work in a kitchen. Say hi!', introduce('dor', 'Hi, I’m Dor from Eilat. I live in Friedrichshain since last week.')],
    ['intro-hadas', 'hadas', postTypes.INTRODUCTION, 12.6, 23, 'I repair old clocks and young bicycles. My German is at the level of a polite six-year-old. Looking for a choir, a dentist and somebody to complain with about Sundays.', introduce('hadas', 'I’m originally from Kibbutz Lotan. Now I live in Friedrichshain. I arrived here 4 months ago.\n')],
    ['intro-beni', 'beni', postTypes.INTRODUCTION, 134, 11, '', introduce('beni', 'I’m originally from Beersheba. Now I live in Friedrichshain. I arrived here 2 years ago.')],
    ['intro-kinneret', 'kinneret', postTypes.INTRODUCTION, 290, 16, 'אדריכלית נוף, אמא טרייה, מכורה לשוקי פשפשים.', introduce('kinneret', 'במקור אני מטבריה. היום אני גרה בוודינג. הגעתי לפני שנה.\n')],
    ['home-answer', 'omer', postTypes.ACTIVATION, 26, 10, 'The sound of the backgammon dice from the balcony below.', { ...missing, media: ['city'] }],
    ['home-list', 'shira', postTypes.ACTIVATION, 140, 5, 'The first rain of October.', missing],
    ['home-avi', 'avi', postTypes.ACTIVATION, 42, 14, 'השכן שצועק „שלום” מהמרפסת ממול, ויודע לאן אני הולך.', missing],
    ['home-katya', 'katya', postTypes.ACTIVATION, 90, 6, 'Peaches that you smell before you see them.', { ...missing, media: ['meal square', 'shop'] }],
    ['word-noam', 'noam', postTypes.ACTIVATION, 55, 13, '„Anmeldung”. ידעתי להגיד את זה לפני שידעתי לבקש מים.', firstWord],
    ['word-liora', 'liora', postTypes.ACTIVATION, 110, 17, 'Pfand. My whole first month was financed by it.', { ...firstWord, media: ['shop tall'] }],
    ['word-yael', 'yael', postTypes.ACTIVATION, 180, 8, '“Gute Besserung”. An occupational hazard.', firstWord],
    ['joiners', 'dana', postTypes.PASSIVE_POST, 28, 3, 'Say hello to your new neighbors.', { title: 'They joined Israelis in Berlin', postSubType: passivePostSubTypes.COMMUNITY_JOINED, templateData: { minBetweenDate: -24 * 366, maxBetweenDate: 0 } }],
    ['item-created', 'maya', postTypes.PASSIVE_POST, 35, 2, '', { postSubType: passivePostSubTypes.LIST_ITEM_CREATED, templateData: { entityType: entityTypes.LIST_ITEM, entityId: idOf('listitem', 'breakfast Olive & Za’atar groceries') } }],
    ['gallery', 'michal', postTypes.PASSIVE_POST, 64, 2, '', { postSubType: passivePostSubTypes.INSTAGRAM_CONNECT, templateData: { entity: { instagramV2Token: 'local-gallery' } } }],
  ],
  comments: [
    ['intro', 'maya', 20, 'Welcome, Dor!', [['dor', 'Thanks neighbor!']]],
    ['intro-hadas', 'maya', 12, 'Welcome! My clock runs backwards, and my bicycle too.', [['hadas', 'Bring both.']]],
    ['intro-hadas', 'lior', 11.3, 'The choir is on the first Monday of the month.'],
    ['intro-hadas', 'noa', 10, 'I complain professionally. Coffee?'],
    ['picnic-share', 'omer', 13, 'I said a watermelon. I did not say which size.', [['tamar', 'Omer.'], ['omer', 'The big one. Fine.']]],
    ['picnic-share', 'dor', 12, 'Do I need to know anybody?', [['tamar', 'You will afterwards.']]],
    ['concert-share', 'yael', 5, 'First row, with handkerchiefs.'],
    ['poll-share', 'gal', 15, 'The boat! The boat!'],
    ['word-liora', 'beni', 109, 'I still have a cellar full of bottles as a pension plan.'],
    ['home-answer', 'avi', 25, 'ואיך הם צועקים כשיוצא שש־שש.'],
  ],
};
