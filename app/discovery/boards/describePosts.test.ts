import { userRoleTypes } from '@/core/vocabulary/members';

import type { BoardFilters, BoardParams, PostsRequest } from './boardParams';
import { readBoard } from './boardParams';
import { describePosts } from './describePosts';

const user = { id: 'me', nationalityGroup: { id: 'group', name: '' } };
const position = { longitude: 13.4, latitude: 52.5 };

const ask = (type: string, filters: BoardFilters, more: Partial<Parameters<typeof describePosts>[0]> = {}) =>
  describePosts({ type, request: { postType: type }, filters, user, position, ...more });

const everywhere = { nationalOnly: false, nationalityGroupId: 'group', coordinates: [13.4, 52.5], maxDistance: 20000 };
const inBerlin = { nationalOnly: false, nationalityGroupId: 'group', communityId: 'berlin' };

const price = { currentMin: 0, currentMax: 2000, minValue: 0, maxValue: 2000 };
const dates = { startDate: '2026-05-01T10:00:00.000Z', endDate: '2026-05-03T00:00:00.000Z' };

const cases: [what: string, type: string, filters: BoardFilters, asked: PostsRequest][] = [
  ['no choice', 'job', {}, everywhere],
  ['every community', 'job', { community: { id: 'all' } }, everywhere],
  ['one community', 'job', { community: { id: 'berlin' } }, inBerlin],
  ['the surroundings', 'job', { community: { id: 'nearMe', maxDistance: 10 } }, { ...everywhere, maxDistance: 10 }],
  [
    'tags and a sub type',
    'job',
    { tags: ['tech'], postSubType: 'offering' },
    { ...everywhere, tags: ['tech'], postSubType: 'offering' },
  ],
  ['a price at its full width', 'giveAndTake', { price }, everywhere],
  [
    'a price range',
    'giveAndTake',
    { price: { ...price, currentMin: 50, currentMax: 90 } },
    { ...everywhere, minPrice: 50, maxPrice: 90 },
  ],
  [
    'a price where none is offered',
    'giveAndTake',
    { postSubType: 'seeking', price: { ...price, currentMin: 50 } },
    { ...everywhere, postSubType: 'seeking' },
  ],
  ['dates of anything but a sublet', 'realEstate', { tags: ['rent'], dates }, { ...everywhere, tags: ['rent'] }],
  [
    'what is saved, over or not',
    'deal',
    { savedByUser: true },
    { ...everywhere, savedByUser: true, active: undefined },
  ],
  ['questions', 'tipRequest', { tags: ['visa'], maxComments: '0' }, { tags: ['visa'], maxComments: '0' }],
  ['another type', 'promotion', { tags: ['food'] }, { tags: ['food'] }],
];

it.each(cases)('asks for %s', (_, type, filters, asked) => {
  expect(ask(type, filters)).toEqual({ postType: type, active: true, ...asked });
});

it('takes the whole of the last day', () => {
  const { endDate } = ask('realEstate', { tags: ['sublet'], dates });
  const last = new Date(String(endDate));
  expect([last.toDateString(), last.getHours(), last.getMinutes()]).toEqual([
    new Date(dates.endDate).toDateString(),
    23,
    59,
  ]);
});

it('asks for the questions of all communities on behalf of who looks after them', () => {
  const manager = { ...user, roles: [userRoleTypes.REGIONAL_MANAGER] };
  expect(ask('tipRequest', {}, { user: manager })).toMatchObject({ nationalOnly: false, nationalityGroupId: 'group' });
});

const alert = { communities: [{ id: 'berlin', cityName: 'Berlin' }], tags: ['tech'], postType: 'job' };
const ofAlert = { community: alert.communities[0], tags: ['tech'], postSubType: 'offering' };

const openings: [what: string, params: BoardParams, filters: BoardFilters][] = [
  [
    'as the server says it',
    { tags: 'tech,food', postSubType: 'offering' },
    { tags: ['tech', 'food'], postSubType: 'offering' },
  ],
  [
    'as posts and carousels say it',
    { chosenFilter: ['tech'], initialTab: 'seeking' },
    { tags: ['tech'], postSubType: 'seeking' },
  ],
  ['for an alert', { initialFilters: alert }, ofAlert],
  ['by the link of an alert', { initialFilters: JSON.stringify(alert) }, ofAlert],
  ['by a caller who has read the alert', { initialFilters: ofAlert }, ofAlert],
  [
    'for an alert without a place',
    { initialFilters: { postType: 'job', tags: ['food'] } },
    { ...ofAlert, community: { id: 'all' }, tags: ['food'] },
  ],
  ['by a broken link', { minPrice: 'abc', startDate: 'soon', postSubType: 'x', maxComments: '' }, { tags: [] }],
  ['with a broken alert', { initialFilters: '{"communities":[7],"tags":"' }, { tags: [] }],
];

it.each(openings)('is opened %s', (_, params, filters) => {
  expect(readBoard('job', { postType: 'job', ...params })).toEqual({
    type: 'job',
    request: { postType: 'job' },
    filters,
  });
});
