import { makeStore } from '@/store/makeStore';

import { getOfferedPostTypes, type Offer } from './offeredPostTypes';

const plain = ['statusUpdate', 'deal', 'tipRequest', 'recommendation', 'job', 'event', 'realEstate', 'giveAndTake'];
const page = { id: 'page', entityType: 'page' };

it.each([
  ['a member', {}, {}, plain],
  ['a member where deals are hidden', { dealsVisibleTo: 'admins' }, {}, plain.filter(type => type !== 'deal')],
  [
    'who owns the page that writes',
    {},
    { publishAs: { ...page, ownedByYou: true } },
    [...plain, 'news', 'guide', 'list'],
  ],
  ['a member in an event', {}, { postIn: { entityType: 'event' } }, plain.slice(0, 4)],
  ['who edits an announcement', {}, { openedType: 'groupAnnouncement' }, [...plain, 'groupAnnouncement']],
  ['a group with types of its own', {}, { customPostTypesList: ['groupAnnouncement', 'guide'] }, ['groupAnnouncement']],
] as [string, { dealsVisibleTo?: string }, Partial<Offer>, string[]][])(
  'offers %s',
  (_, { dealsVisibleTo = 'all' }, offer, types) => {
    const store = makeStore();
    const nationalityGroup = { id: 'n', name: 'Israelis', featureFlags: { dealsVisibleTo } };
    store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', userType: 0, nationalityGroup } });
    expect(getOfferedPostTypes(store.getState(), { postIn: {}, ...offer }).toSorted()).toEqual(types.toSorted());
  },
);
