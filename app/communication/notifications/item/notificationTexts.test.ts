import type { NotificationPayload, NotificationRecord } from '@/core/records/notification';
import { notificationsEventTypes as types, notificationsEventTypeToActions } from '@/core/vocabulary/notifications';
import { i18n } from '@/i18n/i18n';

import { describeNotification } from './notificationTexts';

const dana = {
  id: 'dana',
  name: 'Dana Levi',
  community: { id: 'berlin', name: 'Berlin', cityName: 'Berlin', destinationPartitionLevel: 'city' as const },
};
const texts = { locale: 'en', t: i18n.t, p: i18n.p };

function tell(kind: string, payload: NotificationPayload = {}, more: Partial<NotificationRecord> = {}) {
  const [eventType, eventAction] = kind.split(' ');
  const actors = [{ id: 'noa', name: 'Noa' }];
  return describeNotification({ id: 'n1', eventType, eventAction, actors, payload, ...more }, dana, texts);
}

const actorless = { actorless: true, actors: [] };

test.each<[string, NotificationPayload, string]>([
  ['aggregated_likes post', {}, '<b>Noa</b> thanked you for your post.'],
  ['aggregated_likes post', { actorsCount: 1 }, '<b>Noa</b> thanked you for your post.'],
  ['aggregated_likes post', { actorsCount: 2 }, '<b>Noa</b> and <b>1 other</b> thanked you for your post.'],
  ['aggregated_likes post', { actorsCount: 5 }, '<b>Noa</b> and <b>4 others</b> thanked you for your post.'],
  ['aggregated_likes post', { entitySubType: 'introduction' }, '<b>Noa</b> welcomed you to vardum'],
  ['aggregated_comments post', { entitySubType: 'tipRequest' }, '<b>Noa</b> answered on your question.'],
  ['aggregated_comments followed', { entitySubType: 'deal' }, '<b>Noa</b> commented on your deal.'],
  ['aggregated_posts saved_deal', { entitySubType: 'deal' }, '<b>Noa</b> saved your deal.'],
  ['aggregated_posts tipRequest', {}, '<b>Noa</b> asked a question, can you help?'],
  ['aggregated_posts by_friends_tipRequest', { actorsCount: 3 }, '<b>Noa + 2</b> more asked a question, can you help?'],
  ['aggregated_groups isAdmin', { entityName: '\nTea' }, '<b>Noa</b> added you as an admin to the group, <b>Tea</b>.'],
  ['aggregated_lists itemAdded', { activitiesCount: 1 }, '<b>Noa</b> added 1 item to your list, <b></b>. '],
  [
    'aggregated_lists itemAdded',
    { activitiesCount: 1, entityName: 'Tea in {{polygon}}' },
    '<b>Noa</b> added 1 item to your list, <b>Tea in Berlin</b>. ',
  ],
])('tells who did what: %s %j', (kind, payload, expected) => {
  expect(tell(kind, payload)).toBe(expected);
});

test.each<[string, NotificationPayload, string]>([
  [
    'aggregated_posts inactive',
    { title: 'Sofa', activitiesCount: 3, entitySubType: 'realEstate' },
    '<b>Sofa</b> and <b>3 more</b> real estate listings are currently inactive.',
  ],
  [
    'aggregated_neighborhoods joined',
    { prefix: '12', entityName: 'Berlin' },
    '<b>12</b> people from your city <b>Berlin</b> had joined vardum in the past week',
  ],
  ['aggregated_userPresets notif', { title: 'Your alert', text: '3 new jobs' }, '<b>Your alert</b>\n3 new jobs'],
  [
    'aggregated_broadcasts notif',
    { title: 'News', description: `<p>${'🎉'.repeat(60)}</p>` },
    `<b>News</b>\n${'🎉'.repeat(60)} ...`,
  ],
  ['aggregated_broadcasts notif', { description: `<i>${'a'.repeat(101)}</i>` }, `<b></b>\n${'a'.repeat(100)} ...`],
  ['aggregated_users completeProfile', {}, '<b>Welcome Dana!</b>\nIntroduce yourself to the community!'],
])('tells what happened by itself: %s %j', (kind, payload, expected) => {
  expect(tell(kind, payload, actorless)).toBe(expected);
});

test('a name is only words', () => {
  expect(tell('aggregated_likes post', {}, { actors: [{ id: 'x', name: '</b>x<b>' }] })).not.toContain('</b>x<b>');
});

test('every kind has its words', () => {
  const kinds = Object.values(types).flatMap(type =>
    (notificationsEventTypeToActions[type] ?? []).map(action => `${type} ${action}`),
  );
  const own = { activitiesCount: 2, title: 'Title', text: 'Text' };
  expect(kinds.filter(kind => !tell(kind, own, kind.includes('_tipRequest') ? {} : actorless))).toEqual([]);
});
