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
  expect(maya().settings).toMatchObject({ notifications: left });
  await leave(page);
  await leave(page);
});

it('lets no more friend requests in than the member wants', async () => {
  const visitor = await openPhoneOf(app, 'dor');
  const addButton = visitor.getByTestId('friendshipButton');
  await open(visitor, 'Profile', { entityId: memberId('maya') });
  await addButton.getByText('Add').waitFor();
  await leave(visitor);

  await open(page, 'Settings');
  await page.getByTestId('privacySettingsTab').click();
  await page.getByTestId('friendRequestsPrivacy').click();
  await press(page, 'No One');
  await leave(page);
  await page.getByTestId('friendRequestsPrivacy').getByText('No one').waitFor();
  await leave(page);
  await leave(page);

  await open(visitor, 'Profile', { entityId: memberId('maya') });
  await visitor.getByTestId('profileUserName').waitFor();
  await addButton.waitFor({ state: 'detached' });
});

it('keeps what administrators switch on their own phone, and lets them act as another member', async () => {
  const phone = await openPhoneOf(app, 'dana');
  await open(phone, 'Settings');
  await phone.getByTestId('referral_program').click();
  await phone.waitForTimeout(300);
  await phone.reload();
  await phone.getByTestId('customTabBar').waitFor();
  await open(phone, 'Settings');
  await phone.locator('[data-testid="referral_program"][aria-checked="true"]').waitFor();
  await phone.locator('[data-testid="deals"][aria-checked="false"]').waitFor();
  await leave(phone);

  await phone.getByTestId('appMenuBtn').click({ delay: 800 });
  await phone.getByTestId('spoofBtn').nth(1).click();
  await phone.getByText('Hey Yonatan').waitFor();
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
  const refusal = page.getByRole('alertdialog', { name: 'Email change failed' });
  await refusal.getByText('Another member uses this address.').waitFor();
  await page.getByRole('button', { name: 'Dismiss' }).click();
  await input.fill('maia@example.com');
  await page.getByTestId('changeEmailSubmit').dblclick();
  await page.getByTestId('changeEmailRow').getByText('maia@example.com').waitFor();
  await page.getByTestId('emailVerification').getByText('Verify email').click();
  await page.getByTestId('emailVerification').getByText('Verification email sent').waitFor();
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
