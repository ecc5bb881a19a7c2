import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';

import { GenericConfirmationModal } from '../modals/GenericConfirmationModal';

type Options = {
  /** There is something to lose. */
  isChanged: boolean;
  leave: () => void;
  /** Off, the phone's back button leaves without a question. */
  asksOnBack?: boolean;
  /** In place of the general ones. */
  words?: { header: string; explanation: string; confirm: string; cancel: string };
};

/**
 * The way out of a form, for its cancel button and the phone's back button alike. Who has written something is asked
 * first, by the question that the form draws. A swipe, which asks nothing, closes no screen with such a form.
 */
export function useWayOut({ isChanged, leave, asksOnBack = true, words }: Options) {
  const { t } = useTexts();
  const [isAsking, setIsAsking] = useState(false);
  const navigation = use(NavigationContext);
  useUnsavedWork(isChanged);
  useEffect(() => navigation?.setOptions({ gestureEnabled: false }), [navigation]);

  const tryToLeave = () => {
    if (!isChanged) return leave();
    keyboard.dismiss();
    setIsAsking(true);
  };
  useBackHandler(() => {
    if (asksOnBack) tryToLeave();
    return asksOnBack;
  });

  const say = (key: string) => t(`post_editor.discard_modal.${key}`);
  const question = (
    <GenericConfirmationModal
      show={isAsking}
      headerText={words?.header ?? say('header')}
      cancelText={words?.cancel ?? say('keep_button')}
      confirmText={words?.confirm ?? say('discard_button')}
      onCancel={() => setIsAsking(false)}
      onConfirm={() => {
        setIsAsking(false);
        leave();
      }}>
      <Text center size={16} lineHeight={22} color={vardumColors.b60}>
        {words?.explanation ?? say('discard_explanation')}
      </Text>
    </GenericConfirmationModal>
  );
  return { leave: tryToLeave, question };
}
