import type { NavigationState } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';

import { CustomTabBar } from './CustomTabBar';
import { withStore } from '../../../../test/withStore';

const names = ['HomeTab', 'PeopleTab', 'Solutions', 'DealsTab', 'Groups', 'MyCity', 'Notifications', 'ChatLobby'];

const stateWith = (screenName: string, params?: object): NavigationState => ({
  type: 'tab',
  key: 'tabs',
  stale: false,
  index: 0,
  routeNames: names,
  routes: names.map(name => ({ key: name, name, state: { routes: [{ name: screenName, params }] } })),
});

type Member = { dealsVisibleTo?: string; createdAt?: string };
type Options = Member & { unseen?: number; state?: NavigationState; hasViewedDeals?: boolean };

const onTabPress = jest.fn();

function draw({ unseen = 0, state = stateWith('Home'), hasViewedDeals, dealsVisibleTo, createdAt }: Options = {}) {
  const store = makeStore();
  const nationalityGroup = { id: '1', name: 'Israelis', featureFlags: { dealsVisibleTo } };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: '1', createdAt, nationalityGroup } });
  store.dispatch({ type: 'COMMUNICATIONS/UPDATE_UNSEEN_NOTIFICATIONS', payload: { unseenNotifications: unseen } });
  store.dispatch({ type: 'UPDATE_HAS_VIEWED_DEALS', payload: { value: hasViewedDeals } });
  render(
    <CustomTabBar navigation={{ state }} onTabPress={onTabPress} getTestID={({ route }) => `${route.name}Btn`} />,
    withStore(store),
  );
}

const labels = () =>
  ['Home', 'People', 'Services', 'Deals', 'Groups', 'Activity'].filter(text => screen.queryByText(text));

it.each([
  ['all', ['Home', 'People', 'Services', 'Deals', 'Activity']],
  ['none', ['Home', 'People', 'Services', 'Groups', 'Activity']],
])('has five buttons when deals are visible to %s', (dealsVisibleTo, expected) => {
  draw({ dealsVisibleTo });
  expect(labels()).toEqual(expected);
});

it.each([
  [150, '+9'],
  [9, '9'],
  [0, null],
])('counts %d notifications as %s', (unseen, expected) => {
  draw({ unseen });
  const counter = screen.queryByText(/\d/);
  if (expected) expect(counter).toHaveTextContent(expected);
  else expect(counter).toBeNull();
});

it('leaves the screen to those that need all of it', () => {
  draw({ state: stateWith('Chat') });
  expect(labels()).toEqual([]);
  draw({ state: stateWith('ListView', { hideCustomTabBar: true }) });
  expect(labels()).toEqual([]);
  const justOpened = names.map(name => ({ key: name, name, params: { screen: 'PageView' } }));
  draw({ state: { ...stateWith('Home'), routes: justOpened } });
  expect(labels()).toEqual([]);
});

it.each([
  ['2020-09-01T12:00:00Z', false, 1],
  ['2020-09-09T12:00:00Z', false, 0],
  ['2020-09-01T12:00:00Z', true, 0],
])('points members since %s who have viewed deals: %s to the deals', (createdAt, hasViewedDeals, badges) => {
  draw({ dealsVisibleTo: 'all', createdAt, hasViewedDeals });
  expect(screen.queryAllByTestId('newDealsBadge')).toHaveLength(badges);
});

it('switches to another tab', () => {
  draw();
  fireEvent.press(screen.getByText('People'));
  expect(onTabPress).toHaveBeenCalledWith({ route: expect.objectContaining({ name: 'PeopleTab' }) });
});
