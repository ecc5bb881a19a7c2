import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';

import { GenericConfirmationModal } from '../modals/GenericConfirmationModal';

type Options<Arguments extends unknown[]> = {
  /** There is something to lose. */
  isChanged: boolean;
  leave: () => void;
  /** Sends what is written, and leaves. */
  submit?: (...args: Arguments) => unknown;
  /** Off, the phone's back button leaves without a question. */
  asksOnBack?: boolean;
  /** In place of the general ones. */
  words?: { header: string; explanation: string; confirm: string; cancel: string };
};

/**
 * The ways out of a form: to send it, and to leave it by its cancel button or the phone's back button. Who has written
 * something is asked first, by the question that the form draws. What is being sent can't be held back any more, so
 * nobody leaves before it is answered. A swipe, which asks nothing, closes no screen with such a form.
 */
export function useWayOut<Arguments extends unknown[]>({
  isChanged,
  leave,
  submit: send = () => {},
  asksOnBack = true,
  words,
}: Options<Arguments>) {
  const { t } = useTexts();
  const [isAsking, setIsAsking] = useState(false);
  const navigation = use(NavigationContext);
  useUnsavedWork(isChanged);
  useEffect(() => navigation?.setOptions({ gestureEnabled: false }), [navigation]);
  const { submit, isBusy } = useSubmit(send);

  const tryToLeave = () => {
    if (isBusy) return;
    if (!isChanged) return leave();
    keyboard.dismiss();
    setIsAsking(true);
  };
  useBackHandler(() => {
    const isHeld = asksOnBack || isBusy;
    if (isHeld) tryToLeave();
    return isHeld;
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
  return { leave: tryToLeave, submit, isBusy, question };
}
