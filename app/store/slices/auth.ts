import type { UserRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';

export type AuthState = {
  user: UserRecord | null;
  /** Ids of the pinned posts that the member has hidden at the top of feeds. */
  hiddenPinnedItems: string[];
  /** What the server has switched on, with the member's own switches over it. */
  featureFlags: Record<string, boolean>;
};

export const authReducer = createReducer<AuthState>({ user: null, hiddenPinnedItems: [], featureFlags: {} }, {});
