import { userTypes } from '@/core/vocabulary/members';
import { navigationService } from '@/shell/navigation/navigationService';

import { recallViewedGroup, viewNationalityGroup, viewOwnNationalityGroup } from './viewedGroup';
import { makeAnsweringStore } from '../../../test/answeringStore';

// The real one also opens the member's chat.
jest.mock('@/shell/session/memberState', () => ({
  setUser: (payload: object) => ({ type: 'AUTH/SET_USER', payload }),
}));
jest.spyOn(navigationService, 'navigateToReset').mockImplementation(async reset => void reset());

const memberOf = (group: string, userType: number = userTypes.SUPER_ADMIN) => ({
  id: 'me',
  name: 'Me',
  userType,
  nationalityGroup: { id: group, name: group },
  community: { id: `city of ${group}`, name: group },
});

const open = (userType?: number, group = 'israelis') => {
  const answers = { 'auth.impersonateBeam': { data: { user: memberOf('french') }, token: 't' } };
  return { answers, ...makeAnsweringStore({ auth: { user: memberOf(group, userType) } }, answers) };
};

test('an administrator who has looked at several groups returns to the own one', async () => {
  const { store, requests } = open();
  await store.dispatch(viewNationalityGroup({ id: 'french', name: 'French' }));
  expect(store.getState().general.selectedNationalityGroup).toEqual({ id: 'french', name: 'French' });
  await store.dispatch(viewNationalityGroup({ id: 'expats', name: 'Expats' }));
  await store.dispatch(viewOwnNationalityGroup());
  expect(requests.map(([, place]) => place)).toEqual([
    { nationalityGroupId: 'french' },
    { nationalityGroupId: 'expats' },
    { nationalityGroupId: 'israelis', communityId: 'city of israelis' },
  ]);
  expect(store.getState().general.selectedNationalityGroup).toEqual({});
});

test('the choice, and the way back, outlast a restart', async () => {
  await open().store.dispatch(viewNationalityGroup({ id: 'french', name: 'French' }));
  const { store, requests } = open(userTypes.SUPER_ADMIN, 'french');
  await store.dispatch(recallViewedGroup());
  expect(store.getState().general.selectedNationalityGroup).toEqual({ id: 'french', name: 'French' });
  await store.dispatch(viewOwnNationalityGroup());
  expect(requests).toEqual([
    ['auth.impersonateBeam', { nationalityGroupId: 'israelis', communityId: 'city of israelis' }],
  ]);
  await store.dispatch(recallViewedGroup());
  expect(store.getState().general.selectedNationalityGroup).toEqual({});
});

test('a refusal leaves the choice as it is', async () => {
  const { store, answers } = open();
  await store.dispatch(viewNationalityGroup({ id: 'french' }));
  Object.assign(answers, { 'auth.impersonateBeam': new Error('500') });
  await expect(store.dispatch(viewOwnNationalityGroup())).rejects.toThrow('500');
  await expect(store.dispatch(viewNationalityGroup({ id: 'expats' }))).rejects.toThrow('500');
  expect(store.getState().general.selectedNationalityGroup).toEqual({ id: 'french' });
});

test('others stay where they belong', async () => {
  const { store, requests } = open(userTypes.ADMIN);
  await store.dispatch(viewNationalityGroup({ id: 'french' }));
  expect(requests).toEqual([]);
});
