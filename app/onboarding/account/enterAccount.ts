import { signUpDraft } from './signUpDraft';

let underWay: AbortSignal | undefined;

/**
 * An account is signed in, signed up or changed once at a time: until a request is answered or given up, another way in
 * sends nothing. Fails with what the request tells its `onError`.
 */
export async function enterAccount(signal: AbortSignal, send: (onError: (err: unknown) => void) => Promise<void>) {
  if (underWay && !underWay.aborted) return;
  underWay = signal;
  const failures: unknown[] = [];
  try {
    await send(err => failures.push(err));
  } finally {
    if (underWay === signal) underWay = undefined;
  }
  if (failures.length > 0) throw failures[0];
  signUpDraft.forget();
}
