import type { Page } from 'playwright-core';

import { part, press, pressPart, seen, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openRoute } from './openMembers';
import { groupId } from '../dev/backend/world/groups';
import { memberId } from '../dev/backend/world/members';
import { pageId } from '../dev/backend/world/pages';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const chooseOnPage = async (name: string, ...rows: string[]) => {
  await openRoute(page, 'PageView', { entityId: pageId(name) });
  await pressPart(page, 'pageMenu');
  for (const row of rows) await press(page, row);
};

it.each<[string, string, string | RegExp, object, () => Promise<void>]>([
  [
    'the group that one has left',
    'MyCity',
    'of Kreuzberg & Neukölln',
    {},
    async () => {
      await openRoute(page, 'GroupView', { entityId: groupId('parents') });
      await pressPart(page, 'groupMoreOptionsBtn');
      await press(page, 'Leave Group');
    },
  ],
  [
    'the page that one has deleted, and left before the server knew',
    'MyCity',
    /^Studio Levi/,
    {},
    async () => {
      app.backend.trouble({ path: '/v1/pages', method: 'DELETE', delay: 1000, times: 1 });
      await chooseOnPage('studio', 'Delete Page', 'Delete');
      await goBack(page);
    },
  ],
  [
    'what is not saved any more',
    'SavedItemsView',
    /^Dr. Yael Stern/,
    {},
    async () => {
      await chooseOnPage('stern', 'Remove from Saved Pages');
      await until(() => app.backend.received.some(({ path }) => path.endsWith('/unsave')));
      await goBack(page);
    },
  ],
  [
    'that a post is pinned which one has unpinned',
    'GroupView',
    /pinned post/,
    { entityId: groupId('drawing') },
    async () => {
      await openRoute(page, 'Post', { entityId: postId('drawing-place') });
      await pressPart(page, 'postHeaderMoreBtn');
      await press(page, 'Unpin Post from Group');
      await until(() => app.backend.received.some(({ path }) => path.endsWith('/unpin')));
      await goBack(page);
    },
  ],
  [
    'the pinned post that one has hidden, though its writer’s profile shows it',
    'Home',
    /^Welcome to Israelis in Berlin/,
    {},
    async () => {
      await tap(part(page, 'homeFeed').getByTestId('postHeaderMoreBtn').first());
      await press(page, 'Hide Post');
      const feed = page.waitForResponse(/feeds\/activities/);
      await openRoute(page, 'Profile', { entityId: memberId('tamar') });
      await (await feed).finished();
      await goBack(page);
    },
  ],
])('a screen doesn’t go on showing %s', async (_, route, words, params, step) => {
  await openRoute(page, route, params);
  await seen(page, words).waitFor();
  await step();
  await until(async () => (await getRoute(page)).name === route);
  await seen(page, words).waitFor({ state: 'detached' });
  expect((await getRoute(page)).name).toBe(route);
});

it('goes on offering a message to a member whose profile can’t be loaded anew', async () => {
  const entityId = memberId('omer');
  await openRoute(page, 'Profile', { entityId });
  await part(page, /InteractionBtn$/).waitFor();
  await openRoute(page, 'GroupView', { entityId: groupId('runners') });
  await press(page, 'Join Group');
  await until(() => app.backend.received.some(({ path }) => path.endsWith('/join/')));
  app.backend.trouble({ path: `/v1/users/${entityId}`, status: 500, times: 1 });
  const refusal = page.waitForResponse(answer => answer.status() === 500);
  await goBack(page);
  await (await refusal).finished();
  await pressPart(page, /InteractionBtn$/);
  await until(async () => (await getRoute(page)).name !== 'Profile');
});
