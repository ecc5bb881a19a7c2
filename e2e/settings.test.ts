import type { Page } from 'playwright-core';

import { eventually, flip, hold, part, press, pressPart, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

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
  await openRoute(phone, 'Settings');
  await pressPart(phone, 'languageRow');
  await press(phone, 'Français');
  await phone.getByText('Réglages').first().waitFor();
  await until(() => app.backend.world.members.get(memberId('shira'))?.settings.language === 'fr');
  await phone.reload();
  await phone.getByTestId('customTabBar').getByText('Accueil').waitFor();
});

it('keeps quick switches as they were left, however slow the network is', async () => {
  app.backend.trouble({ path: '/v1/users/me/profile', delay: 700, times: 3 });
  await openRoute(page, 'Settings');
  await pressPart(page, 'notificationsSettingsTab');
  const left = { likes: true, comments: false, messages: false, reviews: true };
  for (const name of ['likes', 'comments', 'messages', 'likes']) await flip(part(page, `notifications.${name}`));
  await eventually(() => expect(maya().settings).toMatchObject({ notifications: left }));
  await expectSwitches(page, left);

  // A refused change is taken back, and touches no other.
  app.backend.calm();
  app.backend.trouble({ path: '/v1/users/me/profile', status: 500, times: 1 });
  await pressPart(page, 'notifications.reviews');
  await press(page, 'Dismiss');
  await expectSwitches(page, left);

  await page.reload();
  await page.getByTestId('customTabBar').waitFor();
  await openRoute(page, 'Settings');
  await pressPart(page, 'notificationsSettingsTab');
  await expectSwitches(page, left);
  expect(maya().settings).toMatchObject({ notifications: left });
  await goBack(page);
  await goBack(page);
});

it('lets no more friend requests in than the member wants', async () => {
  const visitor = await openPhoneOf(app, 'dor');
  const addButton = visitor.getByTestId('friendshipButton');
  await openRoute(visitor, 'Profile', { entityId: memberId('maya') });
  await addButton.getByText('Add').waitFor();
  await goBack(visitor);

  await openRoute(page, 'Settings');
  await pressPart(page, 'privacySettingsTab');
  await pressPart(page, 'friendRequestsPrivacy');
  await press(page, 'No One');
  await goBack(page);
  await page.getByTestId('friendRequestsPrivacy').getByText('No one').waitFor();
  await eventually(() => expect(maya().settings).not.toMatchObject({ privacy: { friendRequests: ['all'] } }));
  await goBack(page);
  await goBack(page);

  await openRoute(visitor, 'Profile', { entityId: memberId('maya') });
  await visitor.getByTestId('profileUserName').waitFor();
  await addButton.waitFor({ state: 'detached' });
});

it('keeps what administrators switch on their own phone, and lets them act as another member', async () => {
  const phone = await openPhoneOf(app, 'dana');
  await openRoute(phone, 'Settings');
  await flip(part(phone, 'referral_program'));
  await phone.reload();
  await phone.getByTestId('customTabBar').waitFor();
  await openRoute(phone, 'Settings');
  await phone.locator('[data-testid="referral_program"][aria-checked="true"]').waitFor();
  await phone.locator('[data-testid="deals"][aria-checked="false"]').waitFor();
  await goBack(phone);

  await phone.getByTestId('appMenuBtn').click({ delay: 800 });
  await tap(phone.getByTestId('spoofBtn').nth(1));
  await phone.getByText('Hey Yonatan').waitFor();
});

it('changes the e-mail address, and says why another one is refused', async () => {
  await openRoute(page, 'Settings');
  await pressPart(page, 'changeEmailRow');
  const input = page.getByTestId('changeEmailInput');
  await input.fill('maia');
  await pressPart(page, 'changeEmailSubmit');
  await page.getByText('Please enter a valid Email').waitFor();
  await input.fill('omer@example.com');
  await pressPart(page, 'changeEmailSubmit');
  const refusal = page.getByRole('alertdialog', { name: 'Email change failed' });
  await refusal.getByText('Another member uses this address.').waitFor();
  await press(page, 'Dismiss');
  await input.fill('maia@example.com');
  await page.getByTestId('changeEmailSubmit').dblclick();
  await page.getByTestId('changeEmailRow').getByText('maia@example.com').waitFor();
  await tap(page.getByTestId('emailVerification').getByText('Verify email'));
  await page.getByTestId('emailVerification').getByText('Verification email sent').waitFor();
  await goBack(page);
});

it('closes a form that was sent only once the member is back from what they opened meanwhile', async () => {
  await openRoute(page, 'ChangeEmail');
  await page.getByTestId('changeEmailInput').fill('maya@example.com');
  const change = await hold(page, '/v1/users/changeEmail');
  await pressPart(page, 'changeEmailSubmit');
  await change.isSent;
  await openRoute(page, 'Chat', { participantId: memberId('dana') });
  const next = page.waitForResponse(/users\/me\/profile/);
  change.letGo();
  await next;
  expect((await getRoute(page)).name).toBe('Chat');
  await goBack(page);
  await until(async () => !['Chat', 'ChangeEmail'].includes((await getRoute(page)).name));
});

it('offers fewer messages before the account is deleted, and leaves nothing of the member behind', async () => {
  const leaveThrough = async (choice: string) => {
    await openRoute(page, 'Settings');
    for (const step of ['privacySettingsTab', 'deleteAccountBtn', choice, 'deletePermanetlyAccountBtn']) {
      await pressPart(page, step);
    }
  };
  await leaveThrough('disableNotificationsBoxBtn');
  await page.getByText('Settings successfuly updated!').waitFor();
  const { notifications, emailNotifications } = maya().settings;
  expect(Object.values(Object(notifications))).not.toContain(true);
  expect(Object.values(Object(emailNotifications))).not.toContain(false);

  await leaveThrough('deleteMyAccountBoxBtn');
  await page.getByTestId('deleteAccountConfirmationModal').waitFor();
  await page.getByTestId('deleteAccountConfirmationBtn').dblclick();
  await page.getByTestId('deleteAccountConfirmationModal').waitFor({ state: 'detached' });
  await until(() => !app.backend.world.members.has(memberId('maya')));
  expect(await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]))).not.toMatch(
    /maia|Maia/,
  );
});
