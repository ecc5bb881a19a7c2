import type { Page } from 'playwright-core';

import { pressPart, turnTo, until } from './hands';
import { openBuild, signIn, type OpenBuild } from './openApp';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  app = await openBuild();
});
afterAll(() => app.close());

beforeEach(async () => {
  page = await app.openPhone();
});
afterEach(async () => {
  await page.context().close();
  expect(app.problems.splice(0).filter(problem => !problem.startsWith('Failed to load'))).toEqual([]);
});

const slides = () => page.getByTestId('signupBtn').waitFor();
const notice = () => page.getByText('Hello, Maya').waitFor();

const refreshes = () => app.backend.received.filter(({ path }) => path === '/v1/flow/init').length;

/** A return refreshes the member, as soon as the app has started to follow what happens on the phone. */
async function returnFromAbsence() {
  const before = refreshes();
  while (refreshes() === before) {
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    await page.waitForTimeout(100);
  }
}

/** What product analytics has been told since a test began: events by their names, and what was done to the profile. */
const toldSince = (start: number) =>
  app.backend.deviceCalls
    .slice(start)
    .filter(({ service }) => service === 'productAnalytics')
    .map(({ operation, arguments: [name] }) => (operation === 'track' ? name : operation));

it('shows a visitor what to expect, and goes on to the first step by itself', async () => {
  for (const slide of [0, 1, 2]) {
    await page.waitForFunction(index => {
      const clips = [...document.querySelectorAll('video')];
      const isInFront = (clip: HTMLVideoElement) => Math.abs(clip.getBoundingClientRect().left) < 30;
      return clips.every(
        (clip, place) => (place === index) === (isInFront(clip) && !clip.paused && clip.currentTime > 0),
      );
    }, slide);
  }
  await page.getByTestId('signupOriginButton').waitFor();
});

it('knows its member until the session ends, for good, and tells analytics of the visit', async () => {
  await page.context().close();
  const start = app.backend.deviceCalls.length;
  page = await app.openPhone();
  await until(() => toldSince(start).includes('Vardum Install'));
  await signIn(page);
  await until(() => toldSince(start).includes('SignIn'));
  await page.reload();
  await notice();

  // The first answer is still under way when the second one tells that the session has lapsed.
  app.backend.trouble({ path: '/v1/flow/init', delay: 1000, times: 1 });
  app.backend.trouble({ path: '/v1/flow/init', status: 401, times: 1 });
  await returnFromAbsence();
  await returnFromAbsence();
  await slides();
  await page.waitForTimeout(1500);
  await slides();
  await until(() => toldSince(start).includes('reset'));

  const visit = [
    'Vardum Install',
    'OB - Clicked on "Already a member"',
    'identify',
    'SignIn',
    'App Closed',
    'App Opened',
    'Logout',
    'reset',
  ];
  expect([...new Set(toldSince(start))].filter(event => visit.includes(String(event)))).toEqual(visit);

  await page.reload();
  await slides();
});

it('knows its member on a phone that stores nothing more, and lets them out and in again', async () => {
  await signIn(page);
  await page.addInitScript(() => {
    Storage.prototype.setItem = Storage.prototype.removeItem = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
  });
  await page.reload();
  await notice();
  await returnFromAbsence();
  app.backend.trouble({ path: '/v1/flow/init', status: 401, times: 1 });
  await returnFromAbsence();
  await slides();
  await signIn(page);
  await returnFromAbsence();
  await notice();
});

it('shows the slides to a member whose session has lapsed meanwhile', async () => {
  await signIn(page);
  app.backend.trouble({ path: '/v1/flow/init', status: 401, times: 1 });
  await page.reload();
  await slides();
});

it('opens a new password over the running session, and lets no other link in', async () => {
  const start = app.backend.received.length;
  await signIn(page);
  await until(() => app.backend.received.slice(start).some(({ path }) => path.endsWith('/setBadge')));
  const getSession = () => page.evaluate(() => JSON.parse(sessionStorage.getItem('user') ?? '{}').token);
  const session = await getSession();

  const hostileLinks = [
    'vardum://WebView?url=javascript%3Aalert(1)',
    'vardum://WebView?url=file%3A%2F%2F%2Fetc%2Fpasswd&onUrlChange=x&headerComponent=x&transition=x',
    'vardum://SignIn',
    'vardum://authentication?screen=SignIn&params=x&state=x',
    'vardum://ResetPage',
    'vardum://?screenName=__proto__&constructor=x&__proto__=x',
    'vardum://%E0%A4%A?x=%E0%A4%A&=&&=a=b',
    'vardum://GroupView?entityId=..%2F..%2Fauth%2Flogout&initialFilters=%7B',
    'http://localhost:4010/web/groups/..%2F..%2Fauth%2Flogout?screenName=SignUpWizard',
    'https://evil.example/groups/1',
    'javascript:alert(1)',
    'data:text/html,<script>alert(1)</script>',
    '',
  ];
  const requests = app.backend.received.length;
  for (const link of hostileLinks) {
    app.backend.raise('url', link);
    app.backend.raise('pushOpened', { l: link, u: '{broken' });
    app.backend.raise('linkSession', { params: { '+clicked_branch_link': true, screenName: link, url: link } });
  }
  await page.waitForTimeout(500);
  await notice();
  expect(await page.locator('iframe').count()).toBe(0);
  // The badge follows the counts of the session, in its own time.
  const writes = app.backend.received
    .slice(requests)
    .filter(({ method, path }) => method !== 'GET' && !path.endsWith('/setBadge'));
  expect(writes).toEqual([]);

  app.backend.raise('url', 'vardum://ChangePassword?token=somebody-else');
  await page.getByTestId('newPasswordInput').waitFor();
  await pressPart(page, 'goBackButton');
  await notice();
  expect(await getSession()).toBe(session);
});
