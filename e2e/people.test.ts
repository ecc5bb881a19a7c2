import type { Page } from 'playwright-core';

import { createLobbyHands } from './lobby';
import type { OpenBuild } from './openApp';
import { goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { communities } from '../dev/backend/world/communities';
import { memberId, type Member } from '../dev/backend/world/members';
import { neighborhoods } from '../dev/backend/world/places';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const { seen, part, isTold, choose, clear } = createLobbyHands(() => page);

const getName = ({ firstName, lastName }: Member) => `${firstName} ${lastName}`;
const card = (name: string, phone = page) => phone.getByRole('group', { name, exact: true }).filter({ visible: true });

/** The list shows the people who meet a condition and no others, as far as it has drawn them. */
async function showsOnly(isWanted: (member: Member) => boolean) {
  const { members } = app.backend.world;
  const maya = members.get(memberId('maya'));
  const names = [...members.values()]
    .filter(each => each !== maya && each.nationalityGroupId === maya?.nationalityGroupId && isWanted(each))
    .map(getName);
  if (!names[0]) return isTold("Couldn't find any people.");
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

  await choose('genders', 'Men');
  await showsOnly(isMan);
  await choose('neighborhoodsIds', 'Mitte');
  await showsOnly(member => isMan(member) && member.neighborhoodId === mitte);
  await choose('friendshipStatuses', 'My friends');
  await showsOnly(member => isMan(member) && member.neighborhoodId === mitte && isFriend(member));
  await clear('neighborhoodsIds');
  await showsOnly(member => isMan(member) && isFriend(member));
  await clear('genders');
  await showsOnly(isFriend);
  await choose('community', 'Munich');
  await showsOnly(member => isFriend(member) && member.communityId === munich);
  await clear('friendshipStatuses');
  await showsOnly(({ communityId }) => communityId === munich);
  await clear('community');
  await card('Dor Amar').waitFor(); // recommended again
  app.backend.calm();
});
