import type { Page } from 'playwright-core';

import type { OpenBuild } from './openApp';
import { openMembers, openPhoneOf, type Members } from './openMembers';
import { getVisiblePosts } from '../dev/backend/routes/wantedPosts';
import { communities } from '../dev/backend/world/communities';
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

const seen = (words: string | RegExp) => page.getByText(words, { exact: true }).filter({ visible: true });
const chip = (kind: string) => page.getByTestId(`filterChip-${kind}`).filter({ visible: true });

/** Opens the sheet of a filter, turns some of its options, and applies it. */
async function choose(kind: string, ...options: string[]) {
  // Two lines of chips may leave the last ones out.
  if (!(await chip(kind).isVisible())) await chip('more').click();
  await chip(kind).click();
  for (const name of options) await page.getByRole('checkbox', { name, exact: true }).last().click();
  await page.getByRole('button', { name: 'Filter', exact: true }).click();
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
}
const clear = (kind: string) => page.getByTestId(`filterChip-${kind}-clear`).filter({ visible: true }).click();

/** What the demo member may see on a board. */
function findPosts(type: string, isWanted: (post: Post) => boolean) {
  const { world } = app.backend;
  const viewer = world.members.get(memberId('maya'));
  if (!viewer) throw new Error('There is no demo member');
  return getVisiblePosts({ world, viewer }).filter(post => post.postType === type && post.active && isWanted(post));
}

const munich = communities.find(({ name }) => name === 'Israelis in Munich')?.id;
const isIn = (hood: string, { address }: Post) =>
  neighborhoods.some(({ name, street }) => name === hood && address?.fullAddress.startsWith(street));

type Step = [change: () => Promise<void>, isWanted: (post: Post) => boolean];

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
];

it('explains alerts to whoever sees the board of jobs for the first time', async () => {
  await open('CityResults', { postType: 'job' });
  await seen('Sounds good').click();
  await seen('Never miss a job').waitFor({ state: 'detached' });
  await leave();
});

it.each(boards)('narrows the board of %s by each of its filters, on a slow line', async (type, count, steps) => {
  app.backend.trouble({ path: '/v1/posts', delay: 300 });
  await open('CityResults', { postType: type });
  for (const [change, isWanted] of [[async () => {}, () => true] satisfies Step, ...steps]) {
    await change();
    const found = findPosts(type, isWanted);
    await seen(count(found.length)).waitFor();
    if (found[0]) await seen(found[0].title).first().waitFor();
    else await seen(/^No (Jobs|Listings) Yet$/).waitFor();
  }
  app.backend.calm();
  await leave();
});
