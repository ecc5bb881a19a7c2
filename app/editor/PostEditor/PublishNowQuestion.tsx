import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; onConfirm: () => void; onCancel: () => void };

/** Whether a post shall no longer wait for its date. */
export function PublishNowQuestion({ show, onConfirm, onCancel }: Props) {
  const { t } = useTexts();
  return (
    <GenericConfirmationModal
      show={show}
      headerText={t('post_editor.publish_now_modal.header')}
      bodyText={t('post_editor.publish_now_modal.proceed_explanation')}
      confirmText={t('post_editor.publish_now_modal.proceed_button')}
      cancelText={t('post_editor.publish_now_modal.cancel_button')}
      onConfirm={onConfirm}
      onCancel={onCancel}
    />
  );
}
