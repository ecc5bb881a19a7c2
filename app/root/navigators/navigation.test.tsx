import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import type { UserRecord } from '@/core/records/member';
import { user } from '@/core/storage/storedItems';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { findPathBelow } from '@/shell/navigation/navigatorDeclaration';
import { getOpenNavigators, type TopNavigator } from '@/shell/navigation/openNavigators';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { makeStore } from '@/store/makeStore';
import { getStore, publishStore } from '@/store/publishedStore';
import type { AppDispatch } from '@/store/thunk';

import { createTopNavigation } from './createTopNavigation';
import { featureScreens } from './screenRegistry';
import { ServicePausedNotice } from './ServicePausedNotice';
import { SignedInStack } from './SignedInStack';
import { withStore } from '../../../test/withStore';

const MembersNavigation = createTopNavigation(SignedInStack);
const PausedNavigation = createTopNavigation(ServicePausedNotice);

jest.useFakeTimers();
jest.mock('@/shell/session/memberState', () => ({
  setUser: (payload: UserRecord) => async (dispatch: AppDispatch) => void dispatch({ type: 'AUTH/SET_USER', payload }),
  refreshUserData: () => async () => {},
}));

// Where screens lie is tried without the screens: each says its name, and offers to dismiss its flow. One may want to
// leave at once.
jest.mock('./loadLater', () => {
  const { loadLater } = jest.requireActual('./loadLater');
  const { useEffect } = jest.requireActual('react');
  const { Text } = jest.requireActual('react-native');
  function Probe({ route, dismiss }: ScreenProps<never>) {
    const { leave }: { leave?: (route: { key: string }) => void } = route.params;
    useEffect(() => leave?.(route), [leave, route]);
    return (
      <Text onPress={dismiss} testID={`screen-${route.name}`}>
        {dismiss && 'Dismiss'}
      </Text>
    );
  }
  return { loadLater: (load: unknown, meanwhile: unknown) => (meanwhile ? Probe : loadLater(load)) };
});

// The library warns of "Post" inside "Post", which is how the app's links know them.
beforeAll(() => void jest.spyOn(console, 'warn').mockImplementation());

let top: TopNavigator | null;

async function start(Navigation: typeof MembersNavigation) {
  const store = makeStore();
  publishStore(store);
  const setNavigator = (navigator: TopNavigator | null) => {
    top = navigator;
    navigationService.setTopLevelNavigator(navigator);
  };
  render(<Navigation ref={setNavigator} />, withStore(store));
  await act(async () => {});
}

/** Every step is drawn, and its transition over, before the next one. */
async function go(...steps: (() => unknown)[]) {
  for (const step of steps) {
    await act(async () => void (await step()));
    act(() => jest.advanceTimersByTime(1000));
  }
}

const open =
  (...navigation: Parameters<typeof navigationService.openAnyRoute>) =>
  () =>
    navigationService.openAnyRoute(...navigation);

const back = () => navigationService.goBack();

/** The cards of each open navigator, from the outermost: "SignedIn > Tabs > HomeTab > Home, Profile". */
const where = () =>
  top &&
  getOpenNavigators(top)
    .map(({ state }) =>
      state.type === 'stack' ? state.routes.map(route => route.name).join(', ') : state.routes[state.index]?.name,
    )
    .join(' > ');

const press = (text: string) => () => fireEvent.press(screen.getByText(text));

const enter = open('SignedIn', {}, { noPush: true });
const openGroup = open('Groups', { entityId: '1' }, { initialScreen: 'GroupView' });
const visitPeopleTab = [open('Discover'), open('Home')];
const signIn = () => getStore().dispatch({ type: 'AUTH/SET_USER', payload: { id: 'maya', token: '' } });
const ownProfile = [
  open('MyCity', {}, { tabReset: true }),
  () => navigationService.navigateToProfile({ entityId: 'maya', data: { name: 'Maya' } }),
  open('Profile', { entityId: 'maya' }), // by a link
];

it.each<[string, string, (() => unknown)[]]>([
  ['opens a route in the open tab', 'SignedIn > Tabs > HomeTab > Home, Profile', [open('Profile')]],
  [
    'opens a route of a tab that was not visited yet',
    'SignedIn > Tabs > PeopleTab > Discover, FriendRequests',
    [open('FriendRequests')],
  ],
  [
    'leads back from there',
    'SignedIn > Tabs > HomeTab > Home, Profile',
    [open('Profile'), open('FriendRequests'), back],
  ],
  [
    'keeps what lies open in another tab',
    'SignedIn > Tabs > PeopleTab > Discover, FriendRequests',
    [...visitPeopleTab, open('FriendRequests')],
  ],
  [
    'leads back from there, too',
    'SignedIn > Tabs > HomeTab > Home, Profile',
    [...visitPeopleTab, open('Profile'), open('FriendRequests'), open('Chat'), back, back],
  ],
  ['opens a screen over the tabs', 'SignedIn > Tabs, PostEditor', [open('PostEditor')]],
  [
    'leaves unsaved work open below a link',
    'SignedIn > Tabs, PostEditor, Tabs > HomeTab > GroupView',
    [open('PostEditor'), open('GroupView')],
  ],
  ['leads back to it', 'SignedIn > Tabs, PostEditor', [open('PostEditor'), open('GroupView'), back]],
  [
    'opens a route in the tab that is named',
    'SignedIn > Tabs > Groups > Groups, GroupView',
    [open('Profile'), openGroup],
  ],
  [
    'leads back from there to where the member was',
    'SignedIn > Tabs > HomeTab > Home, Profile',
    [open('Profile'), openGroup, back],
  ],
  [
    'leaves unsaved work open there, too',
    'SignedIn > Tabs, PostEditor, Tabs > Groups > GroupView',
    [open('PostEditor'), openGroup],
  ],
  [
    'returns from a post that is none',
    'SignedIn > Tabs > HomeTab > Home',
    [open('Post', { leave: navigationService.goBack })],
  ],
  [
    'returns to unsaved work from a group that is none',
    'SignedIn > Tabs, PostEditor',
    [open('PostEditor'), open('GroupView', { leave: navigationService.goBack })],
  ],
  [
    'leads from a solution that is none to all of them, over unsaved work too',
    'SignedIn > Tabs, PostEditor, Tabs > Solutions > Solutions',
    [open('PostEditor'), open('SolutionsResults', { leave: () => navigationService.resetToScreen('Solutions') })],
  ],
  [
    'opens a new password over it',
    'SignedIn > Tabs, PostEditor, ChangePassword',
    [open('PostEditor'), open('ChangePassword')],
  ],
  [
    'leaves a flow of that tab open',
    'SignedIn > Tabs > Groups > Groups, CreateGroupModal > CreateGroup',
    [open('CreateGroupModal'), openGroup, openGroup, back],
  ],
  [
    'follows a tab that is selected in the same moment',
    'SignedIn > Tabs > Groups > Groups, GroupView',
    [() => (open('Groups', {}, { noPush: true })(), open('GroupView')())],
  ],
  [
    'gives each post a stack',
    'SignedIn > Tabs > HomeTab > Home, Post, Post > Post',
    [open('Post', { entityId: '1' }), open('Post', { entityId: '2' })],
  ],
  [
    'does not open a screen twice',
    'SignedIn > Tabs > HomeTab > Home, Profile',
    [open('Profile', { entityId: '1' }), open('Profile', { entityId: '1' })],
  ],
  [
    'does not open a flow twice',
    'SignedIn > Tabs, CreateEventModal > CreateEvent',
    [open('CreateEventModal', { publishAs: { id: 'maya' } }), open('CreateEventModal', { publishAs: { id: 'maya' } })],
  ],
  [
    'does not do so before it is drawn either',
    'SignedIn > Tabs > HomeTab > Home, Post > Post',
    [() => (open('Post', { entityId: '1' })(), open('Post', { entityId: '1' })())],
  ],
  [
    'does not do so for another callback either',
    'SignedIn > Tabs, ReviewEditor',
    [open('ReviewEditor', { onCreated: () => {} }), open('ReviewEditor', { onCreated: () => {} })],
  ],
  [
    'does not open it over itself for who comes another way',
    'SignedIn > Tabs > HomeTab > Home, PageView',
    [
      open('PageView', { entityId: '1', originType: 'search' }),
      open('PageView', { entityId: '1', data: { name: 'Tea' } }),
    ],
  ],
  [
    'does not do so for a link that tells less than the button that led there',
    'SignedIn > Tabs > HomeTab > Home, ManageGroupMembers',
    [
      open('ManageGroupMembers', { entityId: '1', privacyType: '1', subTab: 'Member Requests' }),
      open('ManageGroupMembers', { entityId: '1' }),
    ],
  ],
  [
    'does not do so from a board that is scrolled down',
    'SignedIn > Tabs > HomeTab > Home, CityResults',
    [open('CityResults', { postType: 'job', showButton: true }), open('CityResults', { postType: 'job' })],
  ],
  [
    'does not do so for a conversation that is open, whoever names it',
    'SignedIn > Tabs > HomeTab > Home, Chat',
    [
      open('Chat', { participantId: '1', channelId: 'a' }),
      open('Chat', { channelId: 'a' }),
      open('Chat', { participantId: '1', participantName: 'Dana' }),
    ],
  ],
  ['does not do so for the own name on the own profile', 'SignedIn > Tabs > MyCity > MyCity', [signIn, ...ownProfile]],
  [
    'leads to a comment on the page that is open',
    'SignedIn > Tabs > HomeTab > Home, Post, Post > Post',
    [open('Post', { entityId: '1' }), open('Post', { entityId: '1', commentId: '2' })],
  ],
  [
    'leads to all of a board of which a part is open',
    'SignedIn > Tabs > HomeTab > Home, CityResults, CityResults',
    [open('CityResults', { postType: 'job', tags: 'food' }), open('CityResults', { postType: 'job' })],
  ],
  [
    'opens it again for another origin',
    'SignedIn > Tabs > HomeTab > Home, Profile, Profile',
    [open('Profile', { entityId: '1' }), open('Profile', { entityId: '1', origin: 'Chat' })],
  ],
  [
    'goes back to an open route',
    'SignedIn > Tabs > HomeTab > Home',
    [open('Profile'), open('Chat'), open('Home', {}, { noPush: true })],
  ],
  [
    'resets the tab rather than its namesake in this tab',
    'SignedIn > Tabs > MyCity > MyCity',
    [open('MyCity'), open('EditProfile'), open('MyCity', {}, { tabReset: true })],
  ],
  ['opens a flow at its first screen', 'SignedIn > Tabs, CreateEventModal > CreateEvent', [open('CreateEventModal')]],
  [
    'replaces the current screen',
    'SignedIn > Tabs, CreateEventModal > CreateEvent',
    [open('PostEditor'), () => navigationService.replace('CreateEventModal')],
  ],
  [
    'returns to the start of the open tab when its button is pressed',
    'SignedIn > Tabs > HomeTab > Home',
    [open('Profile'), open('GroupView'), press('Home')],
  ],
  [
    'stays in that tab, whoever opened its screen',
    'SignedIn > Tabs > PeopleTab > Discover',
    [open('FriendRequests'), press('People')],
  ],
  ['does nothing for an unknown route', 'SignedIn > Tabs > HomeTab > Home', [open('constructor')]],
])('%s', async (_does, expected, steps) => {
  await start(MembersNavigation);
  await go(enter, ...steps);
  expect(where()).toBe(expected);
});

it.each<[string, string, (() => unknown)[]]>([
  ['starts with the welcome alone', 'authentication > Welcome', []],
  [
    'resumes the wizard at a step',
    'authentication > Welcome, SignUpWizard > SetUserGender',
    [open('SignUpWizard', {}, { initialScreen: 'SetUserGender' })],
  ],
  [
    'opens the browser inside the wizard',
    'authentication > Welcome, SignUpWizard > SetUserNationality, WebView',
    [open('SignUpWizard'), open('WebView')],
  ],
  [
    'opens a step of the wizard by its name',
    'authentication > Welcome, SignIn, SignUpWizard > SignUp',
    [open('SignIn'), open('SignUp', {}, { noPush: true })],
  ],
  [
    'shows members the notice alone',
    'SignedIn',
    [
      enter,
      ...['Home', 'PostEditor', 'WebView', 'ImageUpload', 'EditProfileDate', 'SearchAddress'].map(name => open(name)),
    ],
  ],
  ['has a way back from a link to a password', 'authentication > Welcome', [enter, open('ChangePassword'), back]],
  ['shows the notice again after a reset', 'SignedIn', [enter, () => navigationService.navigateToReset(() => {})]],
])('while the service is paused, %s', async (_does, expected, steps) => {
  await start(PausedNavigation);
  await go(...steps);
  expect(where()).toBe(expected);
});

it('has a place in a navigator for every screen of a feature, and for every name', async () => {
  await start(MembersNavigation);
  const declaration = top?.declaration;
  const names = new Set([...Object.values(featureScreens).map(({ route }) => route), ...Object.values(screenNames)]);
  const lost = [...names].filter(name => !declaration || !findPathBelow(declaration, name));
  expect(lost).toEqual(['CityGuide', 'ListForm']); // names that links and records know, without a screen
});

it('draws a header anew when the params of its route change', async () => {
  await start(MembersNavigation);
  await go(enter, open('MapScreen', { title: 'Café' }), open('MapScreen', { title: 'Museum' }, { noPush: true }));
  expect(screen.queryByText('Café')).toBeNull();
  expect(screen.getByText('Museum')).toBeTruthy();
});

it.each([
  ['Flats', 'Solutions, SolutionsResults'],
  ['Housing', 'Solutions'],
])('closes the solution %s by its chip', async (chip, cards) => {
  const housing = { name: 'Housing' };
  await start(MembersNavigation);
  await go(enter, open('Solutions'), open('SolutionsResults', housing));
  await go(open('SolutionsResults', { name: 'Flats', parent: housing }), press(chip));
  expect(where()).toBe(`SignedIn > Tabs > Solutions > ${cards}`);
});

it('keeps a member on a screen that a link has opened, and takes them back from there', async () => {
  await user.set({ id: 'maya', token: 'token' });
  await start(PausedNavigation);
  await go(open('ChangePassword'), async () => {});
  expect(where()).toBe('authentication > Welcome, ChangePassword');
  await go(back, async () => {});
  expect(where()).toBe('SignedIn');
  await user.remove();
});

it('gives the first screen of a flow its params, and lets each screen dismiss the whole flow', async () => {
  await start(MembersNavigation);
  await go(enter, open('Profile'), open('CreateGroupModal', { origin: 'Home' }));
  expect(navigationService.getCurrentRouteName({ withParams: true })).toMatchObject({
    name: 'CreateGroup',
    params: { origin: 'Home', previousScreenName: 'Profile' },
  });
  await go(open('InviteMembers'));
  expect(where()).toBe('SignedIn > Tabs > Groups > Groups, CreateGroupModal > CreateGroup, InviteMembers');

  await go(press('Dismiss'));
  expect(where()).toBe('SignedIn > Tabs > HomeTab > Home, Profile');
});

it('lets a step of a flow reach the lower edge, from which it reckons the room for the keyboard', async () => {
  await start(MembersNavigation);
  await go(enter, open('CreatePageModal'), open('AddPageDetails'));
  let view = screen.getByTestId('screen-AddPageDetails').parent;
  for (; view; view = view.parent) expect(StyleSheet.flatten(view.props.style)?.marginBottom ?? 0).toBe(0);
});

it('begins anew at home, with no screen open while the store is emptied', async () => {
  await start(MembersNavigation);
  await go(enter, open('Chat'));
  let shown: unknown;
  await go(() =>
    navigationService.navigateToReset(() => {
      shown = [where(), screen.queryByTestId('screen-Chat')];
    }),
  );
  expect(shown).toEqual(['ResetPage', null]);
  expect(where()).toBe('SignedIn > Tabs > HomeTab > Home');
});

it('resets nothing while unsaved work is open', async () => {
  const resetAction = jest.fn();
  await start(MembersNavigation);
  await go(enter, open('PostEditor'), openGroup, () => navigationService.navigateToReset(resetAction));
  expect(resetAction).not.toHaveBeenCalled();
  expect(where()).toBe('SignedIn > Tabs, PostEditor, Tabs > Groups > GroupView');

  await go(() => navigationService.resetToHomePage(true));
  expect(where()).toBe('SignedIn > Tabs > HomeTab > Home');
});

it('keeps the latest navigation that came too early', async () => {
  navigationService.navigate('Chat', { participantId: '1' });
  navigationService.navigate('GroupView', { entityId: '2' });
  expect(navigationService.getCurrentRouteName({ withParams: true })).toBe('');

  await start(MembersNavigation);
  await go(enter, navigationService.conditionallyNavigateToDeferred, navigationService.conditionallyNavigateToDeferred);
  expect(where()).toBe('SignedIn > Tabs > HomeTab > Home, GroupView');
});
