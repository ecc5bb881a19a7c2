import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { GenericConfirmationModal, type GenericConfirmationModalProps } from './GenericConfirmationModal';

type Props = Omit<GenericConfirmationModalProps, 'children' | 'onConfirm'> & {
  bodyText?: string;
  onDelete?: () => unknown;
};

/** Asks before something is deleted. */
export function DeleteModal({ bodyText, onDelete, ...confirmationProps }: Props) {
  const { t } = useTexts();
  return (
    <GenericConfirmationModal
      confirmText={t('modals.delete.delete_button')}
      cancelText={t('modals.delete.cancel_button')}
      onConfirm={onDelete}
      {...confirmationProps}>
      {Boolean(bodyText) && (
        <Text center size={15} lineHeight={20} color={vardumColors.buttonGrey}>
          {bodyText}
        </Text>
      )}
    </GenericConfirmationModal>
  );
}
