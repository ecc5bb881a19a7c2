import { attribution } from '@/platform/attribution/attribution';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { Logger } from '@/telemetry/log/Logger';

import { openTextLink } from './openTextLink';
import { navigationService } from '../navigation/navigationService';

jest.mock('@/core/config/appConfig', () => {
  const { appConfig } = jest.requireActual('@/core/config/appConfig');
  return {
    appConfig: { ...appConfig, web: { url: 'https://vardum.example' }, invitationUrl: 'https://get.vardum.example' },
  };
});

const spies = {
  ownPage: jest.spyOn(navigationService, 'openAnyRoute').mockImplementation(() => {}),
  navigate: jest.spyOn(navigationService, 'navigate').mockImplementation(() => {}),
  entity: jest.spyOn(navigationService, 'navigateToEntity').mockImplementation(() => {}),
  linkService: jest.spyOn(attribution, 'openLink').mockImplementation(() => {}),
  system: jest.spyOn(systemLinks, 'open').mockImplementation(async () => {}),
  log: jest.spyOn(Logger, 'info').mockImplementation(() => {}),
};
jest.spyOn(systemLinks, 'canOpen').mockImplementation(async () => true);

/** What was called, and with what. */
async function follow(link: string) {
  jest.clearAllMocks();
  openTextLink(link);
  await new Promise(setImmediate);
  return Object.entries(spies).flatMap(([name, { mock }]) => mock.calls.map(call => [name, ...call]));
}

it.each<[string, string, object]>([
  ['https://vardum.example/de/berlin/groups/home-cooks-5f1d', 'GroupView', { entityId: '5f1d' }],
  ['https://www.vardum.example/groups/', 'Groups', {}],
  [
    'vardum.example/jobs/?tags=it+jobs&postSubType=seeking',
    'CityResults',
    { postType: 'job', tags: 'it jobs', postSubType: 'seeking' },
  ],
  ['https://vardum.example/guides/', 'PostListsView', { postType: 'guide' }],
  ['https://vardum.example/lists/', 'ListsPage', {}],
  ['https://vardum.example/groups/tea-7?name=Free', 'GroupView', { entityId: '7' }],
  ['https://vardum.example/people/dana-7#posts', 'Profile', { entityId: '7' }],
])('%s opens %s', async (link, screen, params) => {
  expect(await follow(link)).toEqual([['ownPage', screen, params, {}]]);
});

it.each(['https://vardum.example/feed/', 'https://vardum.example'])('%s goes back to the home screen', async link => {
  expect(await follow(link)).toEqual([['ownPage', 'Home', expect.anything(), { noPush: true }]]);
});

it.each([
  'https://shop.example/a',
  'https://evil.example/?u=vardum.example/groups/',
  'https://notvardum.example/groups/',
  'https://evil.example/get.vardum.example',
  'https://apps.apple.com/app/1',
])('%s opens inside the app as a web page', async url => {
  expect(await follow(url)).toEqual([['navigate', 'WebView', { url }]]);
});

it('completes the address that a member has written without a scheme', async () => {
  expect(await follow('www.shop.example/a')).toEqual([['navigate', 'WebView', { url: 'http://www.shop.example/a' }]]);
});

it.each([
  ['https://get.vardum.example/app-invite', ['linkService', 'https://get.vardum.example/app-invite']],
  ['mailto:dana@site.example', ['system', 'mailto:dana%40site.example']],
  ['mailto:dana@site.example?bcc=eve@site.example', ['system', 'mailto:dana%40site.example']],
  ['tel:+49 30 123', ['system', 'tel:+4930123']],
  ['user:5f1d', ['entity', { entityType: 'user', params: { entityId: '5f1d' } }]],
  ['user:__proto__', ['entity', { entityType: 'user', params: {} }]],
])('%s goes to who it is for', async (link, call) => {
  expect(await follow(link)).toEqual([call]);
});

it.each(['intent:x', 'javascript:alert(1)\nhttps://shop.example', 'user:', 'category:7'])(
  '%j leads nowhere and is reported',
  async link => {
    expect(await follow(link)).toEqual([['log', { message: expect.any(String), link }]]);
  },
);
