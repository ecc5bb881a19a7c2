import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import type { MemberRecord } from '@/core/records/member';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { UserEntityComponent } from './UserEntityComponent';
import { makeAnsweringStore } from '../../../../../test/answeringStore';
import { withStore } from '../../../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const openProfile = jest.spyOn(navigationService, 'navigateToProfile').mockReturnValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const allowed = { friendRequests: true, chatRequests: true };
const ann: MemberRecord = { id: 'ann', name: 'Ann Lee', privacyPermissions: allowed };

type Options = { userType?: 0 | 1; props?: Partial<ComponentProps<typeof UserEntityComponent>> };

function draw(member: Partial<MemberRecord> = {}, { userType = 0, props }: Options = {}) {
  const user = { id: 'me', name: 'Me', userType };
  const { store, requests } = makeAnsweringStore({ auth: { user } }, { 'friendships.invite': { data: {} } });
  render(<UserEntityComponent data={{ ...ann, ...member }} {...props} />, withStore(store));
  return requests;
}

const labels = ['Contact', 'Add', 'Respond', 'Pending', 'Friends'];
const shown = () => labels.filter(label => screen.queryByText(label));

test.each([
  ['the own card', { id: 'me' }, 0, []],
  ['a stranger', {}, 0, ['Contact', 'Add']],
  ['a stranger who takes no requests', { privacyPermissions: {} }, 0, []],
  ['the same to an administrator', { privacyPermissions: {} }, 1, ['Contact', 'Add']],
  ['a rejected request, like a sent one', { friendshipStatus: 4 }, 0, ['Contact', 'Pending']],
  ['who has asked the viewer', { friendshipStatus: 3 }, 0, ['Contact', 'Respond']],
  ['a friend without messages', { friendshipStatus: 1, privacyPermissions: {} }, 0, ['Friends']],
] as const)('buttons of %s', (_, member, userType, expected) => {
  draw(member, { userType });
  expect(shown()).toEqual(expected);
  // Both are marked where only administrators see them.
  expect(screen.queryAllByText('A')).toHaveLength(userType === 1 ? 2 : 0);
});

test('the state of the friendship decides what its button does', async () => {
  const requests = draw();
  await userEvent.press(screen.getByText('Add'));
  expect(requests).toEqual([['friendships.invite', { toIds: ['ann'] }]]);

  draw({ friendshipStatus: 2 });
  await userEvent.press(screen.getByText('Pending'));
  expect(openProfile.mock.calls).toEqual([[expect.objectContaining({ entityId: 'ann' })]]);

  draw({ friendshipStatus: 1 });
  await userEvent.press(screen.getByText('Friends'));
  expect(navigate).toHaveBeenLastCalledWith('Chat', expect.objectContaining({ participantId: 'ann' }));
});

test('contact unfolds the proposals', async () => {
  draw();
  expect(screen.queryByText('Coffee')).toBeNull();
  await userEvent.press(screen.getByText('Contact'));
  expect(screen.getByText('Coffee')).toBeTruthy();
});

test('since when somebody is here shows where place or common friends are missing', () => {
  const journey = { destinationCity: { name: 'Berlin' }, arrivedDate: '2020-01-01' };
  draw({ journey, numOfMutualFriends: 2 });
  expect(screen.queryByText(/Arrived/)).toBeNull();
  draw({ journey, numOfMutualFriends: 0 });
  expect(screen.getByText(/Arrived/)).toBeTruthy();
});

test('without navigation a press on the card, its place included, only tells the owner', async () => {
  const onPress = jest.fn();
  const journey = { destinationCity: { name: 'Berlin' } };
  draw({ journey }, { props: { disableNavigation: true, onPress } });
  await userEvent.press(screen.getByText('Ann Lee'));
  await userEvent.press(screen.getByText('Berlin'));
  expect([...navigate.mock.calls, ...openProfile.mock.calls]).toEqual([]);
  expect(onPress).toHaveBeenCalledTimes(2);
});
