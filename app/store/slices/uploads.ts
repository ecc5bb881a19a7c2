import { createReducer } from '../createReducer';

export type UploadsState = Record<string, unknown>;

export const uploadsReducer = createReducer<UploadsState>({}, {});
