import type { NotificationRecord } from '@/core/records/notification';
import type { ColorName } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import {
  notificationGroupsEventActions as groupActions,
  notificationPostsEventActions as postActions,
  notificationsEventTypes as types,
  notificationsTipRequestEventActions as questionActions,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';

type Badge = {
  color: ColorName;
  icon: string;
  size?: number;
  /** Moves the glyph to where it looks centred. */
  top?: number;
  left?: number;
  /** From the app's own icons. */
  isOwnIcon?: boolean;
};

type Rule = Badge & {
  /** Any when absent; so it is with the actions. */
  type?: string;
  actions?: readonly string[];
  subType?: string;
};

const aboutComments = ['post', 'followed', 'comment', 'mentioned'];
const { POST_IN_GROUP, REQUEST, INVITED, JOINED_BY_SELF, APPROVED, FRND_POST, IS_ADMIN } = groupActions;

/** All that apply count, the later ones more. */
// prettier-ignore
const rules: Rule[] = [
  { type: types.USERS, actions: Object.values(userActions), color: 'green', icon: 'vardum-symbol', size: 16, isOwnIcon: true },
  { type: types.COMMENTS, actions: aboutComments, color: 'azureRadiance', icon: 'comment-alt-lines', top: 2 },
  { type: types.COMMENTS, actions: aboutComments, subType: postTypes.TIP_REQUEST, color: 'lightIndigo', icon: 'lightbulb-on' },
  { type: types.POSTS, actions: questionActions, color: 'lightIndigo', icon: 'lightbulb-on' },
  { type: types.POSTS, actions: [postActions.GROUP_ANNOUNCEMENT], color: 'azureBlue', icon: 'users' },
  { type: types.POSTS, actions: [postActions.INACTIVE], color: 'azureRadiance', icon: 'shopping-cart' },
  { type: types.POSTS, actions: [postActions.ENTITY_SHARE], color: 'sicklyYellow', icon: 'share-all' },
  { type: types.LIKES, color: 'rose', icon: 'heart' },
  { type: types.FRIENDSHIPS, actions: ['approved'], color: 'aquaMarineTwo', icon: 'user-check', top: -1, left: 3 },
  { type: types.NEIGHBORHOODS, actions: ['joined'], color: 'azureRadiance', icon: 'street-view' },
  { type: types.GROUPS, actions: [POST_IN_GROUP, REQUEST, INVITED, JOINED_BY_SELF, APPROVED, FRND_POST], color: 'azureBlue', icon: 'users' },
  { type: types.GROUPS, actions: [IS_ADMIN], color: 'rose', icon: 'star' },
  { type: types.EVENTS, color: 'supernova', icon: 'calendar-alt' },
  { type: types.PAGES, color: 'orangeBlur', icon: 'globe' },
  { type: types.LISTS, actions: ['itemAdded'], color: 'rose', icon: 'list-ul' },
  { type: types.LIST_ITEMS, actions: ['itemVoted'], color: 'rose', icon: 'list-ul' },
  { actions: [postActions.SAVED, postActions.SAVED_DEAL], color: 'aquaMarineTwo', icon: 'bookmark' },
];

/** What happened, as a small sign on the picture. */
export function getBadge({ eventType, eventAction = '', payload }: NotificationRecord): Badge | undefined {
  return rules.findLast(
    ({ type = eventType, actions, subType }) =>
      type === eventType &&
      (!actions || actions.includes(eventAction)) &&
      (!subType || subType === payload?.entitySubType),
  );
}
