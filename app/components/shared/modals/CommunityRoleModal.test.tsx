import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { navigationService } from '@/shell/navigation/navigationService';
import { showCommunityRoleModal } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';

import { CommunityRoleModal } from './CommunityRoleModal';
import { withStore } from '../../../../test/withStore';

const links = { expertsForm: 'https://forms.example/e', insidersForm: 'https://forms.example/i', insidersGuide: 'g1' };

afterEach(() => jest.restoreAllMocks());

function open(type: 'expert' | 'insiders', infoReferences: Partial<typeof links>) {
  const store = makeStore();
  const nationalityGroup = { id: 'n1', name: 'Group', infoReferences };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', nationalityGroup } });
  render(<CommunityRoleModal />, withStore(store));
  act(() => void store.dispatch(showCommunityRoleModal({ type, badgeOriginalType: 'expert' })));
  return store;
}

it.each([
  ['expert', { expertsForm: links.expertsForm }, true],
  ['expert', { insidersForm: links.insidersForm, insidersGuide: 'g1' }, false],
  ['expert', { expertsForm: 'javascript:alert(1)' }, false],
  ['insiders', links, true],
  ['insiders', { insidersForm: links.insidersForm }, false],
] as const)('explains the role "%s" with the links %j: %s', (role, infoReferences, isExplained) => {
  open(role, infoReferences);
  expect(screen.queryByText('Apply now!') !== null).toBe(isExplained);
});

it('closes before it opens the form', () => {
  const steps: unknown[] = [];
  const store = open('insiders', links);
  jest.spyOn(navigationService, 'navigate').mockImplementation((screenName, params) => {
    steps.push([store.getState().general.showCommunityRoleModal, screenName, params]);
  });
  fireEvent.press(screen.getByText('Apply now!'));
  expect(steps).toEqual([[false, 'WebView', { url: links.insidersForm }]]);
});
