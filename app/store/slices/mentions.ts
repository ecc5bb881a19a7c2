import { createReducer } from '../createReducer';

export type MentionsState = Record<string, unknown>;

export const mentionsReducer = createReducer<MentionsState>({}, {});
