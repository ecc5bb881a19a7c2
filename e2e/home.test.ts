import type { Locator, Page } from 'playwright-core';

import { part, press, pressPart, pullDown, tap } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { memberId } from '../dev/backend/world/members';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
/** The pages of the feed that the server was asked for. */
const pages: string[] = [];

beforeAll(async () => {
  app = await openBuild('dist/members');
  page = await app.openPhone();
  page.on('request', request => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/feeds/newsfeed') && request.method() === 'GET') pages.push(searchParams.get('page') ?? '');
  });
  await card().first().waitFor();
});
afterAll(() => app.close());

const card = (words = '') => page.getByTestId('feedItemView').filter({ hasText: words });

/** Whether it lies between the header and the tabs, where it can be pressed. */
async function isInSight(element: Locator) {
  if (!(await element.isVisible())) return false;
  const { y = 0 } = (await element.boundingBox()) ?? {};
  return y > 80 && y < 500;
}

async function scrollUntil(isThere: () => boolean | Promise<boolean>, step = 300) {
  await page.mouse.move(200, 500);
  while (!(await isThere())) {
    await page.mouse.wheel(0, step);
    await page.waitForTimeout(50);
  }
}

const getPost = (name: string) => {
  const post = app.backend.world.posts.get(postId(name));
  if (!post) throw new Error(`There is no post "${name}"`);
  return post;
};

/** What the heart of the thanks button shows when it has filled. */
const fullHeart = 'path[fill="rgb(219,21,56)"]';

it('thanks for a post', async () => {
  await scrollUntil(() => isInSight(card('tahini')));
  const { likers } = getPost('tahini');
  const thanks = likers.length;
  const isAnswered = page.waitForResponse(answer => answer.url().includes(postId('tahini')));
  await tap(card('tahini').getByTestId('thanksButton'));
  await card('tahini').getByTestId('thanksButton').locator(fullHeart).waitFor();
  await card('tahini')
    .getByText(String(thanks + 1), { exact: true })
    .waitFor();
  await isAnswered;
  expect(likers).toHaveLength(thanks + 1);
});

it('stands where it stood when the member comes back from a post, some pages down', async () => {
  await scrollUntil(() => pages.includes('3'));
  await scrollUntil(() => isInSight(card('Kita')));
  const getTop = async () => (await card('Kita').boundingBox())?.y;
  const top = await getTop();
  await tap(card('Kita').getByTestId('commentsCounter'));
  await page.getByTestId('postPageBody').waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('postPageBody').waitFor({ state: 'detached' });
  expect(await getTop()).toBe(top);
  expect(new Set(pages).size).toBe(pages.length);
});

it('shows what is new when it is pulled down', async () => {
  const news = { ...getPost('tahini'), id: postId('figs'), text: 'Fresh figs!', createdAt: new Date().toISOString() };
  app.backend.world.posts.set(news.id, news);
  await scrollUntil(() => isInSight(page.getByTestId('greeting')), -5000);
  await pullDown(page);
  await card('Fresh figs!').waitFor();
});

it('leads to the search, and from a new post to where it stands', async () => {
  await press(page, 'Search');
  await part(page, 'headerSearchInput').and(page.getByRole('textbox')).waitFor();
  await press(page, 'Cancel');

  await pressPart(page, 'postButton');
  await pressPart(page, 'statusUpdatePostType');
  await page.getByTestId('postTextArea').fill('Who takes the first bus?');
  await pressPart(page, 'postEditorSubmitCommand');
  await scrollUntil(() => isInSight(card('the first bus?')), 0);
});

it('leads from a share, further down, to where it stands', async () => {
  await scrollUntil(() => isInSight(card('Three months in Berlin').getByTestId('shareButton')), 100);
  await tap(card('Three months in Berlin').getByTestId('shareButton'));
  await press(page, 'vardum');
  await page.getByTestId('postTextArea').fill('Just like me');
  await pressPart(page, 'postEditorSubmitCommand');
  await scrollUntil(() => isInSight(card('Just like me')), 0);
});

it('takes what a member says of themselves, as soon as the field opens', async () => {
  await scrollUntil(() => isInSight(page.getByTestId('greeting')), -5000);
  await scrollUntil(() => isInSight(page.getByTestId('introductionAddText')), 100);
  await pressPart(page, 'introductionAddText');
  await page.getByRole('textbox').and(page.locator(':focus')).waitFor();
  await page.keyboard.type('I bake bread.');
  await pressPart(page, 'introductionSubmit');
  await page.getByTestId('introductionPost').getByText('I bake bread.').last().waitFor();
});

it('points new members to the groups, once', async () => {
  await page.evaluate(() => sessionStorage.removeItem('misc'));
  const dismiss = page.getByText('Got it!');
  await page.reload();
  await dismiss.waitFor();
  // A link takes the member elsewhere; the hint comes again next time.
  await app.backend.raise('url', 'vardum://Groups');
  await dismiss.waitFor({ state: 'detached' });
  await page.reload();
  await tap(dismiss);
  await dismiss.waitFor({ state: 'detached' });
  await tap(page.getByText('All Groups'));
  await tap(page.getByRole('tab', { name: 'Home' }));
  await page.reload();
  await page.getByTestId('greeting').waitFor();
  await page.waitForTimeout(3000);
  expect(await dismiss.count()).toBe(0);
  expect(app.problems).toEqual([]);
});

it('brings back what could not be loaded when it is pulled down', async () => {
  for (const path of ['/v1/stories', '/v1/groups/userGroupsOrFeatured'])
    app.backend.trouble({ path, status: 500, times: 1 });
  await page.reload();
  await card().first().waitFor();
  const carousels = ['homeStories', 'homeGroups'].map(name => page.getByTestId(name));
  for (const carousel of carousels) await carousel.waitFor({ state: 'detached' });
  await pullDown(page);
  for (const carousel of carousels) await carousel.waitFor();

  app.backend.trouble({ path: '/v1/feeds/newsfeed', status: 500 });
  await page.reload();
  await page.getByText("Can't load feed").waitFor();
  app.backend.calm();
  await pullDown(page);
  await card().first().waitFor();
});

it('leads newcomers to what their introduction still lacks', async () => {
  const dana = app.backend.world.members.get(memberId('dana'));
  if (!dana) throw new Error('There is no Dana');
  Object.assign(dana, { picture: undefined, settings: { ...dana.settings, showIntroPost: true } });
  const phone = await app.openPhone({ viewport: { width: 390, height: 600 } }, '/?as=dana');
  await pressPart(phone, 'introductionSubmit');
  await phone.waitForFunction(() => {
    const photo = document.querySelector('[data-testid=introductionPhoto]');
    return photo && photo.getBoundingClientRect().top > 80;
  });
  await part(phone, 'introductionPhoto').click({ trial: true });
  await phone.context().close();
});
