import type { ListRecord } from '@/core/records/community';

import { createReducer } from '../createReducer';

export type ListsState = { byId: Record<string, ListRecord> };

export const listsReducer = createReducer<ListsState>({ byId: {} }, {});
