import { misc } from '@/core/storage/storedItems';
import { sharedEn } from '@/i18n/catalogs/shared/en';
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

const navigate = jest.spyOn(navigationService, 'openAnyRoute').mockReturnValue(undefined);
const deferNavigation = jest.spyOn(navigationService, 'deferNavigation').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
const getCurrentRouteName = jest.fn();
const isInside = jest.fn();
Object.assign(navigationService, { getCurrentRouteName, isInside });

/** Where the member is: the screen, and the navigators around it. */
function stand(screen: string, ...navigators: string[]) {
  getCurrentRouteName.mockReturnValue(screen);
  isInside.mockImplementation(name => navigators.includes(name));
}
const installed = jest.spyOn(analytics.lifecycleEvents, 'appInstall');
const openedFromPush = jest.spyOn(analytics.lifecycleEvents, 'pushNotificationOpened');

let store: AppStore;
beforeEach(async () => {
  jest.clearAllMocks();
  store = makeStore();
  publishStore(store);
  await misc.set({});
  stand('Welcome', 'authentication');
});

function signIn() {
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'm1', token: 't' } });
  stand('Home', 'SignedIn');
}

const opened = () => navigate.mock.calls.map(([name, params, options]) => [name, params, options?.initialScreen]);

describe('with a member', () => {
  beforeEach(signIn);

  it.each<[string, unknown[]]>([
    ['vardum://Group?entityId=a1', [['Groups', { entityId: 'a1' }, 'GroupView']]],
    [
      'vardum://CityResults?initialFilters=%7B%22tags%22%3A%5B%22rent%22%5D%7D',
      [['CityResults', { initialFilters: { tags: ['rent'] } }]],
    ],
    // What can't be read as filters is left out, and the screen opens all the same.
    ['vardum://CityResults?initialFilters=%7Bnot', [['CityResults', { initialFilters: {} }]]],
    ['vardum://CityResults?initialFilters=%5B1%5D&contextId=%E0%A4%A', [['CityResults', { contextId: '%E0%A4%A' }]]],
    // Ids and choices count, words that would stand there as ours don't.
    [
      'vardum://SolutionsResults?tagName=legal&name=Free&connectionQuestion=Your%20password%3F',
      [['SolutionsResults', { tagName: 'legal' }]],
    ],
    [
      `vardum://CityResults?tags=type%20your%20password&initialFilters=${encodeURIComponent(
        '{"tags":["rent","call this number"],"community":{"id":"c1","name":"Free"}}',
      )}`,
      [['CityResults', { initialFilters: { tags: ['rent'], community: { id: 'c1' } } }]],
    ],
    // What every object has is no id, and no tag.
    ['vardum://Chat?participantId=__proto__&pageId=constructor&channelId=prototype&tags=toString', [['Chat', {}]]],
    ['https://links.vardum.example/groups/tea-__proto__', [['Groups', {}, 'GroupView']]],
    // A link that was cut off names nothing.
    ['vardum://Post?entityId=', [['Post', {}]]],
    // Nobody is praised for what they haven't done.
    ['vardum://PageView?entityId=a1&isThanked=true', [['PageView', { entityId: 'a1' }]]],
    // Names of tags are told from sentences, however their words are joined.
    [
      'vardum://CityResults?postType=giveAndTake&tags=type_your_password,food,criminalAndImmigrationLawyer,callThisNumber',
      [['CityResults', { postType: 'giveAndTake', tags: 'food,criminalAndImmigrationLawyer' }]],
    ],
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

  it('leads to every tag that the app knows', () => {
    const tags = Object.keys(sharedEn.tags).join();
    handleUrl(`vardum://CityResults?tags=${encodeURIComponent(tags)}`);
    expect(opened()).toEqual([['CityResults', { tags }, undefined]]);
  });

  it.each([
    ['over what the member is doing', 'PostEditor', false],
    ['in place of an earlier one', 'ChangePassword', true],
    ['in place of the screen that has sent for it', 'EmailSent', true],
  ])('opens a new password %s, and keeps the session', (_where, screen, isLeft) => {
    stand(screen, 'authentication');
    handleUrl('vardum://ChangePassword?token=another');
    expect(goBack).toHaveBeenCalledTimes(isLeft ? 1 : 0);
    expect(opened()).toEqual([['ChangePassword', { token: 'another' }, undefined]]);
    expect(store.getState().auth.user?.token).toBe('t');
  });

  it.each([
    ['the start-up gate has restored the member', 'Notifications', ['Welcome', 'authentication']],
    ['the sign-up is done', 'Notifications', ['SetUserGender', 'authentication', 'SignUpWizard']],
    ['the sign-up is done, too', 'ChangePassword', ['SetUserGender', 'authentication', 'SignUpWizard']],
  ] as const)('waits until %s', (_event, screenName, [screen, ...navigators]) => {
    stand(screen, ...navigators);
    handleUrl(`vardum://${screenName}`);
    expect(opened()).toEqual([]);
    expect(deferNavigation).toHaveBeenCalledWith(screenName, {}, {});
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
      { params: { ...clicked, screenName: 'WebView', url: 'https://a.example/?b=1&c=2', title: 'vardum' } },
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

  it('opens a link once, whoever tells of it and however often', async () => {
    signIn();
    const event = 'https://links.vardum.example/events/a7';
    const again = { params: { '+non_branch_link': event } };
    handleUrl(event);
    await handleBranchSubscribe(again);
    const click = { params: { ...clicked, '+click_timestamp': 5, screenName: 'Notifications' } };
    await handleBranchSubscribe(click);
    await handleBranchSubscribe(again);
    await handleBranchSubscribe(click);
    handleUrl(event);
    expect(opened().map(([name]) => name)).toEqual(['EventView', 'Notifications', 'EventView']);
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
  expect(deferNavigation.mock.calls).toEqual([['Notifications', {}, {}]]);
  expect(opened()).toEqual([['ChangePassword', { token: 't' }]]);
  expect(store.getState().auth.user).toBeNull();
});
