import type { StoreAction } from '../actionTypes';
import { apiCommand } from '../requests/apiCommand';
import { noteChange } from '../requests/readUpToDate';
import type { AppThunk } from '../thunk';
import { setBadgeNumber } from './iconBadge';

/** The list shows it at once; the request reports its own failure. */
export const markAsRead =
  (id: string): AppThunk =>
  dispatch => {
    dispatch(apiCommand('notifications.markItems', { markRead: id })).catch(() => {});
    dispatch({ type: 'COMMUNICATIONS/MARK_AS_READ', payload: { id } });
  };

/** `badgeNumber` is what remains to be seen elsewhere. */
export const markAllAsSeen =
  (badgeNumber = 0): AppThunk =>
  (dispatch, getState) => {
    void dispatch(setBadgeNumber(badgeNumber));
    if (getState().notifications.unseenNotifications === 0) return;
    const answer = dispatch(apiCommand('notifications.markItems', { markSeen: 'true' }));
    // A refresh of the member that is on its way would bring the number back.
    noteChange('unseenNotifications', answer).catch(() => {});
    dispatch({ type: 'COMMUNICATIONS/MARK_ALL_AS_SEEN' });
  };

export const updateUnseenNotifications =
  (unseenNotifications = 0): AppThunk<StoreAction> =>
  (dispatch, getState) => {
    void dispatch(setBadgeNumber(getState().inbox.unreadChats + unseenNotifications));
    return dispatch({ type: 'COMMUNICATIONS/UPDATE_UNSEEN_NOTIFICATIONS', payload: { unseenNotifications } });
  };
