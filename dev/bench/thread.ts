import type { Page } from 'playwright-core';

import { entityTypes } from '@/core/vocabulary/content';

import { openBuild, type OpenBuild } from '../../e2e/openApp';
import { goBack, openPhoneOf, openRoute } from '../../e2e/openMembers';
import type { Backend } from '../backend/server';
import { postId } from '../backend/world/posts';
import { exportRoot } from '../exportRoot';
import { findLongestTask, LONG, watchTasks, type Tasks } from './longTasks';
import type { Result } from './measure';

const shortThread = { entityId: postId('coffee'), count: 30 };
const longThread = { entityId: postId('tahini'), count: 1500 };

/** What members have said under other posts, they say under this one again and again; gives the id of the last comment. */
function writeComments({ world }: Backend, { entityId, count }: typeof longThread) {
  const said = [...world.comments.values()].filter(({ about }) => about.entityType === entityTypes.POST);
  let commentId = '';
  for (let index = 0; index < count; index += 1) {
    const comment = said[index % said.length];
    if (!comment) continue;
    commentId = world.createId();
    world.comments.set(commentId, { ...comment, id: commentId, about: { entityType: entityTypes.POST, entityId } });
  }
  return commentId;
}

/** Until a page has come to rest. */
const REST = 500;

async function openThread(page: Page, params: { entityId: string; commentId?: string }) {
  await openRoute(page, 'Post', params);
  await page.getByTestId('comment').first().waitFor();
  await page.waitForTimeout(REST);
}

/** Tells how many milliseconds of work it takes until a comment stands at the end of a thread that is read at its top. */
async function openSender(build: OpenBuild, entityId: string) {
  const page = await openPhoneOf(build);
  await openThread(page, { entityId });
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const getWork = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  };
  return async (text: string) => {
    await page.getByTestId('commentsList').evaluate(list => void (list.scrollTop = 0));
    await page.getByTestId('commentInput').fill(text);
    await page.waitForTimeout(REST);
    const before = await getWork();
    await page.getByTestId('sendCommentBtn').click();
    await page.getByTestId('comment').filter({ hasText: text }).waitFor();
    await page.waitForTimeout(REST);
    return (await getWork()) - before;
  };
}

/** The threads take turns, so that a slow moment strikes both; the quickest rounds count. */
async function compareSending(build: OpenBuild): Promise<Result> {
  const sendToLong = await openSender(build, longThread.entityId);
  const sendToShort = await openSender(build, shortThread.entityId);
  let [long, short] = [Infinity, Infinity];
  for (let round = 0; round < 10; round += 1) {
    long = Math.min(long, await sendToLong(`Round ${round}`));
    short = Math.min(short, await sendToShort(`Round ${round}`));
  }
  return { name: 'a comment below 1,500 others, against one below 30', value: long / short, limit: 2, unit: 'times' };
}

/** Opens a thread at its top and at its last comment. What takes as long at the top is not the comment's fault. */
async function compareOpening(build: OpenBuild, commentId: string): Promise<Result> {
  const { entityId } = longThread;
  const page = await openPhoneOf(build);
  const found = await watchTasks(page);
  const open = async (params: object) => {
    await found.evaluate(durations => void durations.splice(0));
    await openThread(page, { entityId, ...params });
    const longest = await found.evaluate(durations => Math.max(0, ...durations));
    await goBack(page);
    await page.waitForTimeout(REST);
    return longest;
  };
  await open({ commentId }); // A phone runs compiled code; a browser compiles it the first time.
  const value = await findLongestTask(async (): Promise<Tasks> => {
    const atTop = await open({});
    const atEnd = await open({ commentId });
    return new Map([[0, atEnd > atTop ? atEnd : 0]]);
  });
  const name = 'longest task over 50 ms while a thread opens at the last of 1,500 comments, but not at its top';
  return { name, value, limit: LONG, unit: 'ms' };
}

/** Sends a comment to a long thread, and opens it from the notification of its last one. */
export async function measureThread(): Promise<Result[]> {
  const root = exportRoot('members');
  const build = await openBuild(root.folder);
  writeComments(build.backend, shortThread);
  const lastComment = writeComments(build.backend, longThread);
  const results = [await compareSending(build), await compareOpening(build, lastComment)];
  await build.close();
  root.remove();
  return results;
}
