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

const ofBoundlessGroup = { useCountryGranularityFeatures: true, showGenderFilter: false };

test.each([
  [{}, undefined, 'community,relationshipStatuses,genders,neighborhoodsIds,age,friendshipStatuses'],
  [{}, ofBoundlessGroup, 'contextCountryCode,community,neighborhoodsIds,age,friendshipStatuses'],
  [{ genders: [1] }, ofBoundlessGroup, 'contextCountryCode,community,genders,neighborhoodsIds,age,friendshipStatuses'],
  [
    { roles: ['regionalManager'], minCreatedAt: '2031-05-01', maxCreatedAt: null },
    ofBoundlessGroup,
    'roles,recentlyJoined,contextCountryCode,community,neighborhoodsIds,age,friendshipStatuses',
  ],
])('with %j offers the filters of a community with %j', (filters, featureFlags, kinds) => {
  expect(getKinds(filters, { id: 'g', name: '', featureFlags }).join()).toBe(kinds);
});
