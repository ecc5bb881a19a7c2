/*
 * Holds the posts written inside groups, with their comments, in the same row form as the other
 * talk data. What makes a post a group post here is its `context`, which every row sets, either
 * through `within` or by calling `at` directly; both give the same kind of value. The post type is
 * independent of that, so status updates, tips and announcements stand beside a job, a flat and a
 * pair of shoes, which carry the same fields as on the open boards. Comments find their post by
 * key, and their numbers stay below the post's, which is why some are fractions: 'run-tuesday' is
 * 4.1 and its comment 3.8.
 */
import { entityTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';

import { at, mention, type Talk } from './row';

/**
 * Gives the part of a row's options that places it in a group: `within('kitchen')` is an object
 * whose `context` is `at(entityTypes.GROUP, 'kitchen')`. Most rows spread it first and add their
 * own fields after it, so a later `context` in the same literal would win over this one. 'jachnun'
 * has nothing to add and passes the result as it is. The group is a plain string, so the compiler
 * won't notice a misspelt key. It must be defined above `groupTalk`, which calls it while the
 * module loads. Each call returns a new object, so rows don't share one.
 */
const within = (group: string) => ({ context: at(entityTypes.GROUP, group) });

/** What is written in the groups. */
// prettier-ignore
export const groupTalk: Talk = {
  posts: [
    ['sketches', 'maya', postTypes.STATUS_UPDATE, 8, 13, `Sunday’s sketches. Thank you ${mention(entityTypes.USER, 'yonatan')} for the umbrella!`, { context: at(entityTypes.GROUP, 'drawing'), media: ['art', 'city', 'park', 'people', 'coffee'] }],
    ['drawing-place', 'maya', postTypes.GROUP_ANNOUNCEMENT, 57, 6, 'We meet at the old gasworks, at the side with the shade. Whoever comes by train: ten minutes on foot, follow the swifts.', { ...within('drawing'), title: 'Sunday’s corner', pinned: true }],
    ['drawing-ink', 'michal', postTypes.TIP_REQUEST, 93, 2, 'Which ink doesn’t run when the rain comes? Asking for all of us.', { ...within('drawing'), media: ['art tall'] }],
    ['drawing-first', 'lior', postTypes.STATUS_UPDATE, 198, 8, 'My first portrait. It is either my brother or a cupboard.', { ...within('drawing'), media: ['furniture square'] }],
    ['kubbeh', 'omer', postTypes.STATUS_UPDATE, 25, 10, 'קובה סלק ליום שישי: שלוש שעות, סיר אחד, אפס חרטות.', { context: at(entityTypes.GROUP, 'kitchen'), media: ['meal'] }],
    ['pickles', 'avi', postTypes.STATUS_UPDATE, 6.8, 9, 'מלפפונים כבושים של סבתא: מים, מלח, שום, שמיר וסוד אחד. הסוד הוא עלה של גפן.', { ...within('kitchen'), media: ['meal tall', 'shop'] }],
    ['jachnun', 'tsion', postTypes.TIP_REQUEST, 104, 5, 'מי מכין ג׳חנון ליותר מעשרים איש ויכול להלוות סיר?', within('kitchen')],
    ['kita', 'elad', postTypes.TIP_REQUEST, 15.5, 5, 'How long did you wait for a Kita place? We are at nine months.', { context: at(entityTypes.GROUP, 'parents'), tags: ['dayCares'] }],
    ['lost-rabbit', 'tsion', postTypes.STATUS_UPDATE, 20.5, 11, 'Lost between the canal and the ice cream: one blue rabbit, one ear. Its owner does not sleep.', { ...within('parents'), media: ['children square'] }],
    ['announcement', 'rotem', postTypes.GROUP_ANNOUNCEMENT, 33, 7, 'The Hebrew story hour moves to Thursdays at four. There will be cushions.', { title: 'New time for the story hour', context: at(entityTypes.GROUP, 'parents') }],
    ['bank', 'dor', postTypes.TIP_REQUEST, 46, 3, 'Which bank opens an account before I have a tax number?', { context: at(entityTypes.GROUP, 'newcomers'), tags: ['banking'] }],
    ['newcomers-tea', 'tamar', postTypes.GROUP_ANNOUNCEMENT, 16.5, 13, `Tea for everybody who came this year, on Wednesday at six at ${mention(entityTypes.PAGE, 'shemesh')}. Bring the letter that you understand least.`, { ...within('newcomers'), title: 'Tea and letters', media: ['coffee wide'] }],
    ['sim-card', 'hadas', postTypes.TIP_REQUEST, 108, 3, 'A phone contract that I can also leave again?', { ...within('newcomers'), tags: ['digitalServices'] }],
    ['run-tuesday', 'itai', postTypes.STATUS_UPDATE, 4.1, 10, 'Tuesday’s run: eight kilometres, two dogs, one of them ours.', { ...within('runners'), media: ['clip', 'park', 'people'] }],
    ['run-shoes', 'yotam', postTypes.GIVE_TAKE, 135, 2, 'Bought in a hurry, too small in a hurry.', { ...within('runners'), title: 'Running shoes, 43', postSubType: postSubTypes.OFFERING, tags: ['for sale'], media: ['gift square'], templateData: { price: 45 } }],
    ['tandem', 'alexandra', postTypes.STATUS_UPDATE, 51, 7, 'Next Monday’s subject: how to apologise to a neighbor. Useful vocabulary on the picture.', { ...within('language'), media: ['books wide'] }],
    ['interview', 'katya', postTypes.TIP_REQUEST, 22.5, 4, 'They want me to “sell” myself in the second interview. How do you do that in German without sounding like a car?', { ...within('tech'), tags: ['tech'] }],
    ['backend-job', 'shira', postTypes.JOB, 81, 9, 'We look for a second person who enjoys databases. I sit next to you, I talk little and I bring cake on Thursdays.', { ...within('tech'), title: 'Backend developer', postSubType: postSubTypes.OFFERING, tags: ['tech'], hood: 'Friedrichshain', templateData: { company: 'Lichtung', workFromHome: true } }],
    ['flat-secret', 'elad', postTypes.REAL_ESTATE, 48, 3, 'Only here: my neighbor moves out in October and prefers somebody who sings quietly.', { ...within('flats'), title: 'Three rooms, Schöneberg', postSubType: postSubTypes.OFFERING, tags: ['rent'], hood: 'Schöneberg', media: ['home', 'home tall'], templateData: { price: 1150, size: 78, rooms: 3 } }],
  ],
  comments: [
    ['sketches', 'yonatan', 7, 'The umbrella says you are welcome.'],
    ['sketches', 'michal', 6, 'The one with the swans!'],
    ['kita', 'rotem', 15, 'Write to me, we may have a place from August.'],
    ['pickles', 'omer', 6, 'הסוד של סבתא שלי היה לא לגלות את הסוד.', [['avi', 'סליחה, סבתא.']]],
    ['run-tuesday', 'hadas', 3.8, 'The other dog lives with me now.'],
    ['lost-rabbit', 'rotem', 20, 'It sits on the wall at Café Olga and looks offended.', [['tsion', 'You have no idea what you have just done for four people.']]],
    ['interview', 'yonatan', 22, 'Tell them what went wrong once and what you did then. Works in every language.'],
    ['interview', 'dana', 19, 'I practise with you on Thursday if you like.', [['katya', 'Yes please!!']]],
    ['newcomers-tea', 'dor', 16, 'I have eleven of them.'],
    ['drawing-first', 'maya', 197, 'It has kind eyes, for a cupboard.'],
  ],
};
