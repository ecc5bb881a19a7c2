import type { Page } from 'playwright-core';

import { part, press, tap, tapTwice } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openRoute, type Members } from './openMembers';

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

it('opens a form once, and presses nothing in it, when its button is tapped twice', async () => {
  await openRoute(page, 'Events');
  await tapTwice(part(page, 'createEvent'));
  await page.getByTestId('eventName').click({ trial: true }); // it has arrived
  expect((await getRoute(page)).name).toBe('CreateEvent');
  await goBack(page);
  expect((await getRoute(page)).name).toBe('Events');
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
