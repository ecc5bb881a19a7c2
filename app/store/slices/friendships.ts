import { createReducer } from '../createReducer';

export type FriendshipsState = Record<string, unknown>;

export const friendshipsReducer = createReducer<FriendshipsState>({}, {});
