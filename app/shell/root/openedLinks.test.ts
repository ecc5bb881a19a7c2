import { misc } from '@/core/storage/storedItems';
import type { LinkSession } from '@/platform/attribution/types';
import { navigationService } from '@/shell/navigation/navigationService';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';

import { handleBranchSubscribe } from './linkSessions';
import { handleUrl } from './openedLinks';
import { handlePushOpened } from './openedPushes';

jest.mock('@/shell/session/installReferrer', () => ({
  ...jest.requireActual('@/shell/session/installReferrer'),
  extractBranchLinkData: async () => ({ campaign: 'Berlin', language: 'he' }),
}));

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const deferNavigation = jest.spyOn(navigationService, 'deferNavigation').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
const getCurrentRouteName = jest.fn();
Object.assign(navigationService, { getCurrentRouteName });
const installed = jest.spyOn(analytics.lifecycleEvents, 'appInstall');
const openedFromPush = jest.spyOn(analytics.lifecycleEvents, 'pushNotificationOpened');

let store: AppStore;
beforeEach(async () => {
  jest.clearAllMocks();
  store = makeStore();
  publishStore(store);
  await misc.set({});
});

function signIn() {
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'm1', token: 't' } });
  getCurrentRouteName.mockReturnValue('Home');
}

const opened = () => navigate.mock.calls.map(([name, params]) => (params ? [name, params] : [name]));

describe('with a member', () => {
  beforeEach(signIn);

  it.each<[string, unknown[]]>([
    [
      'vardum://Group?entityId=a1',
      [
        ['Groups', {}],
        ['GroupView', { entityId: 'a1' }],
      ],
    ],
    [
      'vardum://CityResults?initialFilters=%7B%22tags%22%3A%5B%22rent%22%5D%7D',
      [['CityResults', { initialFilters: { tags: ['rent'] } }]],
    ],
    // What can't be read as filters is left out, and the screen opens all the same.
    ['vardum://CityResults?initialFilters=%7Bnot', [['CityResults', { initialFilters: {} }]]],
    ['vardum://CityResults?initialFilters=%5B1%5D&postType=%E0%A4%A', [['CityResults', { postType: '%E0%A4%A' }]]],
    // No link leads out of the members' area, or to the page between two beginnings.
    ['vardum://authentication', []],
    ['vardum://SignUpWizard', []],
    ['vardum://ResetPage', []],
    ['vardum://?campaign=x', []],
    ['https://evil.example/groups/a1', []],
  ])('%s opens %j', (url, expected) => {
    handleUrl(url);
    expect(opened()).toEqual(expected);
    expect(deferNavigation).not.toHaveBeenCalled();
  });

  it('keeps the session when a link asks for a new password', () => {
    handleUrl('vardum://ChangePassword?token=another');
    expect(goBack).toHaveBeenCalled();
    expect(opened()).toEqual([['ChangePassword', { token: 'another' }]]);
    expect(store.getState().auth.user?.token).toBe('t');
  });

  it('waits while the start-up gate is still restoring the member', () => {
    getCurrentRouteName.mockReturnValue('Welcome');
    handleUrl('vardum://Notifications');
    expect(opened()).toEqual([]);
    expect(deferNavigation).toHaveBeenCalledWith('Notifications', {});
  });

  it('follows a push, and tells analytics what it carried', () => {
    handlePushOpened({ l: 'vardum://Notifications?tab=all', u: '{"campaign":7}', title: 'Hello' });
    handlePushOpened({ mp_ontap: { uri: 'vardum://ChatLobby' }, u: '{broken' });
    handlePushOpened({ title: 'Without a link' });
    expect(opened()).toEqual([
      ['Notifications', { tab: 'all' }],
      ['ChatLobby', {}],
    ]);
    expect(openedFromPush.mock.calls).toEqual([
      [{ l: 'vardum://Notifications?tab=all', screenName: 'Notifications', tab: 'all', campaign: 7 }],
      [{ mp_ontap: { uri: 'vardum://ChatLobby' }, screenName: 'ChatLobby' }],
      [{}],
    ]);
  });
});

describe('of the link service', () => {
  const clicked = { '+clicked_branch_link': true };

  it.each<[LinkSession, unknown[]]>([
    [
      { params: { ...clicked, screenName: 'Page', entityId: 12, '~id': 3, data_parsed: { a: 1 } } },
      [['PageView', { screenName: 'Page', entityId: '12' }]],
    ],
    [
      { params: { ...clicked, screenName: 'WebView', url: 'https://a.example/?b=1&c=2' } },
      [['WebView', { screenName: 'WebView', url: 'https://a.example/?b=1&c=2' }]],
    ],
    [{ params: { '+non_branch_link': 'https://links.vardum.example/events/a1' } }, [['EventView', { entityId: 'a1' }]]],
    [{ params: { '+non_branch_link': 'vardum://Notifications' } }, []],
    [{ params: { '+clicked_branch_link': false, screenName: 'Page' } }, []],
    [{ error: 'no network' }, []],
  ])('%j opens %j', async (session, expected) => {
    signIn();
    await handleBranchSubscribe(session);
    expect(opened()).toEqual(expected);
  });

  it('tells of the install once, however many links open in the first session', async () => {
    await Promise.all([handleBranchSubscribe({ params: clicked }), handleBranchSubscribe({ params: clicked })]);
    await handleBranchSubscribe({ params: {} });
    expect(installed.mock.calls).toEqual([[{ campaign: 'Berlin', language: 'he' }]]);
    expect(await misc.get('language')).toBe('he');
    expect(store.getState().auth.branchData).toEqual({ campaign: 'Berlin', language: 'he' });
  });
});

it('keeps a visitor’s link until a member is there, and opens a new password at once', () => {
  handleUrl('vardum://Notifications');
  handleUrl('vardum://ChangePassword?token=t');
  expect(deferNavigation.mock.calls).toEqual([['Notifications', {}]]);
  expect(opened()).toEqual([['ChangePassword', { token: 't' }]]);
  expect(store.getState().auth.user).toBeNull();
});
