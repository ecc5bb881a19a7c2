import { act, render, screen, userEvent } from '@testing-library/react-native';

import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import type { EventRecord } from '@/core/records/community';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';

import { EventEdit } from './EventEdit';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';

jest.useFakeTimers();
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const event: EventRecord = {
  id: 'e',
  name: 'Picnic',
  startTime: '2027-03-05T18:00:00.000Z',
  tags: ['food'],
  privacyType: '0',
  hostType: 'physical',
  hosts: [{ id: 'bakery', name: 'Bakery', entityType: 'page' }],
  hasEditPermissions: true,
};
const community = { cityName: 'Berlin', destinationGooglePlaceId: 'berlin' };

async function open(changes: Partial<EventRecord> = {}, answers: Record<string, object> = {}) {
  const loaded = { auth: { user: { id: 'me', community } }, events: { byId: { e: { ...event, ...changes } } } };
  const { store, requests } = makeAnsweringStore(loaded, answers);
  render(
    <SlideUpModalHost>
      <EventEdit route={{ key: 'edit', name: 'EventEdit', params: { data: { ...event, ...changes } } }} />
    </SlideUpModalHost>,
    withStore(store),
  );
  await act(async () => {});
  const save = async () => {
    await user.press(screen.getByTestId('eventEditHeaderSaveTxt'));
    return requests.find(([name]) => name === 'events.edit')?.[1];
  };
  return { store, save };
}

const saved = { 'events.edit': { data: { address: { fullAddress: 'Berlin' } } } };
const flip = async (name: string) => {
  await user.press(screen.getByRole('switch', { name }));
  act(() => jest.advanceTimersByTime(300));
};

it('sends everything, and shows it once the server has agreed', async () => {
  const { store, save } = await open({}, saved);
  expect(await save()).toMatchObject({
    ...{ eventId: 'e', name: 'Picnic', googleId: 'berlin', hostType: 'physical', privacyType: '0' },
    ...{ hostEntityId: 'bakery', hostEntityType: 'page', tags: ['food'] },
  });
  expect(store.getState().events.byId.e?.address?.fullAddress).toBe('Berlin');
  expect(goBack).toHaveBeenCalledWith({ key: 'edit' });
});

test.each([
  ['another place', 'Park 1', 'park.png'],
  ['the same place', 'Berlin', 'berlin.png'],
])('shows the map of %s', async (_, fullAddress, mapUrl) => {
  const answer = { address: { fullAddress }, ...(fullAddress !== 'Berlin' && { mapUrl }) };
  const before = { address: { fullAddress: 'Berlin' }, mapUrl: 'berlin.png' };
  const { store, save } = await open(before, { 'events.edit': { data: answer } });
  await save();
  expect(store.getState().events.byId.e).toMatchObject({ address: { fullAddress }, mapUrl });
});

test.each([
  ['online', {}, ['Online Event'], { googleId: null, hostType: 'online' }],
  ['online as before', { hostType: 'online' }, [], { googleId: null }],
  ['back at its place', { googlePlaceId: 'park' }, ['Online Event', 'Online Event'], { googleId: 'park' }],
  ['private', {}, ['This is a private event.'], { privacyType: '1' }],
] as const)('an event %s', async (_, changes, switches, sent) => {
  const { save } = await open(changes, saved);
  for (const name of switches) await flip(name);
  expect(await save()).toMatchObject(sent);
});

it('stays open after a failure', async () => {
  const { store, save } = await open();
  await user.type(screen.getByTestId('editEventNameInput'), ' at noon');
  await save();
  expect(alert).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('Picnic at noon')).toBeTruthy();
  expect(store.getState().events.byId.e?.name).toBe('Picnic');
});

it('closes for who does not run the event', async () => {
  await open({ hasEditPermissions: false });
  expect(goBack).toHaveBeenCalledWith({ key: 'edit' });
});
