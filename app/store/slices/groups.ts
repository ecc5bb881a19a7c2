import { mapValues } from '@/core/collections';
import { isGroupMember } from '@/core/groupRoles';
import type { ItemEntry } from '@/core/records/common';
import type { GroupRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';
import { groupType } from '@/core/vocabulary/groups';

import { createReducer } from '../createReducer';
import { entityTables } from '../normalisation/entityTables';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { changeInTableAndLists } from './copies/changeInTableAndLists';
import { changesOfEntities } from './copies/changesOfEntities';
import { insertFirst, removeFirst, removeFromLists } from './copies/listEdits';
import { mergeEntities } from './copies/mergeEntities';
import { onEntityGone } from './copies/onEntityGone';
import { storedValue } from './copies/storedValue';

type Members = InfiniteScrollSlot<MemberRecord>;

/** Groups and topics. Lists of them hold ids of the table. */
export type GroupsState = {
  /** Null once the group was deleted here. */
  byId: Record<string, GroupRecord | null>;
  /** When the member was last in each group, as an HTTP date; absent when the device knows of no visit. */
  visitedGroups?: Record<string, string>;
  myGroups: InfiniteScrollSlot;
  suggestedGroups: InfiniteScrollSlot;
  suggestedGroupsTags: Partial<QuerySlot<string[]>>;
  /** Those that the member belongs to, those of one type among them, and those the member runs. */
  membered: InfiniteScrollSlot;
  memberedInTypeGroup: InfiniteScrollSlot<GroupRecord>;
  managed: InfiniteScrollSlot;
  /** Group records as they came: those on the home tab, and those suggested to the member on the own profile. */
  homeCarousel?: InfiniteScrollSlot<GroupRecord>;
  suggested?: InfiniteScrollSlot<GroupRecord>;
  /** Whom the member may invite to a group. */
  suggestedMembers?: Members;
  /** By group, as are the next two. */
  members: Record<string, Members>;
  pendingMembers: Record<string, Members>;
  /** Posts, lists, groups and events are references into their tables; pages stand here themselves. */
  highlightedEntities: Record<string, Partial<QuerySlot<ItemEntry[]>>>;
};

/** The groups that the signed-in member belongs to. */
const ownLists = ({ myGroups, homeCarousel, memberedInTypeGroup }: GroupsState) => ({
  myGroups,
  homeCarousel,
  memberedInTypeGroup,
});

/** A new group, or one that the member has joined, stands first among the member's own. */
function addToOwnLists({ myGroups, homeCarousel, memberedInTypeGroup }: GroupsState, group: GroupRecord) {
  if (group.groupType === groupType.TOPIC) return;
  insertFirst(myGroups, group.id);
  for (const list of [homeCarousel, memberedInTypeGroup]) {
    if (list?.data && !list.data.some(({ id }) => id === group.id)) list.data.unshift(group);
  }
}

const removeHighlights = ({ highlightedEntities }: GroupsState, entityId: string) =>
  removeFromLists(highlightedEntities, entityId);

/** A list doesn't count what is in a group, though it may say null for it, which would empty what is known. */
const asListed = ({ totals, ...group }: GroupRecord): GroupRecord => (totals ? { ...group, totals } : group);

const initialState: GroupsState = {
  byId: {},
  visitedGroups: {},
  myGroups: {},
  suggestedGroups: {},
  suggestedGroupsTags: {},
  membered: {},
  memberedInTypeGroup: {},
  managed: {},
  members: {},
  pendingMembers: {},
  highlightedEntities: {},
};

const changes = changesOfEntities<GroupsState>(changeInTableAndLists);

export const groupsReducer = createReducer<GroupsState>(initialState, {
  ...changes,

  ADD_ENTITIES: ({ byId }, { data }) => mergeEntities(byId, mapValues(data.groups, asListed)),
  GROUP_LOADED: ({ byId }, { group }) => {
    byId[group.id] = { ...group, totals: group.totals ?? null };
  },
  GROUP_CREATE: (state, { group }) => {
    state.byId[group.id] = group;
    addToOwnLists(state, group);
  },
  GROUP_JOIN_OR_LEAVE: (state, payload) => {
    const { groupId, addMember } = payload;
    const wasMember = isGroupMember(state.byId[groupId]?.memberType);
    changes.GROUP_JOIN_OR_LEAVE(state, payload);
    const group = state.byId[groupId];
    if (addMember && group) addToOwnLists(state, storedValue(group));
    if (!addMember && wasMember) removeFromLists(ownLists(state), groupId);
  },
  ...onEntityGone(removeHighlights),
  GROUP_DELETE: ({ byId, members, pendingMembers, ...lists }, { groupId }) => {
    byId[groupId] = null;
    removeFromLists(lists, groupId);
  },

  GROUP_HIGHLIGHT_ITEM: ({ highlightedEntities }, highlighted) => {
    const { groupId, entityId, entityType, entityData } = highlighted;
    const entity = entityTables[entityType] ? { id: entityId, schema: entityType } : entityData;
    insertFirst(highlightedEntities[groupId], { entityId, entityType, entity });
  },
  GROUP_DEHIGHLIGHTED_ITEM: ({ highlightedEntities }, { groupId, entityId }) =>
    removeFirst(highlightedEntities[groupId], entityId),
  DELETE_POST: (state, { postId }) => removeHighlights(state, postId),

  GROUP_RESET_SUGGESTED_GROUPS: ({ suggestedGroups }) => emptyLists(suggestedGroups),
  SET_GROUPS_LAST_VISIT: (state, { visitedGroups }) => {
    state.visitedGroups = visitedGroups;
  },
});
