import { isAppAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';
import { itemsSortTypes, type ListViewType } from '@/core/vocabulary/lists';

import type { Route } from '../route';
import { allow, done, find, get, given, page, post, put, remove, sent, split, type Asked, getMember } from './asked';
import {
  describeComments,
  describeEntries,
  describeItems,
  describeList,
  describeListItem,
  describeTotals,
  getItems,
} from './records/post';
import { describeActors, getSavers } from './records/scope';
import { communities } from '../world/communities';
import { findAddress } from '../world/directory';
import { createList, createListItem, type List, type ListItem } from '../world/lists';
import { createPage } from '../world/pages';
import { getSentPicture } from '../world/pictures';

const findList = ({ params, world }: Asked) => find(world.lists, params.listId);
const findItem = ({ params, world }: Asked) => find(world.listItems, params.listItemId);

/** An item that the viewer may change. */
function findOwnItem(asked: Asked) {
  const item = findItem(asked);
  allow(item.creatorId === asked.viewer.id || isAppAdmin(asked.viewer));
  return item;
}

const getLists = ({ viewer, world }: Asked) =>
  [...world.lists.values()]
    .filter(({ nationalityGroupId }) => nationalityGroupId === viewer.nationalityGroupId)
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));

const answerEntries = (asked: Asked, lists: List[]) =>
  page(
    asked,
    describeEntries(
      asked,
      lists.map(({ id }) => ({ entityType: entityTypes.LIST, entityId: id })),
    ),
  );

function answerLists(asked: Asked) {
  const { tags, collaborative, contextId } = asked.query;
  const wanted = getLists(asked).filter(
    list =>
      (!tags || list.tags.some(tag => split(tags).includes(tag))) &&
      (!collaborative || list.collaborative) &&
      (!contextId || [list.context?.entityId, list.communityId, list.nationalityGroupId].includes(contextId)),
  );
  return answerEntries(asked, wanted);
}

/** In the order of the votes, unless the nearest or the best rated are to come first. */
function sortItems(asked: Asked, items: ListItem[]) {
  const { sortBy, location = '' } = asked.query;
  const [longitude = 0, latitude = 0] = location.split(',').map(Number);
  const rate = ({ pageId, location: own }: ListItem) => {
    if (sortBy === itemsSortTypes.RATING) {
      const ratings = [...asked.world.reviews.values()].filter(review => review.pageId === pageId);
      return -ratings.reduce((sum, { rating }) => sum + rating, 0) / (ratings.length || 1);
    }
    const [east, north] = (own ?? asked.world.pages.get(pageId ?? '')?.address)?.coordinates ?? [180, 90];
    return Math.hypot(east - longitude, north - latitude);
  };
  if (sortBy !== itemsSortTypes.RATING && sortBy !== itemsSortTypes.DISTANCE) return items;
  return [...items].sort((one, other) => rate(one) - rate(other));
}

function answerItems(asked: Asked) {
  const items = sortItems(asked, getItems(asked, findList(asked).id, asked.query.filterByCommunityId));
  const places = new Map(items.map((item, index) => [item.id, index]));
  return page(asked, items, item => describeListItem(asked, item, places.get(item.id)));
}

type SentItem = {
  title: string;
  phoneNumber: string;
  tags: string;
  description: string;
  mediaUrl: string | null;
  extraMediaInfo: object | null;
  pageId: string | null;
  googlePlaceId: string | null;
  scrapedUrlId: string | null;
  filterByCommunityId: string;
};

const readItem = ({ world }: Asked, body: Partial<SentItem>): Partial<ListItem> =>
  given({
    title: body.title,
    description: body.description,
    media: body.mediaUrl ? [getSentPicture(body.mediaUrl, body.extraMediaInfo)] : undefined,
    pageId: body.pageId,
    location: body.googlePlaceId ? findAddress(world.pages, body.googlePlaceId) : undefined,
    link: world.links.get(body.scrapedUrlId ?? ''),
  });

/** What is named for the first time gets a page, as places do. */
function getPageId(
  { viewer, world }: Asked,
  { pageId, title, googlePlaceId, phoneNumber, tags, ...body }: Partial<SentItem>,
) {
  if (pageId) return pageId;
  const page = createPage({
    id: world.createId(),
    creatorId: viewer.id,
    nationalityGroupId: viewer.nationalityGroupId ?? '',
    communityId: viewer.communityId,
    ...given({
      name: title,
      googlePlaceId,
      address: findAddress(world.pages, googlePlaceId),
      phones: phoneNumber ? [{ number: phoneNumber }] : undefined,
      website: world.links.get(body.scrapedUrlId ?? '')?.url,
      media: body.mediaUrl ? getSentPicture(body.mediaUrl, body.extraMediaInfo) : undefined,
      tags: tags === undefined ? undefined : split(tags),
    }),
  });
  world.pages.set(page.id, page);
  return page.id;
}

function addItem(asked: Asked, list: List, body: Partial<SentItem>): ListItem {
  const { viewer, world } = asked;
  const item = createListItem({
    id: world.createId(),
    listId: list.id,
    creatorId: viewer.id,
    communityId: viewer.communityId,
    ...readItem(asked, body),
  });
  world.listItems.set(item.id, item);
  return item;
}

type SentList = {
  name: string;
  description: string;
  collaborative: boolean;
  viewType: ListViewType;
  tags: string;
  mediaUrl: string | null;
  extraMediaInfo: object | null;
  contextId: string;
  contextType: string;
  contextCountryCode: string[];
  items: (Partial<SentItem> & { id?: string })[];
};

const readList = (body: Partial<SentList>): Partial<List> =>
  given({
    name: body.name,
    description: body.description,
    collaborative: body.collaborative,
    viewType: body.viewType,
    tags: body.tags === undefined ? undefined : split(body.tags),
    media: body.mediaUrl ? getSentPicture(body.mediaUrl, body.extraMediaInfo) : undefined,
    contextCountryCode: body.contextCountryCode,
  });

function create(asked: Asked) {
  const { viewer, world } = asked;
  const body = sent<SentList>(asked);
  const list = createList({
    id: world.createId(),
    creatorId: viewer.id,
    context: body.contextId ? { entityType: body.contextType ?? '', entityId: body.contextId } : null,
    nationalityGroupId: viewer.nationalityGroupId ?? '',
    communityId: viewer.communityId,
    ...readList(body),
  });
  world.lists.set(list.id, list);
  body.items?.forEach(item => addItem(asked, list, item));
  return done({ ...describeList(asked, list), items: describeItems(asked, list.id) });
}

/** An edited poll sends its items again: those without an id are new, and those that are missing go. */
function edit(asked: Asked) {
  const list = findList(asked);
  allow(list.creatorId === asked.viewer.id || describeList(asked, list).hasPermissions.includes('edit'));
  const body = sent<SentList>(asked);
  Object.assign(list, readList(body));
  if (body.items) {
    const kept = body.items.map(({ id }) => id);
    for (const { id } of getItems(asked, list.id)) if (!kept.includes(id)) asked.world.listItems.delete(id);
    for (const item of body.items) {
      const stored = asked.world.listItems.get(item.id ?? '');
      if (stored) Object.assign(stored, readItem(asked, item));
      else addItem(asked, list, item);
    }
  }
  return done({ ...describeList(asked, list), items: describeItems(asked, list.id) });
}

const vote = (isFor: boolean) => (asked: Asked) => {
  const item = findItem(asked);
  const others = item.voters.filter(id => id !== asked.viewer.id);
  item.voters = isFor ? [asked.viewer.id, ...others] : others;
  return done(describeTotals(asked, item.listId));
};

const saversOf = (entityType: string, entityId: string) => (asked: Asked) =>
  page(asked, describeActors(asked, getSavers(asked.world, { entityType, entityId })));

export const listRoutes: Route[] = [
  get('/lists/', answerLists),
  get('/lists/saved/:userId/', asked => {
    const { world } = asked;
    const memberId = getMember(asked).id;
    const isSaved = ({ id }: List) =>
      getSavers(world, { entityType: entityTypes.LIST, entityId: id }).includes(memberId);
    const saved = getLists(asked).filter(isSaved);
    return answerEntries(asked, saved);
  }),
  get('/lists/items/saved/:userId/', asked => {
    const { world } = asked;
    const memberId = getMember(asked).id;
    const wanted = [...world.listItems.values()].filter(({ id }) =>
      getSavers(world, { entityType: entityTypes.LIST_ITEM, entityId: id }).includes(memberId),
    );
    return page(asked, wanted, item => describeListItem(asked, item));
  }),
  get('/lists/items/:listItemId', asked => {
    const item = findItem(asked);
    const place = getItems(asked, item.listId).indexOf(item);
    const comments = describeComments(asked, { entityType: entityTypes.LIST_ITEM, entityId: item.id });
    return { data: { ...describeListItem(asked, item, place), comments } };
  }),
  get('/lists/:listId', asked => {
    const list = findList(asked);
    const { filterByCommunityId, withoutItems } = asked.query;
    const items = withoutItems ? {} : { items: describeItems(asked, list.id, filterByCommunityId) };
    return { data: { ...describeList(asked, list, filterByCommunityId), ...items } };
  }),
  get('/lists/:listId/items', answerItems),
  get('/lists/:listId/communitiesTotals', asked => {
    const { id, nationalityGroupId } = findList(asked);
    const own = communities.filter(community => community.nationalityGroupId === nationalityGroupId);
    return { data: own.map(community => ({ id: community.id, totalItems: getItems(asked, id, community.id).length })) };
  }),
  get('/lists/:listId/itemExists', asked => ({
    data: getItems(asked, findList(asked).id).some(({ pageId }) => pageId === asked.query.pageId),
  })),
  get('/lists/:listId/contributors', asked =>
    page(asked, describeActors(asked, new Set(getItems(asked, findList(asked).id).map(({ creatorId }) => creatorId)))),
  ),
  get('/lists/:listId/savers', asked => saversOf(entityTypes.LIST, findList(asked).id)(asked)),
  get('/lists/:listId/:listItemId/savers', asked => saversOf(entityTypes.LIST_ITEM, findItem(asked).id)(asked)),
  get('/lists/:listId/:listItemId/voters', asked => page(asked, describeActors(asked, findItem(asked).voters))),
  get('/lists/:listId/:listItemId/comments', asked =>
    page(asked, describeComments(asked, { entityType: entityTypes.LIST_ITEM, entityId: findItem(asked).id })),
  ),
  post('/lists', create),
  put('/lists/:listId', edit),
  remove('/lists/:listId', asked => {
    const { id, creatorId } = findList(asked);
    allow(creatorId === asked.viewer.id || describeList(asked, findList(asked)).hasPermissions.includes('delete'));
    return done(asked.world.lists.delete(id));
  }),
  post('/lists/:listId/:listItemId/vote', vote(true)),
  remove('/lists/:listId/:listItemId/vote', vote(false)),
  post('/lists/:listId/item', asked => {
    const list = findList(asked);
    allow(describeList(asked, list).hasPermissions.includes('add_list_item'));
    const body = sent<SentItem>(asked);
    const item = addItem(asked, list, { ...body, pageId: getPageId(asked, body) });
    const place = getItems(asked, list.id, body.filterByCommunityId).indexOf(item);
    const { totalVotes: _ofTheList, ...totals } = describeTotals(asked, list.id, body.filterByCommunityId);
    return done({ ...describeListItem(asked, item, place), ...totals });
  }),
  put('/lists/:listId/:listItemId', asked => {
    const item = Object.assign(findOwnItem(asked), readItem(asked, sent<SentItem>(asked)));
    return done(describeListItem(asked, item, getItems(asked, item.listId).indexOf(item)));
  }),
  remove('/lists/:listId/:listItemId', asked => {
    const { id, listId } = findOwnItem(asked);
    asked.world.listItems.delete(id);
    return done(describeTotals(asked, listId, asked.query.filterByCommunityId));
  }),
];
