import type { ActorRecord } from '@/core/records/common';
import type { ListItemRecord, ListRecord, SentList } from '@/core/records/community';
import { activationTypes } from '@/core/vocabulary/activations';
import { entityTypes } from '@/core/vocabulary/content';
import { analytics } from '@/telemetry/analytics';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { apiCommand, type CommandParams } from '../requests/apiCommand';
import { apiQuery } from '../requests/apiQuery';
import type { AppThunk } from '../thunk';

type ListId = { listId: string };
type ItemId = ListId & { listItemId: string };

type Pictured = {
  mediaUrl?: string | null;
  extraMediaInfo?: object | null;
  pageId?: string | null;
  googlePlaceId?: string | null;
  scrapedUrlId?: string | null;
  /** The picture is the member's own, not that of the page, place or link. */
  isUserMedia?: boolean;
};

/** An item that points at a page, a place or a link shows its picture, unless the member has given another. */
function buildListItemBody<Item extends Pictured>({ isUserMedia, mediaUrl, extraMediaInfo, ...item }: Item) {
  const showsTarget = Boolean(item.pageId || item.googlePlaceId || item.scrapedUrlId) && !isUserMedia;
  return showsTarget ? item : { ...item, mediaUrl, extraMediaInfo };
}

type NewItem = CommandParams<'lists.addItemToList'> & ListId & Pick<Pictured, 'isUserMedia'>;

type NewList = Omit<CommandParams<'lists.create'>, 'items' | 'tags'> & {
  tags?: readonly string[];
  items?: Omit<NewItem, 'listId'>[];
};

export const createList =
  ({ list }: { list: NewList }): AppThunk<Promise<ListRecord>> =>
  async dispatch => {
    const { postCreation } = analytics.actionEvents;
    try {
      const items = list.items?.map(buildListItemBody);
      const { data } = await dispatch(apiCommand('lists.create', { ...list, items }));
      const created = data.data;
      dispatch({ type: 'LIST_CREATE', payload: created });
      postCreation({
        success: true,
        postId: created.id,
        postType: entityTypes.LIST,
        postCreatorId: created.creator?.id,
        postCreatorName: created.creator?.name,
        contextId: list.contextId,
        contextType: list.contextType,
        numberOfChars: list.description?.length,
        tags: list.tags,
      }).dispatch();
      return created;
    } catch (err) {
      postCreation({ success: false, failureReason: String(err) }).dispatch();
      throw err;
    }
  };

type ListChanges = Omit<CommandParams<'lists.edit'>, 'listId' | 'items'>;

/** The store keeps the cover as a record of its own. */
function toRecord({ mediaUrl, extraMediaInfo, ...changes }: ListChanges) {
  const hasNewCover = mediaUrl !== undefined || extraMediaInfo !== undefined;
  return { ...changes, ...(hasNewCover && { media: { url: mediaUrl, extraInfo: extraMediaInfo } }) };
}

export const updateList =
  ({ listId, delta }: ListId & { delta: ListChanges }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('lists.edit', { ...delta, listId }));
    dispatch({ type: 'LIST_UPDATE', payload: { listId, delta: toRecord(delta) } });
  };

type ListRequest = ListId & {
  /** [longitude, latitude] */
  location?: readonly number[];
  sortBy?: string;
  filterByCommunityId?: string;
  withoutItems?: boolean;
};

/** The items stay out of the store: there they come page by page. */
export const getList =
  (params: ListRequest): AppThunk<Promise<SentList>> =>
  async dispatch => {
    const { data } = await dispatch(apiQuery({ query: { domain: 'lists', key: 'getList', params } }));
    const { items, ...list } = data.data;
    dispatch({ type: 'LIST_LOADED', payload: list });
    return data.data;
  };

/** How many items the list has in each community. */
export const getCommunitiesTotalItems =
  ({ listId }: ListId): AppThunk<Promise<{ id: string; totalItems: number }[]>> =>
  async dispatch => {
    const query = { domain: 'lists', key: 'getCommunitiesTotalItems', params: { listId } } as const;
    const { data } = await dispatch(apiQuery({ query }));
    return data.data;
  };

export const deleteList =
  ({ listId }: ListId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('lists.delete', { listId }));
    dispatch({ type: 'LIST_DELETE', payload: { listId } });
  };

export const getListItem =
  ({ listItemId }: Pick<ItemId, 'listItemId'>): AppThunk<Promise<void>> =>
  async dispatch => {
    const query = { domain: 'lists', key: 'getListItem', params: { listItemId } } as const;
    const { data } = await dispatch(apiQuery({ query }));
    dispatch({ type: 'LIST_ITEM_LOADED', payload: data.data });
  };

type Vote = ItemId & {
  /** Whether the member votes for the item or takes the vote back. */
  voteAction: boolean;
  voter: ActorRecord;
  sortByVotes?: boolean;
  screenName?: string;
  listViewType?: string;
};

export const toggleListItemVote =
  ({ listId, listItemId, voteAction: voted, voter, sortByVotes = true, ...placement }: Vote): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand(voted ? 'lists.vote' : 'lists.unVote', { listId, listItemId }));
    const payload: ActionPayloads['LIST_ITEM_VOTE'] = { listId, listItemId, voted, voter, sortByVotes };
    dispatch({ type: voted ? 'LIST_ITEM_VOTE' : 'LIST_ITEM_UNVOTE', payload });
    const { voteAction, unVoteAction } = analytics.actionEvents;
    const buildEvent = voted ? voteAction : unVoteAction;
    buildEvent({ ...placement, actorId: voter.id, actorName: voter.name, listId, listItemId }).dispatch();
  };

type Addition = {
  data: NewItem;
  /** What only the analytics event tells of the item. */
  analyticsData?: { isPassive?: boolean; listName?: string; creatorId?: string; creatorName?: string };
  /** Begun from a prompt in the feed. */
  isActivation?: boolean;
};

export const addItemToList =
  ({ data: item, analyticsData, isActivation }: Addition): AppThunk<Promise<ListItemRecord>> =>
  async dispatch => {
    const { listId, pageId } = item;
    const { data } = await dispatch(apiCommand('lists.addItemToList', buildListItemBody(item)));
    const componentName = isActivation ? activationTypes.ACTION : undefined;
    analytics.actionEvents.listItemCreation({ ...analyticsData, listId, pageId, componentName }).dispatch();
    dispatch({ type: 'LIST_ADDED_ITEM', payload: { listId, newItem: data.data } });
    return data.data;
  };

export const editListItem =
  (item: CommandParams<'lists.editListItem'> & ItemId & Pick<Pictured, 'isUserMedia'>): AppThunk<Promise<void>> =>
  async dispatch => {
    const { listId, listItemId } = item;
    const { data } = await dispatch(apiCommand('lists.editListItem', buildListItemBody(item)));
    dispatch({ type: 'LIST_ITEM_EDIT', payload: { listId, listItemId, editedItem: data.data } });
  };

export const deleteListItem =
  ({ listId, listItemId, filterByCommunityId }: ItemId & { filterByCommunityId?: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('lists.deleteListItem', { listId, listItemId, filterByCommunityId }));
    dispatch({ type: 'LIST_ITEM_DELETE', payload: { listId, listItemId, data: data.data } });
  };

/** Before a list is shown in another order or for another place. */
export const resetListItemsAndTotals = (payload: ListId): StoreAction => ({
  type: 'RESET_LIST_ITEMS_AND_TOTALS',
  payload,
});

export const resetLists = (): StoreAction => ({ type: 'RESET_LISTS' });
