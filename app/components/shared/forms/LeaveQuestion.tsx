import { useTexts } from '@/i18n/useTexts';

import { GenericConfirmationModal } from '../modals/GenericConfirmationModal';

export type LeaveWords = { header: string; explanation: string; confirm: string; cancel: string };

type Props = {
  show: boolean;
  /** What is written can't be held back any more: it is on its way, or no answer has told whether it arrived. */
  sending?: 'underWay' | 'unanswered';
  /** In place of the general ones, before what is written is lost. */
  words?: LeaveWords;
  onLeave: () => void;
  onStay: () => void;
};

/** What a form asks a member who wants to leave it. */
export function LeaveQuestion({ show, sending, words, onLeave, onStay }: Props) {
  const { t } = useTexts();
  const beforeLoss = words ?? {
    header: t('post_editor.discard_modal.header'),
    explanation: t('post_editor.discard_modal.discard_explanation'),
    confirm: t('post_editor.discard_modal.discard_button'),
    cancel: t('post_editor.discard_modal.keep_button'),
  };
  const onceSent = {
    header: t('common.leave_modal.header'),
    explanation: t(sending === 'underWay' ? 'common.leave_modal.explanation' : 'common.leave_modal.unanswered'),
    confirm: t('common.leave_modal.leave_button'),
    cancel: t('common.leave_modal.stay_button'),
  };
  const { header, explanation, confirm, cancel } = sending ? onceSent : beforeLoss;
  return (
    <GenericConfirmationModal
      show={show}
      headerText={header}
      bodyText={explanation}
      confirmText={confirm}
      cancelText={cancel}
      onConfirm={onLeave}
      onCancel={onStay}
    />
  );
}
