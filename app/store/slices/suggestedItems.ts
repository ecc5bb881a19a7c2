import { createReducer } from '../createReducer';

export type SuggestedItemsState = Record<string, unknown>;

export const suggestedItemsReducer = createReducer<SuggestedItemsState>({}, {});
