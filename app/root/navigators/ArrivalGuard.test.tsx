import { act, render, screen } from '@testing-library/react-native';

import type { AnyNavigationState } from '@/shell/navigation/currentRoute';

import { ArrivalGuard } from './ArrivalGuard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const stack = (...routes: object[]) => ({ type: 'stack', index: routes.length - 1, routes });
const inTab = (index: number, ...cards: string[]) => {
  const routes = [0, 1].map(tab => ({ key: `tab${tab}`, state: stack(...cards.map(key => ({ key }))) }));
  return { key: 'tabs', state: { type: 'tab', index, routes } };
};
/** Of the member's side of the app. */
const side = (...cards: object[]) => ({ type: 'tab', index: 0, routes: [{ key: 'signedIn', state: stack(...cards) }] });
const feed = side(inTab(0, 'feed'));
const editor = side(inTab(0, 'feed'), { key: 'editor' });
const form = side(inTab(1, 'people', 'form'));

it.each([
  ['another card of the tab', feed, side(inTab(0, 'post')), true],
  ['an editor over the tabs', feed, editor, true],
  ['the tabs below an editor', editor, feed, true],
  ['another tab', feed, side(inTab(1, 'people')), false],
  ['a card that opens in another tab', feed, form, true],
  ['the tab to which that card leads back', form, feed, true],
  ['the same card', feed, side(inTab(0, 'feed')), false],
])(
  'takes a second tap that would hit %s, unless it was there for long or its tab is merely chosen',
  (_, before, now, isKept) => {
    let state: object = before;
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
    state = now;
    act(() => tell());
    expect(screen.toJSON() !== null).toBe(isKept);
    act(() => jest.advanceTimersByTime(400));
    expect(screen.toJSON()).toBeNull();
  },
);
