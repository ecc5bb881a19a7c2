import { communityPostIn, defaultPostIn, nationalityPostIn, regionPostIn } from './postToValues';
import type { PostToOption } from '../contract';

const page = { type: 'page', id: 'p1', nationalityGroupId: 'n1' };

it.each<[string, PostToOption, PostToOption]>([
  ['a member', defaultPostIn({ entityType: 'user', id: 'm1' }), { id: 'm1', name: 'My Friends', entityType: 'user' }],
  ['nobody known', defaultPostIn({ type: 'user' }), { id: 0, name: 'My Friends', entityType: 'user' }],
  ['a page', defaultPostIn(page), { id: 'p1', name: 'My Followers', entityType: 'page' }],
  [
    'a page that reaches the whole group',
    defaultPostIn({ ...page, canPublishToNationalityGroup: true }),
    { id: 'n1', name: 'My Followers', entityType: 'nationalityGroup' },
  ],
  [
    'a community to choose',
    communityPostIn(),
    { id: 1, name: 'Community', type: 'community', entityType: 'community' },
  ],
  [
    'this very community',
    communityPostIn({ id: 'c1', name: 'Berlin', isSelectionEnabled: false }),
    { id: 'c1', name: 'Community (Berlin)', type: 'specificCommunity', entityType: 'community' },
  ],
  ['a people', nationalityPostIn({ id: 'n1', name: 'Israelis' }), { id: 'n1', name: 'Nationality (Israelis)' }],
  ['a region to choose', regionPostIn(), { id: 3, name: 'Region', type: 'region', entityType: 'region' }],
])('names the target of %s', (_, option, expected) => expect(option).toMatchObject(expected));
