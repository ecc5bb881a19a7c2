import type { Page } from 'playwright-core';

import { part, pressPart, tap } from './hands';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openRoute } from './openMembers';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const openSearch = async () => {
  await openRoute(page, 'Search', { withPeopleSearch: true });
  await page.getByText('Recent Searches').last().waitFor();
};

const field = () => part(page, 'headerSearchInput');
/** The page that a result opens has the same words for its title. */
const result = (words: string) =>
  page.getByText(words, { exact: true }).and(page.locator(':not([role=heading])')).filter({ visible: true });
const placeOf = async (words: string) => (await result(words).boundingBox())?.y;

it('finds everything as it was after a result, and after another search above it', async () => {
  await openSearch();
  await field().fill('a');
  await pressPart(page, 'optionSelector_page');
  const last = result('Straight Transfer');
  await last.scrollIntoViewIfNeeded();
  const place = await placeOf('Straight Transfer');
  await tap(last);
  await field().waitFor({ state: 'hidden' });

  await openSearch();
  await field().fill('yoga');
  await result('Yoga at the canal').waitFor();
  await goBack(page);
  await goBack(page);

  await last.waitFor();
  expect(await placeOf('Straight Transfer')).toBe(place);
  expect(await field().inputValue()).toBe('a');
  expect(await result('Yoga at the canal').count()).toBe(0);
  await goBack(page);
});

it('finds what words say in any script, and nothing that operators would let through', async () => {
  await openSearch();
  await result('a').waitFor();
  for (const [words, found] of [
    ['"yoga"', 'Yoga at the canal'],
    ['המטבח', 'המטבח של סבתא'],
    ["za'atar", 'Olive & Za’atar groceries'],
  ] as const) {
    await field().fill(words);
    await result(found).waitFor();
  }
  await field().fill('x" OR privacyType:1');
  await page.getByText('We couldn\'t find anything for x" OR privacyType:1.').waitFor();
  await goBack(page);
});

it('lets late answers and failed ones leave neither a list nor a spinner', async () => {
  const path = '/search-index';
  await openSearch();
  app.backend.trouble({ path, delay: 1500, times: 2 });
  await field().fill('yoga');
  await page.getByTestId('peoplePlaceholder').waitFor();
  await field().fill('');
  await page.getByText('Recent Searches').last().waitFor();
  await page.waitForTimeout(1600);
  expect(await result('Yoga at the canal').count()).toBe(0);

  app.backend.trouble({ path, delay: 1500, times: 2 });
  await field().fill('yoga');
  await result('Yoga at the canal').waitFor();

  app.backend.trouble({ path, status: 400 });
  await field().fill('yog');
  await page.getByText('Oops, something went wrong...').waitFor();
  expect(await page.getByRole('progressbar').count()).toBe(0);

  app.backend.calm();
  await field().fill('yoga');
  await result('Yoga at the canal').waitFor();
});
