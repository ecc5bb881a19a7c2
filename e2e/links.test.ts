import type { Page } from 'playwright-core';

import { part, pressPart, seen, until } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { getRoute, goBack, openPhoneOf, openRoute } from './openMembers';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  app = await openBuild('dist/members');
  page = await app.openPhone();
});
afterAll(() => app.close());

const isOpen = (name: string, entityId?: string) =>
  until(async () => {
    const route = await getRoute(page);
    return route.name === name && Object(route.params).entityId === entityId;
  });

it('opens what the link that started the app names, once the member is there', async () => {
  await page.goto(`/?open=${encodeURIComponent('vardum://Group?entityId=g1')}`);
  await isOpen('GroupView', 'g1');
  await page.getByRole('tab', { name: 'Home' }).waitFor({ state: 'attached' });
});

it('opens a group over what is being written, and leads back there', async () => {
  await openRoute(page, 'PostEditor');
  await isOpen('PostEditor');
  app.backend.raise('url', 'vardum://Group?entityId=g2');
  await isOpen('GroupView', 'g2');
  await goBack(page);
  await isOpen('PostEditor');
  await goBack(page);
});

it.each<[string, Parameters<OpenBuild['backend']['raise']>, string, string | undefined]>([
  ['the web site', ['url', 'http://localhost:4010/berlin/events/summer-party-e1'], 'EventView', 'e1'],
  ['a push', ['pushOpened', { l: 'vardum://Notifications' }], 'Notifications', undefined],
  [
    'the link service',
    ['linkSession', { params: { '+clicked_branch_link': true, screenName: 'Page', entityId: 'p1' } }],
    'PageView',
    'p1',
  ],
])('follows a link of %s', async (_sender, event, name, entityId) => {
  app.backend.raise(...event);
  await isOpen(name, entityId);
});

it('shows what is new on the open page when a push about it is tapped, and keeps what is being written', async () => {
  const entityId = postId('tomatoes');
  await openRoute(page, 'Post', { entityId });
  await part(page, 'commentInput').fill('Half a thought');

  const dana = await openPhoneOf(app, 'dana');
  await openRoute(dana, 'Post', { entityId });
  await part(dana, 'commentInput').fill('The ripe ones are gone');
  await pressPart(dana, 'sendCommentBtn');
  await until(() => [...app.backend.world.comments.values()].some(({ text }) => text === 'The ripe ones are gone'));
  await dana.close();

  app.backend.raise('pushOpened', { l: `vardum://Post?entityId=${entityId}` });
  await seen(page, 'The ripe ones are gone').waitFor();
  expect(await part(page, 'commentInput').inputValue()).toBe('Half a thought');
  await goBack(page);
});

it.each(['first', 'second'])('lets nobody write in a conversation that does not exist, the %s time', async () => {
  const failure = seen(page, /something went wrong/);
  app.backend.raise('url', 'vardum://Chat?entityId=none');
  await failure.waitFor();
  await goBack(page);
  await failure.waitFor({ state: 'detached' });
});

it('shows web pages, and nothing else, inside the app', async () => {
  app.backend.raise('url', `vardum://WebView?url=${encodeURIComponent('http://localhost:4010/web/about-us')}`);
  await page.frameLocator('iframe').getByText('about us').waitFor();
  await page.getByText('localhost', { exact: true }).waitFor();
  await pressPart(page, 'closeWebView');
  await page.getByTestId('webPage').waitFor({ state: 'detached' });

  app.backend.raise('url', `vardum://WebView?url=${encodeURIComponent('javascript:alert(1)')}`);
  await page
    .getByText(/find this page/)
    .last()
    .waitFor();
  expect(await page.locator('iframe').count()).toBe(0);
  await pressPart(page, 'closeWebView');
  await page.getByTestId('closeWebView').waitFor({ state: 'detached' });
});
