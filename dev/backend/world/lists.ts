/*
 * Builds the lists and polls with their items, and the pages for places that only a list mentions.
 * One table feeds all three: createLists makes a list from each row and an item from each entry,
 * while createListedPages makes a page for every entry that says where it lies. The two meet only
 * through ids derived from names, so an item finds its page if both derive the id from the same
 * title. createList and createListItem fill in defaults for records whose caller knows only a few
 * fields.
 */
import { entityTypes } from '@/core/vocabulary/content';
import { listFormTypes, listViewTypes, type ListViewType } from '@/core/vocabulary/lists';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getHomeOf, memberId, someMembers } from './members';
import { createPage, pageId } from './pages';
import { getPicture, type Picture, type Scene } from './pictures';
import { createAddress, type Address } from './places';
import type { Time } from './time';

/**
 * A poll is a list too, told apart by its viewType; its options are ordinary list items.
 */
export type List = {
  id: string;
  name: string;
  description: string;
  creatorId: string;
  collaborative: boolean;
  viewType: ListViewType;
  formType?: string;
  filtersBy: string[];
  tags: string[];
  media: Picture | null;
  /**
   * For lists from the table this is the creator's community, even where communityId is null and
   * the list belongs to the whole nationality group.
   */
  context: Reference | null;
  cta?: { title: string };
  showTopMap?: boolean;
  contextCountryCode: string[];
  createdAt: string;
  nationalityGroupId: string;
  /** None for a list of the whole nationality group. */
  communityId: string | null;
  isFeatured: boolean;
};

export type ListItem = {
  id: string;
  listId: string;
  title: string;
  description: string;
  creatorId: string;
  /**
   * Null for an entry that is only text, such as an option of a poll.
   */
  pageId: string | null;
  location: Address | null;
  link: { url: string } | null;
  /**
   * Empty for an item from the table that names an existing page; the others get a picture from
   * the scene of their list.
   */
  media: Picture[];
  /** The newest first. */
  voters: string[];
  communityId: string | null;
  createdAt: string;
};

/**
 * The number of votes is a wish: voters are drawn from the creator's community, so a small
 * community can yield fewer. The page has three forms: a name such as 'shemesh' for an existing
 * page, `{ in: 'Wedding' }` for a place of its own, or nothing.
 */
type ItemRow = [
  title: string,
  creator: string,
  votes: number,
  description: string,
  /** A page by its name or, for a place that only this list knows, where it lies. */
  page?: string | { in: string },
];

/**
 * The scene serves both the list's own picture and those of its items. Whatever stands in `more`
 * wins over the computed fields, which is how the polls without a picture set media to null.
 */
type Row = [
  name: string,
  title: string,
  creator: string,
  tag: string,
  scene: Scene,
  items: ItemRow[],
  more?: Partial<List>,
];

export const listId = (name: string) => idOf('list', name);

// prettier-ignore
const rows: Row[] = [
  ['breakfast', 'Breakfast like at home', 'omer', 'eatDrink', 'meal', [
    ['Café Shemesh', 'noa', 9, 'Ask for the green shakshuka.', 'shemesh'],
    ['Olive & Za’atar groceries', 'maya', 6, 'Buy warm pita, eat it on the bench outside.', 'olive'],
    ['The Grove, wine and small plates', 'gal', 2, 'Only on Sundays, only outside.', 'grove'],
  ], { collaborative: true, isFeatured: true }],
  ['doctors', 'Doctors who speak Hebrew in {{polygon}}', 'tamar', 'health', 'health', [
    ['Dr. Yael Stern, family doctor', 'rotem', 12, 'Also sees children.', 'stern'],
    ['Dr. Amos Klein, dentist', 'elad', 5, 'Friendly to people who are afraid of dentists.', { in: 'Wedding' }],
  ], { collaborative: true, filtersBy: ['location'], communityId: null, isFeatured: true, cta: { title: 'Who takes care of you?' } }],
  ['playgrounds', 'Playgrounds with a coffee nearby', 'rotem', 'family', 'children', [
    ['The dragon, Schreinerstraße', 'rotem', 7, 'Big slide, bakery across the street.', { in: 'Friedrichshain' }],
    ['Water playground, Plänterwald', 'maya', 8, 'Bring dry clothes. Bring them twice.', { in: 'Neukölln' }],
    ['Görlitzer Park farm', 'michal', 3, 'Goats.', { in: 'Kreuzberg' }],
  ], { collaborative: true }],
  ['summer-poll', 'Where does the summer party take place?', 'tamar', 'events', 'party', [
    ['By the lake', 'tamar', 8, ''],
    ['In a back yard in Kreuzberg', 'tamar', 5, ''],
    ['On a boat', 'tamar', 3, ''],
  ], { viewType: listViewTypes.POLL, media: null }],
  ['transfer', 'Send money home', 'dana', 'banking', 'money', [
    ['Straight Transfer', 'dana', 4, 'Low fee, takes a day.', 'wise'],
    ['Homeward Money', 'dana', 2, 'Fast, a little dearer.', 'remit'],
  ], { formType: listFormTypes.TRANSFER_MONEY, communityId: null }],
  ['books', 'ספרים שעברו איתנו דירה', 'alexandra', 'culture', 'books', [
    ['סיפור על אהבה וחושך', 'alexandra', 6, 'שלוש דירות ועדיין על המדף.', 'books'],
    ['A cookbook full of my mother’s notes', 'maya', 4, '', { in: 'Kreuzberg' }],
  ], { collaborative: true, showTopMap: false }],
  ['weekend', 'One day out of town', 'liora', 'dayTrips', 'travel', [
    ['The lake with the little train', 'itai', 9, 'Get off where the fishermen get off.', { in: 'Bernau bei Berlin' }],
    ['A palace, a park, no queue', 'yoel', 6, 'On weekdays you have it to yourself.', { in: 'Charlottenburg' }],
    ['Mushrooms, if it has rained', 'katya', 11, 'I show you which ones. Please ask first.', { in: 'Bernau bei Berlin' }],
    ['The village with the pottery market', 'merav', 4, '', { in: 'Prenzlauer Berg' }],
    ['The canoe that leaks a little', 'beni', 3, 'Bring a sponge and a good friend.', { in: 'Wedding' }],
  ], { collaborative: true, isFeatured: true, description: 'Within an hour by train, back before dark.' }],
  ['film-poll', 'Film night: what do we watch?', 'merav', 'culture', 'art', [
    ['Something to cry', 'merav', 7, ''],
    ['Something with trains', 'merav', 4, ''],
    ['The one that everybody pretends to have seen', 'merav', 9, ''],
    ['A musical', 'merav', 2, ''],
    ['Whatever is shorter', 'merav', 5, ''],
    ['Only the snacks, please', 'merav', 10, ''],
  ], { viewType: listViewTypes.POLL, description: 'On the roof, with blankets.' }],
  ['ny-holiday', 'איפה חוגגים את ערב החג?', 'amit', 'holidays', 'party', [
    ['על גג בברוקלין', 'amit', 5, ''],
    ['בפארק, עם שמיכות', 'amit', 4, ''],
    ['אצל קרן', 'amit', 7, ''],
  ], { viewType: listViewTypes.POLL, media: null }],
  ['ny-bagels', 'הבייגלים ששווים את התור', 'amit', 'eatDrink', 'coffee', [
    ['הפינתי של אסטוריה', 'yuval', 5, 'לבקש קלוי. להתעקש.', { in: 'Astoria' }],
    ['זה שליד התחנה', 'efrat', 3, '', { in: 'Brooklyn Heights' }],
  ], { collaborative: true }],
  ['ldn-cheese', 'Où trouver du vrai fromage', 'jeanbaptiste', 'eatDrink', 'shop', [
    ['Sous les arches, le samedi', 'camille', 4, 'Goûtez avant de parler.', { in: 'Hackney' }],
    ['Chez l’Italien qui sait', 'hugo', 2, '', { in: 'South Kensington' }],
  ], { collaborative: true }],
];

type Home = Pick<List, 'nationalityGroupId' | 'communityId'>;

/**
 * Fields come last and win over the defaults, including null: `communityId: null` stays null.
 * createdAt is the current moment unless given, so a list made while the program runs counts as
 * new.
 */
export const createList = (fields: Partial<List> & Home & Pick<List, 'id' | 'creatorId'>): List => ({
  name: '',
  description: '',
  collaborative: false,
  viewType: listViewTypes.DEFAULT,
  filtersBy: [],
  tags: [],
  media: null,
  context: null,
  contextCountryCode: [],
  createdAt: new Date().toISOString(),
  isFeatured: false,
  ...fields,
});

/**
 * The caller must name the communityId, as there is no default for it, though null is allowed. An
 * item starts without votes, page or media.
 */
export const createListItem = (
  fields: Partial<ListItem> & Pick<ListItem, 'id' | 'listId' | 'creatorId' | 'communityId'>,
): ListItem => ({
  title: '',
  description: '',
  pageId: null,
  location: null,
  link: null,
  media: [],
  voters: [],
  createdAt: new Date().toISOString(),
  ...fields,
});

/**
 * True only for the `{ in: … }` form, since a page name is a string and a missing page is
 * undefined. A null would pass as an object, but the row type doesn't admit it.
 */
const isPlace = (page: ItemRow[4]) => typeof page === 'object';

/** The pages of the places that only lists know. */
export const createListedPages = () =>
  rows.flatMap(([, , , tag, scene, items]) =>
    items.flatMap(([title, creator, , about, page], index) =>
      typeof page === 'object'
        ? [
            createPage({
              ...getHomeOf(creator),
              id: pageId(title),
              creatorId: memberId(creator),
              name: title,
              about,
              address: createAddress(title, page.in),
              googlePlaceId: idOf('place', title),
              media: getPicture(scene, index),
              tags: [tag],
            }),
          ]
        : [],
    ),
  );

export function createLists({ ago }: Time) {
  // Each row is 90 hours older than the one before: the first list dates from 300 hours ago, the
  // second from 390. `more` is spread after the home, so that 'doctors' can leave the community
  // with a null and still keep its nationality group.
  const lists = rows.map(([name, title, creator, tag, scene, , more], index) => {
    const home = getHomeOf(creator);
    return createList({
      ...home,
      id: listId(name),
      name: title,
      creatorId: memberId(creator),
      tags: [tag],
      media: getPicture(scene, 4),
      context: { entityType: entityTypes.COMMUNITY, entityId: home.communityId },
      createdAt: ago(300 + index * 90),
      ...more,
    });
  });
  // The id combines list and title, so one title may occur in several lists but only once within a
  // list. A place of its own uses pageId(title), exactly as createListedPages does; changing one
  // without the other breaks the link. 'Café Shemesh' points to pageId('shemesh') and has no
  // media, the dentist points to a page under his full title and has a picture, and 'By the lake'
  // has a picture but no page. In the second list the second item is 200 + 80 - 1 = 279 hours old,
  // younger than its list at 390.
  const listItems = rows.flatMap(([name, , , , scene, items], index) =>
    items.map(([title, creator, votes, description, page], place) =>
      createListItem({
        id: idOf('listitem', `${name} ${title}`),
        listId: listId(name),
        title,
        description,
        creatorId: memberId(creator),
        pageId: page ? pageId(isPlace(page) ? title : page) : null,
        media: page && !isPlace(page) ? [] : [getPicture(scene, place)],
        voters: someMembers(`${title} voters`, votes, getHomeOf(creator).communityId).map(memberId),
        communityId: getHomeOf(creator).communityId,
        createdAt: ago(200 + index * 80 - place),
      }),
    ),
  );
  // Maps keep the order of insertion, so lists and items come out in the order of the table.
  return {
    lists: new Map(lists.map(list => [list.id, list])),
    listItems: new Map(listItems.map(item => [item.id, item])),
  };
}
