import { useEffect, useEffectEvent, useState } from 'react';

import { keyboard } from '@/platform/keyboard/keyboard';
import { ErrorModal } from '@/store/ErrorModal';
import { SignedOutError } from '@/store/session';
import { Logger } from '@/telemetry/log/Logger';

type Options = {
  /** Something that goes with the post isn't there yet: the post waits. */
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
  const [state, setState] = useState<'written' | 'waiting' | 'sending'>('written');
  if (state === 'waiting' && isIncomplete) setState('written');
  else if (state === 'waiting' && !isHeldUp) setState('sending');

  /** Answers whether the post is saved. */
  const send = useEffectEvent(async () => {
    keyboard.dismiss();
    let postId: string | undefined;
    try {
      postId = await save();
      finish(postId);
    } catch (error) {
      // The error itself holds the request, and with it the session's token.
      Logger.error(`There was an error while trying to ${action} post ${postId ?? ''} ${String(error)}`);
      if (postId) leave();
      else if (!(error instanceof SignedOutError)) ErrorModal.showAlert();
    }
    return postId !== undefined;
  });
  useEffect(() => {
    if (state === 'sending') void send().then(isSaved => isSaved || setState('written'));
  }, [state]);

  return {
    submit: () => setState(now => (now === 'written' ? 'waiting' : now)),
    /** What still waits can be taken back, and nothing else. */
    takeBack: () => setState(now => (now === 'waiting' ? 'written' : now)),
    isWaiting: state === 'waiting',
    isSending: state === 'sending',
  };
}
