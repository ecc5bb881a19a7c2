import { entityTypes, postTypes } from '@/core/vocabulary/content';

import { mention, type Talk } from './row';

const guide =
  '<b>1. Find an appointment.</b> New ones appear at seven in the morning.<br><b>2. Take with you</b><ul><li>Passport</li><li>The landlord’s confirmation</li><li>The form, signed</li></ul><b>3. Breathe.</b> It takes ten minutes.';

/** Questions with their answers, and the guides that grow out of them. */
// prettier-ignore
export const questions: Talk = {
  posts: [
    ['tahini', 'shira', postTypes.TIP_REQUEST, 2, 4, 'Where do you buy tahini that does not taste like glue?', { tags: ['groceries'] }],
    ['dentist', 'tsion', postTypes.TIP_REQUEST, 8.5, 3, 'A dentist for a child who bites. Friendly, patient, insured.', { tags: ['dentists'] }],
    ['power', 'hadas', postTypes.TIP_REQUEST, 15.2, 2, 'My electricity bill is four times last year’s and the letter uses words I cannot find in any dictionary. Has anybody here won against such a letter? I have until Monday.', { tags: ['homeServices', 'legal'], media: ['law tall'] }],
    ['registration-guide', 'tamar', postTypes.GUIDE, 40, 15, guide, { title: 'How to register your address without losing a day', tags: ['newInTown', 'legal'], media: ['law'], isFeatured: true }],
    ['french', 'alexandra', postTypes.TIP_REQUEST, 68, 5, 'Quelqu’un connaît une boulangerie où la baguette craque encore ? Je paie le café.', { tags: ['eatDrink'] }],
    ['school', 'yotam', postTypes.TIP_REQUEST, 47.5, 6, 'בית ספר דו־לשוני בקרויצברג או בשכונות שמסביב: מי מרוצה, מי פחות, ומתי צריך להירשם?', { tags: ['education'] }],
    ['movers', 'kinneret', postTypes.TIP_REQUEST, 62, 1, 'Third floor, no lift, one very heavy aquarium. Who moves such things?', { tags: ['homeServices'] }],
    ['tax-guide', 'shira', postTypes.GUIDE, 72, 18, '<b>Who has to</b><br>Whoever worked for two employers, or for themselves.<br><br><b>What you need</b><ul><li>The yearly letter of your employer, it comes in February</li><li>Your tax number; not the identification number, the other one</li><li>Every receipt for the way to work, a desk, a course</li></ul><b>When</b><br>Until the end of July. With an adviser you have until spring, and coffee.<br><br><b>What people forget</b><ol><li>Moving costs count, also those from another country.</li><li>So do half of the language courses.</li><li>A plumber’s work counts, the pipe does not.</li></ol>I have filled in the form five times by now. The first took a weekend, the last took a tram ride. The tax office’s own program is free and crashes only when you are on the last page, so save after each one. When you get a letter afterwards, it is almost never bad news: mostly they want to see one receipt. Send it, keep a copy, forget about it.<br><br>If you have children, a second home or shares of the company that you work for, talk to somebody who does this for a living. There is a list of advisers who speak Hebrew, English or Russian in the community, and two of them come to our evenings. And if the money comes back, which it does more often than not: the first round is yours.', { title: 'Your first tax return, without tears', tags: ['tax', 'legal'], media: ['money', 'work'], isFeatured: true }],
    ['winter-guide', 'elad', postTypes.GUIDE, 170, 12, 'Buy the coat in March. Take vitamin D from October on. Say yes to every invitation between November and February, also to the boring ones: they have heating.', { title: 'How to survive the winter', tags: ['newInTown', 'lifestyle'] }],
    ['doctor-guide', 'yael', postTypes.GUIDE, 240, 20, `You may go to any family doctor who takes new patients; you don’t have to be ill to introduce yourself, and it is better so.<br><br><b>At night and on weekends</b> call the doctors on duty, not the ambulance. <b>The ambulance</b> is for when you would not think about calling anybody else.<br><br>Whom I send my own family to stands in ${mention(entityTypes.LIST, 'doctors')}.`, { title: 'When you are ill: whom to call, and when', tags: ['health', 'familyDoctors'], media: ['health'] }],
    ['hebrew-guide', 'rotem', postTypes.GUIDE, 330, 9, '<b>מתי נרשמים?</b> ברגע שיש תעודת לידה. באמת.<br><b>מה צריך?</b><ul><li>שובר מהעירייה</li><li>סבלנות</li><li>תוכנית ב׳</li></ul>ובינתיים: קבוצות משחק, סבתות בהשאלה, וקפה עם הורים שכבר עברו את זה.', { title: 'איך מוצאים גן', tags: ['family', 'dayCares'], media: ['children'] }],
    ['vet', 'gal', postTypes.TIP_REQUEST, 133, 1, 'My cat needs a vet who speaks slowly. Any ideas?', { tags: ['vets'] }],
    ['lawyer', 'katya', postTypes.TIP_REQUEST, 155, 4, 'Blue card, new employer, same boss. Do I have to tell the office?', { tags: ['visa'] }],
    ['gym', 'beni', postTypes.TIP_REQUEST, 200, 2, 'A gym where nobody films themselves?', { tags: ['fitness'] }],
    ['hummus', 'yonatan', postTypes.TIP_REQUEST, 280, 17, 'Let us settle this once and for all: where is the best hummus in town?', { tags: ['eatDrink'], media: ['meal square'] }],
    ['next-guide', 'maya', postTypes.GUIDE, -48, 0, 'Where to draw when it rains: seven museums with stools.', { title: 'Seven museums with stools', scheduledDate: 'later', media: ['art'], tags: ['art'] }],
  ],
  comments: [
    ['tahini', 'omer', 1.8, `Olive & Za’atar in Neukölln. Ask for the one from Nablus. ${mention(entityTypes.PAGE, 'olive')}`, [['shira', 'Saved my week.']]],
    ['tahini', 'noor', 1.2, 'في محل صغير في زوننآليه كمان، اسأل عن أبو سامي.'],
    ['dentist', 'rotem', 8, `Dr. Klein. My son bit him twice and they are friends now. He is in ${mention(entityTypes.LIST, 'doctors')}.`],
    ['dentist', 'elad', 7.1, 'Second this. He draws a shark on the bill.'],
    ['power', 'avi', 14.8, 'Write “Widerspruch” on top, today, by post. Then breathe. I send you my letter.', [['hadas', 'You are my hero.'], ['avi', 'I am a man with a printer.']]],
    ['power', 'shira', 13, 'Compare the meter number on the bill with the one in the cellar. Ours was the neighbor’s.'],
    ['registration-guide', 'dor', 39, 'I went with your list and was out after nine minutes.'],
    ['registration-guide', 'noam', 38, 'תודה! זה היה צריך להיות מודפס ומחולק בשדה התעופה.'],
    ['school', 'rotem', 46, 'ההרשמה באוקטובר, אבל כדאי לבוא ליום הפתוח בספטמבר. כתבי לי.'],
    ['movers', 'elad', 61, 'I have a van and two friends with backs. Drain the aquarium first.'],
    ['tax-guide', 'katya', 70, 'The way to work counts also by bike? Since when?', [['shira', 'Since always. By foot too.']]],
    ['tax-guide', 'dor', 66, 'Saved, printed, framed.'],
    ['lawyer', 'noor', 154, `Yes, within two weeks. ${mention(entityTypes.PAGE, 'visa')} did it for me.`],
    ['hummus', 'omer', 279, 'Mine.'],
    ['hummus', 'gal', 278, 'Omer’s.', [['omer', 'You see.']]],
    ['hummus', 'noor', 277, 'أمي.'],
    ['hummus', 'itai', 270, 'Friendships have ended over less.'],
    ['hummus', 'avi', 250, 'בבית. תמיד בבית.'],
  ],
};
