import type { GroupRecord } from '@/core/records/community';

import { createReducer } from '../createReducer';

export type GroupsState = { byId: Record<string, GroupRecord> };

export const groupsReducer = createReducer<GroupsState>({ byId: {} }, {});
