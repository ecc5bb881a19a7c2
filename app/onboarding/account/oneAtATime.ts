let isUnderWay = false;

/**
 * An account is signed in, signed up or changed once at a time: while a request is under way, a second press or another
 * way in sends nothing. Answers whether it was sent.
 */
export async function oneAtATime(send: () => Promise<void>): Promise<boolean> {
  if (isUnderWay) return false;
  isUnderWay = true;
  try {
    await send();
    return true;
  } finally {
    isUnderWay = false;
  }
}
