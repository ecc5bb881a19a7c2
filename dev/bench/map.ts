import type { Page } from 'playwright-core';

import { openBuild } from '../../e2e/openApp';
import { openPhoneOf, openRoute } from '../../e2e/openMembers';
import type { Backend } from '../backend/server';
import { listId } from '../backend/world/lists';
import { createAddress } from '../backend/world/places';
import { exportRoot } from '../exportRoot';
import { findLongestTask, LONG, watchTasks, type Tasks } from './longTasks';
import type { Result } from './measure';

const PINS = 100;

const entityId = listId('breakfast');

/** The members have known many more places all along. */
function writePlaces({ world }: Backend) {
  const known = [...world.listItems.values()].filter(item => item.listId === entityId);
  for (let index = known.length; index < PINS; index += 1) {
    const item = known[index % known.length];
    if (!item) continue;
    const [id, title] = [world.createId(), `Breakfast ${index + 1}`];
    world.listItems.set(id, { ...item, id, title, location: createAddress(title, 'Kreuzberg') });
  }
}

const times = <Step>(count: number, step: Step) => Array.from({ length: count }, () => step);

/** With the map folded the member scrolls the list under it; on the open map they drag it, swipe the cards and press pins. */
async function walk(page: Page): Promise<Tasks> {
  const tasks: Tasks = new Map();
  const found = await watchTasks(page);
  const measure = async (steps: (() => Promise<void>)[]) => {
    await found.evaluate(durations => void durations.splice(0));
    for (const step of steps) {
      await step();
      await page.waitForTimeout(100);
      tasks.set(tasks.size, await found.evaluate(durations => Math.max(0, ...durations.splice(0))));
    }
  };
  const scroll = (x: number, y: number) => () => page.mouse.wheel(x, y);
  const moveTo = (x: number, y: number) => () => page.mouse.move(x, y);
  const pressPin = (number: number) => () =>
    page.getByTestId('listMapMarker').getByText(String(number), { exact: true }).dispatchEvent('click');

  await page.mouse.move(200, 400);
  await measure([...times(10, scroll(0, 300)), ...times(10, scroll(0, -300))]);
  await page.getByTestId('listMap').click({ position: { x: 5, y: 200 } });
  await page.waitForTimeout(500);
  await page.mouse.move(100, 200);
  await page.mouse.down();
  await measure(times(10, 0).map((_, index) => moveTo(120 + 20 * index, 230 + 30 * index)));
  await page.mouse.up();
  await page.mouse.move(200, 750);
  await measure([...times(10, scroll(310, 0)), ...[30, 90, 60].map(pressPin)]);
  await page.keyboard.press('Escape');
  await page.waitForTimeout(500);
  return tasks;
}

async function loadAll(page: Page) {
  await page.getByTestId('listItem').first().waitFor();
  await page.mouse.move(200, 500);
  while ((await page.getByTestId('listMapMarker').count()) < PINS) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(50);
  }
  await page.mouse.wheel(0, -100_000);
}

/** Uses the map of a list with 100 places. */
export async function measureMap(): Promise<Result[]> {
  const root = exportRoot('members');
  const build = await openBuild(root.folder);
  writePlaces(build.backend);
  const longest = await findLongestTask(async () => {
    const page = await openPhoneOf(build);
    await openRoute(page, 'ListView', { entityId });
    await loadAll(page);
    await walk(page); // A phone runs compiled code; a browser compiles it the first time.
    const tasks = await walk(page);
    await page.context().close();
    return tasks;
  });
  await build.close();
  root.remove();
  return [
    {
      name: `longest task over 50 ms while scrolling and moving a map of ${PINS} pins`,
      value: longest,
      limit: LONG,
      unit: 'ms',
    },
  ];
}
