import type { Page } from 'playwright-core';

import {
  notificationGroupsEventActions as groupActions,
  notificationPagesEventActions as pageActions,
  notificationPostsEventActions as postActions,
  notificationsEventTypes as types,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';

import { eventually, part, pressPart, tap, tapTwice, turnTo, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { tell } from '../dev/backend/routes/tell';
import { idOf } from '../dev/backend/world/ids';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
  await tap(page.getByRole('tab', { name: 'Activity' }));
  await page.getByTestId('notificationItem').first().waitFor();
});
afterAll(() => app.close());

const told = () => app.backend.world.notifications.filter(each => each.memberId === memberId('maya'));
const card = (eventType: string, eventAction: string) =>
  page
    .getByTestId('notificationItem')
    .nth(told().findIndex(each => each.eventType === eventType && each.eventAction === eventAction));

/**
 * The list holds only the cards around the ones on show, in any order, and draws others in their places. So the next one
 * is known by where the last one ends in the list, which is told as well.
 */
async function showNextCard(lastEnd: number) {
  const found = await page.waitForFunction(end => {
    const next = [...document.querySelectorAll('[data-testid=notificationItem]')].find(
      ({ parentElement: row }) => row instanceof HTMLElement && Math.abs(row.offsetTop - end) < 20,
    );
    next?.scrollIntoView({ block: 'center' });
    return next?.parentElement;
  }, lastEnd);
  const row = found.asElement();
  return { row, end: (await row?.evaluate(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight)) ?? 0 };
}

const leave = async () => {
  await goBack(page);
  await part(page, 'notificationItem').waitFor();
};

const post = (name: string, more = {}) => ['Post', { entityId: idOf('post', name), ...more }] as const;
const profile = (name: string) => ['Profile', { entityId: memberId(name) }] as const;
const group = (name: string, more = {}) => ['GroupView', { entityId: idOf('group', name), ...more }] as const;
const event = (name: string) => ['EventView', { entityId: idOf('event', name) }] as const;
const list = (name: string, item?: string) =>
  ['ListView', { entityId: idOf('list', name), ...(item && { initialFocusedItem: idOf('listitem', item) }) }] as const;
const pageView = (name: string, more = {}) => ['PageView', { entityId: idOf('page', name), ...more }] as const;
const comment = (name: string) => ({ commentId: idOf('comment', name) });
const review = ['ReviewPage', { entityId: idOf('review', 'yonatan on studio') }] as const;
const questions = (more: object) => ['CityResults', { postType: 'tipRequest', ...more }] as const;
const nowhere = ['Notifications', {}] as const;

it('leads from each kind of notification to what it is about', async () => {
  const targets: [string, string, readonly [string, object]][] = [
    [types.COMMENTS, 'post', post('sketches', comment('sketches yonatan The umbrella says you are welcome.'))],
    [types.COMMENTS, 'comment', post('intro', comment('intro dor Thanks neighbor!'))],
    [types.COMMENTS, 'listitem', list('breakfast', 'breakfast Café Shemesh')],
    [types.COMMENTS, 'followed', post('tomatoes')],
    [types.COMMENTS, 'mentioned', post('soundcheck')],
    [types.LIKES, 'post', post('sketches')],
    [types.LIKES, 'comment', post('drawing-first')],
    [types.FRIENDSHIPS, 'request', profile('lior')],
    [types.FRIENDSHIPS, 'approved', profile('noor')],
    [types.EVENTS, 'invited', event('wine')],
    [types.EVENTS, 'upcomingTMR', event('concert')],
    [types.EVENTS, 'upcomingEventOneHourBefore', event('seder')],
    [types.EVENTS, 'changed', event('picnic')],
    [types.EVENTS, 'canceled', nowhere],
    [types.GROUPS, groupActions.INVITED, group('singers')],
    [types.GROUPS, groupActions.REQUEST, group('swimmers')],
    [types.GROUPS, groupActions.POST_IN_GROUP, group('drawing', { firstPostId: idOf('post', 'drawing-ink') })],
    [types.GROUPS, groupActions.FRND_POST, group('kitchen', { firstPostId: idOf('post', 'kubbeh') })],
    [types.GROUPS, groupActions.JOINED_BY_SELF, group('drawing')],
    [types.GROUPS, groupActions.JOINED_BY_OTHER, group('kitchen')],
    [types.GROUPS, groupActions.APPROVED, group('night')],
    [types.GROUPS, groupActions.IS_ADMIN, group('newcomers')],
    [types.POSTS, 'by_friends_tipRequest', post('tahini')],
    [types.POSTS, 'tipRequest', post('sim-card')],
    [types.POSTS, 'in_tag_tipRequest', questions({ tags: ['art'] })],
    [types.POSTS, 'unanswered_tipRequest', questions({ maxComments: '0' })],
    [types.POSTS, postActions.GROUP_ANNOUNCEMENT, post('announcement')],
    [types.POSTS, postActions.ENTITY_SHARE, post('museum')],
    [types.POSTS, postActions.SAVED, post('museum')],
    [types.POSTS, postActions.MENTIONED, post('newcomers-tea')],
    [types.POSTS, postActions.EXPIRING_SOON_DEAL, post('book-deal')],
    [types.POSTS, postActions.YOUR_EXPIRING_SOON_DEAL, post('drawing-deal')],
    [types.POSTS, postActions.POST_REACHED_VIEWS, post('drawing-deal')],
    [types.POSTS, postActions.SAVED_DEAL, post('drawing-deal')],
    [types.POSTS, postActions.RECOMMENDATION, review],
    [types.POSTS, postActions.INACTIVE, post('camera')],
    [types.PAGES, pageActions.RATING, pageView('studio', { isScrollToReview: true })],
    [types.PAGES, pageActions.RECOMMENDATION, review],
    [types.PAGES, pageActions.FOLLOW, ['SaversAndFollowers', { pageId: idOf('page', 'studio') }]],
    [types.PAGES, pageActions.INVITED, pageView('yoga')],
    [types.LISTS, 'saved', list('playgrounds')],
    [types.LISTS, 'itemAdded', list('breakfast')],
    [types.LIST_ITEMS, 'itemVoted', list('playgrounds', 'playgrounds Water playground, Plänterwald')],
    [types.LIST_ITEMS, 'saved', list('breakfast', 'breakfast Olive & Za’atar groceries')],
    [types.NEIGHBORHOODS, 'joined', ['EntitiesInLocation', { type: 'liveIn', name: 'Kreuzberg' }]],
    [types.ALERT, 'notif', ['CityResults', { postType: 'job', initialFilters: { tags: ['tech'] } }]],
    [types.BROADCAST, 'notif', ['Events', {}]],
    [types.USERS, userActions.FB_FRIEND_JOINED, profile('avi')],
    [types.USERS, userActions.COMPLETE_YOUR_PROFILE, ['MyCity', { entityId: memberId('maya') }]],
  ];
  expect(targets).toHaveLength(told().length);
  let lastEnd = 0;
  for (const { eventType, eventAction } of [...told()]) {
    const [, , [name, params] = nowhere] =
      targets.find(([type, action]) => type === eventType && action === eventAction) ?? [];
    const { row, end } = await showNextCard(lastEnd);
    lastEnd = end;
    await row?.click({ position: { x: 100, y: 25 } });
    expect([eventType, eventAction, await getRoute(page)]).toMatchObject([eventType, eventAction, { name, params }]);
    if (name !== 'Notifications') await leave();
  }
  await eventually(async () => {
    expect(told().filter(({ isRead, isSeen }) => !isRead || !isSeen)).toEqual([]);
    expect(await page.getByTestId('unreadDot').count()).toBe(0);
  });
});

it('answers in place', async () => {
  // High enough for all of them at once, which a new list draws in their order.
  await page.reload();
  await tap(page.getByRole('tab', { name: 'Activity' }));
  await page.setViewportSize({ width: 390, height: 14_000 });
  await page
    .getByTestId('notificationItem')
    .nth(told().length - 1)
    .waitFor();
  const { world } = app.backend;
  const maya = memberId('maya');
  const answer = async (eventType: string, eventAction: string, button: string, after = button) => {
    // Means it once, however quick the server is.
    await tapTwice(card(eventType, eventAction).getByRole('button', { name: button, exact: true }));
    await card(eventType, eventAction).getByRole('button', { name: after, exact: true, pressed: true }).waitFor();
  };
  await answer(types.LIKES, 'post', 'Thanks', 'Thanked');
  await answer(types.COMMENTS, 'post', 'Like', 'Liked');
  await answer(types.GROUPS, groupActions.REQUEST, 'Approve', 'Approved');
  await answer(types.GROUPS, groupActions.INVITED, 'Join', 'Joined');
  await answer(types.EVENTS, 'invited', 'Interested');
  await answer(types.EVENTS, 'invited', 'Going');
  await answer(types.PAGES, pageActions.INVITED, 'Follow', 'Following');

  const reply = idOf('comment', 'sketches yonatan The umbrella says you are welcome.');
  await eventually(() => {
    expect(world.posts.get(idOf('post', 'sketches'))?.likers).toContain(maya);
    expect(world.comments.get(reply)?.likers).toContain(maya);
    expect(world.groups.get(idOf('group', 'swimmers'))?.members.get(memberId('dor'))?.memberType).toBe('2');
    expect(world.groups.get(idOf('group', 'singers'))?.members.get(maya)?.memberType).toBe('2');
    expect(world.events.get(idOf('event', 'wine'))?.answers.get(maya)).toBe(1);
    expect(world.pages.get(idOf('page', 'yoga'))?.followers).toContain(maya);
  });
  expect((await getRoute(page)).name).toBe('Notifications');

  const answered = idOf('comment', 'intro dor Thanks neighbor!');
  for (const [type, action, [name, params]] of [
    [types.COMMENTS, 'post', post('sketches', { replyToCommentId: reply, showKeyboard: true })],
    [types.COMMENTS, 'comment', post('intro', { replyToCommentId: answered, showKeyboard: true })],
    [types.COMMENTS, 'listitem', list('breakfast', 'breakfast Café Shemesh')],
    [types.PAGES, pageActions.RECOMMENDATION, review],
  ] as const) {
    await tap(card(type, action).getByRole('button', { name: 'Reply' }));
    expect(await getRoute(page)).toMatchObject({ name, params });
    await leave();
  }
});

it('counts what is new on the tab and the icon until it is seen, and shows it first', async () => {
  const activity = page.getByRole('tab', { name: 'Activity' });
  const getIconBadge = () =>
    app.backend.deviceCalls.findLast(({ operation }) => operation === 'setBadge')?.arguments[0];
  const unreadChats = getIconBadge();
  await page.setViewportSize({ width: 390, height: 844 });
  await tap(page.getByRole('tab', { name: 'Home' }));
  tell(
    app.backend.world,
    memberId('maya'),
    { eventType: types.FRIENDSHIPS, eventAction: 'approved' },
    memberId('elad'),
  );
  await turnTo(page, 'hidden');
  await turnTo(page, 'visible');
  await activity.getByText('1', { exact: true }).waitFor();
  await until(() => getIconBadge() === Number(unreadChats) + 1);

  await tap(activity);
  const news = page.getByTestId('notificationItem').filter({ hasText: 'Elad Peretz approved your friend request.' });
  await news.getByTestId('unreadDot').waitFor();
  await activity.getByText('1', { exact: true }).waitFor({ state: 'detached' });
  await until(() => getIconBadge() === unreadChats);
  const places = await page
    .getByTestId('notificationItem')
    .evaluateAll(all => all.map(each => each.getBoundingClientRect().top));
  expect((await news.boundingBox())?.y).toBe(Math.min(...places));
});

it('counts the friend request that it tells of, though no push has come', async () => {
  const [shira, gal] = await Promise.all([openPhoneOf(app, 'shira'), openPhoneOf(app, 'gal')]);
  await openRoute(gal, 'Profile', { entityId: memberId('shira') });
  await pressPart(gal, 'friendshipButton');
  await gal.getByText('Pending').waitFor();
  const getNews = () => app.backend.world.notifications.filter(each => each.memberId === memberId('shira'));
  await until(() => getNews().length > 0);

  await tap(shira.getByRole('tab', { name: 'Activity' }));
  await shira.getByText('Gal Shalev sent you a friend request.').waitFor();
  await shira.getByRole('tab', { name: 'People' }).getByText('1', { exact: true }).waitFor();
  await shira.getByRole('tab', { name: 'Activity' }).getByText('1', { exact: true }).waitFor({ state: 'detached' });
  await until(() => getNews().every(({ isSeen }) => isSeen));
  expect(getNews()).toHaveLength(1);
});
