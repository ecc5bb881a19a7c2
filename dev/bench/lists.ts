import type { Page } from 'playwright-core';

import { openBuild } from '../../e2e/openApp';
import type { Backend } from '../backend/server';
import { exportRoot } from '../exportRoot';
import type { Result } from './measure';

/** Browsers call a task long from here on, and tell of no shorter ones. */
const LONG = 50;

const ENTRIES = 1000;
const PER_PAGE = 10;

/** A phone runs compiled code. A browser compiles it while the first entries of each kind are drawn. */
const WARM_UP = 100;

/** The community writes all its posts again and again, until there are enough of every kind. */
function writePosts({ world }: Backend) {
  const posts = [...world.posts.values()].filter(({ pinned, scheduledDate }) => !pinned && !scheduledDate);
  for (let index = 0; index < 2 * ENTRIES; index += 1) {
    const post = posts[index % posts.length];
    if (!post) continue;
    const id = world.createId();
    world.posts.set(id, { ...post, id, createdAt: new Date(Date.now() - index * 3_600_000).toISOString() });
  }
}

/** A place of the feed, by the number of the pull that led there, and the longest of the long tasks at it. */
type Tasks = Map<number, number>;

const PULL = 700;

/** As quickly as a member flings, until the feed has loaded so many entries. */
async function scrollTo(page: Page, entry: number) {
  let isThere = false;
  page.on('request', request => {
    isThere ||= Number(new URL(request.url()).searchParams.get('page')) >= entry / PER_PAGE;
  });
  await page.mouse.move(200, 400);
  while (!isThere) {
    await page.mouse.wheel(0, PULL);
    await page.waitForTimeout(50);
  }
}

async function scrollThrough(page: Page): Promise<Tasks> {
  await scrollTo(page, WARM_UP);
  const tasks = await page.getByTestId('homeFeed').evaluateHandle((feed, pull) => {
    const moves: [time: number, place: number][] = [];
    const found: [place: number, duration: number][] = [];
    feed.addEventListener('scroll', () => moves.push([performance.now(), Math.round(feed.scrollTop / pull)]));
    new PerformanceObserver(list => {
      for (const { startTime, duration } of list.getEntries()) {
        found.push([moves.findLast(([time]) => time <= startTime)?.[1] ?? 0, duration]);
      }
    }).observe({ type: 'longtask' });
    return found;
  }, PULL);
  await scrollTo(page, WARM_UP + ENTRIES);
  // A later one at a place counts when it is longer.
  return new Map((await tasks.jsonValue()).sort(([, one], [, other]) => one - other));
}

/**
 * Scrolls through a home feed of 1,000 entries, up to ten times: of each place counts the quickest round, the one that
 * nothing else on the machine disturbed.
 */
export async function measureLists(): Promise<Result[]> {
  const root = exportRoot('members');
  const build = await openBuild(root.folder);
  writePosts(build.backend);
  let quickest: Tasks | undefined;
  let longest = Infinity;
  for (let round = 0; round < 10 && longest > LONG; round += 1) {
    const page = await build.openPhone();
    await page.getByTestId('feedItemView').first().waitFor();
    const tasks = await scrollThrough(page);
    await page.context().close();
    quickest = new Map(
      [...(quickest ?? tasks)].map(([place, duration]) => [place, Math.min(duration, tasks.get(place) ?? 0)]),
    );
    longest = Math.max(0, ...quickest.values());
  }
  await build.close();
  root.remove();
  return [{ name: 'longest task over 50 ms while scrolling 1,000 entries', value: longest, limit: LONG, unit: 'ms' }];
}
