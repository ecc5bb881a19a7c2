/*
 * Checks that answering an event and saving something reach both the copies of an entity and the
 * totals of the saved themes. Each test loads a store with a small state and a canned server
 * answer by command name, dispatches one action, and then reads the state that the reducers left.
 */
import { get } from '@/core/collections';

import { makeAnsweringStore } from '../../../test/answeringStore';
import { setRSVP } from '../actions/eventActions';
import { saveToThemes } from '../actions/savingActions';

const me = { id: 'me', name: 'Me' };

describe('an answer to an event', () => {
  const answer = { rsvpCounts: { yes: 4 }, invitees: [me] };

  // Each row gives the new answer, the old one, the total then expected under "food" (2 before)
  // and the suggestions left. Yes (1) and maybe (3) count as saved, so yes after maybe adds 1 - 1
  // = 0, and no after yes adds 0 - 1. The reducer compares strictly with numbers, so the text '1'
  // has to be a number by the time it is compared.
  it.each([
    ['yes', 1, 4, 3, []],
    ['maybe', 3, 2, 3, ['e']],
    ['yes after maybe', 1, 3, 2, []],
    ['no after yes', 2, 1, 1, []],
    ['no after yes, which came as a text', 2, '1', 1, []],
  ])('%s', async (_, rsvpStatus, oldRSVP, savedUnderFood, suggested) => {
    const event = { id: 'e', name: 'Picnic', userRSVP: oldRSVP, invitees: [] };
    const whole = { entityId: 'e', entityType: 'event', entity: event };
    const loaded = {
      events: { byId: { e: event }, suggestedEvents: { data: ['e'] } },
      themes: {
        savedThemes: [
          { tag: 'food', total: 2 },
          { tag: 'home', total: 2 },
        ],
        solutions: { food: { data: [whole] } },
      },
    };
    const { store } = makeAnsweringStore(loaded, { 'events.setRSVP': { data: answer } });
    await store.dispatch(setRSVP({ eventId: 'e', rsvpStatus, tags: ['food'] }));

    const { events, themes } = store.getState();
    const changed = { ...event, ...answer, userRSVP: rsvpStatus };
    expect(events.byId.e).toEqual(changed);
    expect(events.suggestedEvents.data).toEqual(suggested);
    expect(themes.solutions).toEqual({ food: { data: [{ ...whole, entity: changed }] } });
    // "home" stays at 2 because the action named only the tag "food".
    expect(themes.savedThemes.map(({ total }) => total)).toEqual([savedUnderFood, 2]);
  });
});

it('marks the post through which a list was saved', async () => {
  const post = { id: 'p', saved: false, saves: 1, savers: [] };
  const themes = { savedThemeItems: { me: { data: [{ entityId: 'p', entityType: 'post', entity: post }] } } };
  const { store } = makeAnsweringStore({ themes }, { 'themes.save': {} });
  // The list "l" is saved, but the post "p" is what shows it. The entity may be empty: it only has
  // to be there, with an id other than the saved one, for the change to be made to the post too.
  const context = { entityId: 'p', entityType: 'post', entity: {} };
  await store.dispatch(saveToThemes({ entityId: 'l', entityType: 'list', actor: me, themes: ['food'], context }));
  expect(get(store.getState(), 'themes.savedThemeItems.me.data.0.entity')).toEqual({
    id: 'p',
    saved: true,
    saves: 2,
    savers: [me],
  });
});

it('counts what is the first to be saved under a theme', async () => {
  const themes = { savedThemes: [{ tag: 'food', total: 1 }] };
  const { store } = makeAnsweringStore({ themes }, { 'themes.save': {} });
  // "home" is not known yet, so it is added with 0 before the counting raises it to 1.
  await store.dispatch(saveToThemes({ entityId: 'l', entityType: 'list', actor: me, themes: ['food', 'home'] }));
  expect(store.getState().themes.savedThemes).toEqual([
    { tag: 'food', total: 2 },
    { tag: 'home', total: 1 },
  ]);
});
