import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { GenericConfirmationModal } from '../modals/GenericConfirmationModal';

type Options = {
  /** Something would be lost. */
  isChanged: boolean;
  leave: () => void;
};

/** Asks before a form is left in which something has been written, also by Android's back button. */
export function useLeavingForm({ isChanged, leave }: Options) {
  const { t } = useTexts();
  const navigation = use(NavigationContext);
  const [isAsking, setIsAsking] = useState(false);

  useBackHandler(() => {
    const asks = isChanged && (navigation?.isFocused() ?? true);
    if (asks) setIsAsking(true);
    return asks;
  });

  const text = (key: string) => t(`post_editor.discard_modal.${key}`);
  return {
    leaveForm: () => (isChanged ? setIsAsking(true) : leave()),
    leavingQuestion: (
      <GenericConfirmationModal
        show={isAsking}
        headerText={text('header')}
        confirmText={text('discard_button')}
        cancelText={text('keep_button')}
        onCancel={() => setIsAsking(false)}
        onConfirm={() => {
          setIsAsking(false);
          leave();
        }}>
        <Text center size={15} lineHeight={20} color={vardumColors.buttonGrey}>
          {text('discard_explanation')}
        </Text>
      </GenericConfirmationModal>
    ),
  };
}
