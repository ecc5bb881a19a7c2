import type { AnyNavigationState } from './currentRoute';
import { navigationService } from './navigationService';
import { screenTrackingService } from './screenTrackingService';

const mockSent: [string, object][] = [];
jest.mock('@/telemetry/analytics', () => {
  const view = (event: string) => (params: object) => ({ dispatch: () => mockSent.push([event, params]) });
  return { analytics: { viewEvents: { tabView: view('tab'), screenView: view('screen') } } };
});

type Route = [name: string, params?: object, key?: string];

const at = ([name, params, key = name + JSON.stringify(params)]: Route): AnyNavigationState => ({
  routes: [{ name: 'SignedIn', state: { routes: [{ name: 'Home' }, { key, name, params }] } }],
});

function move(from: Route, to: Route) {
  screenTrackingService.handleNavigationStateChanged(at(from), at(to));
  return mockSent.pop();
}

it.each<[Route, string, object]>([
  [['Home'], 'tab', { screenName: 'Home', subTab: 'My Feed' }],
  [['ChatLobby'], 'tab', { screenName: 'CommunicationCenter', subTab: 'Messages' }],
  [['Profile', { isActivation: true }], 'screen', { extraData: { 'Component name': 'activation_action' } }],
  [['WebView', { url: 'a', title: 'b' }], 'screen', { extraData: { url: 'a' } }],
  [['Pages', { type: 'expert' }], 'screen', { screenName: 'Boards_Experts' }],
  [['CityResults', { postType: 'job' }], 'screen', { screenName: 'Boards_job' }],
  [['NoNationality', { suggestedNationalities: [1] }], 'screen', { extraData: { hasSuggestedNationalities: true } }],
  [['SavedItemsView', { extraData: { a: 1 }, url: 'b' }], 'screen', { extraData: { a: 1, URL: 'b' } }],
  [['Chat', { externalSourceName: 'mail' }], 'screen', { extraData: { 'External source name': 'mail' } }],
  [['Chat', { originType: 'view' }], 'screen', { screenName: 'Chat', origin: 'Search', originType: 'view' }],
])('tells of %j', (route, event, params) => {
  expect(move(['Search'], route)).toEqual([event, expect.objectContaining(params)]);
});

it('names the menu as the origin of what was opened from it', () => {
  expect(move(['Home'], ['Settings', { fromAppMenu: true }])).toMatchObject(['screen', { origin: 'AppMenu' }]);
});

it('is silent about a second screen of the same kind, and about posts, but remembers what was left', () => {
  expect(move(['Profile', { entityId: '1' }], ['Profile', { entityId: '2' }])).toBeUndefined();
  expect(navigationService.getPrevScreenParams()).toEqual({ entityId: '1' });
  expect(move(['Profile'], ['Post'])).toBeUndefined();
  expect(navigationService.getPrevScreenName()).toBe('Profile');
});

it('still knows where the member came from when the screen on show changes its params', () => {
  move(['Home'], ['CityResults', {}, 'board']);
  move(['CityResults', {}, 'board'], ['CityResults', { showButton: true }, 'board']);
  expect(navigationService.getPrevScreenName()).toBe('Home');
});
