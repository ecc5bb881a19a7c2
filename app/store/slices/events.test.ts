import type { StoreAction } from '../actionTypes';
import { eventsReducer, type EventsState } from './events';

const event = (id: string, startTime: string, hasEditPermissions = false) => ({
  id,
  name: id,
  startTime,
  hasEditPermissions,
});

const before: EventsState = {
  byId: { own: event('own', '2026-05-02', true), soon: event('soon', '2026-05-01') },
  myEvents: { data: ['own'] },
  suggestedEvents: { data: ['soon'] },
  invitees: {},
  suggestedEventsTags: {},
  suggestedGuests: {},
};

const answer = (eventId: string, rsvpStatus: number): StoreAction => ({
  type: 'EVENT_SET_RSVP',
  payload: { eventId, rsvpStatus, rsvpCounts: {} },
});
const after = (...actions: StoreAction[]) => actions.reduce(eventsReducer, before).myEvents.data;

it('keeps the events for which the member answers among the own ones, the soonest first', () => {
  expect(after(answer('soon', 1))).toEqual(['soon', 'own']);
  expect(after(answer('soon', 1), answer('soon', 2))).toEqual(['own']);
  expect(after(answer('own', 2))).toEqual(['own']);
  expect(after({ type: 'EVENT_DELETE', payload: { eventId: 'own' } })).toEqual([]);
});
