import { sortBy } from '@/core/collections';
import type { EventRecord } from '@/core/records/community';
import type { MemberRecord, NeighborhoodRecord } from '@/core/records/member';
import { rsvpStatuses, type InviteesListType } from '@/core/vocabulary/events';

import { createReducer } from '../createReducer';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { changeCopies } from './copies/changeCopies';
import { changeInTableAndLists } from './copies/changeInTableAndLists';
import { changesOfEntities } from './copies/changesOfEntities';
import { setInLists } from './copies/friendship';
import { insertFirst, removeFirst } from './copies/listEdits';
import { mergeEntities } from './copies/mergeEntities';

export type EventsState = {
  /** Null once the event was deleted here. */
  byId: Record<string, EventRecord | null>;
  suggestedEvents: InfiniteScrollSlot;
  myEvents: InfiniteScrollSlot;
  /** Of the event on screen, by their answer. */
  invitees: Partial<Record<InviteesListType, InfiniteScrollSlot<MemberRecord>>>;
  suggestedEventsTags: Partial<QuerySlot<string[]>>;
  /** Whom the member may invite. */
  suggestedGuests: InfiniteScrollSlot<MemberRecord>;
  /** The neighborhoods to filter events by. */
  hoods?: InfiniteScrollSlot<NeighborhoodRecord>;
};

const initialState: EventsState = {
  byId: {},
  suggestedEvents: {},
  myEvents: {},
  invitees: {},
  suggestedEventsTags: {},
  suggestedGuests: {},
};

const changes = changesOfEntities<EventsState>(changeInTableAndLists);

/** An event for which the member has answered stands among the member's own, the soonest first. */
function listAmongOwn({ byId, myEvents }: EventsState, eventId: string, rsvpStatus: number) {
  const isComing = rsvpStatus === rsvpStatuses.YES || rsvpStatus === rsvpStatuses.MAYBE;
  // A host has the event in any case.
  if (!isComing && !byId[eventId]?.hasEditPermissions) removeFirst(myEvents, eventId);
  if (!isComing || !myEvents.data || myEvents.data.includes(eventId)) return;
  myEvents.data = sortBy([...myEvents.data, eventId], id => byId[id]?.startTime);
}

export const eventsReducer = createReducer<EventsState>(initialState, {
  ...changes,

  ADD_ENTITIES: ({ byId }, { data }) => mergeEntities(byId, data.events),
  EVENT_LOADED: ({ byId }, { event }) => {
    byId[event.id] = event;
  },
  EVENT_CREATE: ({ byId, myEvents }, { event }) => {
    byId[event.id] = event;
    myEvents.data ??= [];
    insertFirst(myEvents, event.id);
  },
  EVENT_DELETE: ({ byId, myEvents, suggestedEvents }, { eventId }) => {
    byId[eventId] = null;
    removeFirst(myEvents, eventId);
    removeFirst(suggestedEvents, eventId);
  },

  EVENT_SET_RSVP: (state, payload) => {
    const { eventId, rsvpStatus } = payload;
    // Who may still come goes on seeing the event suggested.
    if (rsvpStatus === rsvpStatuses.YES || rsvpStatus === rsvpStatuses.NO) removeFirst(state.suggestedEvents, eventId);
    changes.EVENT_SET_RSVP(state, payload);
    listAmongOwn(state, eventId, rsvpStatus);
  },
  EVENT_INVITE_GUESTS: ({ byId }, { eventId, invitees }) => {
    const event = byId[eventId];
    if (!event?.invitees || !event.rsvpCounts) return;
    event.invitees.push(...invitees);
    event.rsvpCounts.invited = (event.rsvpCounts.invited ?? 0) + invitees.length;
  },
  UPDATE_FRIEND_STATUS: ({ invitees }, payload) => setInLists(invitees, payload),
  EVENT_UPDATE_FRIENDSHIP_STATUS: (state, { friendId, friendshipStatus, listType }) =>
    changeCopies(
      state.invitees[listType]?.data,
      ({ id }) => id === friendId,
      member => {
        member.friendshipStatus = friendshipStatus;
      },
    ),

  EVENT_RESET_SUGGESTED_EVENTS: ({ suggestedEvents }) => emptyLists(suggestedEvents),
  EVENT_RESET_MY_EVENTS: ({ myEvents }) => emptyLists(myEvents),
  EVENT_CLEAR_INVITEES: ({ invitees }) => emptyLists(invitees),
});
