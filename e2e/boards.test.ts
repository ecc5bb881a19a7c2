import type { Page } from 'playwright-core';

import { createLobbyHands } from './lobby';
import type { OpenBuild } from './openApp';
import { openMembers, type Members } from './openMembers';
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

declare const globalThis: Members;

const open = (name: string, params: object = {}) =>
  page.evaluate(([route, given]) => globalThis.navigationService.navigate(route, given), [name, params] as const);
const leave = () => page.evaluate(() => globalThis.navigationService.goBack());

const { seen, part, isTold, choose, clear } = createLobbyHands(() => page);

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
  if (!first) return seen(/^No (Jobs|Listings|Deals) Yet$/).waitFor();
  await part(`boardItem_${first.id}`).waitFor();
  const drawn = await part(/^boardItem_/).evaluateAll(rows => rows.map(row => row.dataset.testid));
  expect(found.map(({ id }) => `boardItem_${id}`)).toEqual(expect.arrayContaining(drawn));
}

const munich = communities.find(({ name }) => name === 'Israelis in Munich')?.id;
const isIn = (hood: string, { address }: Post) =>
  neighborhoods.some(({ name, street }) => name === hood && address?.fullAddress.startsWith(street));

it('explains alerts to whoever sees the board of jobs for the first time, also on a low phone', async () => {
  const size = page.viewportSize();
  await page.setViewportSize({ width: 320, height: 568 });
  await open('CityResults', { postType: 'job' });
  await seen('Sounds good').click();
  await seen('Never miss a job').waitFor({ state: 'detached' });
  if (size) await page.setViewportSize(size);
  await leave();
});

type Step = [change: () => Promise<void>, isWanted: (post: Post) => boolean];
const asOpened: Step = [async () => {}, () => true];

const boards: [type: string, count: (total: number) => string, steps: Step[]][] = [
  [
    'job',
    total => `${total} Open positions`,
    [
      [() => choose('tags', 'Tech'), ({ tags }) => tags.includes('tech')],
      [() => choose('community', 'Munich'), ({ tags, communityId }) => tags.includes('tech') && communityId === munich],
      [() => choose('tags', 'Tech', 'F&B'), ({ tags, communityId }) => tags.includes('food') && communityId === munich],
      [() => clear('community'), ({ tags }) => tags.includes('food')],
      [() => choose('postSubType', 'Offering'), post => post.tags.includes('food') && post.postSubType === 'offering'],
      [() => clear('tags'), ({ postSubType }) => postSubType === 'offering'],
      [() => clear('postSubType'), () => true],
    ],
  ],
  [
    'realEstate',
    total => `${total} Listings`,
    [
      [() => choose('tags', 'Rent'), ({ tags }) => tags.includes('rent')],
      [() => choose('neighborhoodsIds', 'Wedding'), post => post.tags.includes('rent') && isIn('Wedding', post)],
      [() => clear('tags'), post => isIn('Wedding', post)],
      [() => choose('postSubType', 'Looking'), post => isIn('Wedding', post) && post.postSubType === 'seeking'],
      [() => clear('neighborhoodsIds'), ({ postSubType }) => postSubType === 'seeking'],
    ],
  ],
  [
    'giveAndTake',
    total => `${total} Items for sale`,
    [
      [() => choose('postSubType', 'Offering'), ({ postSubType }) => postSubType === 'offering'],
      [
        () => choose('neighborhoodsIds', 'Kreuzberg'),
        post => post.postSubType === 'offering' && isIn('Kreuzberg', post),
      ],
      [() => clear('neighborhoodsIds'), ({ postSubType }) => postSubType === 'offering'],
      [
        () => choose('community', 'Munich'),
        ({ postSubType, communityId }) => postSubType === 'offering' && communityId === munich,
      ],
      [() => clear('postSubType'), ({ communityId }) => communityId === munich],
    ],
  ],
  [
    'deal',
    () => 'Your community deals market',
    [
      [() => choose('tags', 'Legal'), ({ tags }) => tags.includes('legal')],
      [() => choose('community', 'Munich'), () => false],
      [() => clear('tags'), ({ communityId }) => communityId === munich],
      [() => clear('community'), () => true],
      [() => part('filterChip-savedByUser').click(), ({ title }) => title === 'Breakfast for two'],
      [() => clear('savedByUser'), () => true],
    ],
  ],
  [
    'tipRequest',
    total => `${total} Questions`,
    [
      [() => part('optionSelector_groceries').click(), ({ tags }) => tags.includes('groceries')],
      [() => part('optionSelector_banking').click(), ({ tags }) => tags.includes('banking')],
      [() => part('unansweredFilter').click(), ({ tags }) => tags.includes('banking')],
      [
        () => seen('All Questions').click(),
        ({ id }) => [...app.backend.world.comments.values()].every(({ about }) => about.entityId !== id),
      ],
      [() => part('unansweredFilter').click(), () => true],
    ],
  ],
];

it.each(boards)('narrows the board of %s by its filters, on a slow line', async (type, count, steps) => {
  app.backend.trouble({ path: '/v1/posts', delay: 300 });
  await open('CityResults', { postType: type });
  if (type === 'deal') await seen('Got it!').click();
  for (const [change, isWanted] of [asOpened, ...steps]) {
    await change();
    const found = findPosts(type, isWanted);
    if (found.length > 0) await isTold(count(found.length));
    await showsOnly(found);
  }
  app.backend.calm();
  await leave();
});

it('shows whoever comes back from asking a question that question', async () => {
  await open('CityResults', { postType: 'tipRequest' });
  await part('createPost').click();
  await page.getByTestId('tipRequestTopic').click();
  await seen('Legal').click();
  await page.getByTestId('postTextArea').fill('Who mends violins?');
  await page.getByTestId('postEditorSubmitCommand').click();
  await page.getByTestId('postEditorSubmitCommand').waitFor({ state: 'detached' });
  await seen('Who mends violins?').waitFor();
  await leave();
  const questions = findPosts('tipRequest', () => true);
  await isTold(`${questions.length} Questions`);
  await showsOnly(questions);
  await leave();
});

it('invites to answer until the member has', async () => {
  const activationId = idOf('activation', 'word');
  const data = { payload: { templateData: { activationId } } };
  await open('CityResults', { postType: 'activation', activationId, data });
  await part('activationCta').click();
  await page.getByTestId('postTextArea').fill('Doch.');
  await page.getByTestId('postEditorSubmitCommand').click();
  await seen('Doch.').waitFor();
  await part('activationCta').waitFor({ state: 'detached' });
  await leave();
});

it('keeps a board’s place below another screen, and its bar in sight through a failure', async () => {
  await open('CityResults', { postType: 'realEstate' });
  const placeOf = async (testId: string) => (await part(testId).boundingBox())?.y;
  const posts = findPosts('realEstate', () => true);
  const row = `boardItem_${posts[3]?.id}`;
  await showsOnly(posts);
  await part('createPost').hover();
  await page.mouse.wheel(0, 1500);
  await seen('Add').waitFor();
  await part(row).scrollIntoViewIfNeeded(); // once it has come to rest
  const place = await placeOf(row);
  await open('Events');
  await part('eventsScreen').waitFor();
  await leave();
  await part(row).waitFor();
  expect(await placeOf(row)).toBe(place);

  const barPlace = await placeOf('filterChip-tags');
  app.backend.trouble({ path: '/v1/posts', drop: true });
  await choose('tags', 'Rent');
  const retry = page.getByLabel('Please try refreshing this page.').filter({ visible: true });
  await retry.waitFor();
  app.backend.calm();
  await retry.click();
  await showsOnly(findPosts('realEstate', ({ tags }) => tags.includes('rent')));
  expect(await placeOf('filterChip-tags')).toBe(barPlace);
  await leave();
});

it('narrows the events by their filters, and shows the member’s own', async () => {
  app.backend.trouble({ path: '/v1/events/suggested', delay: 300 });
  const event = (name: string) => part(`eventDisplayComponent${name}`);
  await open('Events');
  await event('שעת סיפור בעברית').waitFor();
  await choose('tags', 'Culture');
  await isTold('1 community events');
  await event('Noa plays Bach and a little klezmer').waitFor();
  await choose('neighborhoodsIds', 'Charlottenburg');
  await choose('tags', 'Culture', 'Drinks');
  await isTold('No events yet.');
  await clear('neighborhoodsIds');
  await event('Wine from the Galilee, a tasting').waitFor();
  await choose('community', 'Munich');
  await isTold('No events yet.');
  await clear('community');
  await event('Wine from the Galilee, a tasting').waitFor();
  expect(await event('שעת סיפור בעברית').count()).toBe(0);

  // Her own begin with the first one, however far the others were scrolled.
  await clear('tags');
  await event('שעת סיפור בעברית').hover();
  await page.mouse.wheel(0, 1500);
  await seen('Add').waitFor();
  await part('filterChip-myEvents').click();
  await event('Picnic on the Tempelhof field').waitFor();
  const bar = await part('filterChip-myEvents').boundingBox();
  const firstRow = await event('Picnic on the Tempelhof field').boundingBox();
  expect(firstRow?.y).toBeGreaterThan(bar?.y ?? Infinity);
  await clear('myEvents');
  await event('Wine from the Galilee, a tasting').waitFor();
  app.backend.calm();
  await leave();
});

it('narrows groups and guides by their themes, and begins with the one that was asked for', async () => {
  const row = (name: string) => part(`entityCompactView_${name}`);
  await open('GroupsView', { tags: ['fitness'] });
  await row('Canal Runners').waitFor();
  await part('optionSelector_art').click();
  await row('Draw Berlin').waitFor();
  expect(await row('Canal Runners').count()).toBe(0);
  await part('optionSelector_newInTown').click();
  await row('New in Berlin').waitFor();
  await seen('Suggested').click();
  await row('Canal Runners').waitFor();
  await leave();

  const guides = findPosts('guide', () => true);
  const legal = guides.filter(({ tags }) => tags.includes('legal'));
  const isThere = (guide?: Post) => row(guide?.id ?? '').waitFor();
  await open('PostListsView', { postType: 'guide', selectedTheme: ['legal'] });
  await isThere(legal[0]);
  const other = guides.find(guide => !legal.includes(guide));
  expect(await row(other?.id ?? '').count()).toBe(0);
  await seen('All').click();
  await isThere(guides[0]);
  await leave();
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
  const card = part('alertCard');
  const save = async () => {
    await page.getByTestId('saveAlert').dblclick();
    // The browser lets nobody notify; the alert is saved all the same.
    await page.getByRole('alertdialog').getByText('Close').click();
  };
  await open('CityResults', { postType: 'job' });
  await card.getByText('Create a Job Alert').click();
  await page.getByTestId('saveAlert').click();
  await isTold('Choose at least one category or location');
  await page.getByTestId('alertCategories').click();
  await page.getByRole('checkbox', { name: 'Tech', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
  await save();
  await seen('Got it!').click();
  await card.getByText('Tech', { exact: true }).waitFor();
  expect(world.accounts.presets.get(memberId('maya'))).toHaveLength(1);

  await part('editAlert').click();
  await seen('Tech').last().click();
  await page.getByRole('checkbox', { name: 'Finance', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
  await save();
  await card.getByText('Tech, Finance', { exact: true }).waitFor();
  await leave();

  const job = { postType: 'job', postSubType: 'offering', text: 'Numbers, mostly round ones.', title: 'Bookkeeper' };
  await publish('omer@example.com', { ...job, tags: 'food' });
  await publish('omer@example.com', { ...job, tags: 'finance' });
  const told = world.notifications.filter(({ payload }) => String(payload.text).includes('Bookkeeper'));
  expect(told).toHaveLength(1);
  openLink(JSON.stringify(told[0]?.payload.filters));
  const isMet = ({ tags, postSubType }: Post) =>
    (tags.includes('finance') || tags.includes('tech')) && postSubType === 'offering';
  await showsOnly(findPosts('job', isMet));

  await part('editAlert').click();
  await page.getByTestId('deleteAlert').click();
  await page.getByText('Delete', { exact: true }).last().click();
  await card.getByText('Create a Job Alert').waitFor();
  expect(world.accounts.presets.get(memberId('maya'))).toEqual([]);
  await leave();
});

it.each(['{not', '[1]', '{"communities":7,"tags":{"a":1}}'])(
  'takes the broken filter %s of a link for none',
  async text => {
    openLink(text);
    await isTold(`${findPosts('job', () => true).length} Open positions`);
    expect(await part(/^filterChip-.*-clear$/).count()).toBe(0);
    await leave();
  },
);
