import { Text } from '@/components/kit/texts/Text';
import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; onConfirm: () => void; onCancel: () => void };

/** Whether a post shall no longer wait for its date. */
export function PublishNowQuestion({ show, onConfirm, onCancel }: Props) {
  const { t } = useTexts();
  return (
    <GenericConfirmationModal
      show={show}
      headerText={t('post_editor.publish_now_modal.header')}
      confirmText={t('post_editor.publish_now_modal.proceed_button')}
      cancelText={t('post_editor.publish_now_modal.cancel_button')}
      onConfirm={onConfirm}
      onCancel={onCancel}>
      <Text center size={15} lineHeight={20} color={vardumColors.buttonGrey}>
        {t('post_editor.publish_now_modal.proceed_explanation')}
      </Text>
    </GenericConfirmationModal>
  );
}
