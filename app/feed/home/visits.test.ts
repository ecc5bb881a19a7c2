import { misc } from '@/core/storage/storedItems';
import { analytics } from '@/telemetry/analytics';

import { sendFirstView, sendSecondView, verifyOnboardingFlagOff } from './visits';

jest.mock('@/shell/session/installReferrer', () => ({
  extractBranchLinkData: async () => ({ referrer: 'a friend' }),
}));

const sent: object[] = [];
for (const name of ['firstView', 'secondView'] as const) {
  jest
    .spyOn(analytics.viewEvents, name)
    .mockImplementation(params => ({ name, params, dispatch: () => sent.push([name, params]) }));
}

test('the second view is counted once, after the first', async () => {
  const member = { id: 'm', name: 'Maya' };
  const first = { userId: 'm', userName: 'Maya', referrer: 'a friend' };
  await sendSecondView(member);
  await sendFirstView(member);
  await sendSecondView(member);
  await sendSecondView(member);
  expect(sent).toEqual([
    ['firstView', expect.objectContaining(first)],
    ['secondView', expect.objectContaining(first)],
  ]);
});

test('a sign-up is over for who has come home', async () => {
  await misc.set({ hasOpened: true, isNewUser: true, onboardingPersistentScreen: 'SetUserGender' });
  await verifyOnboardingFlagOff();
  expect(await misc.get()).toEqual({
    hasOpened: true,
    isNewUser: false,
    onboardingPersistentScreen: null,
    nationalityChoices: null,
    language: null,
  });
});
