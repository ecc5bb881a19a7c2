import { getRouteFromUrl } from './linkRoutes';

const site = 'https://links.vardum.example/israelis-in-berlin';

it.each<[string, string, Record<string, unknown>]>([
  ['vardum://Notifications', 'Notifications', {}],
  ['vardum://?screenName=Page&entityId=a1', 'PageView', { screenName: 'Page', entityId: 'a1' }],
  ['vardum://Experts', 'Pages', { type: 'expert' }],
  ['//GroupView?entityId=a1', 'GroupView', { entityId: 'a1' }],
  [
    'vardum://WebView?url=https%3A%2F%2Fa.example%2F%3Fb%3D1&title=a=b',
    'WebView',
    { url: 'https://a.example/?b=1', title: 'a=b' },
  ],

  [`${site}/groups/new-in-berlin-64afe1`, 'GroupView', { entityId: '64afe1' }],
  [`${site}/Groups/64afe1?tab=about#top`, 'GroupView', { entityId: '64afe1', tab: 'about' }],
  [`${site}/chat/messaging-64-af`, 'Chat', { entityId: 'messaging-64-af' }],
  [`${site}/jobs`, 'CityResults', { postType: 'job' }],
  [`${site}/guides/`, 'PostListsView', { postType: 'guide' }],
  [`${site}/feed`, 'Home', {}],
  [`${site}/pages`, 'Pages', {}],
  [`${site}/chat/`, 'ChatLobby', {}],
  ['https://links.vardum.example/?screenName=Event&entityId=a1', 'EventView', { screenName: 'Event', entityId: 'a1' }],
  // A slug counts as a whole, and not in the name of the host.
  ['http://LOCALHOST:4010/jobseekers/groups/a1', 'GroupView', { entityId: 'a1' }],
])('%s leads to %s', (url, screenName, params) => {
  expect(getRouteFromUrl(url)).toEqual({ screenName, params });
});

// Other apps' and sites' links are none of ours, whatever they hold.
it.each([
  'https://groups.example/groups/a1',
  'https://links.vardum.example@evil.example/groups/a1',
  'https://GroupView?entityId=a1',
  'fb123://authorize?screenName=Page',
  'javascript:alert(1)//?screenName=Page',
  'file:///data/GroupView',
])('%s leads nowhere', url => {
  expect(getRouteFromUrl(url)).toBeUndefined();
});
