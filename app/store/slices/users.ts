import { createReducer } from '../createReducer';

export type UsersState = Record<string, unknown>;

export const usersReducer = createReducer<UsersState>({}, {});
