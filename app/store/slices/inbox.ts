import { createReducer } from '../createReducer';

export type InboxState = Record<string, unknown>;

export const inboxReducer = createReducer<InboxState>({}, {});
