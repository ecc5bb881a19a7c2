import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { misc } from '@/core/storage/storedItems';
import { navigationService } from '@/shell/navigation/navigationService';
import { makeStore } from '@/store/makeStore';
import { apiClient } from '@/store/requests/apiClient';

import { OnBoardingAddFriends } from './OnBoardingAddFriends';
import { withStore } from '../../../test/withStore';

jest.mock('../wizard/useWizardStep', () => ({ useResumedStep: jest.fn() }));

const people = ['Ada', 'Ben', 'Cleo', 'Dov'].map(name => ({ id: name.toLowerCase(), name }));
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const request = jest.spyOn(apiClient, 'request');
const requestsTo = (path: string) => request.mock.calls.filter(([{ url }]) => url?.startsWith(path));

async function draw(suggestions: object[]) {
  jest.clearAllMocks();
  request.mockResolvedValue({ status: 200, data: { data: suggestions } });
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Noa' } });
  // Of its props the screen reads its name alone.
  const props = { route: { name: 'OnBoardingAddFriends' } } as ComponentProps<typeof OnBoardingAddFriends>;
  render(<OnBoardingAddFriends {...props} />, withStore(store));
  await act(async () => {});
}

it('passes by once when there is hardly anybody to show', async () => {
  await draw(people.slice(1));
  expect(navigate.mock.calls).toEqual([['AllowNotifications']]);
  expect(requestsTo('/friendships/invite')).toEqual([]);
  await userEvent.press(screen.getByTestId('addFriendsSubmitButton'));
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('invites whom the newcomer has chosen, in that order, once', async () => {
  await misc.update({ isNewUser: true, onboardingPersistentScreen: 'OnBoardingAddFriends' });
  await draw(people);
  expect(navigate).not.toHaveBeenCalled();

  for (const name of ['Ada', 'Cleo', 'Ben', 'Ada', 'Ada'])
    await userEvent.press(screen.getByRole('checkbox', { name }));
  await userEvent.press(screen.getByTestId('addFriendsSubmitButton'));
  await userEvent.press(screen.getByText('1,236 more people in your community'));
  expect(requestsTo('/friendships/invite').map(([{ data }]) => data)).toEqual([{ toIds: 'cleo,ben,ada' }]);
  expect(navigate.mock.calls).toEqual([['AllowNotifications']]);
  expect(await misc.get()).toMatchObject({ isNewUser: false, onboardingPersistentScreen: null });
});
