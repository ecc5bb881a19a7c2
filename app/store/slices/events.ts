import type { EventRecord } from '@/core/records/community';

import { createReducer } from '../createReducer';

export type EventsState = { byId: Record<string, EventRecord> };

export const eventsReducer = createReducer<EventsState>({ byId: {} }, {});
