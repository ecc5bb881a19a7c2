import type { UserRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';

export type AuthState = {
  user: UserRecord | null;
  /** Ids of the pinned posts that the member has hidden at the top of feeds. */
  hiddenPinnedItems: string[];
};

export const authReducer = createReducer<AuthState>({ user: null, hiddenPinnedItems: [] }, {});
