import { createReducer } from '../createReducer';

export type SearchAddressState = Record<string, unknown>;

export const searchAddressReducer = createReducer<SearchAddressState>({}, {});
