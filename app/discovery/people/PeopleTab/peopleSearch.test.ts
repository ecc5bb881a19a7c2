import { getKinds, describePeople } from './peopleSearch';
import { readFilters } from './readFilters';

test.each([
  [undefined, {}],
  ['{"genders":[1],"minAge":30}', { genders: [1], minAge: 30 }],
  ['{"genders":[1', {}],
  ['7', {}],
  [
    '{"genders":"1","community":"all","minAge":"x","color":"red","roles":["regionalManager"]}',
    { roles: ['regionalManager'] },
  ],
  [
    { community: { id: 'all' }, contextCountryCode: [376], friendshipStatuses: [7] },
    { community: { id: 'all' }, contextCountryCode: [376] },
  ],
  ['{"community":{"id":"nearMe"},"maxAge":50}', { maxAge: 50 }],
  ['{"community":{"id":"b","cityName":{}}}', {}],
])('reads the filters %j', (given, filters) => {
  expect(readFilters(given)).toEqual(filters);
});

const recommended = { domain: 'friendships', key: 'recommended' };
const search = (params: object) => ({ domain: 'users', key: 'getUsers', params });

test.each([
  [{}, recommended],
  [{ community: null, minAge: 0 }, recommended],
  [{ contextCountryCode: [] }, search({ contextCountryCode: [] })], // one that was taken back
  [{ community: { id: 'all' } }, search({ crossCommunity: true })],
  [{ community: { id: 'b' }, friendshipStatuses: [1] }, search({ communityId: 'b', friendshipStatuses: [1] })],
])('looks for people by %j', (filters, query) => {
  expect(describePeople(filters).apiQuery).toEqual(query);
});

test.each([
  [undefined, 'community,relationshipStatuses,genders,neighborhoodsIds,age,friendshipStatuses'],
  [
    { useCountryGranularityFeatures: true, showGenderFilter: false },
    'contextCountryCode,community,neighborhoodsIds,age,friendshipStatuses',
  ],
])('offers the filters of a community with %j', (featureFlags, kinds) => {
  expect(getKinds({ id: 'g', name: '', featureFlags }).join()).toBe(kinds);
});
