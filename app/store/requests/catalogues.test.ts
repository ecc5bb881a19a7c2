import { getDeviceInfoForRegistration } from '@/core/device';

import { startBackend, type Backend } from '../../../dev/backend/server';
import { makeStore } from '../makeStore';
import { publishStore } from '../publishedStore';
import { apiClient, servicesClient } from './apiClient';
import { apiCommands } from './apiCommands';
import { apiQueries } from './apiQueries';
import { sendRequest, type RequestTable } from './requestTable';
import { servicesQueries } from './servicesQueries';
import { expectedCommands, expectedQueries } from '../../../test/expectedRequests';

type Case = [name: string, params: object | undefined, address: string, body?: unknown];

const TYPED = 'a & b, c/d';

/** Fills the names of an expected request with values: what the caller gives, and what the server then reads. */
function fillIn([name, expected]: [string, string]): Case {
  const [, path = '', query = '', body] = /^(\S+ \S+)(?: \? ([^{]*))?(?: {(.*)})?$/.exec(expected) ?? [];
  const params: Record<string, unknown> = {};

  const valueOf = (part: string, escape: (text: string) => string = String): [string, string] => {
    const [, field = '', mark = '', fixed = ''] = /^(\w+)([,*=]?)(.*)$/.exec(part) ?? [];
    if (mark === '=') return [field, fixed];
    params[field] = mark === ',' ? [`${field}1`, `${field}2`] : mark === '*' ? TYPED : `${field}1`;
    return [field, mark === '*' ? escape(TYPED) : String(params[field])];
  };
  const valuesOf = (parts: string, escape?: (text: string) => string) =>
    parts
      .split(' ')
      .filter(Boolean)
      .map(part => valueOf(part, escape));

  const address = path.replace(/:(\w+)/g, (_, field: string) => valueOf(field)[1]);
  const pairs = valuesOf(query, encodeURIComponent).map(pair => pair.join('='));
  return [
    name,
    params,
    pairs.length > 0 ? `${address}?${pairs.join('&')}` : address,
    body === undefined ? undefined : Object.fromEntries(valuesOf(body)),
  ];
}

const deviceInfo = getDeviceInfoForRegistration();
const data = { rating: 5 };
const journey = { arrivedDate: '2020-01-01', currentlyLiveInId: 'n1', destinationCityName: 'Berlin' };

const commandCases: Case[] = [
  ['auth.signUp', { email: 'a@b.c', deviceInfo: 1 }, 'POST /auth/signup', { email: 'a@b.c', deviceInfo }],
  ['auth.fbSignUp', { accessToken: 't' }, 'POST /auth/fbSignup', { accessToken: 't', deviceInfo }],
  ['auth.appleSignUp', { appleId: 'a' }, 'POST /auth/appleSignup', { appleId: 'a', deviceInfo }],
  [
    'auth.addDeviceToken',
    { token: 't' },
    'POST /users/deviceToken',
    { token: 't', deviceType: 'android', deviceId: deviceInfo.deviceId },
  ],
  ['auth.logout', { any: 'thing' }, 'POST /auth/logout'],
  ['auth.changePassword', { newPassword: 'n' }, 'PUT /users/changePassword', { oldPassword: '', newPassword: 'n' }],
  ['auth.impersonateBeam', { communityId: 'c1' }, 'POST /auth/impersonate/beam?communityId=c1'],
  ['auth.refreshUserData', undefined, 'POST /flow/init', { deviceType: 'android' }],
  ['friendships.invite', { toIds: ['m1'] }, 'POST /friendships/invite', { toIds: 'm1' }],
  ['friendships.invite', { toIds: 'm1,m2' }, 'POST /friendships/invite', { toIds: 'm1,m2' }],
  ['friendships.invite', { toIds: [] }, 'POST /friendships/invite', { toIds: '' }],
  ['posts.create', { text: 'Hi', contextCountryCode: null }, 'POST /posts', { text: 'Hi', contextCountryCode: null }],
  ['posts.delete', { postId: 'p1' }, 'DELETE /posts/p1', {}],
  [
    'reports.create',
    { entityId: 'p1', entityType: 'post', reportType: 2 },
    'POST /reports/create',
    { entityId: 'p1', entityType: 'post', reportType: 2, description: '' },
  ],
  ['profile.editProfile', {}, 'PUT /users/me/profile', { settings: {} }],
  [
    'profile.editProfile',
    {
      id: 'm1',
      name: { firstName: 'Maya', lastName: 'Levi' },
      birthday: '1990-01-01',
      relationship: 1,
      numOfKids: 2,
      gender: 1,
      workDetails: { place: 'Bakery', title: 'Baker' },
      user: { journey },
      bio: 'Bread',
      communityId: 'c1',
    },
    'PUT /users/m1/profile',
    {
      firstName: 'Maya',
      lastName: 'Levi',
      birthday: '1990-01-01',
      relationship: 1,
      numOfKids: 2,
      gender: 1,
      settings: {},
      workPlace: 'Bakery',
      workTitle: 'Baker',
      journeyArrivedDate: '2020-01-01',
      neighborhoodId: 'n1',
      destinationCityName: 'Berlin',
      bio: 'Bread',
      communityId: 'c1',
    },
  ],
  [
    'comments.create',
    { contextEntity: { type: 'post', id: 'p1' }, text: 'Hi' },
    'POST /comments',
    { entityType: 'post', entityId: 'p1', text: 'Hi' },
  ],
  ['pages.create', { name: 'Bakery', createWithoutOwnership: false }, 'POST /pages', { name: 'Bakery' }],
  ['pages.followMany', { userId: 'm1', pageIds: ['a', 'b'] }, 'POST /pages/user/m1/follow', { pagesIds: 'a,b' }],
  [
    'groups.edit',
    { groupId: 'g1' },
    'PUT /groups/g1',
    { groupId: 'g1', tags: '', rules: '', hideMemberList: false, headerItems: '', allowedPostTypes: '' },
  ],
  [
    'themes.save',
    { entityType: 'post', entityId: 'p1', tags: ['food', 'kids'], isPrivate: true },
    'POST /entities/save',
    { entityType: 'post', entityId: 'p1', tags: 'food,kids', isPrivate: false },
  ],
  ['waitingList.add', { userId: 'm1' }, 'POST /waitingList', { userId: 'm1', email: '', deviceInfo }],
  ['events.setRSVP', { eventId: 'e1', rsvpStatus: 0 }, 'PUT /events/e1/RSVP/0'],
  ['lists.create', { name: 'Parks', regionIds: '' }, 'POST /lists', { name: 'Parks' }],
  ['lists.create', { name: 'Parks', regionIds: [] }, 'POST /lists', { name: 'Parks', regionIds: [] }],
  ['stories.create', { text: 'Hi' }, 'POST /stories', { text: 'Hi', actionType: 'navigate', active: true }],
  ['stories.edit', { storyId: 's1', active: false }, 'PUT /stories/s1', { actionType: 'navigate', active: false }],
  ['reviews.create', { data }, 'POST /reviews', data],
  ['reviews.edit', { reviewId: 'r1', data }, 'PUT /reviews/r1', data],
  ['userPresets.create', { data }, 'POST /userPresets', data],
  ['userPresets.edit', { presetId: 'u1', data }, 'PUT /userPresets/u1', data],
];

const queryCases: Case[] = [
  ['friendships.friends', {}, 'GET /friendships/friends/me?page=1&perPage=10'],
  [
    'friendships.friends',
    { userId: 'm1', excludeMutual: true, searchTerm: TYPED, page: 2 },
    `GET /friendships/friends/m1?excludeMutual=true&searchTerm=${encodeURIComponent(TYPED)}&page=2&perPage=10`,
  ],
  ['auth.isEmailAddressExists', { email: 'a+b@c.d/e' }, 'GET /auth/isEmailAddressExists/a%2Bb%40c.d%2Fe'],
  ['feed.news', { personalized: true, v: '' }, 'GET /feeds/newsfeed?page=1&perPage=10&personalized=true'],
  ['feed.community', { communityId: 'c1' }, 'GET /feeds/community/?page=1&perPage=10&communityId=c1'],
  [
    'feed.community',
    { communityId: 'c1', postType: 'job' },
    'GET /feeds/community/c1_job?page=1&perPage=10&communityId=c1',
  ],
  [
    'users.around',
    { type: 'origin', latitude: 0, longitude: 13.4 },
    'GET /users/around?locationType=origin&longitude=13.4&page=1&perPage=10',
  ],
  ['users.getUsers', { friendshipStatuses: [1] }, 'GET /users?friends=true&page=1&perPage=10'],
  ['users.getUsers', { friendshipStatuses: [3] }, 'GET /users?friends=false&page=1&perPage=10'],
  ['users.getUsers', { friendshipStatuses: [1, 3] }, 'GET /users?page=1&perPage=10'],
  ['users.getUsers', { friendshipStatuses: [], roles: [], genders: [] }, 'GET /users?roles=&page=1&perPage=10'],
  ['neighborhoods.getNeighborhoods', { populated: false }, 'GET /neighborhoods?page=1&perPage=10'],
  ['regions.getRegions', { ids: [] }, 'GET /regions?page=1&perPage=10'],
  ['pages.getSuggestedPagesByTheme', {}, 'GET /pages?page=1&perPage=10&featuredIn=solutions'],
  ['pages.getSuggestedPagesByTheme', { theme: 'food' }, 'GET /pages?page=1&perPage=10&tags=food'],
  [
    'pages.getSuggestedPagesByTheme',
    { roles: ['expert', 'a'], nationalityGroupId: 'n1' },
    'GET /pages?page=1&perPage=10&roles=expert,a&nationalityGroupId=n1&nationalOnly=false',
  ],
  ['pages.follows', { pageId: 'p1', searchTerm: 'Al B' }, 'GET /pages/p1/follows?page=1&perPage=10&name=Al%20B'],
  [
    'pages.getNewReviews',
    { pageId: 'p1', reviewId: 'r1' },
    'GET /pages/p1/references?page=1&perPage=10&referenceId=r1',
  ],
  ['groups.getSuggested', {}, 'GET /groups/?page=1&perPage=10&groupType=0'],
  [
    'groups.getSuggested',
    { theme: 'food', tags: ['kids', ''], featuredIn: 'topics' },
    'GET /groups/?page=1&perPage=10&groupType=0&tagsFilter=food%2Ckids&featuredIn=topics',
  ],
  ['posts.getPosts', { tags: ['workFromHome', 'tech'] }, 'GET /posts?workFromHome=true&tags=tech&page=1&perPage=10'],
  ['posts.getPosts', { tags: ['workFromHome'] }, 'GET /posts?workFromHome=true&page=1&perPage=10'],
  ['posts.getPosts', { tags: 'food,sales', active: false }, 'GET /posts?tags=food%2Csales&page=1&perPage=10'],
  [
    'posts.getPosts',
    {
      communityId: 'c1',
      nationalityGroupId: 'n1',
      nationalOnly: true,
      postType: 'job',
      postTypes: ['job', 'deal'],
      postSubType: 's',
      featuredIn: 'topics',
      date: 'today',
      actors: ['m1', 'm2'],
      contextId: 'x1',
      neighborhoodsIds: ['h1', 'h2'],
      startDate: '2024-01-01T10:00:00.000Z',
      endDate: '2024-01-02',
      minPrice: 1,
      maxPrice: 2,
      minRooms: 3,
      maxRooms: 4,
      activationId: 'a1',
      active: true,
      sort: '-totalComments',
      minComments: 5,
      maxComments: 6,
      savedByUser: true,
      isExclusive: true,
      pageId: 'p1',
      maxDistance: 7,
      coordinates: [13.4, 52.5],
    },
    'GET /posts?communityId=c1&nationalityGroupId=n1&nationalOnly=true&postType=job&postTypes=job,deal&postSubType=s' +
      '&page=1&perPage=10&featuredIn=topics&date=today&actors=m1,m2&contextId=x1&neighborhoodsIds=h1,h2' +
      '&startDate=2024-01-01T10:00:00.000Z&endDate=2024-01-02&minPrice=1&maxPrice=2&minRooms=3&maxRooms=4' +
      '&activationId=a1&active=true&sort=-totalComments&minComments=5&maxComments=6&savedByUser=true&isExclusive=true' +
      '&pageId=p1&maxDistance=7&coordinates=13.4,52.5',
  ],
  [
    'events.getSuggested',
    { theme: ['food', 'kids'], communityId: 'c1', toEndDateTime: 5 },
    'GET /events/suggested/?page=1&perPage=10&communityId=c1&tagsFilter=food,kids&toEndDateTime=5',
  ],
  ['events.getUserEvents', { userRoleFilter: 0 }, 'GET /events/user/me?page=1&perPage=10'],
  [
    'events.getUserEvents',
    { userId: 'm1', userRoleFilter: 1 },
    'GET /events/user/m1?page=1&perPage=10&userRoleFilter=1',
  ],
  [
    'events.getInviteesList',
    { eventId: 'e1', inviteeRSVPFilter: 0 },
    'GET /events/e1/invitees/?inviteeRSVPFilter=0&page=1&perPage=10',
  ],
  ['lists.getLists', {}, 'GET /lists/?page=1&perPage=10&tags='],
  ['lists.getList', { listId: 'l1', location: [13.4, 52.5] }, 'GET /lists/l1?location=13.4,52.5&withoutItems=true'],
  ['lists.getList', { listId: 'l1', filterByCommunityId: 'All', withoutItems: false }, 'GET /lists/l1'],
  [
    'lists.getListItems',
    { listId: 'l1', sortBy: '0', filterByCommunityId: 'All' },
    'GET /lists/l1/items?page=1&perPage=50&sortBy=0',
  ],
  // What came in by a link can't lead the request elsewhere.
  ['posts.getPost', { postId: '../users/me?x=1#' }, 'GET /posts/..%2Fusers%2Fme%3Fx%3D1%23'],
  [
    'feed.entity',
    { id: 'g1', firstPostId: 'p1&v=2' },
    'GET /feeds/activities/g1?page=1&perPage=10&firstPostId=p1%26v%3D2',
  ],
];

const quotes = { sourceCurrencyCode: 'EUR', sourceAmount: '1,000', targetCountryCode: 376, targetCurrencyCode: 'ILS' };
const servicesCases: Case[] = [
  ['money.getTransferQuotes', { providerNames: '', sourceAmount: 0 }, 'GET /money/transferQuotes'],
  [
    'money.getTransferQuotes',
    { ...quotes, providerNames: ['a', 'b'], sourceCountryCode: 276 },
    'GET /money/transferQuotes?providerNames=a,b&sourceCountryCode=276&sourceCurrencyCode=EUR&sourceAmount=1%2C000' +
      '&targetCountryCode=376&targetCurrencyCode=ILS',
  ],
];

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend();
  publishStore(makeStore());
  for (const client of [apiClient, servicesClient]) {
    const path = new URL(client.defaults.baseURL ?? '').pathname;
    Object.assign(client.defaults, { baseURL: `http://localhost:${backend.port}${path}`, validateStatus: () => true });
  }
});

afterAll(() => backend.close());

const namesOf = (table: RequestTable) =>
  Object.entries(table).flatMap(([domain, requests]) => Object.keys(requests).map(name => `${domain}.${name}`));

const send = (table: RequestTable, name: string, params?: object) => {
  const [domain = '', key = ''] = name.split('.');
  return sendRequest(table, domain, key, params);
};

const catalogues: [title: string, table: RequestTable, basePath: string, cases: Case[]][] = [
  ['commands', apiCommands, '/v1', [...Object.entries(expectedCommands).map(fillIn), ...commandCases]],
  ['queries', apiQueries, '/v1', [...Object.entries(expectedQueries).map(fillIn), ...queryCases]],
  ['services queries', servicesQueries, '/services/v1', servicesCases],
];

describe.each(catalogues)('the %s', (_, table, basePath, cases) => {
  it('are all told in `test/expectedRequests` or in a case above', () => {
    expect([...new Set(cases.map(([name]) => name))].sort()).toEqual(namesOf(table).sort());
  });

  for (const [name, params, address, body] of cases) {
    it(`${name} ${address}`, async () => {
      const { request } = await send(table, name, params);
      expect(`${request.method} ${request.path}`).toBe(address.replace(' ', ` ${basePath}`));
      expect(backend.received.at(-1)?.body).toEqual(body);
    });
  }
});

it('finds a route for every request in the local backend', async () => {
  const answers = catalogues.flatMap(([, table, , cases]) =>
    cases.map(async ([name, params]) => ({ name, error: (await send(table, name, params)).data.error })),
  );
  const lost = (await Promise.all(answers)).filter(({ error }) => error?.message?.startsWith('no route'));
  expect(lost.map(({ name }) => name)).toEqual([]);
});

it.each([undefined, '', '.', '..'])('refuses %j for an id', async postId => {
  const before = backend.received.length;
  await expect(send(apiCommands, 'posts.delete', { postId })).rejects.toThrow('postId');
  expect(backend.received).toHaveLength(before);
});
