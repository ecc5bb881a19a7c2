import type { Page } from 'playwright-core';

import { turnTo } from './hands';
import type { OpenBuild } from './openApp';
import { goBack as leave, openMembers, openPhoneOf, openRoute as open } from './openMembers';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const press = (phone: Page, words: string) => phone.getByText(words, { exact: true }).last().click();
const save = (phone: Page) => phone.getByTestId('saveFieldButton').last().click();
const maya = () => {
  const member = app.backend.world.members.get(memberId('maya'));
  if (!member) throw new Error('Maya has gone');
  return member;
};

it('edits a whole profile, and shows another member what is not hidden', async () => {
  await open(page, 'MyCity');
  await page.getByTestId('editProfileButton').click();
  await page.getByTestId('firstNameInput').fill('Maia');
  await page.getByTestId('birthdayInputField').click();
  await page.getByTestId('editDateField').click();
  await page.locator('input[type=date]').fill('1990-03-05');
  await press(page, 'OK');
  await page.getByRole('switch', { name: 'Show on my profile' }).click();
  await page.waitForTimeout(300); // The switch tells once it has arrived.
  await save(page);
  await page.getByTestId('birthdayInputField').getByText('March 05, 1990').waitFor();

  await page.getByTestId('relationshipInputField').click();
  await press(page, 'Married');
  await press(page, 'I have kids');
  await page.getByRole('combobox').selectOption('2');
  await press(page, 'OK');
  await save(page);
  await page.getByText('Married +2').waitFor();

  await page.getByTestId('genderInputField').click();
  await press(page, 'Other');
  await save(page);
  await page.getByTestId('workTitleInput').fill('Painter');
  await page.getByTestId('workPlaceInput').fill('');
  await page.getByTestId('bioInput').fill('Paints what she sees.');

  // The last city that is chosen counts, though its answer comes first; its community has other neighborhoods.
  app.backend.trouble({ path: '/v1/communities/matchedCommunity', delay: 1500, times: 1 });
  for (const city of ['Munich', 'Berlin']) {
    await page.getByTestId('currentCityField').click();
    await page.getByPlaceholder('Search').last().fill(city);
    await page.getByTestId('searchAddressResult0').getByText(city).click();
  }
  await page.getByLabel('My current city Berlin').waitFor();
  await page.waitForTimeout(1500);

  app.backend.trouble({ path: '/v1/users/me/profile', status: 500, times: 1 });
  await page.getByTestId('editProfileSubmit').click();
  await page.getByRole('button', { name: 'Dismiss' }).click();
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
  await open(visitor, 'Profile', { entityId: memberId('maya') });
  for (const text of ['Maia Levi', 'Married +2', 'Painter', 'Paints what she sees.']) {
    await visitor.getByText(text, { exact: true }).first().waitFor();
  }
  expect(await visitor.getByText('years old').count()).toBe(0);
  await leave(page);
});

it('moves to another city, and finds its neighborhoods and its news', async () => {
  const phone = await openPhoneOf(app, 'itai');
  const welcome = phone.getByText(/^Welcome to Israelis in Berlin/).first();
  await welcome.waitFor();
  await open(phone, 'EditProfile');
  for (const [field, place] of [
    ['currentCityField', 'Munich'],
    ['neighborhoodField', 'Schwabing'],
  ] as const) {
    await phone.getByTestId(field).click();
    await phone.getByPlaceholder('Search').last().fill(place);
    await phone.getByTestId('searchAddressResult0').click();
    await phone.getByTestId(field).and(phone.getByLabel(place)).waitFor();
  }
  await phone.getByTestId('editProfileSubmit').click();
  await phone.getByTestId('editProfileSubmit').waitFor({ state: 'detached' });
  await welcome.waitFor({ state: 'detached' });
  await open(phone, 'MyNeighborhoodView');
  await phone.getByTestId('HoodMainTitle').getByText('Schwabing').waitFor();
});

it('keeps what a member has begun to edit over a long absence', async () => {
  const phone = await openPhoneOf(app, 'tali');
  await open(phone, 'EditProfile');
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
  app.backend.trouble({ path: '/v1/friendships', delay: 1000, times: 1 });
  await open(page, 'Profile', { entityId: memberId(name) });
  const findButton = (label: string) => page.getByRole('button', { name: label, exact: true }).last();
  await findButton(state).click();
  if (row) {
    await page.waitForTimeout(400); // A sheet takes no touches while it opens.
    await press(page, row);
  }
  await findButton(next).waitFor({ timeout: 800 });
  await leave(page);
});

it('shows a friendship alike wherever the member stands', async () => {
  const name = 'Hadas Ron';
  const card = page.getByRole('group', { name }).last();
  await open(page, 'ViewerFriendsList', { entityId: memberId('dor'), subTab: 'All Friends' });
  await card.getByText('Add').click();
  await card.getByText('Pending').click();
  await page.getByTestId('friendshipButton').last().getByText('Pending').click();
  await page.waitForTimeout(400);
  await press(page, 'Cancel Friend Request');
  await page.getByTestId('friendshipButton').last().getByText('Add').waitFor();
  await leave(page);
  await card.getByText('Add').waitFor();
  await leave(page);
});

it('shows the day on which a member has arrived in every time zone', async () => {
  const openIn = async (timezoneId: string) => {
    const phone = await app.openPhone({ timezoneId }, '/?as=gal');
    await phone.getByTestId('customTabBar').waitFor();
    return phone;
  };
  const west = await openIn('America/Los_Angeles');
  await open(west, 'EditProfile');
  await west.getByTestId('arrivalDateField').click();
  await west.getByTestId('editDateField').click();
  await west.locator('input[type=date]').fill('2020-03-01');
  await press(west, 'OK');
  await west.getByTestId('editDateField').getByText('March 01, 2020').waitFor();
  await save(west);
  await west.getByTestId('editProfileSubmit').click();
  await west.getByTestId('editProfileSubmit').waitFor({ state: 'detached' });

  for (const phone of [west, await openIn('Asia/Tokyo')]) {
    await open(phone, 'EditProfile');
    await phone.getByLabel('Arrival date March 01, 2020').waitFor();
  }
});
