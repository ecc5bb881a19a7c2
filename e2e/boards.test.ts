import type { Page } from 'playwright-core';

import { hold, part, press, pressPart, seen, tap, tapTwice } from './hands';
import { narrow, widen } from './lobby';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openRoute } from './openMembers';
import { getVisiblePosts } from '../dev/backend/routes/wantedPosts';
import { communities } from '../dev/backend/world/communities';
import { idOf } from '../dev/backend/world/ids';
import { memberId } from '../dev/backend/world/members';
import { neighborhoods } from '../dev/backend/world/places';
import type { Post } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

/** What the demo member may see on a board. */
function findPosts(type: string, isWanted: (post: Post) => boolean) {
  const { world } = app.backend;
  const viewer = world.members.get(memberId('maya'));
  if (!viewer) throw new Error('There is no demo member');
  return getVisiblePosts({ world, viewer }).filter(post => post.postType === type && post.active && isWanted(post));
}

/** The board shows these posts and no others, as far as it has drawn them. */
async function showsOnly(found: Post[]) {
  const [first] = found;
  if (!first) return seen(page, /^No (Jobs|Listings|Deals) Yet$/).waitFor();
  await part(page, `boardItem_${first.id}`).waitFor();
  const drawn = await part(page, /^boardItem_/).evaluateAll(rows => rows.map(row => row.dataset.testid));
  expect(found.map(({ id }) => `boardItem_${id}`)).toEqual(expect.arrayContaining(drawn));
}

const munich = communities.find(({ name }) => name === 'Israelis in Munich')?.id;
const isIn = (hood: string, { address }: Post) =>
  neighborhoods.some(({ name, street }) => name === hood && address?.fullAddress.startsWith(street));

it('explains alerts to whoever sees the board of jobs for the first time, also on a low phone', async () => {
  const size = page.viewportSize();
  await page.setViewportSize({ width: 320, height: 568 });
  await openRoute(page, 'CityResults', { postType: 'job' });
  await press(page, 'Sounds good');
  await seen(page, 'Never miss a job').waitFor({ state: 'detached' });
  if (size) await page.setViewportSize(size);
  await goBack(page);
});

type Step = [change: () => Promise<void>, isWanted: (post: Post) => boolean];
const asOpened: Step = [async () => {}, () => true];

const boards: [type: string, count: (total: number) => string, steps: Step[]][] = [
  [
    'job',
    total => `${total} Open positions`,
    [
      [() => narrow(page, 'tags', 'Tech'), ({ tags }) => tags.includes('tech')],
      [
        () => narrow(page, 'community', 'Munich'),
        ({ tags, communityId }) => tags.includes('tech') && communityId === munich,
      ],
      [
        () => narrow(page, 'tags', 'Tech', 'F&B'),
        ({ tags, communityId }) => tags.includes('food') && communityId === munich,
      ],
      [() => widen(page, 'community'), ({ tags }) => tags.includes('food')],
      [
        () => narrow(page, 'postSubType', 'Offering'),
        post => post.tags.includes('food') && post.postSubType === 'offering',
      ],
      [() => widen(page, 'tags'), ({ postSubType }) => postSubType === 'offering'],
      [() => widen(page, 'postSubType'), () => true],
    ],
  ],
  [
    'realEstate',
    total => `${total} Listings`,
    [
      [() => narrow(page, 'tags', 'Rent'), ({ tags }) => tags.includes('rent')],
      [() => narrow(page, 'neighborhoodsIds', 'Wedding'), post => post.tags.includes('rent') && isIn('Wedding', post)],
      [() => widen(page, 'tags'), post => isIn('Wedding', post)],
      [() => narrow(page, 'postSubType', 'Looking'), post => isIn('Wedding', post) && post.postSubType === 'seeking'],
      [() => widen(page, 'neighborhoodsIds'), ({ postSubType }) => postSubType === 'seeking'],
    ],
  ],
  [
    'giveAndTake',
    total => `${total} Items for sale`,
    [
      [() => narrow(page, 'postSubType', 'Offering'), ({ postSubType }) => postSubType === 'offering'],
      [
        () => narrow(page, 'neighborhoodsIds', 'Kreuzberg'),
        post => post.postSubType === 'offering' && isIn('Kreuzberg', post),
      ],
      [() => widen(page, 'neighborhoodsIds'), ({ postSubType }) => postSubType === 'offering'],
      [
        () => narrow(page, 'community', 'Munich'),
        ({ postSubType, communityId }) => postSubType === 'offering' && communityId === munich,
      ],
      [() => widen(page, 'postSubType'), ({ communityId }) => communityId === munich],
    ],
  ],
  [
    'deal',
    () => 'Your community deals market',
    [
      [() => narrow(page, 'tags', 'Legal'), ({ tags }) => tags.includes('legal')],
      [() => narrow(page, 'community', 'Munich'), () => false],
      [() => widen(page, 'tags'), ({ communityId }) => communityId === munich],
      [() => widen(page, 'community'), () => true],
      [() => pressPart(page, 'filterChip-savedByUser'), ({ title }) => title === 'Breakfast for two'],
      [() => widen(page, 'savedByUser'), () => true],
    ],
  ],
  [
    'tipRequest',
    total => `${total} Questions`,
    [
      [() => pressPart(page, 'optionSelector_groceries'), ({ tags }) => tags.includes('groceries')],
      [() => pressPart(page, 'optionSelector_banking'), ({ tags }) => tags.includes('banking')],
      [() => pressPart(page, 'unansweredFilter'), ({ tags }) => tags.includes('banking')],
      [
        () => press(page, 'All Questions'),
        ({ id }) => [...app.backend.world.comments.values()].every(({ about }) => about.entityId !== id),
      ],
      [() => pressPart(page, 'unansweredFilter'), () => true],
    ],
  ],
];

it.each(boards)('narrows the board of %s by its filters, on a slow line', async (type, count, steps) => {
  app.backend.trouble({ path: '/v1/posts', delay: 300 });
  await openRoute(page, 'CityResults', { postType: type });
  if (type === 'deal') await press(page, 'Got it!');
  for (const [change, isWanted] of [asOpened, ...steps]) {
    await change();
    const found = findPosts(type, isWanted);
    if (found.length > 0) await seen(page, count(found.length)).waitFor();
    await showsOnly(found);
  }
  app.backend.calm();
  await goBack(page);
});

it('shows whoever comes back from asking a question that question', async () => {
  await openRoute(page, 'CityResults', { postType: 'tipRequest' });
  await part(page, 'unansweredFilter').waitFor(); // it moves down what is below
  await pressPart(page, 'createPost');
  await pressPart(page, 'tipRequestTopic');
  await press(page, 'Legal');
  await page.getByTestId('postTextArea').fill('Who mends violins?');
  await pressPart(page, 'postEditorSubmitCommand');
  await page.getByTestId('postEditorSubmitCommand').waitFor({ state: 'detached' });
  await seen(page, 'Who mends violins?').waitFor();
  await goBack(page);
  const questions = findPosts('tipRequest', () => true);
  await seen(page, `${questions.length} Questions`).waitFor();
  await showsOnly(questions);
  await goBack(page);
});

it('invites to answer until the member has', async () => {
  const activationId = idOf('activation', 'word');
  const data = { payload: { templateData: { activationId } } };
  await openRoute(page, 'CityResults', { postType: 'activation', activationId, data });
  await pressPart(page, 'activationCta');
  await page.getByTestId('postTextArea').fill('Doch.');
  const answers = page.waitForResponse(/postType=activation/);
  await pressPart(page, 'postEditorSubmitCommand');
  await answers; // or the board would load them below the next one
  await seen(page, 'Doch.').waitFor();
  await part(page, 'activationCta').waitFor({ state: 'detached' });
  await goBack(page);
});

it('keeps a board’s place below another screen, and its bar in sight through a failure', async () => {
  await openRoute(page, 'CityResults', { postType: 'realEstate' });
  const placeOf = async (testId: string) => (await part(page, testId).boundingBox())?.y;
  const posts = findPosts('realEstate', () => true);
  const row = `boardItem_${posts[3]?.id}`;
  await showsOnly(posts);
  await part(page, 'createPost').hover();
  await page.mouse.wheel(0, 1500);
  await seen(page, 'Add').waitFor();
  await part(page, row).scrollIntoViewIfNeeded();
  // A list measures its rows once more when it has come to rest. Nobody leaves before, for a tab that shows at once.
  await page.evaluate(() => new Promise(rest => requestAnimationFrame(() => setTimeout(rest, 200))));
  const place = await placeOf(row);
  await openRoute(page, 'Events');
  await part(page, 'eventsScreen').waitFor();
  await goBack(page);
  await part(page, row).waitFor();
  expect(await placeOf(row)).toBe(place);

  await openRoute(page, 'CityResults', { postType: 'realEstate', chosenFilter: ['rent'] });
  await showsOnly(findPosts('realEstate', ({ tags }) => tags.includes('rent')));
  await goBack(page);
  await part(page, row).waitFor();
  expect(await placeOf(row)).toBe(place);

  const barPlace = await placeOf('filterChip-tags');
  app.backend.trouble({ path: '/v1/posts', drop: true });
  await narrow(page, 'tags', 'Rent');
  const retry = page.getByLabel('Please try refreshing this page.').filter({ visible: true });
  await retry.waitFor();
  app.backend.calm();
  await tap(retry);
  await showsOnly(findPosts('realEstate', ({ tags }) => tags.includes('rent')));
  expect(await placeOf('filterChip-tags')).toBe(barPlace);
  await goBack(page);
});

it('narrows the events by their filters, and shows the member’s own', async () => {
  app.backend.trouble({ path: '/v1/events/suggested', delay: 300 });
  const event = (name: string) => part(page, `eventDisplayComponent${name}`);
  await openRoute(page, 'Events');
  await event('שעת סיפור בעברית').waitFor();
  await narrow(page, 'tags', 'Culture');
  await seen(page, '1 community events').waitFor();
  await event('Noa plays Bach and a little klezmer').waitFor();
  await narrow(page, 'neighborhoodsIds', 'Charlottenburg');
  await narrow(page, 'tags', 'Culture', 'Drinks');
  await seen(page, 'No events yet.').waitFor();
  await widen(page, 'neighborhoodsIds');
  await event('Wine from the Galilee, a tasting').waitFor();
  await narrow(page, 'community', 'Munich');
  await seen(page, 'No events yet.').waitFor();
  await widen(page, 'community');
  await event('Wine from the Galilee, a tasting').waitFor();
  expect(await event('שעת סיפור בעברית').count()).toBe(0);

  // Her own begin with the first one, however far the others were scrolled.
  await widen(page, 'tags');
  await event('שעת סיפור בעברית').hover();
  await page.mouse.wheel(0, 1500);
  await seen(page, 'Add').waitFor();
  await pressPart(page, 'filterChip-myEvents');
  await event('Picnic on the Tempelhof field').waitFor();
  const bar = await part(page, 'filterChip-myEvents').boundingBox();
  const firstRow = await event('Picnic on the Tempelhof field').boundingBox();
  expect(firstRow?.y).toBeGreaterThan(bar?.y ?? Infinity);
  await widen(page, 'myEvents');
  await event('Wine from the Galilee, a tasting').waitFor();
  app.backend.calm();
  await goBack(page);
});

it('narrows groups and guides by their themes, and begins with the one that was asked for', async () => {
  const row = (name: string) => part(page, `entityCompactView_${name}`);
  await openRoute(page, 'GroupsView', { tags: ['fitness'] });
  await row('Canal Runners').waitFor();
  await pressPart(page, 'optionSelector_art');
  await row('Draw Berlin').waitFor();
  expect(await row('Canal Runners').count()).toBe(0);
  await tapTwice(part(page, 'optionSelector_newInTown')); // the chips glide below the finger
  await row('New in Berlin').waitFor();
  await press(page, 'Suggested');
  await row('Canal Runners').waitFor();
  await goBack(page);

  const guides = findPosts('guide', () => true);
  const legal = guides.filter(({ tags }) => tags.includes('legal'));
  const isThere = (guide?: Post) => row(guide?.id ?? '').waitFor();
  await openRoute(page, 'PostListsView', { postType: 'guide', selectedTheme: ['legal'] });
  await isThere(legal[0]);
  const other = guides.find(guide => !legal.includes(guide));
  expect(await row(other?.id ?? '').count()).toBe(0);
  await press(page, 'All');
  await isThere(guides[0]);
  await goBack(page);
});

/** Somebody else writes a post. */
async function publish(email: string, post: object) {
  const send = async (path: string, body: object, token = '') => {
    const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}` };
    const address = `http://localhost:${app.backend.port}/v1${path}`;
    return (await fetch(address, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  };
  const { token } = await send('/auth/login', { email, password: 'welcome1' });
  await send('/posts', post, token);
}

const openLink = (filters: string) =>
  app.backend.raise('url', `vardum://CityResults?postType=job&initialFilters=${encodeURIComponent(filters)}`);

it('tells of a job that meets an alert, from making the alert to deleting it', async () => {
  const { world } = app.backend;
  const card = part(page, 'alertCard');
  const save = async () => {
    await page.getByTestId('saveAlert').dblclick();
    // The browser lets nobody notify; the alert is saved all the same.
    await tap(page.getByRole('alertdialog').getByText('Close'));
  };
  await openRoute(page, 'CityResults', { postType: 'job' });
  await tap(card.getByText('Create a Job Alert'));
  await pressPart(page, 'saveAlert');
  await seen(page, 'Choose at least one category or location').waitFor();
  await pressPart(page, 'alertCategories');
  await tap(page.getByRole('checkbox', { name: 'Tech', exact: true }));
  await press(page, 'Apply');
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
  await save();
  await press(page, 'Got it!');
  await card.getByText('Tech', { exact: true }).waitFor();
  expect(world.accounts.presets.get(memberId('maya'))).toHaveLength(1);

  await pressPart(page, 'editAlert');
  await press(page, 'Tech');
  await tap(page.getByRole('checkbox', { name: 'Finance', exact: true }));
  await press(page, 'Apply');
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
  await save();
  await card.getByText('Tech, Finance', { exact: true }).waitFor();
  await goBack(page);

  const job = { postType: 'job', postSubType: 'offering', text: 'Numbers, mostly round ones.', title: 'Bookkeeper' };
  await publish('omer@example.com', { ...job, tags: 'food' });
  await publish('omer@example.com', { ...job, tags: 'finance' });
  const told = world.notifications.filter(({ payload }) => String(payload.text).includes('Bookkeeper'));
  expect(told).toHaveLength(1);
  openLink(JSON.stringify(told[0]?.payload.filters));
  const isMet = ({ tags, postSubType }: Post) =>
    (tags.includes('finance') || tags.includes('tech')) && postSubType === 'offering';
  await showsOnly(findPosts('job', isMet));

  await pressPart(page, 'editAlert');
  await pressPart(page, 'deleteAlert');
  await press(page, 'Delete');
  await card.getByText('Create a Job Alert').waitFor();
  expect(world.accounts.presets.get(memberId('maya'))).toEqual([]);
  await goBack(page);
});

it('leaves the next screen free when a link leads away while a deal is being saved', async () => {
  await openRoute(page, 'CityResults', { postType: 'deal' });
  await showsOnly(findPosts('deal', () => true));
  const { letGo } = await hold(page, '/v1/entities/save');
  await tap(page.getByLabel('Save', { exact: true }).last());
  await page.getByRole('dialog').waitFor();
  await openRoute(page, 'Groups');
  await press(page, 'Canal Runners');
  letGo();
  await goBack(page);
  await goBack(page);
});

it.each(['{not', '[1]', '{"communities":7,"tags":{"a":1}}'])(
  'takes the broken filter %s of a link for none',
  async text => {
    openLink(text);
    await seen(page, `${findPosts('job', () => true).length} Open positions`).waitFor();
    expect(await part(page, /^filterChip-.*-clear$/).count()).toBe(0);
    await goBack(page);
  },
);

it('finds whoever allows their location only when they look near themselves', async () => {
  await page.context().setGeolocation({ latitude: 52.5, longitude: 13.4 });
  await openRoute(page, 'CityResults', { postType: 'realEstate' });
  await part(page, 'filterChip-community').waitFor();
  await page.context().grantPermissions(['geolocation']);
  const asked = page.waitForRequest(/maxDistance=50&coordinates=13.4,52.5/);
  await narrow(page, 'community', 'Near me');
  await asked;
});
