import type { Locator, Page } from 'playwright-core';

import { get } from '@/core/collections';

import { part, press, pressPart, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openRoute } from './openMembers';
import { idOf } from '../dev/backend/world/ids';
import { listId } from '../dev/backend/world/lists';
import { memberId } from '../dev/backend/world/members';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 52.55, longitude: 13.37 });
});
afterEach(() => app.backend.calm());
afterAll(() => app.close());

const openList = (name: string) => openRoute(page, 'ListView', { entityId: listId(name) });

/** Screens below the one on show stay where they are. */
const shown = (all: Locator) => all.filter({ visible: true });
const items = () => shown(page.getByTestId('listItem'));
const pins = () => shown(page.locator('[data-testid$="istMapMarker"]'));
const getAdded = (title: string) => [...app.backend.world.listItems.values()].filter(item => item.title === title);

it('adds a place once, leads to it, and numbers all places anew', async () => {
  await openList('breakfast');
  await items().first().waitFor();
  await pressPart(page, 'listCallToAction');
  const choose = async (words: string, name: string) => {
    await shown(page.locator('input')).first().fill(words);
    await tap(page.getByTestId('listSuggestionItemScrollList').getByText(name));
  };
  await choose('Shemesh', 'Café Shemesh');
  await press(page, 'Ok'); // The list has it already.

  await choose('Isar', 'Isar Bakery');
  const add = page.getByTestId('list_itemSubmitButton');
  app.backend.trouble({ path: `/v1/lists/${listId('breakfast')}/item`, method: 'POST', status: 500, times: 1 });
  await tap(add);
  await press(page, 'Dismiss');
  app.backend.trouble({ path: `/v1/lists/${listId('breakfast')}/item`, method: 'POST', delay: 500 });
  await add.dblclick();

  const added = items().filter({ hasText: 'Isar Bakery' });
  await added.waitFor();
  expect(getAdded('Isar Bakery')).toHaveLength(1);
  await until(async () => ((await added.boundingBox())?.y ?? 999) < 600);
  expect((await pins().allTextContents()).sort()).toEqual(['1', '2', '3', '4']);

  await tap(added.getByText('Delete Item'));
  await pressPart(page, 'modalConfirmBtn');
  await added.waitFor({ state: 'detached' });
  expect((await pins().allTextContents()).sort()).toEqual(['1', '2', '3']);
  await goBack(page);
});

it('goes back through the steps of a new item, and asks before it is lost', async () => {
  await openList('breakfast');
  await pressPart(page, 'listCallToAction');
  await shown(page.locator('input')).first().fill('Corner shop');
  await pressPart(page, 'createPageRow');
  await part(page, 'pageEditorBack').click({ trial: true });
  await page.keyboard.press('Escape');
  await pressPart(page, 'createPageRow');
  await pressPart(page, 'postEditorHeaderCloseButton');
  await press(page, 'Discard');
  await until(async () => (await getRoute(page)).name === 'ListView');
  await goBack(page);
});

it.each([
  ['keeps the website of a new place, though its preview has not come yet', { delay: 2000, times: 1 }, 'corner'],
  ['adds a new place also when its website can’t be read', { status: 400 }, undefined],
])('%s', async (_, trouble, known) => {
  const name = `${known ?? 'closed'}.example`;
  await openList('breakfast');
  await pressPart(page, 'listCallToAction');
  await shown(page.locator('input')).first().fill(name);
  await pressPart(page, 'createPageRow');
  await press(page, 'Select languages you supply service in');
  await tap(page.getByRole('checkbox', { name: 'English' }));
  await press(page, 'Apply');
  await pressPart(page, 'pageWebsite');
  await page.getByTestId('pageWebsiteInput').fill(name);
  app.backend.trouble({ path: '/v1/scrapedUrls', ...trouble });
  await pressPart(page, 'savePageDetails');
  await pressPart(page, 'list_itemSubmitButton');
  await items().filter({ hasText: name }).waitFor();
  const sent = app.backend.received.findLast(({ path }) => path === `/v1/lists/${listId('breakfast')}/item`)?.body;
  expect(get(sent, 'scrapedUrlId')).toBe(known && idOf('link', `http://${name}`));
  await goBack(page);
});

it('shows the order and the city that were chosen last, however late the others come', async () => {
  await openList('doctors');
  await items().nth(1).waitFor();
  const path = `/v1/lists/${listId('doctors')}/items`;
  const sort = async (order: string) => {
    await pressPart(page, 'listSortButton');
    await press(page, order);
  };
  app.backend.trouble({ path, delay: 800, times: 1 });
  await sort('Near me');
  await sort('Rating');
  await items().first().waitFor();
  await page.waitForTimeout(800);
  expect(await items().first().textContent()).toContain('Stern');
  await sort('Near me');
  await items().filter({ hasText: 'Klein' }).first().waitFor();

  const chooseCity = async (city: string) => {
    await pressPart(page, 'communityFilterButton');
    await tap(page.getByRole('checkbox', { name: city }));
  };
  await chooseCity('Munich');
  await page.getByTestId('listTitle').getByText('in Munich').waitFor();
  await items().first().waitFor({ state: 'detached' });
  // There is nothing to wait for in a city that is chosen already.
  await pressPart(page, 'communityFilterButton');
  await press(page, 'Filter');
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
  await until(async () => ((await page.getByRole('progressbar').first().boundingBox())?.y ?? 0) < 0);
  // What fails leaves the member where they were.
  app.backend.trouble({ path, status: 500, times: 1 });
  await chooseCity('Berlin');
  await press(page, 'Dismiss');
  await page.getByTestId('listTitle').getByText('in Munich').waitFor();
  await chooseCity('All');
  await items().nth(1).waitFor();
  // A city without places takes the open map away.
  await part(page, 'listMap').click({ position: { x: 20, y: 200 } });
  await chooseCity('Munich');
  await page.getByTestId('listSaveBtn').waitFor();
  await goBack(page);
  // It opens with the member's own city again.
  await openList('doctors');
  await page.getByTestId('listTitle').getByText('in Berlin').waitFor();
  await goBack(page);
});

it('counts a vote once', async () => {
  await openList('film-poll');
  const row = page.getByTestId('customListPollItem').filter({ hasText: 'A musical' });
  app.backend.trouble({ path: `/v1/lists/${listId('film-poll')}`, method: 'POST', delay: 300 });
  await row.getByTestId('pollVoteButton').dblclick();
  await row.getByText('3 Votes').waitFor();
  expect(getAdded('A musical')[0]?.voters.filter(id => id === memberId('maya'))).toHaveLength(1);
  await goBack(page);
});

it.each([390, 320])('leads from a pin to its card and page and back, %d points wide', async width => {
  await page.setViewportSize({ width, height: 844 });
  await openList('weekend');
  await pins().nth(4).waitFor();
  await part(page, 'listMap').click({ position: { x: 20, y: 240 } });
  const cards = page.getByTestId('listMapSlide');
  const isInFront = (card: Locator) => until(async () => Math.abs(((await card.boundingBox())?.x ?? 999) - 10) < 3);

  await tap(pins().getByText('3', { exact: true }));
  await isInFront(cards.nth(2));
  expect(await page.getByTestId('focusedListMapMarker').textContent()).toBe('3');

  const other = pins().getByText('5', { exact: true });
  const start = await other.boundingBox();
  await other.hover();
  await page.mouse.down();
  await page.mouse.move(width / 2, 500, { steps: 5 });
  await page.mouse.up();
  expect(await other.boundingBox()).not.toEqual(start);
  expect(await page.getByTestId('focusedListMapMarker').textContent()).toBe('3');

  const { x = 0, y = 0 } = (await cards.nth(2).boundingBox()) ?? {};
  await page.mouse.move(x + 100, y + 50);
  await page.mouse.wheel(310, 0);
  await isInFront(cards.nth(3));
  await page.getByTestId('focusedListMapMarker').getByText('4').waitFor();

  await tap(cards.nth(3));
  expect((await getRoute(page)).name).toBe('PageView');
  await goBack(page);
  await isInFront(cards.nth(3));
  await page.keyboard.press('Escape');
  await page.getByTestId('listSaveBtn').waitFor();
  expect((await getRoute(page)).name).toBe('ListView');
  await goBack(page);
  await page.setViewportSize({ width: 390, height: 844 });
});

it('goes on showing a list that was open before when it can’t be loaded anew', async () => {
  await openList('weekend');
  await items().first().waitFor();
  await goBack(page);
  app.backend.trouble({ path: `/v1/lists/${listId('weekend')}`, drop: true });
  const failures = page.waitForEvent('requestfailed', request => request.url().includes('/items'));
  await openList('weekend');
  await failures;
  await tap(items().first());
  expect((await getRoute(page)).name).toBe('PageView');
  await goBack(page);
  await goBack(page);
});

const inTheme = (theme: string) => async () => {
  await openRoute(page, 'MyThemeView', { theme });
  await press(page, 'Content');
};
async function openDeal(name: string) {
  const answer = page.waitForResponse(response => response.url().endsWith(`/posts/${postId(name)}`));
  await openRoute(page, 'Post', { entityId: postId(name) });
  await (await answer).finished();
}
const cardOf = (name: string) => () => shown(page.getByTestId(`entityCompactView_${name}`));
const wholeScreen = () => page.locator('body');

it.each([
  ['list', 'Playgrounds with a coffee nearby', inTheme('family'), cardOf('Playgrounds with a coffee nearby')],
  ['page', 'Isar Bakery', inTheme('eatDrink'), cardOf('Isar Bakery')],
  ['guide', 'When you are ill: whom to call, and when', inTheme('health'), cardOf(postId('doctor-guide'))],
  ['deal', 'A plate of olives', () => openDeal('wine-deal'), wholeScreen],
  ['list on its own screen', 'One day out of town', () => openList('weekend'), wholeScreen],
])('saves a %s, finds it under its theme, and takes it back', async (_kind, name, show, getCard) => {
  const before = app.backend.world.saves.length;
  await show();
  const button = getCard().getByRole('button', { name: /^(Uns|S)aved?( List)?$/ });
  await tap(shown(button).first());
  await page.getByText('Saved!').waitFor();
  await tap(page.getByTestId('themeChip').first());
  await page.getByRole('tab', { name: 'Saved Items', selected: true }).waitFor();
  await shown(page.getByText(name)).first().waitFor();
  await goBack(page);

  await tap(shown(button).first());
  await until(() => app.backend.world.saves.length === before);
  await goBack(page);
});

it('shows what providers take for the amount on the screen, and asks again after a failure', async () => {
  await openList('transfer');
  const askFor = async (amount: string) => {
    await page.getByTestId('transferAmount').fill(amount);
    await pressPart(page, 'showOffersButton');
  };
  const reopen = () => pressPart(page, 'transferAmounts');
  const quotes = { path: '/services/v1/money' };
  app.backend.trouble({ ...quotes, delay: 1200, times: 1 });
  await askFor('100');
  await reopen();
  await askFor('2000');
  await items().first().getByText('7,987.2 ILS').waitFor();
  await page.waitForTimeout(1200);
  expect(await items().first().textContent()).toContain('7,987.2 ILS');

  app.backend.trouble({ ...quotes, status: 500, times: 1 });
  await reopen();
  await askFor('300');
  await items().first().getByText('ILS').waitFor({ state: 'detached' });
  await reopen();
  await askFor('300,00');
  await items().first().getByText('1,187.2 ILS').waitFor();
  await reopen();
  await page.keyboard.press('Escape');
  await items().first().getByText('1,187.2 ILS').waitFor();
  await goBack(page);
});

it('asks members without a neighbourhood for theirs, and shows it', async () => {
  const maya = app.backend.world.members.get(memberId('maya'));
  if (maya) maya.neighborhoodId = null;
  await page.reload();
  await page.getByTestId('customTabBar').waitFor();
  await openRoute(page, 'MyNeighborhoodView');
  const search = async () => {
    await pressPart(page, 'addHoodButton');
    await shown(page.locator('input')).first().fill('Mitte');
    await pressPart(page, 'searchAddressResult0');
  };
  app.backend.trouble({ path: '/v1/users', method: 'PUT', status: 500, times: 1 });
  await search();
  await press(page, 'Dismiss');
  await goBack(page);
  await search();
  await page.getByTestId('HoodMainTitle').getByText('Mitte').waitFor();
  await part(page, 'postButton').waitFor();
});

it('finds the neighbours once the connection is back', async () => {
  await page.reload();
  await page.getByTestId('customTabBar').waitFor();
  await until(async () => {
    await page.context().setOffline(false); // the app may not have listened yet
    await page.context().setOffline(true);
    await page.waitForTimeout(200);
    return page.getByText('No internet connection.').isVisible();
  });
  await openRoute(page, 'MyNeighborhoodView');
  await page.getByTestId('HoodMainTitle').waitFor();
  expect(await page.getByTestId('viewAllMembers').count()).toBe(0);
  await page.context().setOffline(false);
  await page.getByTestId('viewAllMembers').waitFor();
});
