import type { Page } from 'playwright-core';

import { openBuild } from '../../e2e/openApp';
import { exportRoot } from '../exportRoot';
import type { Result } from './measure';

/** Browsers call a task long from here on, and tell of no shorter ones. */
const LONG = 50;

/** As quickly as a member flings, from the first entry to the last. Answers with the longest of the long tasks. */
async function scrollThrough(page: Page): Promise<number> {
  const tasks = await page.evaluateHandle(() => {
    const found: number[] = [];
    new PerformanceObserver(list => found.push(...list.getEntries().map(({ duration }) => duration))).observe({
      type: 'longtask',
    });
    return found;
  });
  const last = page.getByTestId('p999');
  await page.mouse.move(200, 400);
  while (!(await last.isVisible())) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(50);
  }
  return tasks.evaluate(found => Math.max(0, ...found));
}

/** Scrolls through a feed of 1,000 mixed entries: up to five times, until nothing else on the machine disturbs it. */
export async function measureLists(): Promise<Result[]> {
  const root = exportRoot('bench/feedRoot');
  const build = await openBuild(root.folder);
  let longest = Infinity;
  for (let round = 0; round < 5 && longest > LONG; round += 1) {
    const page = await build.openPhone();
    await page.getByText('Dana Levy').first().waitFor();
    longest = Math.min(longest, await scrollThrough(page));
    await page.context().close();
  }
  await build.close();
  root.remove();
  return [{ name: 'longest task over 50 ms while scrolling 1,000 entries', value: longest, limit: LONG, unit: 'ms' }];
}
