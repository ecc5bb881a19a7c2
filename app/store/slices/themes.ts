import { createReducer } from '../createReducer';

export type ThemesState = Record<string, unknown>;

export const themesReducer = createReducer<ThemesState>({}, {});
