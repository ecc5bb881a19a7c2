import { useEffect, useRef } from 'react';

import { isIOS } from '@/core/device';
import { keyboard } from '@/platform/keyboard/keyboard';

/** Milliseconds after the press. What a field tells reaches the app only once the closing keyboard has been drawn. */
const CORRECTION_TIME = 100;

/**
 * For the button that sends what a field holds, and empties it. As the keyboard closes, an iPhone corrects the last word,
 * and tells it a moment later: sent at once, the word would go as it was typed, and its correction would fill the emptied
 * field.
 */
export function useSendCorrected(send: () => void) {
  const newest = useRef(send);
  const isPressed = useRef(false);
  useEffect(() => {
    newest.current = send;
  }, [send]);

  const sendSoon = () => {
    if (isPressed.current) return;
    isPressed.current = true;
    // It goes even if the member has left meanwhile.
    setTimeout(() => {
      isPressed.current = false;
      newest.current();
    }, CORRECTION_TIME);
  };
  return () => {
    keyboard.dismiss();
    if (isIOS) sendSoon();
    else send();
  };
}
