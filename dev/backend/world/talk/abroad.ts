import { entityTypes, passivePostSubTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';

import { pageId } from '../pages';
import { at, linkTo, mention, type Talk } from './row';

const { OFFERING, SEEKING } = postSubTypes;

const newMembers = {
  postSubType: passivePostSubTypes.COMMUNITY_JOINED,
  templateData: { minBetweenDate: -24 * 366, maxBetweenDate: 0 },
};

/** Munich, whose posts the whole of Germany reads. */
// prettier-ignore
export const munich: Talk = {
  posts: [
    ['isar-swim', 'hila', postTypes.STATUS_UPDATE, 14.5, 8, 'The Isar is warm enough. For Bavarians.', { media: ['park wide', 'people'] }],
    ['challah', 'eyal', postTypes.STATUS_UPDATE, 39, 12, 'חלות לשבת: מזמינים עד חמישי בצהריים. השבוע גם עם שומשום.', { media: ['meal', 'shop square'] }],
    ['munich-flat', 'ran', postTypes.REAL_ESTATE, 71, 2, 'The rent is what it is. The mountains are included.', { title: 'Two rooms near the English Garden', postSubType: OFFERING, tags: ['rent'], hood: 'Schwabing', media: ['home'], templateData: { price: 1480, size: 54, rooms: 2 } }],
    ['hikes', 'hila', postTypes.TIP_REQUEST, 130, 4, 'An easy hike with a hut, a lake and no cows? One of us is afraid of cows.', { tags: ['dayTrips'] }],
  ],
  comments: [
    ['challah', 'hila', 38, 'שתיים, ואחת נסתרת מהילדים.'],
    ['hikes', 'eyal', 128, 'There are always cows. They are more afraid of her.'],
  ],
};

/** New York writes Hebrew. */
// prettier-ignore
export const newYork: Talk = {
  posts: [
    ['ny-rain', 'efrat', postTypes.STATUS_UPDATE, 0.7, 14, 'יצאתי עם מטרייה, חזרתי עם מטרייה של מישהו אחר. ניו יורק, אני אוהבת אותך.', { media: ['city tall'] }],
    ['ny-pediatrician', 'tomer', postTypes.TIP_REQUEST, 2.2, 3, 'מחפשים רופא ילדים בברוקלין שמדבר עברית ועונה לטלפון לפני שהילד מתגייס.', { tags: ['pedetricians'] }],
    ['ny-shawarma', 'yuval', postTypes.STATUS_UPDATE, 4, 21, `סוף סוף שווארמה אמיתית באסטוריה. ${mention(entityTypes.USER, 'nir')} עומד מאחורי הדלפק ולא מחייך עד הביס הראשון.`, { media: ['meal', 'shop', 'people square'] }],
    ['ny-news', 'adi', postTypes.NEWS, 6, 7, 'העירייה פתחה מחדש את ההרשמה לתעודת התושב. התעודה חינם, והיא פותחת גם מוזיאונים.', { title: 'תעודת תושב: ההרשמה נפתחה', tags: ['legal'], link: linkTo('news.example/city-id', 'City ID: how to apply', 'Appointments are open again in all five boroughs.', 'city') }],
    ['ny-room', 'inbar', postTypes.REAL_ESTATE, 8, 5, 'חדר גדול בדירה של שלוש, חלון לפארק, ושותפה שמבשלת יותר מדי.', { title: 'חדר בברוקלין הייטס', postSubType: OFFERING, tags: ['roommates'], hood: 'Brooklyn Heights', media: ['home', 'furniture'], templateData: { price: 1350, size: 160, rooms: 1 } }],
    ['ny-joiners', 'adi', postTypes.PASSIVE_POST, 11, 6, 'בואו נגיד שלום.', { ...newMembers, title: 'הצטרפו אלינו לאחרונה' }],
    ['ny-poll-share', 'amit', postTypes.SHARE, 13, 9, 'מצביעים עד יום חמישי!', { shared: at(entityTypes.LIST, 'ny-holiday') }],
    ['ny-job', 'guy', postTypes.JOB, 16, 4, 'משרד תרגום קטן במנהטן מחפש עורכת או עורך עם אוזן לשתי השפות. שלושה ימים בשבוע, אפשר מהבית.', { title: 'עורך או עורכת עברית–אנגלית', postSubType: OFFERING, tags: ['education'], hood: 'Upper West Side', templateData: { company: 'Two Rivers Translation', workFromHome: true } }],
    ['ny-guide', 'adi', postTypes.GUIDE, 21, 18, '<b>1. תלושי שכר</b> של שלושה חודשים, או ערב.<br><b>2. היסטוריית אשראי.</b> אין? יש דרך לעקוף:<ul><li>מכתב מהמעסיק</li><li>שני חודשים מראש</li><li>חברת ערבות</li></ul><b>3. קוראים את החוזה עד הסוף.</b> גם את ההערות למטה.', { title: 'איך שוכרים דירה בלי היסטוריית אשראי', tags: ['apartments', 'legal'], media: ['home', 'law'], isFeatured: true }],
    ['ny-event-share', 'efrat', postTypes.SHARE, 26, 11, 'בואו לשיר, גם מי שמזייף.', { shared: at(entityTypes.EVENT, 'ny-singing') }],
    ['ny-stroller', 'tomer', postTypes.GIVE_TAKE, 31, 2, 'עברה את הרכבת התחתית ושרדה.', { title: 'עגלת טיולים', postSubType: OFFERING, tags: ['for sale'], hood: 'Brooklyn Heights', media: ['children'], templateData: { price: 90 } }],
    ['ny-intro', 'keren', postTypes.INTRODUCTION, 37, 16, 'מוזיקאית, קצת סבתא, מחפשת פרטנרים לקפה וללדינו.', { context: at(entityTypes.USER, 'keren'), templateData: { introText: 'במקור אני מירושלים. היום אני גרה באסטוריה. הגעתי לפני חודש.\n' } }],
    ['ny-bagel', 'amit', postTypes.STATUS_UPDATE, 44, 17, 'דו״ח ביניים: 23 בייגלים, 11 חנויות, מנצח אחד. הפרטים רק בתמורה לקפה.', { media: ['coffee', 'meal square', 'shop', 'city wide', 'people'] }],
    ['ny-desk', 'yuval', postTypes.GIVE_TAKE, 58, 1, '', { title: 'מחפש שולחן כתיבה קטן', postSubType: SEEKING, tags: ['free'] }],
    ['ny-welcome', 'adi', postTypes.STATUS_UPDATE, 600, 20, 'ברוכים הבאים לישראלים בניו יורק! שואלים, עונים, ומשאילים מקדחה.', { pinned: true }],
    ['ny-choir', 'keren', postTypes.STATUS_UPDATE, 9, 7, 'מילים ואקורדים לערב הקרוב מחכים בתגובות.', { context: at(entityTypes.GROUP, 'ny-singers'), media: ['art'] }],
    ['ny-deal', at(entityTypes.PAGE, 'ny-grill'), postTypes.DEAL, 19, 8, 'מראים בקופה, אוכלים לאט.', { title: 'מנה שנייה בחצי מחיר', tags: ['eatDrink'], hood: 'Astoria', pageId: pageId('ny-grill'), media: ['meal'], templateData: { redeemType: 'store', offer: { type: 'inPercentage', value: 50 }, startTime: -19, endTime: 400, isVardumExclusive: true } }],
  ],
  comments: [
    ['ny-rain', 'guy', 0.5, 'שלי הייתה הכחולה עם הברווזים.', [['efrat', 'אז שלום, יש לי אותה.']]],
    ['ny-pediatrician', 'inbar', 2, 'ד״ר לב, רחוב מונטגיו. עונה אפילו בשבת, בשקט.'],
    ['ny-shawarma', 'nir', 3.6, 'חייכתי פעם אחת, ב־2019.'],
    ['ny-shawarma', 'keren', 3, 'מחר אני שם.'],
    ['ny-guide', 'keren', 20, 'הציל אותי. תודה!'],
  ],
};

/** London speaks French. */
// prettier-ignore
export const london: Talk = {
  posts: [
    ['ldn-croissant', 'camille', postTypes.STATUS_UPDATE, 1.3, 13, 'Quatre heures du matin, six cents croissants, une seule question : où est passé le beurre ?', { media: ['meal square', 'coffee'] }],
    ['ldn-school', 'hugo', postTypes.TIP_REQUEST, 3.4, 4, 'Lycée ou école du quartier ? Vos expériences m’intéressent, surtout les mauvaises.', { tags: ['education'] }],
    ['ldn-wine', 'jeanbaptiste', postTypes.PROMOTION, 7, 6, 'Douze vins, un fromage, aucune cravate.', { title: 'Dégustation du jeudi', tags: ['drinks'], media: ['wine wide', 'wine tall'] }],
    ['ldn-brunch-share', 'ines', postTypes.SHARE, 12, 8, 'On a réservé toute la terrasse.', { shared: at(entityTypes.EVENT, 'ldn-brunch') }],
    ['ldn-flat', 'amelie', postTypes.REAL_ESTATE, 18, 3, 'Petite, lumineuse, avec un renard dans le jardin.', { title: 'Chambre à Hackney, pour trois mois', postSubType: OFFERING, tags: ['sublet'], hood: 'Hackney', media: ['home', 'park'], templateData: { price: 890, size: 13, rooms: 1, startDate: 200, endDate: 2200 } }],
    ['ldn-article', 'ines', postTypes.STATUS_UPDATE, 27, 15, 'J’ai passé trois mois avec ceux qui attendent leur titre de séjour. Voici ce qu’ils m’ont raconté.', { link: linkTo('news.example/waiting', 'The waiting rooms', 'Three months with people whose papers are on their way.', 'books') }],
    ['ldn-joiners', 'camille', postTypes.PASSIVE_POST, 33, 4, 'Dites-leur bonjour !', { ...newMembers, title: 'Ils viennent d’arriver' }],
    ['ldn-welcome', 'hugo', postTypes.STATUS_UPDATE, 640, 12, 'Bienvenue chez les Français de Londres. On se tutoie, on s’entraide, on se plaint de la météo.', { pinned: true }],
  ],
  comments: [
    ['ldn-croissant', 'ines', 1.1, 'Dans les croissants, Camille.', [['camille', 'Ah oui.']]],
    ['ldn-school', 'amelie', 3, 'École du quartier, et le français à la maison. Aucun regret.'],
  ],
};

/** Berlin once more, in Arabic and in Spanish. */
// prettier-ignore
export const neighbors: Talk = {
  posts: [
    ['ar-dress', 'layla', postTypes.STATUS_UPDATE, 1.8, 16, 'أول مجموعة أزياء لي في برلين: تطريز من دمشق وأزرار من سوق الأحد.', { media: ['art tall', 'people', 'gift square'] }],
    ['ar-pharmacy', 'omar', postTypes.GUIDE, 5, 11, '<b>أي صيدلية مفتوحة الليلة؟</b> القائمة معلقة على باب كل صيدلية.<br><b>الوصفة</b><ul><li>صالحة أربعة أسابيع</li><li>على الهاتف أو على ورق</li></ul>وإذا احترتم، اسألوني.', { title: 'الصيدليات الليلية', tags: ['health'], media: ['health'] }],
    ['ar-oud', 'rami', postTypes.TIP_REQUEST, 9, 5, 'مين بيصلّح عود في برلين؟ وقع من الدرج وأنا وقعت وراه.', { tags: ['homeServices'] }],
    ['ar-table', 'hanan', postTypes.GIVE_TAKE, 15, 4, 'تتّسع لعشرة، وجرّبنا خمسة عشر.', { title: 'طاولة سفرة كبيرة', postSubType: OFFERING, tags: ['free'], hood: 'Neukölln', media: ['furniture'], templateData: { price: 0 } }],
    ['es-asado', 'lucia', postTypes.STATUS_UPDATE, 2.5, 9, 'Asado el domingo en el parque. Traigan hielo y una historia de su abuela.', { media: ['park', 'meal wide'] }],
    ['es-drums', 'rafael', postTypes.PROMOTION, 20, 6, 'Lunes a las siete, sin experiencia, con zapatos cómodos.', { title: 'Taller de percusión', media: ['people'] }],
  ],
  comments: [
    ['ar-oud', 'omar', 8, 'أبو جورج في فيدينغ، يصلّح كل شي إلا القلوب.'],
    ['es-asado', 'beatriz', 2, 'Minha avó tem mil histórias, escolho duas.'],
  ],
};
