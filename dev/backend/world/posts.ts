import {
  activationSubTypes,
  activationTypes,
  dealOfferTypes,
  dealRedeemTypes,
  entityTypes,
  passivePostSubTypes,
  postSubTypes,
  postTypes,
  type PostType,
} from '@/core/vocabulary/content';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getCommunityByName, memberId, someMembers } from './members';
import { pageId } from './pages';
import { getClip, getPicture, type Picture, type Scene } from './pictures';
import { createAddress, type Address } from './places';
import type { Time } from './time';

export type Post = {
  id: string;
  /** A member or a page. */
  author: Reference;
  postType: string;
  postSubType: string | null;
  title: string;
  text: string;
  tags: string[];
  media: Picture[];
  templateData: Record<string, unknown>;
  context: Reference | null;
  shared: Reference | null;
  pageId: string | null;
  address: Address | null;
  /** Under which the places service knows the address. */
  placeId: string | null;
  link: object | null;
  createdAt: string;
  scheduledDate: string | null;
  edited: boolean;
  active: boolean;
  pinned: boolean;
  /** Taken out of the feeds by an administrator. */
  isHidden: boolean;
  /** The newest first. */
  likers: string[];
  views: number;
  cq: number;
  isFeatured: boolean;
  contextCountryCode: string[];
  nationalityGroupId: string;
  communityId: string | null;
};

export const postId = (name: string) => idOf('post', name);

const { OFFERING, SEEKING } = postSubTypes;

const mention = (entityType: string, name: string) =>
  `@${entityType}:${idOf(entityType === 'user' ? 'member' : entityType, name)}`;

const at = (entityType: string, name: string): Reference => ({ entityType, entityId: idOf(entityType, name) });

type Row = [
  name: string,
  author: string | Reference,
  type: PostType,
  hoursAgo: number,
  thanks: number,
  text: string,
  more?: Partial<Omit<Post, 'media'>> & { media?: (Scene | 'clip')[]; hood?: string },
];

const lease =
  'Bright rooms, a bath with a window and a landlady who likes music. <ul><li>Third floor, no lift</li><li>Washing machine</li><li>Two minutes from the U8</li></ul>';
const opening =
  'We build tools for people who draw for a living. You would join four developers, write TypeScript all day and own the editor from the first week. We work in English, eat lunch together and go home at six.';
const guide =
  '<b>1. Find an appointment.</b> New ones appear at seven in the morning.<br><b>2. Take with you</b><ul><li>Passport</li><li>The landlord’s confirmation</li><li>The form, signed</li></ul><b>3. Breathe.</b> It takes ten minutes.';

/** Every kind of post at least once, the newest first. */
// prettier-ignore
const rows: Row[] = [
  ['coffee', 'noa', postTypes.STATUS_UPDATE, 1, 12, 'Three months in Berlin today! I can order coffee, apologise and say “Doch”. What else do I need?', { media: ['coffee'] }],
  ['tahini', 'shira', postTypes.TIP_REQUEST, 2, 4, 'Where do you buy tahini that does not taste like glue?', { tags: ['groceries'] }],
  ['shemesh-review', 'maya', postTypes.RECOMMENDATION, 30, 9, 'The shakshuka tastes like my grandmother’s, and nobody minds if you stay for three hours.', { pageId: pageId('shemesh'), media: ['meal'], templateData: { reviewId: idOf('review', 'maya on shemesh'), rating: 5 } }],
  ['frontend', 'shira', postTypes.JOB, 5, 7, opening, { title: 'Frontend developer', postSubType: OFFERING, tags: ['tech'], hood: 'Friedrichshain', templateData: { company: 'Lichtung', workFromHome: false } }],
  ['registration-guide', 'tamar', postTypes.GUIDE, 40, 15, guide, { title: 'How to register your address without losing a day', tags: ['newInTown', 'legal'], media: ['law'], isFeatured: true }],
  ['sublet', 'alexandra', postTypes.REAL_ESTATE, 7, 3, lease, { title: 'Two rooms in Schöneberg, July to September', postSubType: OFFERING, tags: ['sublet'], hood: 'Schöneberg', media: ['home', 'furniture', 'city'], templateData: { price: 980, size: 62, rooms: 2, startDate: 1000, endDate: 3100 } }],
  ['sofa', 'itai', postTypes.GIVE_TAKE, 9, 5, 'Has heard many conversations. Pick-up from the second floor, I help carrying.', { title: 'Yellow sofa', postSubType: OFFERING, tags: ['free'], hood: 'Kreuzberg', media: ['furniture'], templateData: { price: 0 } }],
  ['breakfast-deal', at(entityTypes.PAGE, 'shemesh'), postTypes.DEAL, 12, 11, 'Show this at the till. Every day until noon.', { title: 'Breakfast for two', tags: ['breakfast'], hood: 'Mitte', pageId: pageId('shemesh'), media: ['meal'], templateData: { redeemType: dealRedeemTypes.STORE, offer: { type: dealOfferTypes.FIXED_PRICE, value: 19 }, price: 28, startTime: -100, endTime: 500, isVardumExclusive: true }, isFeatured: true }],
  ['picnic-share', 'tamar', postTypes.SHARE, 14, 8, `Who brings the watermelon? ${mention('user', 'omer')}, you promised.`, { shared: at(entityTypes.EVENT, 'picnic') }],
  ['poll-share', 'tamar', postTypes.SHARE, 16, 6, 'Vote until Sunday!', { shared: at(entityTypes.LIST, 'summer-poll') }],
  ['hebrew', 'noam', postTypes.STATUS_UPDATE, 18, 6, 'מישהו מכיר ספר טוב במרכז העיר? עדיף אחד שלא מפחד מתלתלים 😅'],
  ['news', 'dana', postTypes.NEWS, 20, 4, 'From Monday the residents’ office in Neukölln takes requests for residence permits online. Paper forms are accepted until the end of the year.', { title: 'Permits go online', tags: ['legal'], link: { id: idOf('link', 'permits'), url: 'https://news.example/permits', host: 'news.example', info: { title: 'Residence permits can be requested online', description: 'What changes, and for whom.', type: 'article' } } }],
  ['intro', 'dor', postTypes.INTRODUCTION, 22, 14, 'I cook, climb and look for work in a kitchen. Say hi!', { context: { entityType: entityTypes.USER, entityId: memberId('dor') }, templateData: { introText: 'Hi, I’m Dor from Eilat. I live in Friedrichshain since last week.' } }],
  ['home-answer', 'omer', postTypes.ACTIVATION, 26, 10, 'The sound of the backgammon dice from the balcony below.', { title: 'What do you miss most from home?', media: ['city'], templateData: { activationId: idOf('activation', 'home'), activationType: activationTypes.QUESTION } }],
  ['joiners', 'dana', postTypes.PASSIVE_POST, 28, 3, 'Say hello to your new neighbors.', { title: 'They joined Israelis in Berlin', postSubType: passivePostSubTypes.COMMUNITY_JOINED, templateData: { minBetweenDate: -24 * 7, maxBetweenDate: 0 } }],
  ['announcement', 'rotem', postTypes.GROUP_ANNOUNCEMENT, 33, 7, 'The Hebrew story hour moves to Thursdays at four. There will be cushions.', { title: 'New time for the story hour', context: at(entityTypes.GROUP, 'parents') }],
  ['item-created', 'maya', postTypes.PASSIVE_POST, 35, 2, '', { postSubType: passivePostSubTypes.LIST_ITEM_CREATED, templateData: { entityType: entityTypes.LIST_ITEM, entityId: idOf('listitem', 'breakfast Olive & Za’atar groceries') } }],
  ['package', 'alexandra', postTypes.PACKAGE, 44, 3, 'I fly to Tel Aviv on the 14th with half a suitcase free. Letters and za’atar in both directions.', { title: 'Berlin – Tel Aviv' }],
  ['meeting', 'gal', postTypes.MEETING, 50, 5, 'Sitting at the canal with a guitar until it gets dark. Come over.', { hood: 'Kreuzberg' }],
  ['nostalgic', 'elad', postTypes.HOME_NOSTALGIC, 56, 13, 'Eleven winters here and I still check the surf in Ashdod every morning.', { media: ['clip'] }],
  ['promotion', 'michal', postTypes.PROMOTION, 60, 4, 'First class on me. Bring socks.', { title: 'Yoga at the canal', media: ['park'], tags: ['fitness'] }],
  ['gallery', 'michal', postTypes.PASSIVE_POST, 64, 2, '', { postSubType: passivePostSubTypes.INSTAGRAM_CONNECT, templateData: { entity: { instagramV2Token: 'local-gallery' } } }],
  ['arabic', 'noor', postTypes.STATUS_UPDATE, 66, 9, 'مين بيعرف محل فلافل منيح في فيدينغ؟ اشتقت لطعم الناصرة.', { media: ['meal'] }],
  ['french', 'alexandra', postTypes.TIP_REQUEST, 68, 5, 'Quelqu’un connaît une boulangerie où la baguette craque encore ? Je paie le café.', { tags: ['eatDrink'] }],
  ['post-share', 'yonatan', postTypes.SHARE, 70, 4, 'This saved me a morning.', { shared: at(entityTypes.POST, 'registration-guide') }],
  ['page-share', 'itai', postTypes.SHARE, 78, 3, 'She is wonderful with backs.', { shared: at(entityTypes.PAGE, 'stern') }],
  ['group-share', 'alexandra', postTypes.SHARE, 84, 2, 'Two seats left at the German table.', { shared: at(entityTypes.GROUP, 'language') }],
  ['book-deal', at(entityTypes.PAGE, 'books'), postTypes.DEAL, 90, 6, 'On everything second-hand.', { title: 'Used books', tags: ['culture'], hood: 'Neukölln', pageId: pageId('books'), media: ['books'], templateData: { redeemType: dealRedeemTypes.ONLINE_AND_STORE, offer: { type: dealOfferTypes.IN_PERCENTAGE, value: 20, couponCode: 'ALEPH20' }, website: 'books.example', startTime: -90, endTime: 60 } }],
  ['wine-deal', at(entityTypes.PAGE, 'grove'), postTypes.DEAL, 95, 4, 'With every bottle.', { title: 'A plate of olives', tags: ['drinks'], hood: 'Friedrichshain', pageId: pageId('grove'), media: ['wine'], templateData: { redeemType: dealRedeemTypes.STORE, offer: { type: dealOfferTypes.FREE }, startTime: -95, endTime: 900 } }],
  ['drawing-deal', at(entityTypes.PAGE, 'studio'), postTypes.DEAL, 99, 8, 'Four Wednesdays, paint included.', { title: 'Drawing class for children', tags: ['forChildren'], hood: 'Kreuzberg', pageId: pageId('studio'), media: ['art'], templateData: { redeemType: dealRedeemTypes.ONLINE, offer: { type: dealOfferTypes.IN_UNITS, value: 15, directLink: 'https://studio-levi.example/class' }, startTime: -99, endTime: 30 } }],
  ['cook', 'omer', postTypes.JOB, 101, 3, 'You know what a good breakfast is and you are up before it. Three days a week to begin with, more from autumn on. We speak Hebrew, English and kitchen German, pay above tariff and close on Mondays.', { title: 'Breakfast cook', postSubType: OFFERING, tags: ['food'], hood: 'Mitte', templateData: { company: 'Café Shemesh' } }],
  ['translator', 'alexandra', postTypes.JOB, 107, 2, 'Fifteen years of subtitles, plays and contracts. Hebrew, German, French.', { title: 'Translator is looking for projects', postSubType: SEEKING, tags: ['education'], templateData: { workFromHome: true } }],
  ['data', 'ran', postTypes.JOB, 111, 1, 'A small team in Munich measures how water moves below the ground and needs somebody who is not afraid of a million sensors. Remote is fine, two visits a year are a pleasure. You write Python, we write everything else down.', { title: 'Data engineer', postSubType: OFFERING, tags: ['tech'], templateData: { company: 'Grundwasser GmbH', workFromHome: true } }],
  ['room', 'gal', postTypes.REAL_ESTATE, 115, 4, 'A dancer, a drummer and a cat look for a third human.', { title: 'Room in a flat of three', postSubType: OFFERING, tags: ['roommates'], hood: 'Neukölln', media: ['home'], templateData: { price: 540, size: 16, rooms: 1 } }],
  ['flat-wanted', 'noa', postTypes.REAL_ESTATE, 119, 6, 'Quiet violinist, pays on time, practises until eight at the latest.', { title: 'Looking for a small flat near the park', postSubType: SEEKING, tags: ['rent'], templateData: { price: 850, rooms: 2 } }],
  ['bike', 'ran', postTypes.GIVE_TAKE, 123, 2, '', { title: 'Children’s bike, 20 inch', postSubType: OFFERING, tags: ['for sale'], media: ['tools'], templateData: { price: 60 } }],
  ['piano', 'noa', postTypes.GIVE_TAKE, 130, 1, 'It may be out of tune.', { title: 'Does somebody have a piano to lend?', postSubType: SEEKING, templateData: { price: null } }],
  ['vet', 'gal', postTypes.TIP_REQUEST, 133, 1, 'My cat needs a vet who speaks slowly. Any ideas?', { tags: ['vets'] }],
  ['sketches', 'maya', postTypes.STATUS_UPDATE, 8, 13, `Sunday’s sketches. Thank you ${mention('user', 'yonatan')} for the umbrella!`, { context: at(entityTypes.GROUP, 'drawing'), media: ['art', 'city', 'park', 'people', 'coffee'] }],
  ['kubbeh', 'omer', postTypes.STATUS_UPDATE, 25, 10, 'קובה סלק ליום שישי: שלוש שעות, סיר אחד, אפס חרטות.', { context: at(entityTypes.GROUP, 'kitchen'), media: ['meal'] }],
  ['kita', 'elad', postTypes.TIP_REQUEST, 37, 5, 'How long did you wait for a Kita place? We are at nine months.', { context: at(entityTypes.GROUP, 'parents'), tags: ['dayCares'] }],
  ['bank', 'dor', postTypes.TIP_REQUEST, 46, 3, 'Which bank opens an account before I have a tax number?', { context: at(entityTypes.GROUP, 'newcomers'), tags: ['banking'] }],
  ['home-list', 'shira', postTypes.ACTIVATION, 140, 5, 'The first rain of October.', { title: 'What do you miss most from home?', templateData: { activationId: idOf('activation', 'home'), activationType: activationTypes.QUESTION } }],
  ['welcome', 'tamar', postTypes.STATUS_UPDATE, 700, 15, 'Welcome to Israelis in Berlin! Ask, answer, borrow a drill. And be as kind as you would be at the table of your aunt.', { pinned: true }],
  ['next-guide', 'maya', postTypes.GUIDE, -48, 0, 'Where to draw when it rains: seven museums with stools.', { title: 'Seven museums with stools', scheduledDate: 'later', media: ['art'], tags: ['art'] }],
];

/** Times within a post's template travel as dates; the tables tell them in hours from now. */
const timeFields = ['startTime', 'endTime', 'startDate', 'endDate', 'minBetweenDate', 'maxBetweenDate'];

const withTimes = (data: Record<string, unknown>, { ahead }: Time) =>
  Object.fromEntries(
    Object.entries(data).map(([field, value]) => [
      field,
      timeFields.includes(field) && typeof value === 'number' ? ahead(value) : value,
    ]),
  );

type Home = Pick<Post, 'nationalityGroupId' | 'communityId'>;

export const createPost = (fields: Partial<Post> & Pick<Post, 'id' | 'author' | 'nationalityGroupId'>): Post => ({
  postType: postTypes.STATUS_UPDATE,
  postSubType: null,
  title: '',
  text: '',
  tags: [],
  media: [],
  templateData: {},
  context: null,
  shared: null,
  pageId: null,
  address: null,
  placeId: null,
  link: null,
  createdAt: new Date().toISOString(),
  scheduledDate: null,
  edited: false,
  active: true,
  pinned: false,
  isHidden: false,
  likers: [],
  views: 0,
  cq: 0,
  isFeatured: false,
  contextCountryCode: [],
  communityId: null,
  ...fields,
});

export function createPosts(time: Time, home: Home): Map<string, Post> {
  const posts = rows.map(([name, author, postType, hoursAgo, thanks, text, more = {}]): Post => {
    const { media = [], hood, templateData = {}, scheduledDate, ...fields } = more;
    return createPost({
      ...home,
      ...(typeof author === 'string' && { communityId: getCommunityByName(author)?.id }),
      id: postId(name),
      author: typeof author === 'string' ? { entityType: entityTypes.USER, entityId: memberId(author) } : author,
      postType,
      text,
      media: media.map((scene, index) =>
        scene === 'clip' ? getClip('travel') : getPicture(scene, index + name.length),
      ),
      templateData: withTimes(templateData, time),
      address: hood ? createAddress(fields.title ?? name, hood) : null,
      createdAt: time.ago(Math.max(hoursAgo, 0)),
      scheduledDate: scheduledDate ? time.ahead(-hoursAgo) : null,
      likers: someMembers(`${name} thanks`, thanks).map(memberId),
      views: 20 + thanks * 9,
      ...fields,
    });
  });
  return new Map(posts.map(each => [each.id, each]));
}

export type Activation = {
  id: string;
  activationType: string;
  activationSubType?: string;
  editorFeatures: string[];
  isNational: boolean;
  fields: Record<string, unknown>;
  profileAppearanceRank: number;
};

/** Prompts in feeds and on profiles, which members answer with a post. */
export const activations: Activation[] = [
  {
    id: idOf('activation', 'home'),
    activationType: activationTypes.QUESTION,
    editorFeatures: ['text', 'images'],
    isNational: true,
    fields: {
      header: 'What do you miss most from home?',
      body: 'A smell, a street, somebody’s voice',
      cta: 'Tell your community',
      resultHeader: 'What do you miss most from home?',
      media: getPicture('travel', 5),
    },
    profileAppearanceRank: 3,
  },
  {
    id: idOf('activation', 'sublet'),
    activationType: activationTypes.ACTION,
    activationSubType: activationSubTypes.REAL_ESTATE_OFFERING_SUBLET,
    editorFeatures: ['text', 'images'],
    isNational: false,
    fields: {
      header: 'Away this summer?',
      body: 'Somebody from home would love your flat',
      cta: 'Offer a sublet',
      media: getPicture('home', 5),
    },
    profileAppearanceRank: 2,
  },
  {
    id: idOf('activation', 'breakfast'),
    activationType: activationTypes.LIST,
    activationSubType: activationSubTypes.LIST_ITEM,
    editorFeatures: ['text'],
    isNational: false,
    fields: {
      header: 'Breakfast like at home',
      body: 'Where do you go?',
      cta: 'Add your place',
      listId: idOf('list', 'breakfast'),
      media: getPicture('meal', 5),
    },
    profileAppearanceRank: 1,
  },
];
