import { createReducer } from '../createReducer';

export type GeneralState = Record<string, unknown>;

export const generalReducer = createReducer<GeneralState>({}, {});
