import { render, screen } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';

import { EventHeader } from './EventHeader';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';

beforeAll(() => i18n.init());

const nothing = () => {};

test.each([
  ['all that is known', { startTime: '2027-01-04T13:00:00Z', hosts: [{ id: 'a', name: 'Ann' }] }, 2, 1],
  ['nothing without a start and a host', {}, 0, 0],
])('the head of an event says %s', (_, known, times, hosts) => {
  const event = { id: 'e', name: 'Picnic', ...known };
  render(
    <EventHeader event={event} openMenu={nothing} onClose={nothing} onPostCreated={nothing} />,
    withStore(makeAnsweringStore({}, {}).store),
  );
  expect(screen.queryAllByText(/UTC|GMT/)).toHaveLength(times);
  expect(screen.queryAllByText(/^Hosted by/)).toHaveLength(hosts);
});
