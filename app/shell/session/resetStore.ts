import { setClient, updateTabsUnreadChats, updateUnreadChats } from '@/store/actions/inboxActions';
import { updateUnseenNotifications } from '@/store/actions/notificationActions';
import type { AppThunk } from '@/store/thunk';

/** Empties the store but for the session. The chat goes on, and what is unread or unseen stays so. */
export const resetStore = (): AppThunk => (dispatch, getState) => {
  const { inbox, notifications } = getState();
  dispatch({ type: 'RESET_STORE' });
  dispatch(setClient(inbox));
  dispatch(updateUnreadChats(inbox));
  dispatch(updateTabsUnreadChats(inbox.unreadTabsChats));
  dispatch(updateUnseenNotifications(notifications.unseenNotifications));
};
