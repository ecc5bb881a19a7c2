import { misc } from '@/core/storage/storedItems';
import { navigationService } from '@/shell/navigation/navigationService';
import { chatService } from '@/shell/session/chat/chatService';
import { signUp } from '@/shell/session/signUp';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

import { joinCommunity, openNextStep } from './joinCommunity';
import type { Backend } from '../../../dev/backend/server';
import { startForTests } from '../../../dev/backend/startForTests';
import { describeNationalityGroup, nationalityGroups } from '../../../dev/backend/world/communities';
import { findCity } from '../../../dev/backend/world/places';

let backend: Backend;
let store: AppStore;
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(chatService, 'init').mockResolvedValue(undefined);
jest.spyOn(Logger, 'error').mockReturnValue(undefined);

beforeAll(async () => {
  backend = await startForTests();
});
beforeEach(() => {
  store = makeStore();
  publishStore(store);
  jest.clearAllMocks();
});
afterAll(() => backend.close());

/** Somebody who has just signed up to be with a group; answers what the server knows of them. */
async function signUpFor(groupName: string) {
  const group = nationalityGroups.find(({ name }) => name === groupName);
  if (!group) throw new Error(`There is no group "${groupName}"`);
  const { destinationNumericCountryCode, ...matchedNationality } = describeNationalityGroup(group);
  const email = `${Math.random()}@example.com`;
  const params = {
    email,
    password: 'welcome1',
    firstName: 'Dana',
    destinationCountryCode: destinationNumericCountryCode,
  };
  await store.dispatch(signUp({ method: 'email', params }));
  await misc.update({ nationalityChoices: { matchedNationality }, onboardingPersistentScreen: 'SetUserDetails' });
  const member = [...backend.world.members.values()].find(each => each.email === email);
  if (!member) throw new Error('The server knows nothing of the new member');
  return member;
}

const join = (city: string) => store.dispatch(joinCommunity({ name: city, cityId: findCity(city).id }));
const getCommunityName = () => store.getState().auth.user?.community?.name;

it.each([
  ['Munich', 'Israelis in Munich'],
  ['Bernau bei Berlin', 'Israelis in Berlin'],
])('takes who lives in %s into the community "%s"', async (city, community) => {
  const member = await signUpFor('Israelis in Germany');
  await join(city);
  expect(getCommunityName()).toBe(community);
  expect(member.destinationCity).toBe(city);
  await store.dispatch(openNextStep());
  expect(navigate).toHaveBeenCalledWith('OnBoardingAddFriends');
});

it('ends the sign-up of who has nobody to make friends with yet', async () => {
  await signUpFor('Israelis in Portugal');
  await join('Lisbon');
  await store.dispatch(openNextStep());
  expect(navigate).toHaveBeenCalledWith('SignedIn', {}, { noPush: true });
  expect(await misc.get()).toMatchObject({
    onboardingPersistentScreen: null,
    isNewUser: false,
    nationalityChoices: null,
    language: null,
  });
});

it('can be repeated after a failure', async () => {
  const member = await signUpFor('Israelis in Germany');
  backend.trouble({ path: `/v1/users/me/profile`, status: 500, times: 1 });
  await expect(join('Berlin')).rejects.toThrow();
  expect(member.communityId).toBeNull();
  await join('Berlin');
  expect(getCommunityName()).toBe('Israelis in Berlin');
});
