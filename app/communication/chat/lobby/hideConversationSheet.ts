import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import type { ActionSheet } from '@/store/actionSheet';

/** Asks before a conversation leaves the member's lists. */
export const hideConversationActionSheetDefinition = ({
  onHideConfirm,
}: {
  onHideConfirm: () => void;
}): ActionSheet => ({
  header: { text: i18n.t('communication_center.conversations.hide.confirm_title') },
  options: [
    {
      id: 'confirm',
      text: i18n.t('communication_center.conversations.hide.confirm_button'),
      color: vardumColors.red,
      shouldClose: true,
      action: onHideConfirm,
    },
  ],
  hasCancelButton: true,
});
