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

const reviewOfStudio = idOf('review', 'yonatan on studio');

/** What the demo member is told: something of each kind. The first five are new. */
// prettier-ignore
const rows: Row[] = [
  [types.COMMENTS, 'post', 0.5, ['yonatan', 'michal'], ['comment', 'sketches yonatan The umbrella says you are welcome.']],
  [types.FRIENDSHIPS, 'request', 1, ['lior'], null],
  [types.EVENTS, 'invited', 3, ['tamar'], ['event', 'wine']],
  [types.LIKES, 'post', 5, ['noa', 'omer', 'shira', 'gal'], ['post', 'sketches']],
  [types.GROUPS, groupActions.INVITED, 8, ['lior'], ['group', 'singers']],
  [types.POSTS, 'by_friends_tipRequest', 12, ['shira'], ['post', 'tahini']],
  [types.GROUPS, groupActions.REQUEST, 20, ['dor'], ['group', 'swimmers'], { membershipStatus: '3' }],
  [types.COMMENTS, 'comment', 21, ['dor'], ['comment', 'intro dor Thanks neighbor!']],
  [types.EVENTS, 'upcomingTMR', 24, [], ['event', 'concert']],
  [types.POSTS, postActions.GROUP_ANNOUNCEMENT, 33, ['rotem'], ['post', 'announcement']],
  [types.GROUPS, groupActions.POST_IN_GROUP, 48, ['michal'], ['post', 'drawing-ink']],
  [types.POSTS, 'in_tag_tipRequest', 50, ['dor', 'michal'], ['post', 'bank'], { activitiesCount: 2, tags: ['art'] }],
  [types.PAGES, pageActions.RATING, 60, ['yonatan'], ['review', 'yonatan on studio']],
  [types.PAGES, pageActions.RECOMMENDATION, 61, ['yonatan'], ['post', reviewOfStudio]],
  [types.PAGES, pageActions.FOLLOW, 70, ['gal', 'rotem'], ['page', 'studio']],
  [types.PAGES, pageActions.INVITED, 75, ['michal'], ['page', 'yoga']],
  [types.LISTS, 'saved', 80, ['michal'], ['list', 'playgrounds']],
  [types.LISTS, 'itemAdded', 85, ['noa'], ['list', 'breakfast'], { activitiesCount: 2 }],
  [types.LIST_ITEMS, 'itemVoted', 90, ['rotem'], ['listitem', 'playgrounds Water playground, Plänterwald']],
  [types.LIST_ITEMS, 'saved', 95, ['elad'], ['listitem', 'breakfast Olive & Za’atar groceries']],
  [types.COMMENTS, 'listitem', 100, ['gal'], ['comment', 'listitem:breakfast Café Shemesh gal And the red one!']],
  [types.FRIENDSHIPS, 'approved', 110, ['noor'], null],
  [types.POSTS, postActions.ENTITY_SHARE, 115, ['itai'], ['post', 'museum']],
  [types.POSTS, postActions.SAVED, 120, ['alexandra'], ['post', 'museum']],
  [types.POSTS, postActions.MENTIONED, 125, ['tamar'], ['post', 'newcomers-tea']],
  [types.NEIGHBORHOODS, 'joined', 130, [], null, { prefix: '12', entityName: 'Kreuzberg' }],
  [types.ALERT, 'notif', 150, [], null, { title: 'Your job alert', text: '3 new jobs in Berlin', filters: { postType: 'job', tags: ['tech'] } }],
  [types.POSTS, postActions.EXPIRING_SOON_DEAL, 170, [], ['post', 'book-deal']],
  [types.POSTS, postActions.YOUR_EXPIRING_SOON_DEAL, 172, [], ['post', 'drawing-deal']],
  [types.POSTS, postActions.POST_REACHED_VIEWS, 175, [], ['post', 'drawing-deal']],
  [types.POSTS, postActions.SAVED_DEAL, 180, ['noa'], ['post', 'drawing-deal']],
  [types.POSTS, postActions.RECOMMENDATION, 185, ['yonatan'], ['post', reviewOfStudio]],
  [types.POSTS, postActions.INACTIVE, 190, [], ['post', 'camera'], { title: 'Film camera', activitiesCount: 3 }],
  [types.POSTS, 'tipRequest', 195, ['hadas'], ['post', 'sim-card']],
  [types.POSTS, 'unanswered_tipRequest', 198, ['michal', 'hadas'], ['post', 'drawing-ink'], { activitiesCount: 4 }],
  [types.COMMENTS, 'followed', 200, ['shira'], ['comment', 'tomatoes elad Coffee grounds, once a week. Thank me in August.']],
  [types.COMMENTS, 'mentioned', 205, ['noa'], ['comment', 'soundcheck noa Is that my violin in the back?']],
  [types.LIKES, 'comment', 210, ['lior'], ['comment', 'drawing-first maya It has kind eyes, for a cupboard.']],
  [types.GROUPS, groupActions.JOINED_BY_SELF, 220, ['gal'], ['group', 'drawing']],
  [types.GROUPS, groupActions.FRND_POST, 230, ['omer'], ['post', 'kubbeh']],
  [types.GROUPS, groupActions.APPROVED, 240, ['michal'], ['group', 'night']],
  [types.GROUPS, groupActions.JOINED_BY_OTHER, 250, ['omer'], ['group', 'kitchen']],
  [types.GROUPS, groupActions.IS_ADMIN, 260, ['tamar'], ['group', 'newcomers']],
  [types.EVENTS, 'upcomingEventOneHourBefore', 270, [], ['event', 'seder']],
  [types.EVENTS, 'changed', 280, [], ['event', 'picnic']],
  [types.EVENTS, 'canceled', 290, [], null, { entityType: entityTypes.EVENT, entityName: 'Beach volleyball at the Plötzensee' }],
  [types.BROADCAST, 'notif', 300, [], null, { title: 'Summer in Berlin', description: 'The party has a date. Vote for the place!', push: { screenName: 'Events' } }],
  [types.USERS, userActions.FB_FRIEND_JOINED, 600, ['avi'], null],
  [types.USERS, userActions.COMPLETE_YOUR_PROFILE, 900, [], null],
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

const withoutButtons: string[] = [types.LISTS, types.BROADCAST, types.NEIGHBORHOODS];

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
