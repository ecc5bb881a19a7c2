import type { Page } from 'playwright-core';

import { pullDown } from './hands';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openPhoneOf, openRoute, type Members } from './openMembers';
import { eventId } from '../dev/backend/world/events';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

declare const globalThis: Members;

const press = (phone: Page, words: string) => phone.getByText(words, { exact: true }).last().click();

const findEvent = (name: string) => [...app.backend.world.events.values()].find(event => event.name === name);
const getAnswer = (event: string, member: string) => findEvent(event)?.answers.get(memberId(member));

const choose = async (row: string) => {
  await page.getByTestId('eventMoreIcon').last().click();
  await page.waitForTimeout(400); // A sheet takes no touches while it opens.
  await page.getByTestId('actionSheetItemText').getByText(row, { exact: true }).click();
};

it('takes an event of a page from its creation over a guest’s answers to its change and its end', async () => {
  await openRoute(page, 'CreateEventModal');
  await press(page, 'Hosted by');
  await page
    .getByText(/^Studio Levi/)
    .last()
    .click();
  await page.getByTestId('eventName').fill('Tea at dawn');
  await page.getByTestId('dateTimeText').click();
  await page.getByTestId('eventDateAndTimeSaveButton').click();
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
    expect.objectContaining({ endTime: null, host: expect.objectContaining({ entityType: 'page' }) }),
  ]);

  const guest = await openPhoneOf(app, 'noa');
  await openRoute(guest, 'EventView', { entityId: events[0]?.id });
  await press(guest, 'Going');
  await guest.getByText('2 Going · ').waitFor();
  expect(getAnswer('Tea at dawn', 'noa')).toBe(1);
  await press(guest, 'Interested');
  await guest.getByText('1 Interested').waitFor();
  expect(getAnswer('Tea at dawn', 'noa')).toBe(3);
  // On a slow line, the last word counts.
  app.backend.trouble({ path: `/v1/events/${events[0]?.id}/RSVP`, delay: 700, times: 1 });
  await press(guest, 'Interested');
  await press(guest, 'Going');
  await guest.getByText('2 Going · ').waitFor();
  expect(getAnswer('Tea at dawn', 'noa')).toBe(1);

  await page.getByTestId('editEventBtn').last().click();
  await page.getByTestId('editEventNameInput').fill('Tea at noon');
  app.backend.trouble({ path: `/v1/events/${events[0]?.id}`, method: 'PUT', status: 500, times: 1 });
  await page.getByTestId('eventEditHeaderSaveTxt').click();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await page.waitForTimeout(400); // Until then a press counts as the second of two.
  await page.getByTestId('eventEditHeaderSaveTxt').click();
  await page.getByTestId('eventNameText').getByText('Tea at noon').waitFor();
  await pullDown(guest); // The first pull only scrolls back to the top.
  await pullDown(guest);
  await guest.getByTestId('eventNameText').getByText('Tea at noon').waitFor();

  await choose('Delete Event');
  await page.getByTestId('modalConfirmBtn').click();
  await page.waitForFunction(() => globalThis.navigationService.getCurrentRouteName() !== 'EventView');
  expect(app.backend.world.events.has(events[0]?.id ?? '')).toBe(false);
  await press(guest, 'Going');
  await guest.getByText('Oops, we seem to be lost!').waitFor();
});

it('invites friends, who stand among the guests', async () => {
  await openRoute(page, 'EventView', { entityId: eventId('drawing') });
  await page.getByTestId('invitedText').getByText('2 Invited').waitFor();
  await page.getByTestId('inviteGuestsBtn').last().click();
  await page.getByRole('checkbox', { name: 'Yonatan' }).click();
  await page.getByTestId('selectUsersSubmitCommand').dblclick();
  await page.getByTestId('invitedText').getByText('3 Invited').click();
  await page.getByText('Yonatan Ben-David').last().waitFor();
  expect(getAnswer('Drawing the Oberbaum bridge', 'yonatan')).toBe(0);

  await page
    .getByRole('tab', { name: /Going$/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'Add' }).first().click();
  await press(page, 'Pending');
  await page.getByText('Pending').waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Invited' }).click();
  await page.getByText('Yonatan Ben-David').last().waitFor();
  const asked = app.backend.received.filter(({ path }) => path.includes('/invitees/'));
  expect(asked).toHaveLength(2);
  await goBack(page);
});
