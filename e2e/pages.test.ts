import type { Page } from 'playwright-core';

import type { OpenBuild } from './openApp';
import { openMembers, type Members } from './openMembers';
import { pageId } from '../dev/backend/world/pages';

let app: OpenBuild;
let maya: Page;
beforeAll(async () => {
  ({ app, page: maya } = await openMembers());
});
afterAll(() => app.close());

declare const globalThis: Members;

const openPage = (phone: Page, entityId: string) =>
  phone.evaluate(id => globalThis.navigationService.navigate('PageView', { entityId: id }), entityId);

const press = (phone: Page, id: string) => phone.getByTestId(id).last().click();

/** A sheet takes no touches while it opens. */
async function chooseRow(phone: Page, row: string) {
  await phone.waitForTimeout(400);
  await phone.getByText(row, { exact: true }).last().click();
}

/** The first is also the name of a page that somebody else may have. */
const findMade = (name: string) => {
  const made = [...app.backend.world.pages.values()].filter(each => each.name === name);
  expect(made).toHaveLength(1);
  return made[0]!;
};

async function fillInDescription(text: string) {
  await press(maya, 'richTextShowAndEditWrapper');
  const frame = maya.getByTestId('richTextEditorWebView').frameLocator('iframe');
  await frame.locator('#editor > :focus').fill(text);
  await maya.getByTestId('richTextEditorSubmit').click();
}

async function setOpeningTime(field: string, time: string) {
  await press(maya, field);
  await maya.locator('input[type=time]').fill(time);
  await maya.getByText('OK', { exact: true }).click();
}

const averageOf = (phone: Page) => phone.getByTestId('pageRating').last();

it('makes a page of a place, opens it at all hours, and follows what others think of it', async () => {
  await maya.evaluate(() => globalThis.navigationService.navigate('Pages'));
  await press(maya, 'createPage');
  await maya.getByTestId('pageTitle').fill('Sonnen');
  await maya.getByText('Bäckerei Sonnenkorn').click();
  await press(maya, 'selectpageTags');
  await maya.getByTestId('mainTag').first().dblclick();
  await maya.getByText('Select languages you supply service in').click();
  await chooseRow(maya, 'English');
  await maya.getByText('Apply', { exact: true }).click();
  await fillInDescription('Rye bread, rolls and whatever the season brings. '.repeat(4));
  await maya.getByTestId('postEditorSubmitCommand').dblclick();
  await press(maya, 'closePageCreated');
  const made = findMade('Bäckerei Sonnenkorn');

  await press(maya, 'pageAction_edit');
  await press(maya, 'editOpeningHours');
  for (const day of ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday']) {
    await setOpeningTime(`${day}-from`, '00:00');
    await setOpeningTime(`${day}-to`, '23:59');
  }
  await press(maya, 'openingHoursDone');
  await maya.getByTestId('savePage').dblclick();
  await maya.getByText('Open Until 23:59').waitFor();
  expect(made.openingHours).toMatchObject({ sunday: [{ from: '12:00AM', to: '11:59PM' }] });

  const gal = await app.openPhone({}, '/?as=gal');
  await gal.getByTestId('customTabBar').waitFor();
  await openPage(gal, made.id);
  await averageOf(gal).getByText('Rate Us').click();
  await gal.getByLabel('5', { exact: true }).last().click();
  await gal.getByTestId('reviewText').fill('Crust!');
  await gal.getByTestId('publishReview').dblclick();
  await chooseRow(gal, 'Done');
  await averageOf(gal).getByText('5', { exact: true }).waitFor();

  await press(gal, 'reviewMenu');
  await chooseRow(gal, 'Edit Review');
  await gal.getByLabel('3', { exact: true }).last().click();
  await press(gal, 'publishReview');
  await averageOf(gal).getByText('3', { exact: true }).waitFor();
  expect(await gal.getByTestId('averageRating').last().textContent()).toBe('3');

  await openPage(maya, pageId('shemesh'));
  await averageOf(maya).getByText('4.25').waitFor();
  await maya.evaluate(() => globalThis.navigationService.goBack());
  await openPage(maya, made.id);
  await averageOf(maya).getByText('3', { exact: true }).waitFor();
});
