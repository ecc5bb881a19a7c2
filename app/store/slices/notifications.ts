import { createReducer } from '../createReducer';

export type NotificationsState = Record<string, unknown>;

export const notificationsReducer = createReducer<NotificationsState>({}, {});
