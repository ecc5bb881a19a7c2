import type { ItemEntry } from '@/core/records/common';
import type { GroupRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';
import { groupRoleTypes } from '@/core/vocabulary/codes';

import { createReducer } from '../createReducer';
import { entityTables } from '../normalisation/entityTables';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { changeInSlots } from './copies/changeInSlots';
import { changeInTable } from './copies/changeInTable';
import { changesOfEntities } from './copies/changesOfEntities';
import { insertFirst } from './copies/listEdits';
import { mergeEntities } from './copies/mergeEntities';
import type { SharedPayloads } from './copies/payloads';

type Members = InfiniteScrollSlot<MemberRecord>;

/** Groups and topics. Lists of them hold ids of the table. */
export type GroupsState = {
  /** Null once the group was deleted here. */
  byId: Record<string, GroupRecord | null>;
  /** When the member was last in each group, as an HTTP date; absent when the device knows of no visit. */
  visitedGroups?: Record<string, string>;
  myGroups: InfiniteScrollSlot;
  suggestedGroups: InfiniteScrollSlot;
  suggestedGroupsTags: Partial<QuerySlot>;
  /** Those that the member belongs to, those of one type among them, and those the member runs. */
  membered: InfiniteScrollSlot;
  memberedInTypeGroup: InfiniteScrollSlot;
  managed: InfiniteScrollSlot;
  /** By group, as are the next two. */
  members: Record<string, Members>;
  pendingMembers: Record<string, Members>;
  /** Posts, lists, groups and events are references into their tables; pages stand here themselves. */
  highlightedEntities: Record<string, Partial<QuerySlot<ItemEntry[]>>>;
};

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

const countedRoles: unknown[] = [
  groupRoleTypes.OWNER,
  groupRoleTypes.MODERATOR,
  groupRoleTypes.MEMBER,
  groupRoleTypes.IN_THE_GROUP,
];

export type JoinOrLeave = {
  groupId: string;
  /** The signed-in member. */
  member: MemberRecord;
  /** Not while the request waits for approval. */
  addMember: boolean;
  patch: Pick<GroupRecord, 'pendingCount' | 'memberType'>;
};

type Edit = { groupId: string; patch: Partial<GroupRecord> };

export const groupsReducer = createReducer<GroupsState>(initialState, {
  ...changesOfEntities<GroupsState>((state, id, change) => {
    changeInTable(state, id, change);
    changeInSlots(state.highlightedEntities, id, change);
  }),

  ADD_ENTITIES: ({ byId }, { data }: { data: { groups?: Record<string, GroupRecord> } }) =>
    mergeEntities(byId, data.groups),
  GROUP_LOADED: ({ byId }, { group }: { group: GroupRecord }) => {
    byId[group.id] = group;
  },
  GROUP_CREATE: ({ byId, myGroups }, { group }: { group: GroupRecord }) => {
    byId[group.id] = group;
    insertFirst(myGroups, group.id);
  },
  GROUP_EDIT: ({ byId }, { groupId, patch }: Edit) => {
    byId[groupId] = { id: groupId, name: '', ...byId[groupId], ...patch };
  },
  GROUP_DELETE: ({ byId }, { groupId }: { groupId: string }) => {
    byId[groupId] = null;
  },

  GROUP_JOIN_OR_LEAVE: ({ byId }, { groupId, member, addMember, patch }: JoinOrLeave) => {
    const group = byId[groupId];
    if (!group) return;
    // A request that waits for approval was never counted.
    const step = Number(addMember) - Number(countedRoles.includes(group.memberType));
    const others = group.lastMembers?.filter(({ id }) => id !== member.id);
    Object.assign(group, patch, { membersCount: Math.max(0, (group.membersCount ?? 0) + step) });
    if (others) group.lastMembers = addMember ? [member, ...others] : others;
  },

  GROUP_HIGHLIGHT_ITEM: ({ highlightedEntities }, highlighted: SharedPayloads['GROUP_HIGHLIGHT_ITEM']) => {
    const { groupId, entityId, entityType, entityData } = highlighted;
    const entity = entityTables[entityType] ? { id: entityId, schema: entityType } : entityData;
    highlightedEntities[groupId]?.data?.unshift({ entityId, entityType, entity });
  },
  GROUP_DEHIGHLIGHTED_ITEM: (state, { groupId, entityId }: SharedPayloads['GROUP_HIGHLIGHT_ITEM']) => {
    const highlights = state.highlightedEntities[groupId];
    if (highlights?.data) highlights.data = highlights.data.filter(item => item.entityId !== entityId);
  },

  GROUP_RESET_SUGGESTED_GROUPS: state => {
    state.suggestedGroups = {};
  },
  SET_GROUPS_LAST_VISIT: (state, { visitedGroups }: Pick<GroupsState, 'visitedGroups'>) => {
    state.visitedGroups = visitedGroups;
  },
});
