import { get, getKeyByValue } from '@/core/collections';
import type { ActorRecord } from '@/core/records/common';
import type { EventRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';
import { activationTypes } from '@/core/vocabulary/activations';
import { eventPrivacyTypes, rsvpStatuses, type InviteesListType } from '@/core/vocabulary/events';
import { friendshipStatusType } from '@/core/vocabulary/members';
import { analytics } from '@/telemetry/analytics';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { apiCommand, type CommandParams } from '../requests/apiCommand';
import { apiQuery } from '../requests/apiQuery';
import type { ApiResponse } from '../requests/response';
import { slotPath } from '../slots/paths';
import type { AppThunk } from '../thunk';
import { inviteFriendRequest, updateFriendStatus } from './friendshipActions';
import { sendLastWish } from './sendLastWish';

type EventId = { eventId: string };

type NewEvent = CommandParams<'events.create'> & {
  /** The signed-in member, the first to be invited. */
  creator: ActorRecord;
  /** Begun from a prompt in the feed. */
  isActivation?: boolean;
};

export const createEvent =
  ({ creator, isActivation, ...newEvent }: NewEvent): AppThunk<Promise<ApiResponse<EventRecord>>> =>
  async dispatch => {
    const response = await dispatch(apiCommand('events.create', newEvent));
    const event = { ...response.data.data, invitees: [creator] };
    analytics.actionEvents
      .eventCreation({
        eventId: event.id,
        eventName: event.name,
        tags: event.tags?.join(', '),
        privacyType: getKeyByValue(eventPrivacyTypes, event.privacyType),
        date: event.startTime,
        ...(isActivation && { componentName: activationTypes.ACTION }),
      })
      .dispatch();
    dispatch({ type: 'EVENT_CREATE', payload: { event } });
    return { ...response, data: { ...response.data, data: event } };
  };

export const getEvent =
  ({ eventId }: EventId): AppThunk<Promise<EventRecord>> =>
  async dispatch => {
    const response = await dispatch(apiQuery({ query: { domain: 'events', key: 'getEvent', params: { eventId } } }));
    const event = response.data.data;
    dispatch({ type: 'EVENT_LOADED', payload: { event } });
    return event;
  };

const changeEvent = (eventId: string, patch: Partial<EventRecord>): StoreAction => ({
  type: 'EVENT_EDIT',
  payload: { eventId, patch },
});

type EditedEvent = EventId &
  Pick<EventRecord, 'name' | 'website' | 'startTime' | 'tags' | 'description' | 'privacyType' | 'hostType'> & {
    /** Null takes it away. */
    endTime?: string | null;
    /** Null for an event online. */
    googleId?: string | null;
    host: ActorRecord & { entityType: string };
    contextCountryCode?: string[];
  };

export const editEvent =
  ({ eventId, googleId, host, ...edited }: EditedEvent): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hostEntity = { hostEntityId: host.id, hostEntityType: host.entityType };
    const { data } = await dispatch(apiCommand('events.edit', { ...edited, ...hostEntity, eventId, googleId }));
    const { address, mapUrl } = data.data;
    const known = { endTime: edited.endTime ?? undefined, googlePlaceId: googleId ?? undefined };
    // An event that has moved must not keep the map of its old place.
    const hasMoved = address?.fullAddress !== getState().events.byId[eventId]?.address?.fullAddress;
    dispatch(changeEvent(eventId, { ...edited, ...known, address, ...(hasMoved && { mapUrl }), hosts: [host] }));
  };

type Cover = EventId & { mediaUrl: string; extraMediaInfo?: object | null };

export const editImages =
  ({ eventId, mediaUrl, extraMediaInfo }: Cover): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('events.editImage', { eventId, mediaUrl, extraMediaInfo }));
    dispatch(changeEvent(eventId, { media: { type: 'image', url: mediaUrl, extraInfo: extraMediaInfo } }));
  };

export const deleteEvent =
  ({ eventId }: EventId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('events.delete', { eventId }));
    dispatch({ type: 'EVENT_DELETE', payload: { eventId } });
  };

type Answer = EventId & {
  eventName?: string;
  rsvpStatus: number;
  /** The member's answer before. */
  oldRSVP?: number;
  /** The event's. */
  tags?: string[];
  originType?: string;
};

/** The signed-in member's answer to an invitation. */
export const setRSVP = ({
  eventId,
  eventName,
  rsvpStatus,
  tags,
  originType,
  ...answer
}: Answer): AppThunk<Promise<void>> =>
  sendLastWish(`answer to ${eventId}`, rsvpStatus, async (dispatch, getState) => {
    // An answer given meanwhile is the one before this. Some come as a text.
    const oldRSVP = Number(getState().events.byId[eventId]?.userRSVP ?? answer.oldRSVP);
    const { data } = await dispatch(apiCommand('events.setRSVP', { eventId, rsvpStatus }));
    const { rsvpCounts = {}, invitees } = data.data;
    const payload: ActionPayloads['EVENT_SET_RSVP'] = { eventId, rsvpStatus, oldRSVP, rsvpCounts, invitees, tags };
    dispatch({ type: 'EVENT_SET_RSVP', payload });
    analytics.actionEvents
      .setEventRSVP({
        eventId,
        eventName,
        rsvpStatus: getKeyByValue(rsvpStatuses, rsvpStatus),
        oldRSVP: getKeyByValue(rsvpStatuses, oldRSVP),
        originType,
      })
      .dispatch();
  });

type Invitation = EventId & { inviteesIds: string[]; invitees: ActorRecord[] };

export const inviteGuests =
  ({ eventId, inviteesIds, invitees }: Invitation): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('events.addInvitees', { eventId, inviteesIds }));
    dispatch({ type: 'EVENT_INVITE_GUESTS', payload: { eventId, invitees } });
  };

export const getSuggestedEventsTags = () =>
  apiQuery({
    reducerStatePath: slotPath('events', 'suggestedEventsTags'),
    query: { domain: 'events', key: 'getSuggestedEventsTags' },
  });

type InviteeStatus = { friendId: string; friendshipStatus: number; listType: InviteesListType };

/** Of the signed-in member with a guest in one of the lists of guests. */
export const updateFriendshipStatus = (payload: InviteeStatus): StoreAction => ({
  type: 'EVENT_UPDATE_FRIENDSHIP_STATUS',
  payload,
});

type Guest = { guest: MemberRecord; listType: InviteesListType };

/** Asks a guest in one of these lists to be a friend, or takes that back; the answer says how the two stand now. */
export const toggleFriendRequest =
  ({ guest: { id: friendId, name, friendshipStatus: before }, listType }: Guest): AppThunk<Promise<void>> =>
  async dispatch => {
    const isAsked = before === friendshipStatusType.REQUEST_SENT || before === friendshipStatusType.FRIENDS;
    const answer = isAsked
      ? await dispatch(apiCommand('friendships.unfriend', { toId: friendId }))
      : await dispatch(inviteFriendRequest({ userId: friendId, userName: name, friendshipStatus: before }));
    // A refused request is taken back already.
    if (!answer) return;
    const friendshipStatus: number = get(answer, `data.data.${friendId}`) ?? friendshipStatusType.NOT_FRIENDS;
    dispatch(updateFriendshipStatus({ friendId, friendshipStatus, listType }));
    dispatch(updateFriendStatus({ userId: friendId, friendshipStatus }));
  };

export const resetSuggestedEvents = (): StoreAction => ({ type: 'EVENT_RESET_SUGGESTED_EVENTS' });
export const resetMyEvents = (): StoreAction => ({ type: 'EVENT_RESET_MY_EVENTS' });
export const clearInvitees = (): StoreAction => ({ type: 'EVENT_CLEAR_INVITEES' });
