import type { Locator, Page } from 'playwright-core';

import { part, press, pressPart, seen, tap, tapTwice } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openRoute, type Members } from './openMembers';
import { eventId } from '../dev/backend/world/events';
import { memberId } from '../dev/backend/world/members';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

declare const globalThis: Members;

it('switches between the tabs', async () => {
  for (const name of ['People', 'Services', 'Deals', 'Activity', 'Home']) {
    await tap(page.getByRole('tab', { name }));
    await page.getByRole('tab', { name, selected: true }).waitFor();
    // Who comes there for the first time is told of the deals.
    if (name === 'Deals') await press(page, 'Got it!');
  }
  expect((await getRoute(page)).name).toBe('Home');
});

it('goes back with the back button', async () => {
  await openRoute(page, 'PostEditor');
  await page.getByTestId('postEditorHeaderCloseButton').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  expect((await getRoute(page)).name).toBe('Home');
});

it('presses nothing below a sheet that has closed, or in another tab, when their button is tapped twice', async () => {
  await pressPart(page, 'postHeaderMoreBtn');
  await tapTwice(part(page, 'actionSheetItemText')); // "Cancel", above the tabs
  await tapTwice(seen(page, 'All Groups'));
  expect((await getRoute(page)).name).toBe('Groups');
  await tap(page.getByRole('tab', { name: 'Home' }));
});

it('opens a form once, and presses nothing in it, when its button is tapped twice', async () => {
  await openRoute(page, 'Events');
  await tapTwice(part(page, 'createEvent'));
  await page.getByTestId('eventName').click({ trial: true }); // it has arrived
  expect((await getRoute(page)).name).toBe('CreateEvent');
  await goBack(page);
  expect((await getRoute(page)).name).toBe('Events');
  await goBack(page);
});

it.each<[string, string, 'posts' | 'events' | 'members', string, () => Promise<void>, () => Locator]>([
  [
    'thanks',
    'Post',
    'posts',
    postId('coffee'),
    () => pressPart(page, 'thanksButton'),
    () => page.getByRole('button', { name: 'Thanks', pressed: true }),
  ],
  [
    'comment',
    'Post',
    'posts',
    postId('coffee'),
    async () => {
      await page.getByTestId('commentInput').fill('Me too');
      await pressPart(page, 'sendCommentBtn');
    },
    () => page.getByTestId('comment').getByText('Me too'),
  ],
  [
    'answer to an event',
    'EventView',
    'events',
    eventId('tax'),
    () => press(page, 'Going'),
    () => page.getByRole('button', { name: 'Going', pressed: true }),
  ],
  ['friend request', 'Profile', 'members', memberId('dor'), () => press(page, 'Add'), () => seen(page, 'Pending')],
])('keeps the %s when an answer from before comes after it', async (what, route, kind, entityId, takeStep, getSign) => {
  const open = () => openRoute(page, route, { entityId });
  const answer = page.waitForResponse(new RegExp(`/(posts|events|users)/${entityId}$`));
  await open();
  await (await answer).finished();
  await goBack(page);

  // What the server tells besides shows when its answer has come.
  const news = `News about the ${what}`;
  Object.assign(app.backend.world[kind].get(entityId) ?? {}, { text: news, name: news, bio: news });
  app.backend.trouble({ method: 'GET', path: '/v1', wayBack: 1500 });
  await open();
  await takeStep();
  app.backend.calm();
  await seen(page, news).waitFor();
  expect(await getSign().isVisible()).toBe(true);
  await goBack(page);
});

it('opens every screen by its name and comes back', async () => {
  const journeys = await page.evaluate(async () => {
    const { routes, navigationService } = globalThis;
    const drawn = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
    const found: Record<string, unknown> = {};
    for (const name of routes) {
      navigationService.navigate(name);
      // A screen that can't do without params closes as soon as it is drawn.
      const seen = [navigationService.getCurrentRouteName()];
      await drawn();
      seen.push(navigationService.getCurrentRouteName());
      const hasFailed = document.querySelector('[data-testid="screenError"]') !== null;
      navigationService.goBack();
      await drawn();
      if (navigationService.getCurrentRouteName() !== 'Home') {
        // No back leads from the visitors' side.
        navigationService.navigate('SignedIn', {}, { noPush: true });
        await drawn();
      }
      found[name] = [seen.includes(name), hasFailed, navigationService.getCurrentRouteName()];
    }
    return found;
  });
  expect(Object.keys(journeys).length).toBeGreaterThan(95);
  expect(journeys).toEqual(Object.fromEntries(Object.keys(journeys).map(name => [name, [true, false, 'Home']])));
  expect(app.problems).toEqual([]);
});
