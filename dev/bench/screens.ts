import type { Page } from 'playwright-core';

import { openBuild } from '../../e2e/openApp';
import { exportRoot } from '../exportRoot';
import type { Result } from './measure';

/** What a member presses on home, and what the screen that it opens shows first. */
const ways = [
  { name: 'post', find: (page: Page) => page.getByTestId('commentsCounter').first(), shown: 'postPageBody' },
  {
    name: 'post editor',
    find: (page: Page) => page.getByText('Post', { exact: true }).first(),
    shown: 'statusUpdatePostType',
  },
];

const ROUNDS = 5;

/** Milliseconds from a press to a screen that has never been open, the quickest of some fresh starts. */
export async function measureScreens(): Promise<Result[]> {
  const root = exportRoot('members');
  const build = await openBuild(root.folder);
  const results: Result[] = [];

  for (const { name, find, shown } of ways) {
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      const page = await build.openPhone();
      const button = find(page);
      await button.waitFor();
      await page.waitForTimeout(500); // home comes to rest
      const time = await button.evaluateHandle(
        (element, id) => ({
          shown: new Promise<number>(resolve => {
            element.addEventListener('pointerdown', ({ timeStamp }) => {
              const observer = new MutationObserver(() => {
                if (!document.querySelector(`[data-testid="${id}"]`)) return;
                observer.disconnect();
                requestAnimationFrame(() => resolve(performance.now() - timeStamp));
              });
              observer.observe(document, { childList: true, subtree: true });
            });
          }),
        }),
        shown,
      );
      await button.click();
      times.push(await time.evaluate(told => told.shown));
      await page.context().close();
    }
    results.push({ name: `press to a first ${name}`, value: Math.min(...times), limit: 150, unit: 'ms' });
  }

  await build.close();
  root.remove();
  return results;
}
