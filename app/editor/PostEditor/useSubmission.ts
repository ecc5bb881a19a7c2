import { useEffect, useEffectEvent, useState } from 'react';

import { useWayOut, type WayOutOptions } from '@/components/shared/forms/useWayOut';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { Logger } from '@/telemetry/log/Logger';

type Options = WayOutOptions & {
  /** Something that goes with the post isn't there yet: the post waits. */
  isHeldUp: boolean;
  /** A picture couldn't be uploaded, as the member only learns now: whether the post goes without it is theirs to say. */
  isIncomplete: boolean;
  action: 'create' | 'edit';
  /** Gives the post's id. */
  save: () => Promise<string>;
  /** What comes after a post that was saved. */
  finish: (postId: string) => void;
};

/**
 * The ways out of the post editor. A post is sent as it is when nothing holds it up any more; until then it is taken back
 * as soon as the member wants to leave, and goes nowhere by itself, also when they stay after all.
 */
export function useSubmission({ isHeldUp, isIncomplete, action, save, finish, ...options }: Options) {
  const [isSubmitted, setIsSubmitted] = useState(false);
  if (isSubmitted && isIncomplete) setIsSubmitted(false);
  const takeBack = () => setIsSubmitted(false);
  const { t } = useTexts();
  const say = (key: string) => t(`post_editor.discard_modal.${key}`);
  const deletion = {
    header: say('header'),
    explanation: say('delete_explanation'),
    confirm: say('delete_button'),
    cancel: say('cancel_button'),
  };
  const wayOut = useWayOut({
    ...options,
    words: action === 'create' ? deletion : undefined,
    stepBack: () => {
      takeBack();
      return options.stepBack?.() ?? false;
    },
  });

  // The error itself holds the request, and with it the session's token.
  const log = (error: unknown, postId = '') =>
    Logger.error(`There was an error while trying to ${action} post ${postId} ${String(error)}`);

  const send = useEffectEvent(() =>
    wayOut.send(async () => {
      keyboard.dismiss();
      const postId = await save().catch((error: unknown) => {
        log(error);
        throw error;
      });
      return () => {
        try {
          finish(postId);
        } catch (error) {
          log(error, postId);
          options.leave();
        }
      };
    }),
  );
  const isDue = isSubmitted && !isHeldUp;
  useEffect(() => {
    if (isDue) void send().then(() => setIsSubmitted(false));
  }, [isDue]);

  return {
    ...wayOut,
    submit: () => setIsSubmitted(true),
    leave: () => {
      takeBack();
      wayOut.leave();
    },
    goOut: (step: () => void) => {
      takeBack();
      wayOut.goOut(step);
    },
    isWaiting: isSubmitted && !wayOut.isBusy,
    isSubmitting: isSubmitted || wayOut.isBusy,
  };
}
