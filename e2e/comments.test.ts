import type { Locator, Page } from 'playwright-core';

import { entityTypes } from '@/core/vocabulary/content';

import { eventually, hold, part, press, pressPart, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openRoute } from './openMembers';
import { idOf } from '../dev/backend/world/ids';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const held = () => [...app.backend.world.comments.values()];

/** The first one below the post about tahini. */
function getFirst() {
  const first = held().find(({ text }) => text.startsWith('Olive'));
  if (!first) throw new Error('Nobody has answered');
  return first;
}

/** Its writer says more, there or below something else. */
function write(texts: string[], about = getFirst().about) {
  const { comments, createId } = app.backend.world;
  return texts.map(text => {
    const id = createId();
    comments.set(id, { ...getFirst(), id, about, text });
    return id;
  });
}

const places = Array.from({ length: 20 }, (_, place) => `Place ${place}.`);

function erase(words: RegExp) {
  for (const { id, text } of held()) if (words.test(text)) app.backend.world.comments.delete(id);
}

async function openPost(name: string, params: object = {}) {
  await openRoute(page, 'Post', { entityId: postId(name), ...params });
  await part(page, 'postPageBody').waitFor();
}

const field = () => page.getByTestId('commentInput');
const send = () => pressPart(page, 'sendCommentBtn');
const comment = (words: string) => page.getByTestId('comment').filter({ hasText: words }).last();

const untilInSight = (words: string) =>
  page.waitForFunction(text => {
    const { top, bottom } = [...document.querySelectorAll('[data-testid=comment]')]
      .findLast(element => element.textContent?.includes(text))
      ?.getBoundingClientRect() ?? { top: -1, bottom: Infinity };
    return top > 0 && bottom < innerHeight;
  }, words);

async function choose(words: string, ...rows: string[]) {
  await tap(comment(words).getByTestId('commentMoreBtn'));
  for (const row of rows) await press(page, row);
}

it('keeps what could not be sent, and sends it at the second try', async () => {
  await openPost('tahini');
  app.backend.trouble({ path: '/v1/comments', status: 500, times: 1 });
  await field().fill('Try the market');
  await send();
  await press(page, 'Dismiss');
  expect(await field().inputValue()).toBe('Try the market');
  expect(await comment('Try the market').count()).toBe(0);

  await send();
  await comment('Try the market').getByText('Like', { exact: true }).waitFor();
  expect(await field().inputValue()).toBe('');
});

it('answers an answer, by name and under the same comment', async () => {
  await tap(comment('Saved my week.').getByTestId('replyCommentBtn'));
  await page.keyboard.type('mine too');
  await send();
  await comment('mine too').getByText('Shira Golan').first().waitFor();
  await comment('mine too').getByText('Like', { exact: true }).waitFor();
  const find = (words: string) => held().find(({ text }) => text.includes(words));
  const answer = await until(() => find('mine too'));
  expect(answer.about).toEqual(find('Saved my week.')?.about);
});

it('brings into sight an answer in the middle of a long thread', async () => {
  write(places);
  await goBack(page);
  await openPost('tahini');
  await comment('Place 9.').evaluate(row => row.scrollIntoView({ block: 'end' }));
  await tap(comment('Place 9.').getByTestId('replyCommentBtn'));
  await page.keyboard.type('Closed on Mondays');
  await send();
  await comment('Closed on Mondays').getByText('Like', { exact: true }).waitFor();
  const { y = 0, height = 0 } = (await comment('Closed on Mondays').boundingBox()) ?? {};
  expect(y + height).toBeLessThanOrEqual((await field().boundingBox())?.y ?? 0);
  erase(/^Place|^Closed/);
  await goBack(page);
  await openPost('tahini');
});

it('edits a comment, and leaves it alone when one cancels', async () => {
  await choose('Try the market', 'Edit Comment');
  await page.getByTestId('commentEditorInput').fill('Nonsense');
  await pressPart(page, 'headerCancelBtn');
  await press(page, 'Discard');
  await comment('Try the market').waitFor();

  await choose('Try the market', 'Edit Comment');
  await page.locator('[data-testid=commentEditorInput]:focus').waitFor();
  await page.keyboard.type(' on Tuesday');
  await pressPart(page, 'updateCommentBtn');
  await comment('Try the market on Tuesday').waitFor();
  await eventually(() => expect(held().map(({ text }) => text)).toContain('Try the market on Tuesday'));
});

it('sends a picture along, once it has been uploaded', async () => {
  const chooser = page.waitForEvent('filechooser');
  await pressPart(page, 'commentCameraBtn');
  await press(page, 'Choose from gallery');
  const picture = { name: 'a.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await chooser).setFiles(picture);
  await page.getByTestId('removePictureBtn').waitFor();
  await send();
  await page.getByTestId('commentPicture').waitFor();
  await page.getByTestId('removePictureBtn').waitFor({ state: 'detached' });
  await eventually(() => expect(held().at(-1)?.media?.url).toMatch(/uploads\/comment/));
});

it('deletes a comment for good', async () => {
  await choose('Try the market', 'Delete Comment', 'Yes');
  await comment('Try the market').waitFor({ state: 'detached' });
  await until(() => !held().some(({ text }) => text.includes('Try the market')));
  await goBack(page);
});

it('leads to the comment of a notification, and begins the answer', async () => {
  const words = 'Come drawing on Sunday, no German needed.';
  const commentId = idOf('comment', `coffee maya ${words}`);
  await openPost('coffee', { commentId, replyToCommentId: commentId });
  await page.getByText('Replying to').waitFor();
  await untilInSight(words);
  await goBack(page);

  // A reply is answered under the same comment, by name.
  const replyId = idOf('comment', 'intro dor Thanks neighbor!');
  await openRoute(page, 'Post', { entityId: postId('intro'), commentId: replyId, replyToCommentId: replyId });
  await page.getByText('Replying to Dor Amar').waitFor();
  await goBack(page);
});

it('leads to one of hundreds of answers to a comment, and to the own one below them', async () => {
  const thanks = Array.from({ length: 300 }, (_, place) => `Thanks, ${place}!`);
  const ids = write(thanks, { entityType: entityTypes.COMMENT, entityId: getFirst().id });

  // The comment stands above its answer as long as both fit.
  const getTop = async (place: Locator) => (await place.boundingBox())?.y ?? 0;
  await openPost('tahini', { commentId: ids[0] });
  await until(async () => (await getTop(comment('Olive'))) > (await getTop(part(page, 'commentsList'))));
  await untilInSight('Thanks, 0!');
  await goBack(page);

  await openPost('tahini', { commentId: ids[200] });
  await untilInSight('Thanks, 200!');
  await tap(comment('Thanks, 200!').getByTestId('replyCommentBtn'));
  await page.keyboard.type('You are welcome');
  await send();
  await untilInSight('You are welcome');
  expect(await comment('Thanks, 299!').isVisible()).toBe(true);

  erase(/^Thanks, \d/);
  await goBack(page);
});

it('shows a thread again though it cannot be loaded, and leads to a new comment once that has come', async () => {
  write(places);
  await openPost('tahini');
  await comment('Place 0.').waitFor();
  await goBack(page);

  app.backend.trouble({ path: '/v1/posts', status: 500 });
  await openPost('tahini');
  await untilInSight('Olive');
  await goBack(page);
  app.backend.calm();

  const [commentId] = write(['Cheaper now.']);
  await openPost('tahini', { commentId });
  await untilInSight('Cheaper now.');
  erase(/^Place|^Cheaper/);
  await goBack(page);
});

it('leaves whoever reads a review again at its top, with the new comments and without a connection', async () => {
  const entityId = idOf('review', 'maya on shemesh');
  const about = { entityType: entityTypes.REVIEW, entityId };
  const openReview = async (count: number) => {
    await openRoute(page, 'ReviewPage', { entityId });
    const counter = part(page, 'commentsCounter');
    await counter.getByText(`${count}`).waitFor();
    await comment('Place 0.').waitFor();
    return (await counter.boundingBox())?.y;
  };
  write(places, about);
  const top = await openReview(21);
  await goBack(page);

  write(['Just opened.'], about);
  expect(await openReview(22)).toBe(top);
  await goBack(page);

  app.backend.trouble({ path: '/v1/reviews', status: 500 });
  expect(await openReview(22)).toBe(top);
  await goBack(page);
  app.backend.calm();
});

it('keeps half an answer until the next visit, and whom it is for, but no answer that was not begun', async () => {
  const answering = page.getByText('Replying to');
  const comeBack = async () => {
    await goBack(page);
    await answering.waitFor({ state: 'detached' });
    await openPost('tahini');
  };
  await openPost('tahini');
  await tap(comment('Saved my week.').getByTestId('replyCommentBtn'));
  await field().fill('Mine');
  await comeBack();
  await answering.waitFor();
  expect(await field().inputValue()).toBe('Mine');

  await field().fill('');
  await comeBack();
  expect(await answering.count()).toBe(0);

  // An answer to an answer begins with a name by itself.
  await tap(comment('Saved my week.').getByTestId('replyCommentBtn'));
  await answering.waitFor();
  await comeBack();
  expect(await answering.count()).toBe(0);
  expect(await field().inputValue()).toBe('');
});

it('shows a comment before the others have come, and keeps it in sight when they do', async () => {
  write(places, { entityType: entityTypes.POST, entityId: postId('coffee') });
  await page.reload();
  await part(page, 'feedItemView').waitFor();
  const others = await hold(page, `/v1/posts/${postId('coffee')}`);
  await openPost('coffee');
  await field().fill('Courage!');
  await send();
  await untilInSight('Courage!');
  others.letGo();
  await comment('Place 19.').waitFor();
  await untilInSight('Courage!');
  erase(/^Place|^Courage/);
  await goBack(page);
});

it('keeps in sight what is answered, though the member was below the post before its comments came', async () => {
  const post = app.backend.world.posts.get(postId('coffee'));
  Object.assign(post ?? {}, { text: places.join('\n').repeat(3) });
  await page.reload();
  await part(page, 'feedItemView').waitFor();
  app.backend.trouble({ path: `/v1/posts/${postId('coffee')}`, delay: 1500, times: 1 });
  await openPost('coffee');
  await part(page, 'postPageBody').hover();
  await page.mouse.wheel(0, 5000);
  await tap(comment('A second jacket').getByTestId('replyCommentBtn'));
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  await page.setViewportSize({ width, height: height - 320 }); // as the keyboard comes
  await untilInSight('A second jacket');
  await page.setViewportSize({ width, height });
  await goBack(page);
});
