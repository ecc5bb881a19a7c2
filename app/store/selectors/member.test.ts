import { countries } from '@/core/countries/countries';

import { getUserUpperLevelCountries, hasProfilePicture, isFriendRequestsAllowed } from './member';

test('the countries of a member are those of the nationality group, the same list each time', () => {
  const memberFrom = (originNumericCountryCodes: number[]) => ({
    nationalityGroup: { id: 'n', name: 'n', originNumericCountryCodes },
  });
  const ofMember = getUserUpperLevelCountries({ user: memberFrom([826, 372]) });
  expect(ofMember.map(({ alpha2 }) => alpha2)).toEqual(['ie', 'gb']);
  expect(getUserUpperLevelCountries({ user: memberFrom([826, 372]) })).toBe(ofMember);
  expect(getUserUpperLevelCountries({ user: null })).toBe(countries);
});

test.each([
  [undefined, false, false],
  [{ media: { thumbnail: '' }, privacyPermissions: { friendRequests: 0 } }, false, false],
  [{ media: { thumbnail: 'a' }, privacyPermissions: { friendRequests: true } }, true, true],
])('%j has a picture: %s, takes friend requests: %s', (member, hasPicture, isAllowed) => {
  expect([hasProfilePicture(member), isFriendRequestsAllowed(member)]).toEqual([hasPicture, isAllowed]);
});
