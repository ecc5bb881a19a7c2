import { entityTypes } from '@/core/vocabulary/content';
import {
  notificationGroupsEventActions as groupActions,
  notificationPagesEventActions as pageActions,
  notificationPostsEventActions as postActions,
  notificationsEventTypes as types,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';

import type { Reference } from './groups';
import { idOf } from './ids';
import { memberId } from './members';
import type { Time } from './time';

export type Notification = {
  id: string;
  memberId: string;
  eventType: string;
  eventAction: string;
  actors: string[];
  about: Reference | null;
  payload: Record<string, unknown>;
  showActions: boolean;
  createdAt: string;
  isRead: boolean;
  isSeen: boolean;
};

type Row = [
  eventType: string,
  eventAction: string,
  hoursAgo: number,
  actors: string[],
  about: [entityType: string, name: string] | null,
  payload?: Record<string, unknown>,
];

/** What the demo member is told; the first five are new. Two kinds have no buttons. */
// prettier-ignore
const rows: Row[] = [
  [types.COMMENTS, 'post', 0.5, ['yonatan', 'michal'], ['comment', 'sketches yonatan The umbrella says you are welcome.']],
  [types.FRIENDSHIPS, 'request', 1, ['lior'], null],
  [types.EVENTS, 'invited', 3, ['tamar'], ['event', 'wine']],
  [types.LIKES, 'post', 5, ['noa', 'omer', 'shira', 'gal'], ['post', 'sketches']],
  [types.GROUPS, groupActions.INVITED, 8, ['lior'], ['group', 'singers']],
  [types.POSTS, 'by_friends_tipRequest', 12, ['shira'], ['post', 'tahini']],
  [types.GROUPS, groupActions.REQUEST, 20, ['dor'], ['group', 'swimmers'], { membershipStatus: '3' }],
  [types.PAGES, pageActions.RATING, 60, ['yonatan'], ['review', 'yonatan on studio']],
  [types.PAGES, pageActions.FOLLOW, 70, ['gal', 'rotem'], ['page', 'studio']],
  [types.LISTS, 'saved', 80, ['michal'], ['list', 'playgrounds']],
  [types.LIST_ITEMS, 'itemVoted', 90, ['rotem'], ['listitem', 'playgrounds Water playground, Plänterwald']],
  [types.FRIENDSHIPS, 'approved', 110, ['noor'], null],
  [types.NEIGHBORHOODS, 'joined', 130, [], null, { prefix: '12', entityName: 'Kreuzberg' }],
  [types.ALERT, 'notif', 150, [], null, { title: 'Your job alert', text: '3 new jobs in Berlin', filters: { postType: 'job', tags: ['tech'] } }],
  [types.POSTS, postActions.EXPIRING_SOON_DEAL, 170, [], ['post', 'book-deal']],
  [types.BROADCAST, 'notif', 300, [], null, { title: 'Summer in Berlin', description: 'The party has a date. Vote for the place!', push: { screenName: 'Events' } }],
  [types.USERS, userActions.COMPLETE_YOUR_PROFILE, 900, ['maya'], null],
];

/** What happens while the backend runs. */
export const createNotification = (
  fields: Pick<Notification, 'id' | 'memberId' | 'eventType' | 'eventAction' | 'actors' | 'about'> &
    Partial<Notification>,
): Notification => ({
  payload: {},
  showActions: true,
  createdAt: new Date().toISOString(),
  isRead: false,
  isSeen: false,
  ...fields,
});

const withoutButtons: string[] = [types.LISTS, types.BROADCAST];

export function createNotifications({ ago }: Time): Notification[] {
  return rows.map(([eventType, eventAction, hoursAgo, actors, about, payload = {}], index) => ({
    id: idOf('notification', String(index)),
    memberId: memberId('maya'),
    eventType,
    eventAction,
    actors: actors.map(memberId),
    about: about && {
      entityType: about[0],
      entityId: idOf(about[0] === entityTypes.USER ? 'member' : about[0], about[1]),
    },
    payload,
    showActions: !withoutButtons.includes(eventType),
    createdAt: ago(hoursAgo),
    isRead: index > 6,
    isSeen: index > 4,
  }));
}
