import { push } from '@/platform/push/push';

import { updateUnreadChats } from './inboxActions';
import { markAllAsSeen, markAsRead, updateUnseenNotifications } from './notificationActions';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { readUpToDate } from '../requests/readUpToDate';

const member = { auth: { user: { id: 'm1', token: 'secret' } } };
const answers = { 'users.setBadgeNumber': {}, 'notifications.markItems': {} };

beforeEach(() => push.setBadge(0));

/** Changes of the badge wait for one another. */
const settle = () => new Promise(resolve => setTimeout(resolve, 10));

it('shows unread chats and unseen notifications on the icon, and tells the server of changes', async () => {
  const { store, requests } = makeAnsweringStore(member, answers);
  push.setBadge(5); // from the last time
  store.dispatch(updateUnseenNotifications(2));
  store.dispatch(updateUnreadChats({ unreadChats: 3 }));
  store.dispatch(updateUnseenNotifications(2));
  await settle();
  expect(await push.getBadge()).toBe(5);
  expect(requests).toEqual([
    ['users.setBadgeNumber', { badgeNumber: 2 }],
    ['users.setBadgeNumber', { badgeNumber: 5 }],
  ]);
});

it.each([
  ['what still counts them', { unseenNotifications: 1 }, 2],
  ['nothing else', { user: member.auth.user }, 1],
])('once all have been seen, asks again for %s', async (_, told, times) => {
  const { store } = makeAnsweringStore({ ...member, notifications: { unseenNotifications: 1 } }, answers);
  const read = jest.fn(async () => told);
  const answer = store.dispatch(readUpToDate({ userId: member.auth.user.id }, read, data => data));
  store.dispatch(markAllAsSeen());
  await answer;
  expect(read).toHaveBeenCalledTimes(times);
});

it('marks notifications, and asks the server for nothing when all have been seen', async () => {
  const data = [{ id: 'n1' }, { id: 'n2' }];
  const { store, requests } = makeAnsweringStore(
    { ...member, notifications: { unseenNotifications: 1, data } },
    answers,
  );
  store.dispatch(markAsRead('n2'));
  store.dispatch(markAllAsSeen());
  store.dispatch(markAllAsSeen());
  await settle();
  expect(store.getState().notifications).toEqual({
    unseenNotifications: 0,
    data: [
      { id: 'n1', isSeen: true },
      { id: 'n2', isSeen: true, isRead: true },
    ],
  });
  expect(requests).toEqual([
    ['notifications.markItems', { markRead: 'n2' }],
    ['notifications.markItems', { markSeen: 'true' }],
  ]);
});
