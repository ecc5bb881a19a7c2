import { createReducer } from '../createReducer';

export type ApiCommandsState = Record<string, unknown>;

export const apiCommandsReducer = createReducer<ApiCommandsState>({}, {});
