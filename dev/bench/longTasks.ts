import type { Page } from 'playwright-core';

/** Browsers call a task long from here on, and tell of no shorter ones. */
export const LONG = 50;

/** A place on the way through a list, and the longest of the long tasks at it. */
export type Tasks = Map<number, number>;

/** Up to ten times: of each place counts the quickest round, the one that nothing else on the machine disturbed. */
export async function findLongestTask(round: () => Promise<Tasks>) {
  let quickest: Tasks | undefined;
  let longest = Infinity;
  for (let count = 0; count < 10 && longest > LONG; count += 1) {
    const tasks = await round();
    quickest = new Map(
      [...(quickest ?? tasks)].map(([place, duration]) => [place, Math.min(duration, tasks.get(place) ?? 0)]),
    );
    longest = Math.max(0, ...quickest.values());
  }
  return longest;
}

/** The durations of the long tasks from now on. */
export const watchTasks = (page: Page) =>
  page.evaluateHandle(() => {
    const found: number[] = [];
    new PerformanceObserver(tasks => {
      found.push(...tasks.getEntries().map(({ duration }) => duration));
    }).observe({ type: 'longtask' });
    return found;
  });
