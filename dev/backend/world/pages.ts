import { pageRoleTypes } from '@/core/vocabulary/pages';

import { idOf } from './ids';
import { getHomeOf, memberId, someMembers } from './members';
import { getPicture, getSentPicture, type Picture, type Scene } from './pictures';
import { createAddress, type Address } from './places';
import type { Time } from './time';

export type Page = {
  id: string;
  name: string;
  about: string;
  website: string;
  phones: { number: string }[];
  address: Address | null;
  googlePlaceId: string | null;
  openingHours: object | null;
  media: Picture;
  /** Of members, as are the followers. */
  owners: string[];
  creatorId: string;
  followers: string[];
  roles: string[];
  tags: string[];
  spokenLanguages: string[];
  contextCountryCode: string[];
  affiliation: boolean;
  /** The money-transfer provider that the page stands for. */
  serviceType?: string;
  nationalityGroupId: string;
  communityId: string | null;
};

export type Review = {
  id: string;
  pageId: string;
  authorId: string;
  rating: number;
  text: string;
  media: Picture[];
  createdAt: string;
};

export const pageId = (name: string) => idOf('page', name);

const openOnWeekdays = Object.fromEntries(
  ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'].map((day, index) => [
    day,
    index < 6 ? [{ from: '9:00AM', to: index === 4 ? '3:30PM' : '7:00PM' }] : [{}],
  ]),
);

type Row = [
  name: string,
  title: string,
  owner: string | null,
  hoodOrCity: string,
  tag: string,
  scene: Scene,
  about: string,
  more?: Partial<Page>,
];

// prettier-ignore
const rows: Row[] = [
  ['shemesh', 'Café Shemesh', 'omer', 'Mitte', 'eatDrink', 'coffee', 'Shakshuka until four, <b>sabich</b> on Fridays and the longest breakfast in Mitte.'],
  ['studio', 'Studio Levi: illustration and drawing classes', 'maya', 'Kreuzberg', 'art', 'art', 'Portraits, posters and a class for children on Wednesdays.', { website: 'studio-levi.example' }],
  ['parpar', 'Kita Parpar', 'rotem', 'Prenzlauer Berg', 'family', 'children', 'Hebrew–German nursery for 40 children between one and six.', { spokenLanguages: ['he', 'de', 'en'] }],
  ['stern', 'Dr. Yael Stern, family doctor', 'yael', 'Charlottenburg', 'health', 'health', 'Family medicine in four languages. New patients on Tuesdays.', { roles: [pageRoleTypes.EXPERT], spokenLanguages: ['he', 'de', 'en', 'ru'] }],
  ['visa', 'Adler & Roth, immigration lawyers', null, 'Schöneberg', 'legal', 'law', 'Residence permits, blue cards and citizenship.', { roles: [pageRoleTypes.EXPERT] }],
  ['workshop', 'Peretz Furniture Workshop', 'elad', 'Schöneberg', 'homeServices', 'tools', 'Tables, shelves and everything that has to fit exactly.'],
  ['books', 'Aleph Books', null, 'Neukölln', 'culture', 'books', 'New and second-hand books in Hebrew, Arabic and German.'],
  ['olive', 'Olive & Za’atar groceries', null, 'Neukölln', 'groceries', 'shop', 'Tahini, pickles, fresh pita every morning.'],
  ['yoga', 'Michal Barak Yoga', 'michal', 'Kreuzberg', 'fitness', 'park', 'Small groups, big windows.', { website: '' }],
  ['grove', 'The Grove, wine and small plates', null, 'Friedrichshain', 'drinks', 'wine', 'Natural wine from small growers around the Mediterranean.'],
  ['ruti', 'המכולת של רותי: קפה שחור, במבה, חלבה ומילה טובה מהבוקר ועד הערב', null, 'Neukölln', 'groceries', 'shop', '', { media: getSentPicture(''), website: '', phones: [], openingHours: null }],
  ['wise', 'Straight Transfer', null, 'Berlin', 'banking', 'money', 'Sends money abroad at the rate of the day.', { serviceType: 'transferWise', affiliation: true }],
  ['remit', 'Homeward Money', null, 'Berlin', 'banking', 'money', 'Money for the family within minutes.', { serviceType: 'remitly', affiliation: true }],
  ['isar', 'Isar Bakery', 'eyal', 'Haidhausen', 'eatDrink', 'meal', 'Challah on Fridays, pretzels every day.'],
  ['ny-grill', 'ניר על האש', 'nir', 'Astoria', 'eatDrink', 'meal', 'שווארמה, סלטים, ומקום לשבת גם בלי להזמין.', { spokenLanguages: ['he', 'en'] }],
  ['ny-law', 'עו״ד עדי רוזן', 'adi', 'Brooklyn Heights', 'legal', 'law', 'ויזות, חוזי שכירות והרבה סבלנות.', { roles: [pageRoleTypes.EXPERT] }],
  ['ldn-bakery', 'Chez Camille', 'camille', 'South Kensington', 'eatDrink', 'coffee', 'Viennoiseries dès l’aube, et du café jusqu’au soir.', { spokenLanguages: ['fr', 'en'] }],
  ['ldn-cellar', 'Delacroix, vins et histoires', 'jeanbaptiste', 'South Kensington', 'drinks', 'wine', 'Petits producteurs, grandes tablées.', { spokenLanguages: ['fr', 'en'] }],
  ['ar-atelier', 'أتيليه ليلى', 'layla', 'Neukölln', 'lifestyle', 'art', 'تفصيل وتطريز وفنجان قهوة.', { spokenLanguages: ['ar', 'de'] }],
];

type ReviewRow = [page: string, author: string, rating: number, hoursAgo: number, text: string, ...scenes: Scene[]];

/** A review without a text only counts among the stars. */
// prettier-ignore
const reviewRows: ReviewRow[] = [
  ['shemesh', 'maya', 5, 30, 'The shakshuka tastes like my grandmother’s, and nobody minds if you stay for three hours.', 'meal'],
  ['shemesh', 'noa', 5, 200, 'המקום הכי קרוב לבית.'],
  ['shemesh', 'gal', 4, 340, 'Great food, slow on Saturdays.'],
  ['shemesh', 'elad', 3, 500, ''],
  ['stern', 'rotem', 5, 90, 'Takes her time and explains everything twice if you need it.'],
  ['stern', 'alexandra', 5, 410, 'Found what three others had missed.'],
  ['parpar', 'elad', 4, 700, 'My daughter came home singing on the first day.'],
  ['studio', 'yonatan', 5, 60, 'Took the class with my niece. We now have a fridge full of foxes.', 'art', 'children', 'home', 'party', 'gift'],
  ['studio', 'shira', 4, 800, ''],
  ['visa', 'noor', 4, 120, 'Expensive, but my permit came within a month.'],
  ['olive', 'omer', 5, 50, 'I buy for the café here. That says it all.', 'shop'],
  ['workshop', 'itai', 5, 900, 'Built a shelf around a crooked wall. It stands.'],
  ['grove', 'gal', 2, 1000, 'Nice wine, but they would not let the dog in.'],
  ['wise', 'ran', 5, 600, ''],
  ['isar', 'hila', 5, 220, 'The challah sells out by nine.'],
];

type Home = Pick<Page, 'nationalityGroupId' | 'communityId'>;

/** The latest first, each once. */
export function addFollowers(page: Page, ...memberIds: string[]) {
  page.followers = [...new Set([...memberIds, ...page.followers])];
}

export const createPage = (fields: Partial<Page> & Home & Pick<Page, 'id' | 'creatorId'>): Page => ({
  name: '',
  about: '',
  website: '',
  phones: [],
  address: null,
  googlePlaceId: null,
  openingHours: null,
  media: getPicture('shop', 2),
  owners: [],
  followers: [],
  roles: [],
  tags: [],
  spokenLanguages: [],
  contextCountryCode: [],
  affiliation: false,
  ...fields,
});

export function createPages(): Map<string, Page> {
  const pages = rows.map(([name, title, owner, place, tag, scene, about, more]) =>
    createPage({
      ...getHomeOf(owner ?? 'maya'),
      id: pageId(name),
      name: title,
      about,
      website: `${name}.example`,
      phones: [{ number: `+49 30 555 0${100 + name.length * 7}` }],
      address: createAddress(title, place),
      googlePlaceId: idOf('place', title),
      openingHours: openOnWeekdays,
      media: getPicture(scene, 2),
      owners: owner ? [memberId(owner)] : [],
      creatorId: memberId(owner ?? 'tamar'),
      followers: someMembers(`${name} followers`, 3 + (name.length % 9), getHomeOf(owner ?? 'maya').communityId).map(
        memberId,
      ),
      tags: [tag],
      spokenLanguages: ['he', 'en'],
      ...more,
    }),
  );
  return new Map(pages.map(page => [page.id, page]));
}

export function createReviews({ ago }: Time): Map<string, Review> {
  const reviews = reviewRows.map(([page, author, rating, hoursAgo, text, ...scenes]): Review => ({
    id: idOf('review', `${author} on ${page}`),
    pageId: pageId(page),
    authorId: memberId(author),
    rating,
    text,
    media: scenes.map(scene => getPicture(scene, 3)),
    createdAt: ago(hoursAgo),
  }));
  return new Map(reviews.map(review => [review.id, review]));
}
