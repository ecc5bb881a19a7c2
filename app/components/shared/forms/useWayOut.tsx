import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { ErrorModal } from '@/store/ErrorModal';
import { isRefused } from '@/store/requests/refusals';

import { LeaveQuestion, type LeaveWords } from './LeaveQuestion';

type Step = () => void;

/** Sends what is written, and answers with what comes next. Without that the form stays as it is. */
export type Save = () => Promise<Step | undefined>;

export type WayOutOptions = {
  /** There is something to lose. A function is asked once the member wants to leave. */
  isChanged: boolean | (() => boolean);
  leave: Step;
  /** Leaves what is being sent, where `leave` leads to a step before it that would look unsent. */
  leaveAll?: Step;
  /** For the phone's back button: goes back within the form, and answers whether there was a way. */
  stepBack?: () => boolean;
  words?: LeaveWords;
  /** For the step before this one, which holds what is written. */
  onUnanswered?: () => void;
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
  words,
  onUnanswered,
}: WayOutOptions) {
  const { t } = useTexts();
  const navigation = use(NavigationContext);
  /** Where the member wants to go, while they are asked. */
  const [wanted, setWanted] = useState<Step>();
  /** What was sent may have arrived, and only the answer got lost. A later refusal doesn't tell. */
  const [isUnanswered, setIsUnanswered] = useState(false);
  const noteUnanswered = () => {
    setIsUnanswered(true);
    onUnanswered?.();
  };
  useUnsavedWork(isChanged === true);
  useEffect(() => navigation?.setOptions({ gestureEnabled: false }), [navigation]);

  const isOnShow = () => navigation?.isFocused() ?? true;
  const untilOnShow = useUntilOnShow();

  const { submit: send, isBusy } = useSubmit(
    async (save: Save) => {
      const goOn = await save();
      await untilOnShow();
      setWanted(undefined);
      goOn?.();
      // A form that closes is busy to its end: a late press sends nothing.
      await untilOnShow();
    },
    error => {
      setWanted(undefined);
      if (!isRefused(error)) noteUnanswered();
      ErrorModal.showAlert(undefined, isOnShow() ? undefined : t('common.leave_modal.failure'));
    },
  );

  const goOut = (step: Step) => {
    const hasChanged = typeof isChanged === 'function' ? isChanged() : isChanged;
    if (!isBusy && !hasChanged) return step();
    keyboard.dismiss();
    setWanted(() => step);
  };
  const tryToLeave = () => goOut(isBusy ? leaveAll : leave);
  useBackHandler(() => {
    if (isBusy || !stepBack()) tryToLeave();
    return true;
  });

  const question = (
    <LeaveQuestion
      show={wanted !== undefined}
      sending={isBusy ? 'underWay' : isUnanswered ? 'unanswered' : undefined}
      words={words}
      onStay={() => setWanted(undefined)}
      onLeave={() => {
        setWanted(undefined);
        wanted?.();
      }}
    />
  );
  return {
    /** For the cancel button. */
    leave: tryToLeave,
    /** Leads elsewhere, and asks as much. */
    goOut,
    send,
    noteUnanswered,
    isBusy,
    question,
  };
}
