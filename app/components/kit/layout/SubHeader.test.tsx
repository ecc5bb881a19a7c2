import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { analytics } from '@/telemetry/analytics';

import { SubHeader } from './SubHeader';

const tabs = [
  { name: 'Everyone', value: 'all', counter: 0 },
  { name: 'Awaiting', value: 'awaiting', counter: 12 },
];

it.each([true, false])('tells the tapped tab, also the active one, with analytics: %s', enableAnalytics => {
  const steps: unknown[] = [];
  jest
    .spyOn(analytics.viewEvents, 'tabView')
    .mockImplementation(params => ({ name: '', params, dispatch: () => void steps.push(params) }));
  const props = { tabs, enableAnalytics, screenName: 'Group', activeTab: 'awaiting' };
  render(<SubHeader {...props} onTabChange={value => steps.push(value)} />);
  fireEvent.press(screen.getByText('Awaiting'));
  const event = { screenName: 'Group', origin: 'Group', subTab: 'awaiting' };
  expect(steps).toEqual(enableAnalytics ? [event, 'awaiting'] : ['awaiting']);
});

it('counts only where there is something', () => {
  render(<SubHeader tabs={tabs} activeTab="none" onTabChange={() => {}} />);
  expect(screen.getAllByText(/^\d+$/)).toHaveLength(1);
  expect(screen.queryAllByRole('tab', { selected: true })).toEqual([]);
});

it('brings the active tab into sight', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockReturnValue(undefined);
  const strip = (activeTab: string) => <SubHeader tabs={tabs} activeTab={activeTab} onTabChange={() => {}} />;
  const { rerender } = render(strip('all'));
  const row = screen.UNSAFE_getByType(ScrollView);
  fireEvent(row, 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(row, 'contentSizeChange', 500, 53);
  screen
    .getAllByRole('tab')
    .forEach((tab, index) => fireEvent(tab, 'layout', { nativeEvent: { layout: { x: 380 * index, width: 100 } } }));
  rerender(strip('awaiting'));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 200, animated: true });
});
