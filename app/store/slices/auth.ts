import type { UserRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';

export type AuthState = { user: UserRecord | null };

export const authReducer = createReducer<AuthState>({ user: null }, {});
