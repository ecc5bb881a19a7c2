import { fireEvent, render, screen } from '@testing-library/react-native';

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
