import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

/** Thanks the member for a report. */
export const AfterReportModal = {
  showAlert() {
    dialogs.alert(i18n.t('modals.after_report.title'), i18n.t('modals.after_report.body'), [
      { text: i18n.t('modals.after_report.button') },
    ]);
  },
};
