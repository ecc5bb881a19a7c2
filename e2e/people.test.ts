import type { Page } from 'playwright-core';

import { postThankersPath } from '@/store/slots/paths';

import { part, press, pressPart, seen, tap, tapTwice, until } from './hands';
import { narrow, widen } from './lobby';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { communities } from '../dev/backend/world/communities';
import { memberId, type Member } from '../dev/backend/world/members';
import { neighborhoods } from '../dev/backend/world/places';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const getName = ({ firstName, lastName }: Member) => `${firstName} ${lastName}`;
const card = (name: string, phone = page) => phone.getByRole('group', { name, exact: true }).filter({ visible: true });

/** The list shows the people who meet a condition and no others, as far as it has drawn them. */
async function showsOnly(isWanted: (member: Member) => boolean) {
  const { members } = app.backend.world;
  const maya = members.get(memberId('maya'));
  const names = [...members.values()]
    .filter(each => each !== maya && each.nationalityGroupId === maya?.nationalityGroupId && isWanted(each))
    .map(getName);
  if (!names[0]) return seen(page, "Couldn't find any people.").waitFor();
  await card(names[0]).waitFor();
  const drawn = await page
    .getByTestId('peopleTab')
    .getByRole('group')
    .evaluateAll(cards => cards.flatMap(each => each.getAttribute('aria-label') ?? []));
  expect(names).toEqual(expect.arrayContaining(drawn));
}

const munich = communities.find(({ name }) => name === 'Israelis in Munich')?.id;
const mitte = neighborhoods.find(({ name }) => name === 'Mitte')?.id;
const isMan = ({ gender }: Member) => gender === 0;
const isFriend = ({ friends }: Member) => friends.has(memberId('maya'));

it('narrows people by filters, on a slow line', async () => {
  await openRoute(page, 'Discover');
  await card('Dor Amar').waitFor();
  app.backend.trouble({ path: '/v1/users', delay: 300 });

  await narrow(page, 'genders', 'Men');
  await showsOnly(isMan);
  await narrow(page, 'neighborhoodsIds', 'Mitte');
  await showsOnly(member => isMan(member) && member.neighborhoodId === mitte);
  await narrow(page, 'friendshipStatuses', 'My friends');
  await showsOnly(member => isMan(member) && member.neighborhoodId === mitte && isFriend(member));
  await widen(page, 'neighborhoodsIds');
  await showsOnly(member => isMan(member) && isFriend(member));
  await widen(page, 'genders');
  await showsOnly(isFriend);
  await narrow(page, 'community', 'Munich');
  await showsOnly(member => isFriend(member) && member.communityId === munich);
  await widen(page, 'friendshipStatuses');
  await showsOnly(({ communityId }) => communityId === munich);
  await widen(page, 'community');
  await card('Dor Amar').waitFor(); // recommended again
  app.backend.calm();
});

it('opens with the filters of a link, and takes broken ones for none', async () => {
  const open = (filters: string) =>
    app.backend.raise('url', `vardum://Discover?initialFilters=${encodeURIComponent(filters)}`);
  await pressPart(page, 'filterChip-genders');
  app.backend.raise('url', 'vardum://Notifications');
  await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
  open(JSON.stringify({ friendshipStatuses: [1], genders: [0] }));
  await card('Yonatan Ben-David').waitFor();
  await showsOnly(member => isMan(member) && isFriend(member));
  open('{"genders":"all","minAge":[]');
  await card('Dor Amar').waitFor();
});

it('shows what another screen has filtered by, and takes it back at a press, or at two', async () => {
  await openRoute(page, 'Discover', { initialFilters: { roles: ['regionalManager'] } });
  await tapTwice(part(page, 'filterChip-roles-clear'));
  expect((await getRoute(page)).name).toBe('Discover');
  await card('Dor Amar').waitFor();
  expect(await part(page, 'filterChip-roles').count()).toBe(0);

  const community = { id: munich, cityName: 'Munich with all its lakes' };
  await openRoute(page, 'Discover', { initialFilters: { community } });
  await showsOnly(({ communityId }) => communityId === munich);
  await widen(page, 'community');
  await seen(page, 'My Area').waitFor(); // a short chip has room again
  await card('Dor Amar').waitFor();
});

it('finds the list where it was, after a look at a member', async () => {
  const findMemberFurtherDown = () =>
    page
      .getByTestId('peopleTab')
      .getByRole('group')
      .evaluateAll(cards => {
        const tops = new Map(cards.map(each => [each.ariaLabel ?? '', each.getBoundingClientRect().top]));
        const isScrolled = (tops.get('Dor Amar') ?? -1) < 0;
        return isScrolled && [...tops].find(([, top]) => top > 250 && top < 500)?.[0];
      });
  await card('Dor Amar').hover();
  await page.mouse.wheel(0, 700);
  const member = card(await until(findMemberFurtherDown));
  await tap(member);
  await part(page, 'peopleTab').waitFor({ state: 'hidden' });
  await goBack(page);
  await member.click({ scroll: 'none', trial: true }); // still in sight
});

it('brings a friend request from one member’s list to the other’s screen, and back as friendship', async () => {
  const other = await openPhoneOf(app, 'dor');
  await openRoute(other, 'Discover');
  await card('Maya Levi', other).getByText('Add').dblclick(); // means it once
  await card('Maya Levi', other).getByText('Pending').waitFor();
  const maya = app.backend.world.members.get(memberId('maya'));
  await until(() => maya?.requests.has(memberId('dor')));

  await pressPart(page, 'filterChip-friendRequests');
  const answer = (name: string, button: string, clickCount = 1) =>
    part(page, `friendRequest_${memberId(name)}`)
      .getByTestId(button)
      .click({ clickCount });
  app.backend.trouble({ path: '/v1/friendships/approve', status: 500, times: 1 });
  await answer('dor', 'approveFriendRequest');
  await press(page, 'Dismiss');
  await answer('dor', 'approveFriendRequest', 2); // the second tap answers nobody else
  await part(page, `friendRequest_${memberId('dor')}`).waitFor({ state: 'detached' });

  await until(() => maya?.friends.has(memberId('dor')));
  await narrow(other, 'friendshipStatuses', 'My friends');
  await card('Maya Levi', other).getByText('Friends').waitFor();

  // Nothing is left to do here once all are answered.
  await answer('lior', 'declineFriendRequest');
  await answer('michal', 'approveFriendRequest');
  await answer('noam', 'declineFriendRequest');
  await part(page, 'peopleTab').waitFor();
  await part(page, 'filterChip-friendRequests').waitFor({ state: 'detached' });
  const areFriends = () => ['dor', 'michal', 'lior'].map(name => maya?.friends.has(memberId(name)));
  await until(() => maya?.requests.size === 0);
  expect(areFriends()).toEqual([true, true, false]);

  // A push tells of one that the app hasn't counted yet.
  maya?.requests.add(memberId('dana'));
  app.backend.raise('pushOpened', { l: 'vardum://FriendRequests' });
  await answer('dana', 'declineFriendRequest');
  await part(page, 'peopleTab').waitFor();
});

it('invites with a link that tells who has invited, and says which app is missing', async () => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await pressPart(page, 'inviteFriendsBtn');
  await pressPart(page, 'invite-whatsapp');
  await seen(page, "You haven't installed Whatsapp yet").waitFor();
  await press(page, 'OK');

  await pressPart(page, 'copyDownloadLink');
  await seen(page, 'Link copied!').waitFor();
  const link = new URL(await page.evaluate(() => navigator.clipboard.readText()));
  expect(link.pathname).toMatch(/\/app-invite-download$/);
  expect(link.searchParams.get('rid')).toBe(memberId('maya'));
  const referral = Buffer.from(link.searchParams.get('refData') ?? '', 'base64').toString();
  expect(JSON.parse(referral)).toEqual({ a: true, d: expect.any(Number), s: 5 });
});

it('pays for the friends who have come, once the member’s address is verified', async () => {
  const maya = app.backend.world.members.get(memberId('maya'));
  if (!maya) throw new Error('There is no demo member');
  maya.isEmailVerified = false;
  app.backend.trouble({ path: '/v1/users/referrers', status: 500, times: 1 });
  await pressPart(page, 'referralStatusBtn');
  await pressPart(page, 'failedLoading');
  await press(page, 'Redeem €25');
  await press(page, 'Cancel');
  await seen(page, 'Cancel').waitFor({ state: 'detached' });

  maya.isEmailVerified = true;
  await press(page, 'Redeem €25');
  await seen(page, 'Well Done!').waitFor();
  await seen(page, 'A coupon will be sent to maya@example.com.').waitFor();
  await pressPart(page, 'closeRedeemed');
  // The list of friends has closed as well.
  await pressPart(page, 'referralStatusBtn');
  await seen(page, 'Redeem €0').waitFor();
  expect([...maya.referred.values()]).not.toContain('eligble');
  await goBack(page);

  // Whoever has gone on meanwhile stays where they are.
  for (const id of maya.referred.keys()) maya.referred.set(id, 'eligble');
  await pressPart(page, 'referralStatusBtn');
  const answer = page.waitForResponse(/redeemRequest/);
  app.backend.trouble({ path: '/v1/refProgram', delay: 500, times: 1 });
  await press(page, /Redeem €[1-9]/);
  await goBack(page);
  await answer;
  await page.waitForTimeout(500);
  expect(await seen(page, 'Well Done!').count()).toBe(0);
  await goBack(page);
});

it('lists those who come from a place or live in a neighborhood', async () => {
  await openRoute(page, 'EntitiesInLocation', { name: 'Haifa', type: 'origin', coordinates: '34.9896,32.794' });
  await card('Yael Stern').waitFor();
  await seen(page, 'From Haifa').waitFor();
  await goBack(page);
  await openRoute(page, 'EntitiesInLocation', { name: 'Mitte', neighborhoodId: mitte });
  await card('Omer Katz').waitFor();
  expect(await card('Yael Stern').count()).toBe(0);
  await goBack(page);
});

it('offers to befriend those who have thanked for a post, and takes that back', async () => {
  const post = postId('registration-guide');
  const query = { domain: 'posts', key: 'thankedBy', params: { postId: post } };
  const contact = (icon: string) => card('Tali Kaplan').getByTestId(`contact-${icon}`);
  await openRoute(page, 'EntitiesList', { title: 'Thanks', query, reducerStatePath: postThankersPath(post) });
  app.backend.trouble({ path: '/v1/friendships/invite', status: 400, body: { error: { code: 19 } }, times: 1 });
  await tap(contact('add-friend'));
  await press(page, "ok, I'll check later");
  app.backend.trouble({ path: '/v1/friendships/invite', delay: 500, times: 1 });
  await contact('add-friend').dblclick(); // means it once
  const withdrawal = page.waitForResponse(response => response.url().endsWith('/friendships/unfriend'));
  await contact('user-clock').click(); // before the request has arrived
  await withdrawal;
  await contact('add-friend').waitFor();
  await goBack(page);
});

it('leads through the services: sections, a tree, and what is recommended under a tag', async () => {
  app.backend.trouble({ path: '/v1/solutionTrees', status: 500, times: 2 });
  await openRoute(page, 'Solutions');
  await pressPart(page, 'failedLoading');
  await part(page, 'failedLoading').waitFor();
  await pressPart(page, 'typingSearchBox');
  await part(page, 'solutionsHome').waitFor({ state: 'hidden' });
  await goBack(page);

  await press(page, 'Going out'); // the sections have been asked for again
  await seen(page, 'What are you in the mood for?').waitFor();
  await press(page, 'Wine');
  await seen(page, 'The Grove, wine and small plates').waitFor();

  app.backend.trouble({ path: '/v1/themes', delay: 300 });
  await pressPart(page, 'optionSelector_event');
  await seen(page, 'Wine from the Galilee, a tasting').waitFor();
  expect(await seen(page, 'The Grove, wine and small plates').count()).toBe(0);
  await press(page, 'All');
  await seen(page, 'The Grove, wine and small plates').waitFor();
  app.backend.calm();

  // A second tap leads no further than the first.
  await part(page, 'breadcrumbBackBtn').dblclick();
  await seen(page, 'What are you in the mood for?').waitFor();
  await press(page, 'Wine');
  await seen(page, 'The Grove, wine and small plates').waitFor();

  // The chip of the tree leads back to the lobby.
  await tap(page.getByTestId('breadcrumbChip').filter({ visible: true }).first());
  await part(page, 'solutionsHome').waitFor();
});

it('shows a carousel of each kind for a solution, and says that there is none once all have answered', async () => {
  const open = (tagName: string) =>
    openRoute(page, 'SolutionsResults', { name: tagName, tagName, solutionType: 'tag' });
  app.backend.trouble({ path: '/v1/lists', status: 500 });
  app.backend.trouble({ path: '/v1/pages', delay: 500 });
  await open('legal');
  await part(page, 'solutionCarousel_suggestedExperts').getByText('Adler & Roth, immigration lawyers').waitFor();
  await goBack(page);

  await open('nothing');
  await seen(page, 'Oops, something went wrong...').waitFor();
  app.backend.calm();
  await goBack(page);

  await open('nothing');
  await seen(page, 'Nothing here yet.').waitFor();
  await goBack(page);
});
