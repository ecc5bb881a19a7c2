import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

import { PermissionsHelper } from './PermissionsHelper';

const { location, notification } = PermissionsHelper.types;

const check = jest.spyOn(permissions, 'check');
const request = jest.spyOn(permissions, 'request');
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);

beforeEach(() => jest.clearAllMocks());

const goToSettings = "To find friends, vardum needs access to your phone's Notification.";

type Case = [PermissionStatus, { requestOnlyUndetermined?: boolean }, boolean, shown: string[]];

it.each<Case>([
  ['granted', {}, true, []],
  ['denied', {}, true, []],
  ['denied', { requestOnlyUndetermined: true }, false, []],
  ['blocked', {}, false, [goToSettings]],
  ['blocked', { requestOnlyUndetermined: true }, false, []],
  ['unavailable', {}, false, ['Notification is restricted on your phone']],
])('with a permission that is %s and %j answers %s', async (status, options, expected, shown) => {
  check.mockResolvedValue(status);
  request.mockResolvedValue('granted');
  const answer = PermissionsHelper.requestPermissionConditionally(notification, {
    ...options,
    actionText: 'find friends',
  });
  expect(await answer).toBe(expected);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(shown);
});

it('shows the way to the settings when only the request tells that the permission is blocked', async () => {
  check.mockResolvedValue('denied');
  request.mockResolvedValue('blocked');
  expect(await PermissionsHelper.requestPermissionConditionally(notification, { actionText: 'find friends' })).toBe(
    false,
  );
  expect(alert.mock.calls.map(([title]) => title)).toEqual([goToSettings]);
});

it('lets an explanation stand alone', async () => {
  check.mockResolvedValue('blocked');
  await PermissionsHelper.requestPermissionConditionally(location, { explanation: 'This needs your location.' });
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['This needs your location.']);
});

it.each(Object.keys(i18n.languageInitials))('says in the language %s what is to be allowed', async locale => {
  await i18n.setLocale(locale);
  check.mockResolvedValue('blocked');
  for (const permission of [location, notification]) {
    await PermissionsHelper.requestPermissionConditionally(permission, { actionText: '' });
    const permissionText = i18n.t(`modals.settings.permission_types.${permission.name}`);
    expect(alert.mock.lastCall?.[1]).toContain(permissionText);
  }
  await i18n.setLocale('en');
});

it('has one way out of the alert that leads to the settings', async () => {
  check.mockResolvedValue('blocked');
  await PermissionsHelper.requestPermissionConditionally(location);
  const buttons = alert.mock.calls[0]?.[2] ?? [];
  expect(buttons.map(({ text, style }) => [text, style])).toEqual([
    ['Close', 'cancel'],
    ['Settings', undefined],
  ]);
});
