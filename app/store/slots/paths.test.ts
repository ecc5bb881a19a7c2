/*
 * Checks the dotted texts that name places in the store, and that reading and writing by them
 * agree. Writing has to copy only the objects along the path, so one initial state can serve all
 * the tests.
 */
import { makeStore } from '../makeStore';
import { getSlot, postThankersPath, setSlot, slotPath, themeItemsPath } from './paths';

const state = makeStore().getState();

// The slash doesn't part names: "p1/thankedBy" is a single key beside the records.
it.each([
  [slotPath('newsFeed'), 'newsFeed'],
  [slotPath('groups', 'members', 'g1'), 'groups.members.g1'],
  [slotPath('lists', 'byId', 'l1', 'items'), 'lists.byId.l1.items'],
  [postThankersPath('p1'), 'postPage.p1/thankedBy'],
  [themeItemsPath('savedThemeItems', 'm1', 'food', 'event'), 'themes.savedThemeItems.m1.food.event'],
])('names a place as %s', (path, text) => {
  expect(path).toBe(text);
});

it('keeps a slot where its path says, and everything beside it the same', () => {
  // The name becomes "St%2E Gallen 100%252E". Escaping the percent sign first keeps the "%2E" in
  // the name itself from being read back as a dot.
  const path = slotPath('users', 'around', 'St. Gallen 100%2E');
  const slot = { data: [{ id: 'maya' }] };
  const next = setSlot(state, path, slot);
  expect(getSlot(next, path)).toBe(slot);
  expect(next.users.around).toEqual({ 'St. Gallen 100%2E': slot });
  expect(next.users.hookedEntities).toBe(state.users.hookedEntities);
  expect(next.groups).toBe(state.groups);
  expect(state.users.around).toEqual({});
});

it.each(['groups.__proto__.polluted', 'groups.constructor.prototype', '__proto__', 'groups.members.toString'])(
  'neither reads nor writes what is inherited, as at %s',
  path => {
    expect(getSlot(state, path)).toBeUndefined();
    // One such name anywhere in the path leaves the very same state object.
    expect(setSlot(state, path, { data: [] })).toBe(state);
  },
);

it('keeps nothing below what was deleted', () => {
  // Null marks the deleted list, and a late slot must not bring it back as an object.
  const deleted = setSlot(state, 'lists.byId', { l1: null });
  const next = setSlot(deleted, slotPath('lists', 'byId', 'l1', 'items'), { data: [] });
  expect(next.lists.byId).toEqual({ l1: null });
});
