import type { StoreState } from './state';

/** Whoever asked has signed out since, so the answer belongs to nobody who is here. */
export class SignedOutError extends Error {
  constructor() {
    super('The member who asked has signed out');
    this.name = 'SignedOutError';
  }
}

/** Remembers who is signed in now. The function it gives tells whether that member has left since. */
export function watchMember(getState: () => StoreState) {
  const memberId = getState().auth.user?.id;
  return () => memberId !== undefined && getState().auth.user?.id !== memberId;
}
