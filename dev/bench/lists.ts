import type { Page, Request } from 'playwright-core';

import { openBuild, type OpenBuild } from '../../e2e/openApp';
import type { Members } from '../../e2e/openMembers';
import type { Backend } from '../backend/server';
import { memberId } from '../backend/world/members';
import { exportRoot } from '../exportRoot';
import { findLongestTask, LONG, type Tasks } from './longTasks';
import type { Result } from './measure';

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

const PARTNER = 'eden';

const MESSAGES_PER_PAGE = 50;

/** Two members have talked for weeks, an hour between each two messages. */
function writeMessages({ chat }: Backend) {
  const members = [PARTNER, 'maya'].map(memberId);
  const { cid } = chat.open(memberId(PARTNER), 'messaging', undefined, { members });
  for (let index = 0; index < 2 * ENTRIES; index += 1) {
    const text = index % 5 ? `Message ${index}` : `${index}: ${'Somebody has much to tell. '.repeat(index % 7)}`;
    const createdAt = new Date(Date.now() - (2 * ENTRIES - index) * 3_600_000).toISOString();
    chat.send(cid, members[index % 3 ? 0 : 1] ?? '', { text }, createdAt);
  }
}

/** Places are numbered by the pulls that lead there. */
const PULL = 700;

type Journey = {
  name: string;
  /** Its test id. */
  list: string;
  /** Upwards, from its end: places are counted from there. */
  isUpwards: boolean;
  open: (page: Page) => Promise<void>;
  /** How many entries there will be with the answer to a request. */
  countLoaded: (request: Request, before: number) => number;
};

const feed: Journey = {
  name: 'entries',
  list: 'homeFeed',
  isUpwards: false,
  open: page => page.getByTestId('feedItemView').first().waitFor(),
  countLoaded: request => Number(new URL(request.url()).searchParams.get('page')) * PER_PAGE,
};

declare const globalThis: Members;

const conversation: Journey = {
  name: 'messages',
  list: 'chatMessages',
  isUpwards: true,
  open: async page => {
    await page.getByTestId('customTabBar').waitFor();
    await page.evaluate(
      participantId => globalThis.navigationService.navigate('Chat', { participantId }),
      memberId(PARTNER),
    );
    await page.getByTestId('chatMessage').first().waitFor();
  },
  countLoaded: (request, before) => before + (request.postData()?.includes('id_lt') ? MESSAGES_PER_PAGE : 0),
};

/** Scrolls as quickly as a member flings, each time until the list has loaded so many more entries. */
function createScroller(page: Page, { countLoaded, isUpwards }: Journey) {
  let loaded = 0;
  page.on('request', request => {
    loaded = Math.max(loaded, countLoaded(request, loaded));
  });
  return async (entries: number) => {
    const end = loaded + entries;
    await page.mouse.move(200, 400);
    while (loaded < end) {
      await page.mouse.wheel(0, isUpwards ? -PULL : PULL);
      await page.waitForTimeout(50);
    }
  };
}

async function scrollThrough(page: Page, journey: Journey): Promise<Tasks> {
  const scroll = createScroller(page, journey);
  await scroll(WARM_UP);
  const tasks = await page.getByTestId(journey.list).evaluateHandle(
    (list, { pull, isUpwards }) => {
      const moves: [time: number, place: number][] = [];
      const found: [place: number, duration: number][] = [];
      list.addEventListener('scroll', () => {
        const way = isUpwards ? list.scrollHeight - list.scrollTop : list.scrollTop;
        moves.push([performance.now(), Math.round(way / pull)]);
      });
      new PerformanceObserver(entries => {
        for (const { startTime, duration } of entries.getEntries()) {
          found.push([moves.findLast(([time]) => time <= startTime)?.[1] ?? 0, duration]);
        }
      }).observe({ type: 'longtask' });
      return found;
    },
    { pull: PULL, isUpwards: journey.isUpwards },
  );
  await scroll(ENTRIES);
  // A later one at a place counts when it is longer.
  return new Map((await tasks.jsonValue()).sort(([, one], [, other]) => one - other));
}

async function measure(build: OpenBuild, journey: Journey): Promise<Result> {
  const longest = await findLongestTask(async () => {
    const page = await build.openPhone();
    await journey.open(page);
    const tasks = await scrollThrough(page, journey);
    await page.context().close();
    return tasks;
  });
  const name = `longest task over 50 ms while scrolling 1,000 ${journey.name}`;
  return { name, value: longest, limit: LONG, unit: 'ms' };
}

/** Scrolls through a home feed of 1,000 entries, and back through a conversation of 1,000 messages. */
export async function measureLists(): Promise<Result[]> {
  const root = exportRoot('members');
  const build = await openBuild(root.folder);
  writePosts(build.backend);
  writeMessages(build.backend);
  const results = [await measure(build, feed), await measure(build, conversation)];
  await build.close();
  root.remove();
  return results;
}
