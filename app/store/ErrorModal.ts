import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

/** The alert that a screen shows when a request has failed. Texts of its own replace the general ones. */
export const ErrorModal = {
  showAlert(
    title = i18n.t('modals.error.title'),
    body = i18n.t('modals.error.body'),
    button = i18n.t('modals.error.button'),
  ) {
    dialogs.alert(title, body, [{ text: button }]);
  },
};
