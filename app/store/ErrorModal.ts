import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

import { SignedOutError } from './session';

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

/** Tells of a request that has failed; who has signed out since needs to know nothing. */
export function tellFailure(error: unknown) {
  if (!(error instanceof SignedOutError)) ErrorModal.showAlert();
}
