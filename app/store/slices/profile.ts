import { createReducer } from '../createReducer';

export type ProfileState = Record<string, unknown>;

export const profileReducer = createReducer<ProfileState>({}, {});
