let isUnderWay = false;

/**
 * An account is signed in, signed up or changed once at a time: while a request is under way, another way in sends
 * nothing. Fails with what the request tells its `onError`.
 */
export async function enterAccount(send: (onError: (err: unknown) => void) => Promise<void>): Promise<void> {
  if (isUnderWay) return;
  isUnderWay = true;
  const failures: unknown[] = [];
  try {
    await send(err => failures.push(err));
  } finally {
    isUnderWay = false;
  }
  if (failures.length > 0) throw failures[0];
}
