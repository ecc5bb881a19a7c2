import { getUserCurrentlyLiveIn } from './homePlace';

const berlin = { id: 'c1', name: 'Israelis in Berlin', cityName: 'Berlin' };
const journey = { currentlyLiveIn: 'Wedding', destinationCity: { name: 'Potsdam' } };

it.each([
  ['a neighbour by the neighborhood', { communityId: 'c1', journey }, 'Wedding', 'Wedding'],
  ['others by the city', { communityId: 'c2', journey }, 'Potsdam', 'Potsdam'],
  ['a member of a community by its city', { community: { ...berlin, cityName: 'Munich' } }, 'Munich', 'Munich'],
  ['somebody with a neighborhood alone', { journey: { currentlyLiveIn: 'Mitte' } }, undefined, 'Mitte'],
  ['somebody unknown by the own city, except in the profile', {}, undefined, 'Berlin'],
])('places %s', (_who, user, inProfile, elsewhere) => {
  const ownUser = { community: berlin };
  expect(getUserCurrentlyLiveIn({ user, ownUser, isProfile: true })).toBe(inProfile);
  expect(getUserCurrentlyLiveIn({ user, ownUser })).toBe(elsewhere);
});
