import type { StoreState } from './state';

/** Whoever asked has signed out since, so the answer belongs to nobody who is here. */
export class SignedOutError extends Error {
  constructor() {
    super('The member who asked has signed out');
    this.name = 'SignedOutError';
  }
}

let endedSessions = 0;

const farewells = new Set<() => void>();

/** Calls whoever has something left to say in the name of the member, who is still known then. */
export function beforeSessionEnds(listener: () => void) {
  farewells.add(listener);
  return () => void farewells.delete(listener);
}

/** From here on nothing counts that was begun before, also when the same member signs in again. */
export function endSession() {
  farewells.forEach(listener => listener());
  endedSessions += 1;
}

/** Remembers who is signed in now. The function it gives tells whether that member has left since. */
export function watchMember(getState: () => StoreState) {
  const endedBefore = endedSessions;
  // A password that is being reset has a token, but nobody's id.
  const memberId = getState().auth.user?.id || undefined;
  return () => endedSessions > endedBefore || (memberId !== undefined && getState().auth.user?.id !== memberId);
}
