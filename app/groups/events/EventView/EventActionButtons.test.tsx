import { act, render, screen, userEvent } from '@testing-library/react-native';

import { rsvpStatuses } from '@/core/vocabulary/events';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

import { EventActionButtons } from './EventActionButtons';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';

const { INVITED, YES, NO, MAYBE, NO_RSVP } = rsvpStatuses;

beforeAll(() => i18n.init());

type Changes = Partial<Parameters<typeof EventActionButtons>[0]>;

async function open(
  changes: Changes = {},
  answers: Record<string, object> = { 'events.setRSVP': { data: { rsvpCounts: {} } } },
) {
  const { store, requests } = makeAnsweringStore({}, answers);
  render(
    <EventActionButtons
      hasEditPermissions={false}
      isPrivateEvent={false}
      navigateToInviteGuests={() => {}}
      navigateToEdit={() => {}}
      eventId="e"
      userRSVP={NaN}
      data={{ id: 'e', name: 'Picnic' }}
      {...changes}
    />,
    withStore(store),
  );
  await act(async () => {});
  return requests;
}

test.each([
  ['an editor of a public event', true, false, ['Invite Guests', 'Edit Event', 'Share']],
  ['an editor of a private event', true, true, ['Invite Guests', 'Edit Event']],
  ['a guest of a public event', false, false, ['Invite Guests', 'Share', 'Going', 'Interested']],
  ['a guest of a private event', false, true, ['Going', 'Interested']],
])('what is offered to %s', async (_, hasEditPermissions, isPrivateEvent, names) => {
  await open({ hasEditPermissions, isPrivateEvent });
  expect(screen.getAllByRole('button')).toHaveLength(names.length);
  for (const name of names) expect(screen.getByRole('button', { name })).toBeTruthy();
});

test.each([
  ['no answer yet', NaN, 'Going', YES],
  ['an invitation', INVITED, 'Interested', MAYBE],
  ['a yes, pressed again', YES, 'Going', NO],
  ['a yes', YES, 'Interested', MAYBE],
  ['a no', NO, 'Going', YES],
  ['an interest, pressed again', MAYBE, 'Interested', NO],
  ['an interest', MAYBE, 'Going', YES],
  ['an answer taken back', NO_RSVP, 'Interested', MAYBE],
])('answers after %s', async (_, userRSVP, name, rsvpStatus) => {
  const requests = await open({ userRSVP });
  await userEvent.press(screen.getByRole('button', { name }));
  expect(requests).toEqual([['events.setRSVP', { eventId: 'e', rsvpStatus }]]);
});

it('tells of an answer that has failed', async () => {
  const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
  await open({ userRSVP: YES }, {});
  await userEvent.press(screen.getByRole('button', { name: 'Interested' }));
  expect(alert).toHaveBeenCalledTimes(1);
});
