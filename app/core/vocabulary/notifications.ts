export {
  notificationsEventTypes,
  type NotificationsEventType,
  notificationsUsersEventActions,
  notificationPagesEventActions,
  notificationGroupsEventActions,
  notificationsTipRequestEventActions,
  notificationPostsEventActions,
  notificationsEventTypeToActions,
} from './codes';
export { notificationAnalyticEvents } from './interactions';
