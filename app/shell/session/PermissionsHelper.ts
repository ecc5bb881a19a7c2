import { addSpaceOnCapitalsAndCapitalize, capitalizeFirstLetter } from '@/core/text/casing';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionKind } from '@/platform/permissions/types';
import { systemLinks } from '@/platform/systemLinks/systemLinks';

type Permission = { type: PermissionKind; name: PermissionKind };

const types = {
  location: { type: 'location', name: 'location' },
  notification: { type: 'notification', name: 'notification' },
} as const satisfies Record<PermissionKind, Permission>;

const getPermissionText = (name: PermissionKind) =>
  i18n.t(`modals.settings.permission_types.${name}`, { defaultValue: addSpaceOnCapitalsAndCapitalize(name) });

type SettingsModal = {
  type: PermissionKind;
  /** What the member wants to do, as in "To find people nearby, ...". */
  actionText?: string;
  /** A whole sentence, in place of that one. */
  explanation?: string;
  onPressCancel?: () => void;
};

/** Some languages leave out in the first of the two what is to be allowed. */
const getRequest = (texts: { permissionText: string }) =>
  ['with', 'without']
    .map(how => i18n.t(`modals.settings.${how}_go_to_setting_button_text`, texts))
    .find(request => request.includes(texts.permissionText));

/** Only the system's settings can still grant the permission. */
function popGoToSettingsModal({ type, actionText, explanation, onPressCancel }: SettingsModal) {
  const texts = { permissionText: getPermissionText(type), actionText };
  dialogs.alert(explanation ?? i18n.t('modals.settings.text', texts), getRequest(texts), [
    { text: i18n.t('modals.settings.dismiss_button'), style: 'cancel', onPress: onPressCancel },
    { text: i18n.t('modals.settings.settings_button'), onPress: () => void systemLinks.openSettings() },
  ]);
}

const popPremissionNotAvailableModal = ({ type }: { type: PermissionKind }) =>
  dialogs.alert(
    i18n.t('modals.permission_restricted', { permissionText: capitalizeFirstLetter(getPermissionText(type)) }),
  );

const getPermissionStatus = (type: PermissionKind) => permissions.check(type);
const requestPermission = (type: PermissionKind) => permissions.request(type);

const isPermitted = async (permission: 'notification' | Permission) =>
  (await getPermissionStatus(permission === 'notification' ? permission : permission.type)) === 'granted';

type Options = Omit<SettingsModal, 'type'> & {
  /** Only looks: neither the system nor an alert asks the member. */
  requestOnlyUndetermined?: boolean;
};

/** Whether the permission ends up granted. An alert doesn't wait for the member: the answer is no, at once. */
async function requestPermissionConditionally({ type, name }: Permission, options: Options = {}): Promise<boolean> {
  const { requestOnlyUndetermined, ...settingsModal } = options;
  let status = await getPermissionStatus(type);
  // On Android only the request tells that the permission is blocked.
  if (status === 'denied' && !requestOnlyUndetermined) status = await requestPermission(type);
  if (status === 'granted') return true;
  if (status === 'denied' || requestOnlyUndetermined) return false;

  if (status === 'blocked') popGoToSettingsModal({ ...settingsModal, type: name });
  else popPremissionNotAvailableModal({ type: name });
  return false;
}

/** The one place where the app asks the system for a permission. */
export const PermissionsHelper = {
  types,
  isPermitted,
  getPermissionStatus,
  requestPermission,
  popGoToSettingsModal,
  popPremissionNotAvailableModal,
  requestPermissionConditionally,
};
