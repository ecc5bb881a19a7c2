import { getKeyByValue, pick } from '@/core/collections';
import type { GroupRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';
import { groups } from '@/core/storage/storedItems';
import { groupPrivacyType, groupRoleTypes } from '@/core/vocabulary/groups';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { tellFailure } from '../ErrorModal';
import { denormalize } from '../normalisation/denormalize';
import { entityTables } from '../normalisation/entityTables';
import { apiCommand, type CommandAnswer, type CommandParams } from '../requests/apiCommand';
import { apiQuery } from '../requests/apiQuery';
import type { ApiResponse } from '../requests/response';
import { getMemberId } from '../selectors/member';
import { watchMember } from '../session';
import { slotPath } from '../slots/paths';
import type { AppThunk } from '../thunk';
import { sendLastWish } from './sendLastWish';

type GroupId = { groupId: string };

/** Groups change in the store from the server's answer, so a request that fails changes nothing. */
const changeGroup = (groupId: string, patch: Partial<GroupRecord>): StoreAction => ({
  type: 'GROUP_EDIT',
  payload: { groupId, patch },
});

export const createGroup =
  (newGroup: CommandParams<'groups.create'>): AppThunk<Promise<ApiResponse<GroupRecord>>> =>
  async dispatch => {
    const { groupCreation } = analytics.actionEvents;
    try {
      const response = await dispatch(apiCommand('groups.create', newGroup));
      const group = response.data.data;
      dispatch({ type: 'GROUP_CREATE', payload: { group } });
      groupCreation({
        success: true,
        groupId: group.id,
        groupName: group.name,
        totalMembers: group.membersCount,
        containsMedia: Boolean(newGroup.mediaUrl),
        privacyType: group.privacyType,
      }).dispatch();
      return response;
    } catch (err) {
      groupCreation({ success: false, failureReason: String(err) }).dispatch();
      throw err;
    }
  };

export const getGroup =
  ({ groupId }: GroupId): AppThunk<Promise<GroupRecord>> =>
  async dispatch => {
    const response = await dispatch(apiQuery({ query: { domain: 'groups', key: 'getGroup', params: { groupId } } }));
    const group = response.data.data;
    dispatch({ type: 'GROUP_LOADED', payload: { group } });
    return group;
  };

export const editImages =
  ({ groupId, mediaUrl, extraMediaInfo }: CommandParams<'groups.editImage'> & GroupId): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('groups.editImage', { groupId, mediaUrl, extraMediaInfo }));
    const { thumbnail, extraInfo } = data.data.media;
    dispatch(changeGroup(groupId, { media: { thumbnail, extraInfo, url: mediaUrl ?? undefined } }));
  };

/** What a group takes over from the answer. */
const editedFields = {
  name: true,
  tags: true,
  description: true,
  rules: true,
  privacyType: true,
  hideMemberList: true,
  headerItems: true,
  allowedPostTypes: true,
  contextCountryCode: true,
} satisfies Record<Exclude<keyof CommandParams<'groups.edit'>, 'groupId'>, true>;

export const editGroup =
  (edited: CommandParams<'groups.edit'> & GroupId): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('groups.edit', edited));
    dispatch(changeGroup(edited.groupId, pick(data.data, Object.keys(editedFields))));
  };

export const deleteGroup =
  ({ groupId }: GroupId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('groups.delete', { groupId }));
    dispatch({ type: 'GROUP_DELETE', payload: { groupId } });
  };

type Membership = GroupId & {
  groupName?: string;
  totalMembers?: number;
  privacyType?: string;
  /** The signed-in member. */
  user: MemberRecord;
  originType?: string;
};

const describe = ({ groupId, groupName, totalMembers, privacyType, originType }: Membership) => ({
  groupId,
  groupName,
  totalMembers,
  privacyType: getKeyByValue(groupPrivacyType, privacyType),
  originType,
});

type JoinOrLeave = ActionPayloads['GROUP_JOIN_OR_LEAVE'];

const setMembership = ({ groupId }: Membership, isMember: boolean, send: AppThunk<Promise<void>>) =>
  sendLastWish(`membership of ${groupId}`, isMember, send);

/** A private group may have the member wait for approval. */
export const joinGroup = (membership: Membership): AppThunk<Promise<void>> =>
  setMembership(membership, true, async dispatch => {
    const { groupId, user } = membership;
    const { data } = await dispatch(apiCommand('groups.join', { groupId }));
    analytics.actionEvents.joinedGroup(describe(membership)).dispatch();
    const { pendingCount, members } = data.data;
    const memberType = members?.[0]?.memberType;
    const payload: JoinOrLeave = {
      groupId,
      member: pick(user, ['id', 'name', 'themeColor', 'media']),
      addMember: memberType !== groupRoleTypes.PENDING,
      patch: { pendingCount, memberType },
    };
    dispatch({ type: 'GROUP_JOIN_OR_LEAVE', payload });
  });

/** Also withdraws a request to join. */
export const leaveGroup = (membership: Membership): AppThunk<Promise<void>> =>
  setMembership(membership, false, async dispatch => {
    const { groupId, user: member } = membership;
    const { data } = await dispatch(apiCommand('groups.leave', { groupId }));
    analytics.actionEvents.unJoinedGroup(describe(membership)).dispatch();
    const patch = { pendingCount: data.data.pendingCount, memberType: groupRoleTypes.NOT_MEMBER };
    const payload: JoinOrLeave = { groupId, member, addMember: false, patch };
    dispatch({ type: 'GROUP_JOIN_OR_LEAVE', payload });
  });

const changeCounts = (groupId: string, { membersCount, pendingCount }: CommandAnswer<'groups.removeMembers'>) =>
  changeGroup(groupId, { membersCount, pendingCount });

type RoleChange = GroupId & {
  groupName?: string;
  memberId: string;
  memberName?: string;
  memberType: string;
  originType?: string;
};

export const changeMemberRole =
  ({ memberType, ...change }: RoleChange): AppThunk<Promise<ApiResponse>> =>
  async dispatch => {
    const { groupId, memberId } = change;
    const response = await dispatch(
      apiCommand('groups.changeMembersRole', { groupId, membersIds: [memberId], memberType }),
    );
    const role = getKeyByValue(groupRoleTypes, memberType);
    analytics.actionEvents.changeMemberRole({ ...change, memberType: role }).dispatch();
    dispatch(changeCounts(groupId, response.data.data));
    return response;
  };

export const removeMember =
  ({ groupId, memberId }: GroupId & { memberId: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('groups.removeMembers', { groupId, membersIds: [memberId] }));
    dispatch(changeCounts(groupId, data.data));
  };

export const addMembers =
  ({ groupId, membersIds }: GroupId & { membersIds: string[] }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('groups.addMembers', { groupId, membersIds }));
  };

type Highlighted = ActionPayloads['GROUP_HIGHLIGHT_ITEM'];

/** Shows an entity among the group's highlights. The member sees it there at once, until the server refuses it. */
export const highlightEntity =
  (highlighted: Highlighted): AppThunk =>
  (dispatch, getState) => {
    const { groupId, entityId, entityType, entityData } = highlighted;
    dispatch(apiCommand('groups.highlightEntity', { groupId, entityId, entityType })).catch((error: unknown) => {
      dispatch({ type: 'GROUP_DEHIGHLIGHTED_ITEM', payload: highlighted });
      tellFailure(error);
    });
    const table = entityTables[entityType];
    const { entity } = denormalize({ dataProp: entityId, state: getState() });
    // An event that a post shares stands in that post only.
    if (table && entityData && entity === entityId) {
      dispatch({ type: 'ADD_ENTITIES', payload: { data: { [table]: { [entityId]: entityData } } } });
    }
    dispatch({ type: 'GROUP_HIGHLIGHT_ITEM', payload: highlighted });
  };

export const dehighlightEntity =
  (highlighted: Highlighted): AppThunk =>
  dispatch => {
    const { groupId, entityId, entityType } = highlighted;
    dispatch(apiCommand('groups.dehighlightEntity', { groupId, entityId })).catch((error: unknown) => {
      dispatch({ type: 'GROUP_HIGHLIGHT_ITEM', payload: highlighted });
      tellFailure(error);
    });
    dispatch({ type: 'GROUP_DEHIGHLIGHTED_ITEM', payload: { groupId, entityId, entityType } });
  };

export const getSuggestedGroupsTags = () =>
  apiQuery({
    reducerStatePath: slotPath('groups', 'suggestedGroupsTags'),
    query: { domain: 'groups', key: 'getSuggestedGroupsTags' },
  });

export const resetSuggestedGroups = (): StoreAction => ({ type: 'GROUP_RESET_SUGGESTED_GROUPS' });

/** The device keeps the visits of every member who has signed in on it. */
export const setGroupsLastVisit =
  (userId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasSignedOut = watchMember(getState);
    const visits = await groups.get('byUserId');
    if (!hasSignedOut()) dispatch({ type: 'SET_GROUPS_LAST_VISIT', payload: { visitedGroups: visits?.[userId] } });
  };

/** The signed-in member is in the group now. */
export const setGroupLastVisit =
  ({ groupId }: GroupId): AppThunk<Promise<void>> =>
  async (dispatch, getState, { now }) => {
    const userId = getMemberId(getState());
    const hasSignedOut = watchMember(getState);
    const visit = { [groupId]: new Date(now()).toUTCString() };
    await groups
      .change(stored => ({
        byUserId: { ...stored?.byUserId, [userId]: { ...stored?.byUserId?.[userId], ...visit } },
      }))
      .catch(err => Logger.error({ message: 'Failed to keep the visit of a group', err }));
    if (!hasSignedOut()) await dispatch(setGroupsLastVisit(userId));
  };
