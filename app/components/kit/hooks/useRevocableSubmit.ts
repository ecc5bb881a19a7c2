import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';

import { useSubmit } from './useSubmit';

/**
 * A `useSubmit` for answers that may never come: whoever changes the `subject`, of which the request tells, or leaves the
 * screen waits no longer. `send` learns from its signal that an answer leads nowhere now.
 */
export function useRevocableSubmit<Arguments extends unknown[]>(
  subject: string,
  send: (signal: AbortSignal, ...args: Arguments) => Promise<void>,
  onFailure?: (error: unknown) => void,
) {
  const navigation = use(NavigationContext);
  const sending = useRef<AbortController>(undefined);
  const giveUp = () => sending.current?.abort();
  const leave = useEffectEvent(giveUp);
  useEffect(() => () => leave(), [subject]);
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation]);

  const { submit, isBusy } = useSubmit(async (...args: Arguments) => {
    const controller = new AbortController();
    sending.current = controller;
    const { signal } = controller;
    const givenUp = new Promise<void>(resolve => signal.addEventListener('abort', () => resolve()));
    await Promise.race([send(signal, ...args), givenUp]);
  }, onFailure);

  return { submit, isBusy, giveUp };
}
