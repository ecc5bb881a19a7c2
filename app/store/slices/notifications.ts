import type { NotificationRecord } from '@/core/records/notification';

import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot } from '../slots/types';

/** The list of notifications is kept in the slice itself. */
export type NotificationsState = InfiniteScrollSlot<NotificationRecord> & { unseenNotifications: number };

const initialState: NotificationsState = { unseenNotifications: 0, data: null };

export const notificationsReducer = createReducer<NotificationsState>(initialState, {
  'COMMUNICATIONS/MARK_AS_READ': (state, { id }) => {
    const notification = state.data?.find(each => each.id === id);
    if (notification) notification.isRead = true;
  },
  'COMMUNICATIONS/MARK_ALL_AS_SEEN': state => {
    state.data?.forEach(notification => {
      notification.isSeen = true;
    });
    state.unseenNotifications = 0;
  },
  'COMMUNICATIONS/UPDATE_UNSEEN_NOTIFICATIONS': (state, { unseenNotifications }) => {
    state.unseenNotifications = unseenNotifications;
  },
});
