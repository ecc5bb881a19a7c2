import type { Page } from 'playwright-core';

import { flip, part, press, pressPart, tap, turnTo } from './hands';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const save = (phone: Page) => pressPart(phone, 'saveFieldButton');
const maya = () => {
  const member = app.backend.world.members.get(memberId('maya'));
  if (!member) throw new Error('Maya has gone');
  return member;
};

it('edits a whole profile, and shows another member what is not hidden', async () => {
  await openRoute(page, 'MyCity');
  await pressPart(page, 'editProfileButton');
  await page.getByTestId('firstNameInput').fill('Maia');
  await pressPart(page, 'birthdayInputField');
  await pressPart(page, 'editDateField');
  await page.locator('input[type=date]').fill('1990-03-05');
  await press(page, 'OK');
  await flip(page.getByRole('switch', { name: 'Show on my profile' }));
  await save(page);
  await page.getByTestId('birthdayInputField').getByText('March 05, 1990').waitFor();

  await pressPart(page, 'relationshipInputField');
  await press(page, 'Married');
  await press(page, 'I have kids');
  await page.getByRole('combobox').selectOption('2');
  await press(page, 'OK');
  await save(page);
  await page.getByText('Married +2').waitFor();

  await pressPart(page, 'genderInputField');
  await press(page, 'Other');
  await save(page);
  await page.getByTestId('workTitleInput').fill('Painter');
  await page.getByTestId('workPlaceInput').fill('');
  await page.getByTestId('bioInput').fill('Paints what she sees.');

  // The last city that is chosen counts, though its answer comes first; its community has other neighborhoods.
  app.backend.trouble({ path: '/v1/communities/matchedCommunity', delay: 1500, times: 1 });
  for (const city of ['Munich', 'Berlin']) {
    await pressPart(page, 'currentCityField');
    await page.getByPlaceholder('Search').last().fill(city);
    await tap(page.getByTestId('searchAddressResult0').getByText(city));
  }
  await page.getByRole('button', { name: 'My current city Berlin' }).waitFor();
  await page.waitForTimeout(1500);

  app.backend.trouble({ path: '/v1/users/me/profile', status: 500, times: 1 });
  await pressPart(page, 'editProfileSubmit');
  await press(page, 'Dismiss');
  await page.waitForTimeout(400); // Until then a press counts as the second of two.
  await page.getByTestId('editProfileSubmit').dblclick();
  await page.getByTestId('profileUserName').getByText('Maia Levi').waitFor();
  expect(maya()).toMatchObject({
    birthday: '1990-03-05T00:00:00.000Z',
    relationship: 3,
    numOfKids: 2,
    gender: 2,
    destinationCity: 'Berlin',
    neighborhoodId: null,
    work: { title: 'Painter', place: null },
  });

  const visitor = await openPhoneOf(app, 'elad');
  await openRoute(visitor, 'Profile', { entityId: memberId('maya') });
  for (const text of ['Maia Levi', 'Married +2', 'Painter', 'Paints what she sees.']) {
    await visitor.getByText(text, { exact: true }).first().waitFor();
  }
  expect(await visitor.getByText('years old').count()).toBe(0);
  await goBack(page);
});

it('moves to another city, and finds its neighborhoods and its news', async () => {
  const phone = await openPhoneOf(app, 'itai');
  const welcome = phone.getByText(/^Welcome to Israelis in Berlin/).first();
  await welcome.waitFor();
  await openRoute(phone, 'EditProfile');
  for (const [field, place] of [
    ['currentCityField', 'Munich'],
    ['neighborhoodField', 'Schwabing'],
  ] as const) {
    await pressPart(phone, field);
    await phone.getByPlaceholder('Search').last().fill(place);
    await pressPart(phone, 'searchAddressResult0');
    await phone.getByTestId(field).getByText(place).waitFor();
  }
  await pressPart(phone, 'editProfileSubmit');
  await phone.getByTestId('editProfileSubmit').waitFor({ state: 'detached' });
  await welcome.waitFor({ state: 'detached' });
  await openRoute(phone, 'MyNeighborhoodView');
  await phone.getByTestId('HoodMainTitle').getByText('Schwabing').waitFor();
});

it('keeps what a member has begun to edit over a long absence', async () => {
  const phone = await openPhoneOf(app, 'tali');
  await openRoute(phone, 'EditProfile');
  const bio = phone.getByTestId('bioInput');
  await bio.fill('Listens.');
  await turnTo(phone, 'hidden');
  await phone.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 10 * 60_000;
  });
  await turnTo(phone, 'visible');
  await phone.waitForTimeout(1500);
  expect(await bio.inputValue()).toBe('Listens.');
});

it.each([
  ['lior', 'Respond', 'Confirm Friend Request', 'Friends'],
  ['lior', 'Friends', 'Unfriend Lior Hadad', 'Add'],
  ['elad', 'Pending', 'Cancel Friend Request', 'Add'],
  ['dor', 'Add', undefined, 'Pending'],
])('shows how the viewer stands with %s, and takes the next step at once', async (name, state, row, next) => {
  app.backend.trouble({ path: '/v1/friendships', delay: 5000, times: 1 });
  await openRoute(page, 'Profile', { entityId: memberId(name) });
  const findButton = (label: string) => page.getByRole('button', { name: label, exact: true }).last();
  await tap(findButton(state));
  if (row) await press(page, row);
  await findButton(next).waitFor({ timeout: 4000 });
  await goBack(page);
});

it('shows a friendship alike wherever the member stands', async () => {
  const name = 'Hadas Ron';
  const card = page.getByRole('group', { name }).last();
  await openRoute(page, 'ViewerFriendsList', { entityId: memberId('dor'), subTab: 'All Friends' });
  await tap(card.getByText('Add'));
  await tap(card.getByText('Pending'));
  await tap(part(page, 'friendshipButton').getByText('Pending'));
  await press(page, 'Cancel Friend Request');
  await part(page, 'friendshipButton').getByText('Add').waitFor();
  await goBack(page);
  await card.getByText('Add').waitFor();
  await goBack(page);
});

it('opens a field that reads from right to left wherever it is pressed', async () => {
  const phone = await openPhoneOf(app, 'efrat');
  await openRoute(phone, 'EditProfile');
  const field = phone.getByTestId('originField');
  const { width = 0, height = 0 } = (await field.boundingBox()) ?? {};
  await field.click({ position: { x: width - 15, y: height - 20 } });
  await field.waitFor({ state: 'hidden' });
});

it('shows the day on which a member has arrived in every time zone', async () => {
  const openIn = async (timezoneId: string) => {
    const phone = await app.openPhone({ timezoneId }, '/?as=gal');
    await phone.getByTestId('customTabBar').waitFor();
    return phone;
  };
  const west = await openIn('America/Los_Angeles');
  await openRoute(west, 'EditProfile');
  await pressPart(west, 'arrivalDateField');
  await pressPart(west, 'editDateField');
  await west.locator('input[type=date]').fill('2020-03-01');
  await press(west, 'OK');
  await west.getByTestId('editDateField').getByText('March 01, 2020').waitFor();
  await save(west);
  await pressPart(west, 'editProfileSubmit');
  await west.getByTestId('editProfileSubmit').waitFor({ state: 'detached' });

  for (const phone of [west, await openIn('Asia/Tokyo')]) {
    await openRoute(phone, 'EditProfile');
    await phone.getByRole('button', { name: 'Arrival date March 01, 2020' }).waitFor();
  }
});
