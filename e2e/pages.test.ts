import type { Page } from 'playwright-core';

import { weekdays } from '@/core/dates/openingHours';

import type { OpenBuild } from './openApp';
import { openMembers, type Members } from './openMembers';
import { memberId } from '../dev/backend/world/members';
import { pageId } from '../dev/backend/world/pages';

let app: OpenBuild;
let maya: Page;
beforeAll(async () => {
  ({ app, page: maya } = await openMembers());
});
afterAll(() => app.close());

declare const globalThis: Members;

async function openPage(phone: Page, entityId: string) {
  await phone.evaluate(id => globalThis.navigationService.navigate('PageView', { entityId: id }), entityId);
  await phone
    .getByRole('heading', { name: app.backend.world.pages.get(entityId)?.name })
    .last()
    .waitFor();
}

const press = (phone: Page, id: string) => phone.getByTestId(id).last().click();

const rate = (phone: Page, stars: number) =>
  phone.getByTestId('rateExperience').last().getByLabel(String(stars), { exact: true }).click();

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

it('makes a page of a place, keeps it open all day, and follows what others think of it', async () => {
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
  const today = weekdays[new Date().getDay()]!;
  await setOpeningTime(`${today}-from`, '00:00');
  await setOpeningTime(`${today}-to`, '23:59');
  await press(maya, 'openingHoursDone');
  await maya.getByTestId('savePage').dblclick();
  await maya.getByText('Open Until 23:59').waitFor();
  expect(made.openingHours).toMatchObject({ [today]: [{ from: '12:00AM', to: '11:59PM' }] });

  const gal = await app.openPhone({}, '/?as=gal');
  await gal.getByTestId('customTabBar').waitFor();
  await openPage(gal, made.id);
  await averageOf(gal).getByText('Rate Us').click();
  await rate(gal, 5);
  await gal.getByTestId('reviewText').fill('Crust!');
  await gal.getByTestId('publishReview').dblclick();
  await chooseRow(gal, 'Done');
  await averageOf(gal).getByText('5', { exact: true }).waitFor();

  // The page goes on taking presses, though nothing here makes calls.
  await press(gal, 'pageAction_call');
  await press(gal, 'reviewMenu');
  await chooseRow(gal, 'Edit Review');
  await rate(gal, 3);
  await press(gal, 'publishReview');
  await averageOf(gal).getByText('3', { exact: true }).waitFor();
  expect(await gal.getByTestId('averageRating').last().textContent()).toBe('3');

  await openPage(maya, pageId('shemesh'));
  await averageOf(maya).getByText('4.25').waitFor();
  await maya.evaluate(() => globalThis.navigationService.goBack());
  await openPage(maya, made.id);
  await averageOf(maya).getByText('3', { exact: true }).waitFor();
});

it('begins with stars alone, of which the member makes a review, and takes it back', async () => {
  const id = pageId('olive');
  const own = () => [...app.backend.world.reviews.values()].filter(each => each.pageId === id && each.rating < 5);
  const stars = maya.getByTestId('ownRating');
  await openPage(maya, id);
  await press(maya, 'pageAction_rate');
  await rate(maya, 4);
  // The text stays on the screen after a failure, and can be sent again.
  app.backend.trouble({ path: '/v1/reviews', method: 'POST', status: 500, times: 1 });
  await press(maya, 'publishReview');
  await maya.getByRole('button', { name: 'Dismiss' }).click();
  await maya.waitForTimeout(400); // or it would count as a double press
  await press(maya, 'publishReview');
  await chooseRow(maya, 'Done');
  await stars.getByText('Describe your experience').click();
  await maya.getByTestId('reviewText').fill('Pita!');
  await press(maya, 'publishReview');
  await stars.waitFor({ state: 'detached' });
  expect(own()).toMatchObject([{ rating: 4, text: 'Pita!' }]);

  await maya.getByTestId('reviewItem').getByText('Pita!').click();
  await press(maya, 'reviewMenu');
  await chooseRow(maya, 'Delete Review');
  await averageOf(maya).getByText('(1)').waitFor();
  expect(own()).toEqual([]);
});

it('keeps followed pages among the own ones, hears who claims a page, and deletes one', async () => {
  const goBack = () => maya.evaluate(() => globalThis.navigationService.goBack());
  // Other lobbies may lie below.
  const cardsOf = (name: string) => maya.getByTestId(`pageDisplayComponent${name}`).locator('visible=true');
  const cafe = app.backend.world.pages.get(pageId('shemesh'))!;
  cafe.followers = cafe.followers.filter(id => id !== memberId('maya'));
  const cards = cardsOf(cafe.name);
  await maya.evaluate(() => globalThis.navigationService.navigate('Pages'));
  await cards.getByText('Follow', { exact: true }).click();
  await cards.nth(1).waitFor();

  await cards.first().click();
  await press(maya, 'pageAction_follow');
  await chooseRow(maya, 'Unfollow Page');
  await press(maya, 'pageMenu');
  await chooseRow(maya, 'Claim Ownership');
  await maya.getByTestId('claimText').fill('My name is over the door.');
  await maya.waitForTimeout(400); // Nor does a dialog.
  await press(maya, 'claimSubmit');
  await press(maya, 'claimDone');
  expect(app.backend.world.claims).toMatchObject([{ pageId: cafe.id }]);
  await goBack();
  await cards.nth(1).waitFor({ state: 'detached' });

  const { name = '' } = app.backend.world.pages.get(pageId('studio')) ?? {};
  await cardsOf(name).first().click();
  await press(maya, 'pageMenu');
  await chooseRow(maya, 'Delete Page');
  await chooseRow(maya, 'Delete');
  await cardsOf(name).first().waitFor({ state: 'detached' });
  expect(app.backend.world.pages.has(pageId('studio'))).toBe(false);
});
