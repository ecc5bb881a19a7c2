import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { ErrorModal } from '@/store/ErrorModal';

import { GenericConfirmationModal } from '../modals/GenericConfirmationModal';

type Step = () => void;

/** Sends what is written, and answers with what comes next. Without that the form stays as it is. */
export type Save = () => Promise<Step | undefined>;

export type WayOutOptions = {
  /** There is something to lose. A function is asked once the member wants to leave. */
  isChanged: boolean | (() => boolean);
  leave: Step;
  /** Leaves a form that is being sent, where `leave` leads to one that would look as if nothing were. */
  leaveAll?: Step;
  /** Goes back within the form, and answers whether there was a step. Only the phone's back button does that. */
  stepBack?: () => boolean;
  /** Off, the phone's back button leaves without a question. */
  asksOnBack?: boolean;
  /** In place of the general ones, before what is written is lost. */
  words?: { header: string; explanation: string; confirm: string; cancel: string };
};

/**
 * The ways out of a form: to send it, and to leave it by its cancel button or the phone's back button. Who has written
 * something is asked first, by the question that the form draws. What is being sent can't be held back any more, and the
 * question says so; whoever leaves all the same is led nowhere by the answer. A swipe, which asks nothing, closes no
 * screen with such a form.
 */
export function useWayOut({
  isChanged,
  leave,
  leaveAll = leave,
  stepBack = () => false,
  asksOnBack = true,
  words,
}: WayOutOptions) {
  const { t } = useTexts();
  const navigation = use(NavigationContext);
  /** Where the member wants to go, while they are asked. */
  const [wanted, setWanted] = useState<Step>();
  useUnsavedWork(isChanged === true);
  useEffect(() => navigation?.setOptions({ gestureEnabled: false }), [navigation]);

  const isOnShow = () => navigation?.isFocused() ?? true;
  /** Waits for a member who looks at another screen above the form, and for ever for one who has left it. */
  const beOnShow = () =>
    new Promise<void>(resolve => {
      if (isOnShow()) return resolve();
      const stop = navigation?.addListener('focus', () => {
        stop?.();
        resolve();
      });
    });

  const { submit: send, isBusy } = useSubmit(
    async (save: Save) => {
      const goOn = await save();
      await beOnShow();
      setWanted(undefined);
      goOn?.();
      // A late press, on a form that closes, sends nothing.
      await beOnShow();
    },
    () => {
      setWanted(undefined);
      ErrorModal.showAlert(undefined, isOnShow() ? undefined : t('common.leave_modal.failure'));
    },
  );

  const goOut = (step: Step) => {
    if (!isBusy && !(typeof isChanged === 'function' ? isChanged() : isChanged)) return step();
    keyboard.dismiss();
    setWanted(() => step);
  };
  const tryToLeave = () => goOut(isBusy ? leaveAll : leave);
  useBackHandler(() => {
    if (!isBusy && stepBack()) return true;
    const isHeld = asksOnBack || isBusy;
    if (isHeld) tryToLeave();
    return isHeld;
  });

  const general = {
    header: t('post_editor.discard_modal.header'),
    explanation: t('post_editor.discard_modal.discard_explanation'),
    confirm: t('post_editor.discard_modal.discard_button'),
    cancel: t('post_editor.discard_modal.keep_button'),
  };
  const onItsWay = {
    header: t('common.leave_modal.header'),
    explanation: t('common.leave_modal.explanation'),
    confirm: t('common.leave_modal.leave_button'),
    cancel: t('common.leave_modal.stay_button'),
  };
  const { header, explanation, confirm, cancel } = isBusy ? onItsWay : (words ?? general);
  const question = (
    <GenericConfirmationModal
      show={wanted !== undefined}
      headerText={header}
      cancelText={cancel}
      confirmText={confirm}
      onCancel={() => setWanted(undefined)}
      onConfirm={() => {
        setWanted(undefined);
        wanted?.();
      }}>
      <Text center size={15} lineHeight={20} color={vardumColors.buttonGrey}>
        {explanation}
      </Text>
    </GenericConfirmationModal>
  );
  return {
    /** For the cancel button. */
    leave: tryToLeave,
    /** Leads elsewhere, and asks as much. */
    goOut,
    send,
    isBusy,
    question,
  };
}
