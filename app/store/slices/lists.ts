import { isEqual, keyBy, uniqBy } from '@/core/collections';
import type { ItemEntry } from '@/core/records/common';
import type { ListItemRecord, ListRecord, SentList, TransferQuotes } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { getUpdatedVotesForItem } from '../normalisation/listItems';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { changeInTableAndLists } from './copies/changeInTableAndLists';
import { changesOfComments } from './copies/changesOfComments';
import { changesOfEntities } from './copies/changesOfEntities';
import { insertAt, insertFirst, removeFirst } from './copies/listEdits';
import { mergeRecords } from './copies/mergeEntities';
import { storedValue } from './copies/storedValue';

/** A list with the pages of its items that are loaded, and the offers that its form has found. */
export type StoredList = ListRecord & {
  items?: InfiniteScrollSlot<ListItemRecord>;
  quotes?: QuerySlot<TransferQuotes>;
};

export type ListsState = {
  /** Null once the list was deleted here. */
  byId: Record<string, StoredList | null>;
  /** The lists of the lobby. */
  data?: InfiniteScrollSlot<string | ItemEntry> | null;
  savedLists?: InfiniteScrollSlot<ItemEntry>;
};

type ListId = { listId: string };
type ItemId = ListId & { listItemId: string };
type Items = readonly ListItemRecord[];

/** Screens find an item by its number, which is its place. */
export const numbered = (items: Items) => items.map((item, idx) => (item.idx === idx ? item : { ...item, idx }));

/** What comes anew stands first, as it came; whatever else is loaded stays after it. */
function mergeItems(stored: Items | null | undefined, incoming: ListItemRecord[]) {
  if (!stored) return incoming;
  const known = keyBy(stored, 'id');
  const updated = incoming.map(item => mergeRecords(known[item.id], item));
  return numbered(uniqBy([...updated, ...stored], 'id'));
}

function storeList({ byId }: ListsState, { items, ...list }: SentList) {
  const stored = storedValue(byId[list.id]);
  const merged = mergeRecords<StoredList>(stored, list);
  const data = items && mergeItems(stored?.items?.data, items);
  byId[list.id] =
    data && !isEqual(data, stored?.items?.data) ? { ...merged, items: { ...stored?.items, data } } : merged;
}

/** Changes the loaded items of a list if the one in question is among them, and then answers the list. */
function changeItems(
  { byId }: ListsState,
  { listId, listItemId }: ItemId,
  change: (items: Items, item: ListItemRecord) => Items,
) {
  const list = byId[listId];
  const items = storedValue(list?.items?.data);
  const item = items?.find(({ id }) => id === listItemId);
  if (!list?.items || !items || !item) return undefined;
  list.items.data = numbered(change(items, item));
  return list;
}

const replaceItem = (state: ListsState, ids: ItemId, replace: (old: ListItemRecord) => ListItemRecord) =>
  changeItems(state, ids, (items, old) => items.map(item => (item === old ? replace(old) : item)));

/** The most voted come first. Among equals a new vote puts an item last; one that was taken back puts it first. */
function placeByVotes(items: Items, item: ListItemRecord) {
  const { id: ownId, voted, totalVotes: ownVotes = 0 } = item;
  const others = items.filter(({ id }) => id !== ownId);
  const next = others.findIndex(({ totalVotes = 0 }) => (voted ? totalVotes < ownVotes : totalVotes <= ownVotes));
  return insertAt(others, next < 0 ? others.length : next, item);
}

function onVote(state: ListsState, { voted, voter, sortByVotes = true, ...ids }: ActionPayloads['LIST_ITEM_VOTE']) {
  const list = changeItems(state, ids, (items, old) => {
    const item = getUpdatedVotesForItem({ item: old, voted, voter });
    return sortByVotes ? placeByVotes(items, item) : items.map(other => (other === old ? item : other));
  });
  if (list) list.totalVotes = Math.max(0, (list.totalVotes ?? 0) + (voted ? 1 : -1));
}

const changes = changesOfEntities<ListsState>(changeInTableAndLists);

const commentChanges = changesOfComments<ListsState>(entityTypes.LIST_ITEM, (state, listItemId, add, change) => {
  for (const listId of Object.keys(storedValue(state.byId))) {
    replaceItem(state, { listId, listItemId }, ({ totalComments = 0, comments = [], ...item }) => ({
      ...item,
      totalComments: Math.max(0, totalComments + add),
      comments: change(comments),
    }));
  }
});

/** Items hold a copy of their page. */
function patchPages(state: ListsState, { pageId, patch }: ActionPayloads['PAGES/PATCH_PAGE']) {
  for (const [listId, list] of Object.entries(storedValue(state.byId))) {
    for (const { id: listItemId, page } of list?.items?.data ?? []) {
      if (page?.id === pageId) {
        replaceItem(state, { listId, listItemId }, item => ({ ...item, page: { ...page, ...patch({ page }) } }));
      }
    }
  }
}

function onSave(state: ListsState, payload: ActionPayloads['SAVE']) {
  const { entityId, entityType, parentId: listId = '', saved } = payload;
  if (entityType === entityTypes.LIST_ITEM) {
    replaceItem(state, { listId, listItemId: entityId }, item => ({ ...item, isSaved: saved }));
    return;
  }
  changes.SAVE(state, payload);
  if (entityType !== entityTypes.LIST) return;
  if (saved) insertFirst(state.savedLists, { entityId, entityType, entity: { id: entityId, schema: entityType } });
  else removeFirst(state.savedLists, entityId);
}

export const listsReducer = createReducer<ListsState>(
  { byId: {} },
  {
    ...changes,
    ...commentChanges,
    SAVE: onSave,
    UNSAVE: onSave,
    'PAGES/PATCH_PAGE': patchPages,

    ADD_ENTITIES: (state, { data: { lists = {} } }) => Object.values(lists).forEach(list => storeList(state, list)),
    LIST_CREATE: (state, list) => {
      storeList(state, list);
      // Whoever comes back from creating it finds it in the lobby, which loads anew.
      emptyLists(state.data);
    },
    LIST_LOADED: storeList,
    LIST_DELETE: ({ byId, data, savedLists }, { listId }) => {
      if (byId[listId]) byId[listId] = null;
      removeFirst(data ?? undefined, listId);
      removeFirst(savedLists, listId);
    },
    RESET_LIST_ITEMS_AND_TOTALS: ({ byId }, { listId }) => {
      emptyLists(byId[listId]?.items);
      delete byId[listId]?.filteredTotals;
    },
    RESET_LISTS: ({ data }) => emptyLists(data),

    LIST_ITEM_VOTE: onVote,
    LIST_ITEM_UNVOTE: onVote,
    LIST_ITEM_LOADED: (state, { comments = [], ...item }) => {
      const { id: listItemId, listId = '' } = item;
      replaceItem(state, { listId, listItemId }, () => ({ ...item, comments: comments.map(({ id }) => id) }));
    },
    LIST_ITEM_EDIT: (state, { editedItem, ...ids }) => {
      replaceItem(state, ids, item => ({ ...item, ...editedItem }));
    },
    LIST_ADDED_ITEM: ({ byId }, { listId, newItem }) => {
      const list = byId[listId];
      if (!list) return;
      const { totalContributors, totalItems, filteredTotals = {} } = newItem;
      Object.assign(list, { totalContributors, totalItems, filteredTotals });
      const items = storedValue(list.items?.data);
      if (list.items && items) list.items.data = numbered(insertAt(items, newItem.idx ?? items.length, newItem));
    },
    LIST_ITEM_DELETE: (state, { data, ...ids }) => {
      const list = changeItems(state, ids, (items, deleted) => items.filter(item => item !== deleted));
      if (!list) return;
      // The next page's first item has moved up into the last one, which is therefore asked for once more.
      if (list.items?.page) list.items.page -= 1;
      const { totalContributors, totalItems, totalVotes, filteredTotals = {} } = data;
      Object.assign(list, { totalContributors, totalItems, totalVotes, filteredTotals });
    },
  },
);
