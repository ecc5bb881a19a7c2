import { createReducer } from '../createReducer';

export type UrlScrapingState = Record<string, unknown>;

export const urlScrapingReducer = createReducer<UrlScrapingState>({}, {});
