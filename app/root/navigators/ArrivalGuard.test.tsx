import { act, render, screen } from '@testing-library/react-native';

import type { AnyNavigationState } from '@/shell/navigation/currentRoute';

import { ArrivalGuard, noteTabChoice } from './ArrivalGuard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const stack = (...routes: object[]) => ({ type: 'stack', index: routes.length - 1, routes });
const inTab = (index: number, ...cards: string[]) => {
  const routes = [0, 1].map(tab => ({ key: `tab${tab}`, state: stack(...cards.map(key => ({ key }))) }));
  return { key: 'tabs', state: { type: 'tab', index, routes } };
};
/** Of the member's side of the app. */
const side = (...cards: object[]) => ({ type: 'tab', index: 0, routes: [{ key: 'signedIn', state: stack(...cards) }] });
const welcome = { type: 'tab', index: 0, routes: [{ key: 'visitor', state: stack({ key: 'welcome' }) }] };
const feed = side(inTab(0, 'feed'));
const people = side(inTab(1, 'people'));
const editor = side(inTab(0, 'feed'), { key: 'editor' });
const form = side(inTab(1, 'people', 'form'));

/** The member goes from one place to another. */
function go(before: object, now: object, press = () => {}) {
  let state = before;
  let tell = () => {};
  const container = Object.assign(Object.create(null), {
    getRootState: () => state as AnyNavigationState,
    addListener: (__: string, listener: () => void) => {
      tell = listener;
      return () => {};
    },
  });
  render(<ArrivalGuard container={container} />);
  act(() => tell());
  press();
  state = now;
  act(() => tell());
}

it.each([
  ['another card of the tab', feed, side(inTab(0, 'post'))],
  ['an editor over the tabs', feed, editor],
  ['the tabs below an editor', editor, feed],
  ['another tab', feed, people],
  ['a card that opens in another tab', feed, form],
  ['the tab to which that card leads back', form, feed],
])('takes a second tap that would hit %s, unless it was there for long', (_, before, now) => {
  go(before, now);
  expect(screen.toJSON()).not.toBeNull();
  act(() => jest.advanceTimersByTime(400));
  expect(screen.toJSON()).toBeNull();
});

it.each([
  ['the same card', feed, side(inTab(0, 'feed'))],
  ["the members' side, which has opened by itself", welcome, feed],
  ['a tab that is chosen by its button', feed, people, noteTabChoice],
])('leaves %s free', (_, before, now, press?: () => void) => {
  go(before, now, press);
  expect(screen.toJSON()).toBeNull();
});
