import type { Page } from 'playwright-core';

import { flip, press, pressPart, pullDown, tap, tapTwice, until } from './hands';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { eventId } from '../dev/backend/world/events';
import { idOf } from '../dev/backend/world/ids';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const findEvent = (name: string) => [...app.backend.world.events.values()].find(event => event.name === name);
const getAnswer = (event: string, member: string) => findEvent(event)?.answers.get(memberId(member));

const choose = async (row: string) => {
  await pressPart(page, 'eventMoreIcon');
  await press(page, row);
};

it('takes an event of a page from its creation over a guest’s answers to its change and its end', async () => {
  await openRoute(page, 'CreateEventModal');
  await press(page, 'Hosted by');
  await tap(page.getByText(/^Studio Levi/).last());
  await page.getByTestId('eventName').fill('Tea at dawn');
  await pressPart(page, 'dateTimeText');
  await pressPart(page, 'eventDateAndTimeSaveButton');
  await press(page, 'Location');
  await page.getByPlaceholder('Search').last().fill('Speiche');
  await pressPart(page, 'searchAddressResult0');
  const online = page.getByRole('switch', { name: 'Online Event' });
  await flip(online);
  await flip(online);
  await press(page, 'Select Categories');
  await press(page, 'Food & Drinks');
  await page.getByTestId('createEventButton').dblclick();
  await page.getByTestId('eventNameText').getByText('Tea at dawn').waitFor();
  await page
    .getByText(/^Hosted by Studio Levi/)
    .last()
    .waitFor();
  const events = [...app.backend.world.events.values()].filter(({ name }) => name === 'Tea at dawn');
  expect(events).toEqual([
    expect.objectContaining({
      endTime: null,
      host: expect.objectContaining({ entityType: 'page' }),
      googlePlaceId: idOf('place', 'Fahrradwerkstatt Speiche'),
    }),
  ]);

  const guest = await openPhoneOf(app, 'noa');
  await openRoute(guest, 'EventView', { entityId: events[0]?.id });
  await press(guest, 'Going');
  await guest.getByText('2 Going · ').waitFor();
  await until(() => getAnswer('Tea at dawn', 'noa') === 1);
  await press(guest, 'Interested');
  await guest.getByText('1 Interested').waitFor();
  await until(() => getAnswer('Tea at dawn', 'noa') === 3);
  // On a slow line, the last word counts.
  app.backend.trouble({ path: `/v1/events/${events[0]?.id}/RSVP`, delay: 700, times: 1 });
  await press(guest, 'Interested');
  await press(guest, 'Going');
  await guest.getByText('2 Going · ').waitFor();
  await until(() => getAnswer('Tea at dawn', 'noa') === 1);

  await pressPart(page, 'editEventBtn');
  await page.getByTestId('editEventNameInput').fill('Tea at noon');
  app.backend.trouble({ path: `/v1/events/${events[0]?.id}`, method: 'PUT', status: 500, times: 1 });
  await pressPart(page, 'eventEditHeaderSaveTxt');
  await press(page, 'Dismiss');
  await page.waitForTimeout(400); // Until then a press counts as the second of two.
  await pressPart(page, 'eventEditHeaderSaveTxt');
  await page.getByTestId('eventNameText').getByText('Tea at noon').waitFor();
  await pullDown(guest); // The first pull only scrolls back to the top.
  await pullDown(guest);
  await guest.getByTestId('eventNameText').getByText('Tea at noon').waitFor();

  await choose('Delete Event');
  await pressPart(page, 'modalConfirmBtn');
  await until(() => !findEvent('Tea at noon'));
  await press(guest, 'Going');
  await guest.getByText('Oops, we seem to be lost!').waitFor();
});

it('invites friends, who stand among the guests', async () => {
  await openRoute(page, 'EventView', { entityId: eventId('drawing') });
  await page.getByTestId('invitedText').getByText('2 Invited').waitFor();
  await pressPart(page, 'inviteGuestsBtn');
  await tap(page.getByRole('checkbox', { name: 'Yonatan' }));
  await page.getByTestId('selectUsersSubmitCommand').dblclick();
  await tap(page.getByTestId('invitedText').getByText('3 Invited'));
  await page.getByText('Yonatan Ben-David').last().waitFor();
  await until(() => getAnswer('Drawing the Oberbaum bridge', 'yonatan') === 0);
  const countLists = () => app.backend.received.filter(({ path }) => path.includes('/invitees/')).length;
  await until(() => countLists() === 1);

  await tap(page.getByRole('tab', { name: /Going$/ }).first());
  await tapTwice(page.getByRole('button', { name: 'Add' }).first());
  await press(page, 'Pending');
  await page.getByText('Pending').waitFor({ state: 'detached' });
  await tap(page.getByRole('tab', { name: 'Invited' }));
  await page.getByText('Yonatan Ben-David').last().waitFor();
  expect(countLists()).toBe(2);
  await goBack(page);
});
