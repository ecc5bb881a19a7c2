import { CreatedModal } from '@/components/shared/modals/CreatedModal';
import images from '@/core/images';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; onClose: () => void };

/** Greets a member in the group that they have just created. */
export function GroupCreatedModal(props: Props) {
  const { t } = useTexts();
  return (
    <CreatedModal
      {...props}
      emoji={images.emoji.confetti}
      header={t('groups.view.created_modal.header')}
      text={t('groups.view.created_modal.text')}
      buttonText={t('groups.view.created_modal.button')}
      testID="groupCreatedModalSubmitBtn"
    />
  );
}
