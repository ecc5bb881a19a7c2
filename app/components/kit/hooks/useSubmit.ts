import { useRef, useState } from 'react';

import { ErrorModal } from '@/store/ErrorModal';
import { SignedOutError } from '@/store/session';

const showAlert = () => ErrorModal.showAlert();

/**
 * What a button sends: busy until it is answered, deaf to further presses meanwhile, and telling when it has failed.
 * `onFailure` stands in for the general alert.
 */
export function useSubmit<Arguments extends unknown[]>(
  send: (...args: Arguments) => unknown,
  onFailure: (error: unknown) => void = showAlert,
) {
  const [isBusy, setIsBusy] = useState(false);
  // A second press may come before the first one is drawn.
  const isSending = useRef(false);

  const submit = async (...args: Arguments) => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      const answer = send(...args);
      if (answer instanceof Promise) {
        setIsBusy(true);
        await answer;
      }
    } catch (error) {
      if (!(error instanceof SignedOutError)) onFailure(error);
    }
    isSending.current = false;
    setIsBusy(false);
  };
  return { submit, isBusy };
}
