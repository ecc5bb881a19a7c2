import type { Page } from 'playwright-core';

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
const expectSwitches = async (phone: Page, expected: Record<string, boolean>) => {
  for (const [name, isOn] of Object.entries(expected)) {
    await phone.locator(`[data-testid="notifications.${name}"][aria-checked="${isOn}"]`).waitFor();
  }
};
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

it.each([
  ['lior', 'Respond', 'Confirm Friend Request', 'Friends'],
  ['elad', 'Pending', 'Cancel Friend Request', 'Add'],
  ['dor', 'Add', undefined, 'Pending'],
])('shows how the viewer stands with %s, and takes the next step at once', async (name, state, row, next) => {
  app.backend.trouble({ path: '/v1/friendships', delay: 1000, times: 1 });
  await open(page, 'Profile', { entityId: memberId(name) });
  const button = page.getByTestId('friendshipButton').last();
  await button.getByText(state).click();
  if (row) {
    await page.waitForTimeout(400); // A sheet takes no touches while it opens.
    await press(page, row);
  }
  await page.getByRole('button', { name: next, exact: true }).last().waitFor({ timeout: 800 });
  await leave(page);
});

it('changes the language of the open app, for good', async () => {
  const phone = await openPhoneOf(app, 'shira');
  await open(phone, 'Settings');
  await phone.getByTestId('languageRow').click();
  await phone.waitForTimeout(400);
  await press(phone, 'Français');
  await phone.getByText('Réglages').first().waitFor();
  await phone.waitForTimeout(500);
  await phone.reload();
  await phone.getByTestId('customTabBar').getByText('Accueil').waitFor();
  expect(app.backend.world.members.get(memberId('shira'))?.settings.language).toBe('fr');
});

it('keeps quick switches as they were left, however slow the network is', async () => {
  app.backend.trouble({ path: '/v1/users/me/profile', delay: 700, times: 3 });
  await open(page, 'Settings');
  await page.getByTestId('notificationsSettingsTab').click();
  const flip = async (name: string) => {
    await page.getByTestId(`notifications.${name}`).click();
    await page.waitForTimeout(250); // The switch tells once it has arrived.
  };
  for (const name of ['likes', 'comments', 'messages', 'likes']) await flip(name);
  await expectSwitches(page, { likes: true, comments: false, messages: false, reviews: true });
  await page.waitForTimeout(1500);

  // A refused change is taken back, and touches no other.
  app.backend.trouble({ path: '/v1/users/me/profile', status: 500, times: 1 });
  await flip('reviews');
  await page.getByRole('button', { name: 'Dismiss' }).click();
  const left = { likes: true, comments: false, messages: false, reviews: true };
  await expectSwitches(page, left);

  await page.reload();
  await page.getByTestId('customTabBar').waitFor();
  await open(page, 'Settings');
  await page.getByTestId('notificationsSettingsTab').click();
  await expectSwitches(page, left);
  expect(maya().settings).toMatchObject({ notifications: left, showAge: false });
  await leave(page);
  await leave(page);
});

it('changes the e-mail address, and says why another one is refused', async () => {
  await open(page, 'Settings');
  await page.getByTestId('changeEmailRow').click();
  const input = page.getByTestId('changeEmailInput');
  await input.fill('maia');
  await page.getByTestId('changeEmailSubmit').click();
  await page.getByText('Please enter a valid Email').waitFor();
  await input.fill('omer@example.com');
  await page.getByTestId('changeEmailSubmit').click();
  await page.getByText('Email change failed').waitFor();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await input.fill('maia@example.com');
  await page.getByTestId('changeEmailSubmit').dblclick();
  await page.getByTestId('changeEmailRow').getByText('maia@example.com').waitFor();
  await page.getByTestId('emailVerification').getByText('Verify email').waitFor();
  await leave(page);
});

it('offers fewer messages before the account is deleted, and leaves nothing of the member behind', async () => {
  const leaveThrough = async (choice: string) => {
    await open(page, 'Settings');
    for (const step of ['privacySettingsTab', 'deleteAccountBtn', choice, 'deletePermanetlyAccountBtn']) {
      await page.getByTestId(step).last().click();
    }
  };
  await leaveThrough('disableNotificationsBoxBtn');
  await page.getByText('Settings successfuly updated!').waitFor();
  const { notifications, emailNotifications } = maya().settings;
  expect(Object.values(Object(notifications))).not.toContain(true);
  expect(Object.values(Object(emailNotifications))).not.toContain(false);

  await leaveThrough('deleteMyAccountBoxBtn');
  await page.getByTestId('deleteAccountConfirmationModal').waitFor();
  await page.waitForTimeout(400); // Nor does a dialog.
  await page.getByTestId('deleteAccountConfirmationBtn').dblclick();
  await page.getByTestId('deleteAccountConfirmationModal').waitFor({ state: 'detached' });
  expect(app.backend.world.members.has(memberId('maya'))).toBe(false);
  expect(await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]))).not.toMatch(
    /maia|Maia/,
  );
});
