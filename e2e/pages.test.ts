import type { Page } from 'playwright-core';

import { getWeekFrom } from '@/core/dates/openingHours';

import { eventually, part, press, pressPart, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { memberId } from '../dev/backend/world/members';
import { pageId } from '../dev/backend/world/pages';

let app: OpenBuild;
let maya: Page;
beforeAll(async () => {
  ({ app, page: maya } = await openMembers());
});
afterAll(() => app.close());

async function openPage(phone: Page, entityId: string) {
  await openRoute(phone, 'PageView', { entityId });
  await phone
    .getByRole('heading', { name: app.backend.world.pages.get(entityId)?.name })
    .last()
    .waitFor();
}

const rate = (phone: Page, stars: number) =>
  tap(part(phone, 'rateExperience').getByLabel(String(stars), { exact: true }));

/** The first is also the name of a page that somebody else may have. */
const findMade = (name: string) => {
  const made = [...app.backend.world.pages.values()].filter(each => each.name === name);
  expect(made).toHaveLength(1);
  return made[0]!;
};

async function fillInDescription(text: string) {
  await pressPart(maya, 'richTextShowAndEditWrapper');
  const frame = maya.getByTestId('richTextEditorWebView').frameLocator('iframe');
  await frame.locator('#editor > :focus').fill(text);
  await pressPart(maya, 'richTextEditorSubmit');
}

async function setOpeningTime(field: string, time: string) {
  await pressPart(maya, field);
  await maya.locator('input[type=time]').fill(time);
  await press(maya, 'OK');
}

const averageOf = (phone: Page) => part(phone, 'pageRating');

it('makes a page of a place, keeps it open all day, and follows what others think of it', async () => {
  await openRoute(maya, 'Pages');
  await pressPart(maya, 'createPage');
  await pressPart(maya, 'pageTitle');
  await maya.keyboard.type('Sonnen'); // a tap leaves the cursor in the field
  await tap(maya.getByText('Bäckerei Sonnenkorn'));
  await pressPart(maya, 'selectpageTags');
  await maya.getByTestId('mainTag').first().dblclick();
  await tap(maya.getByText('Select languages you supply service in'));
  await press(maya, 'English');
  await press(maya, 'Apply');
  await fillInDescription('Rye bread, rolls and whatever the season brings. '.repeat(4));
  await maya.getByTestId('postEditorSubmitCommand').dblclick();
  await pressPart(maya, 'closePageCreated');
  const made = findMade('Bäckerei Sonnenkorn');

  await pressPart(maya, 'pageAction_edit');
  await pressPart(maya, 'BackBtn');
  await pressPart(maya, 'pageAction_edit');
  await pressPart(maya, 'editOpeningHours');
  // Midnight may come meanwhile.
  for (const day of getWeekFrom(new Date().getDay()).slice(0, 2)) {
    await setOpeningTime(`${day}-from`, '00:00');
    await setOpeningTime(`${day}-to`, '23:59');
  }
  await pressPart(maya, 'openingHoursDone');
  await pressPart(maya, 'BackBtn');
  await press(maya, 'Keep');
  await maya.getByTestId('savePage').dblclick();
  await maya.getByText('Open Until 23:59').waitFor();
  expect(Object.values(Object(made.openingHours))).toContainEqual([{ from: '12:00AM', to: '11:59PM' }]);

  const gal = await openPhoneOf(app, 'gal');
  await openPage(gal, made.id);
  await tap(averageOf(gal).getByText('Rate Us'));
  await rate(gal, 5);
  await gal.getByTestId('reviewText').fill('Crust!');
  await gal.getByTestId('publishReview').dblclick();
  await press(gal, 'Done');
  await averageOf(gal).getByText('5', { exact: true }).waitFor();

  // The page goes on taking presses, though nothing here makes calls.
  await pressPart(gal, 'pageAction_call');
  await pressPart(gal, 'reviewMenu');
  await press(gal, 'Edit Review');
  await rate(gal, 3);
  await pressPart(gal, 'publishReview');
  await averageOf(gal).getByText('3', { exact: true }).waitFor();
  expect(await part(gal, 'averageRating').textContent()).toBe('3');

  await openPage(maya, pageId('shemesh'));
  await averageOf(maya).getByText('4.25').waitFor();
  await goBack(maya);
  await goBack(maya); // On its page she would only stay where she is.
  await openPage(maya, made.id);
  await averageOf(maya).getByText('3', { exact: true }).waitFor();
});

it('begins with stars alone, of which the member makes a review, and takes it back', async () => {
  const id = pageId('olive');
  const own = () => [...app.backend.world.reviews.values()].filter(each => each.pageId === id && each.rating < 5);
  const stars = maya.getByTestId('ownRating');
  await openPage(maya, id);
  await pressPart(maya, 'pageAction_rate');
  await rate(maya, 4);
  // The text stays on the screen after a failure, and can be sent again.
  app.backend.trouble({ path: '/v1/reviews', method: 'POST', status: 500, times: 1 });
  await pressPart(maya, 'publishReview');
  await press(maya, 'Dismiss');
  await maya.waitForTimeout(400); // or it would count as a double press
  await pressPart(maya, 'publishReview');
  await press(maya, 'Done');
  await tap(stars.getByText('Describe your experience'));
  await maya.getByTestId('reviewText').fill('Pita!');
  await pressPart(maya, 'publishReview');
  await stars.waitFor({ state: 'detached' });
  await eventually(() => expect(own()).toMatchObject([{ rating: 4, text: 'Pita!' }]));

  await tap(maya.getByTestId('reviewItem').getByText('Pita!'));
  await pressPart(maya, 'reviewMenu');
  await press(maya, 'Delete Review');
  await averageOf(maya).getByText('(1)').waitFor();
  await eventually(() => expect(own()).toEqual([]));
});

it('keeps followed pages among the own ones, hears who claims a page, and deletes one', async () => {
  // Other lobbies may lie below.
  const cardsOf = (name: string) => maya.getByTestId(`pageDisplayComponent${name}`).locator('visible=true');
  const cafe = app.backend.world.pages.get(pageId('shemesh'))!;
  cafe.followers = cafe.followers.filter(id => id !== memberId('maya'));
  const cards = cardsOf(cafe.name);
  await openRoute(maya, 'Pages');
  await tap(cards.getByText('Follow', { exact: true }));
  await cards.nth(1).waitFor();

  await tap(cards.first());
  await pressPart(maya, 'pageAction_follow');
  await press(maya, 'Unfollow Page');
  await pressPart(maya, 'pageMenu');
  await press(maya, 'Claim Ownership');
  await maya.getByTestId('claimText').fill('My name is over the door.');
  await pressPart(maya, 'claimSubmit');
  await pressPart(maya, 'claimDone');
  expect(app.backend.world.claims).toMatchObject([{ pageId: cafe.id }]);
  await goBack(maya);
  await cards.nth(1).waitFor({ state: 'detached' });

  const { name = '' } = app.backend.world.pages.get(pageId('studio')) ?? {};
  await tap(cardsOf(name).first());
  await pressPart(maya, 'pageMenu');
  await press(maya, 'Delete Page');
  await press(maya, 'Delete');
  await cardsOf(name).first().waitFor({ state: 'detached' });
  await until(() => !app.backend.world.pages.has(pageId('studio')));
});
