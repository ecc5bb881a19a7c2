import { useTexts } from '@/i18n/useTexts';

import { GenericConfirmationModal, type GenericConfirmationModalProps } from './GenericConfirmationModal';

type Props = Omit<GenericConfirmationModalProps, 'children' | 'onConfirm'> & {
  onDelete?: () => unknown;
};

/** Asks before something is deleted. */
export function DeleteModal({ onDelete, ...confirmationProps }: Props) {
  const { t } = useTexts();
  return (
    <GenericConfirmationModal
      confirmText={t('modals.delete.delete_button')}
      cancelText={t('modals.delete.cancel_button')}
      onConfirm={onDelete}
      {...confirmationProps}
    />
  );
}
