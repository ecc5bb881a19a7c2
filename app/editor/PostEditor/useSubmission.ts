import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { keyboard } from '@/platform/keyboard/keyboard';
import { ErrorModal } from '@/store/ErrorModal';
import { SignedOutError } from '@/store/session';
import { Logger } from '@/telemetry/log/Logger';

type Options = {
  /** Something that goes with the post isn't there yet, or the member is being asked: the post waits. */
  isHeldUp: boolean;
  /** A picture couldn't be uploaded, as the member only learns now: whether the post goes without it is theirs to say. */
  isIncomplete: boolean;
  /** For the log. */
  action: 'create' | 'edit';
  /** Gives the post's id. */
  save: () => Promise<string>;
  /** What comes after a post that was saved. */
  finish: (postId: string) => void;
  /** Closes the editor. */
  leave: () => void;
};

/**
 * Sends the post once, as it is when nothing holds it up any more. After a failure all stays as it was; after a success
 * there is no way back, so a late press sends nothing.
 */
export function useSubmission({ isHeldUp, isIncomplete, action, save, finish, leave }: Options) {
  const [isSubmitted, setIsSubmitted] = useState(false);
  if (isSubmitted && isIncomplete) setIsSubmitted(false);
  const isSending = useRef(false);
  const isDue = isSubmitted && !isHeldUp;

  const send = useEffectEvent(async () => {
    if (isSending.current) return;
    isSending.current = true;
    keyboard.dismiss();
    let postId: string | undefined;
    try {
      postId = await save();
      finish(postId);
    } catch (error) {
      // The error itself holds the request, and with it the session's token.
      Logger.error(`There was an error while trying to ${action} post ${postId ?? ''} ${String(error)}`);
      if (postId) return leave();
      isSending.current = false;
      setIsSubmitted(false);
      if (!(error instanceof SignedOutError)) ErrorModal.showAlert();
    }
  });
  useEffect(() => {
    if (isDue) void send();
  }, [isDue]);

  return {
    submit: () => setIsSubmitted(true),
    /** What still waits can be taken back. */
    takeBack: () => setIsSubmitted(false),
    isSubmitPending: isSubmitted && isHeldUp,
    isSubmitting: isDue,
  };
}
