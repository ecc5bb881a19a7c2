/*
 * Checks that the various reset actions treat a list under way alike: the first page asked for
 * before the reset is still taken, the next page is not. Each row pairs a reset with the path of a
 * list it has to empty, and the same two rounds of request, reset and answer run on that path.
 */
import { get } from '@/core/collections';

import { makeAnsweringStore } from '../../../test/answeringStore';
import type { StoreAction } from '../actionTypes';

const resets: [StoreAction, reducerStatePath: string][] = [
  [{ type: 'INFINITY_SCROLL/RESET', payload: { reducerStatePath: 'newsFeed' } }, 'newsFeed'],
  [{ type: 'RESULTS/RESET' }, 'results'],
  [{ type: 'DEALS/RESET' }, 'deals'],
  [{ type: 'RESET_USERS' }, 'users.results'],
  [{ type: 'GROUP_RESET_SUGGESTED_GROUPS' }, 'groups.suggestedGroups'],
  [{ type: 'EVENT_RESET_SUGGESTED_EVENTS' }, 'events.suggestedEvents'],
  [{ type: 'EVENT_RESET_MY_EVENTS' }, 'events.myEvents'],
  [{ type: 'EVENT_CLEAR_INVITEES' }, 'events.invitees.yes'],
  [{ type: 'PAGES/RESET_SUGGESTED_PAGES' }, 'pages.experts'],
  [{ type: 'RESET_LISTS' }, 'lists.data'],
  [{ type: 'RESET_LIST_ITEMS_AND_TOTALS', payload: { listId: 'l' } }, 'lists.byId.l.items'],
  [{ type: 'RESET_ALL_THEME_ITEMS' }, 'themes.allThemeItems.me.food.group'],
];

it.each(resets)('%j empties a list, which then takes the first page that it waits for', (reset, reducerStatePath) => {
  const { store } = makeAnsweringStore({ lists: { byId: { l: { id: 'l', name: 'Parks' } } } });
  const ask = (page: number) => ({ reducerStatePath, query: { params: { page, perPage: 2 } } });
  const answer = (page: number, data: string[]) => ({ ...ask(page), data: { data, totalCount: 9 } });
  // Reads the state anew on each call, since a dispatch may replace it.
  const readIds = () => get(store.getState(), `${reducerStatePath}.data`);

  store.dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_REQUEST', payload: ask(1) });
  store.dispatch(reset);
  // The reset leaves the query of the first page in the slot, so this answer still matches.
  store.dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_SUCCESS', payload: answer(1, ['a', 'b']) });
  expect(readIds()).toEqual(['a', 'b']);

  store.dispatch({ type: 'INFINITY_SCROLL/FETCH_BOTTOM_REQUEST', payload: ask(2) });
  store.dispatch(reset);
  // The reset cleared the query of the next page, so "c" is dropped; otherwise it would stand
  // alone as page 2 of an emptied list.
  store.dispatch({ type: 'INFINITY_SCROLL/FETCH_BOTTOM_SUCCESS', payload: answer(2, ['c']) });
  expect(readIds()).toBeNull();
});
