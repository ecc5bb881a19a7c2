import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { ErrorModal } from '@/store/ErrorModal';
import { makeStore } from '@/store/makeStore';
import { apiClient } from '@/store/requests/apiClient';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';

import { SelectUsers } from './SelectUsers';
import { UsersList } from './UsersList';
import type { ListedUser } from './UsersListItem';
import { withStore } from '../../../../test/withStore';

jest.useFakeTimers();

const people = (...names: string[]) => names.map(name => ({ id: name.toLowerCase(), name }));

type Answer = { resolve: (value: unknown) => void; reject: (error: Error) => void; url: string };
const asked: Answer[] = [];
jest
  .spyOn(apiClient, 'request')
  .mockImplementation(
    ({ url = '' }) => new Promise((resolve, reject) => void asked.push({ resolve: resolve as never, reject, url })),
  );
beforeEach(() => void asked.splice(0));

const answer = (index: number, data: object[], envelope = {}) =>
  act(async () => asked[index]?.resolve({ status: 200, data: { data, ...envelope } }));

function draw(props = {}) {
  const store = makeStore();
  const list = (apiQuery: QueryDescriptor) => (
    <UsersList reducerStatePath={slotPath('friendships', 'friends')} apiQuery={apiQuery} {...props} />
  );
  const { rerender } = render(list(friendsOf('a')), withStore(store));
  return { search: (name: string) => rerender(list(friendsOf(name))) };
}

const friendsOf = (userId: string): QueryDescriptor => ({ domain: 'friendships', key: 'friends', params: { userId } });

it('shows only what was asked for last', async () => {
  const { search } = draw({ ListEmptyComponent: <Text>Nobody</Text> });
  search('b');
  await answer(1, people('Ben'));
  await answer(0, people('Ada'));
  expect(screen.getByText('Ben')).toBeTruthy();
  expect(screen.queryByText('Ada')).toBeNull();

  search('c');
  expect(screen.queryByText('Ben')).toBeNull();
  await answer(2, []);
  expect(screen.getByText('Nobody')).toBeTruthy();
});

it('offers to try again when the first page fails', async () => {
  draw();
  await act(async () => asked[0]?.reject(new Error('down')));
  await userEvent.press(screen.getByLabelText(i18n.t('error_boundaries.default.body')));
  await answer(1, people('Ada'));
  expect(screen.getByText('Ada')).toBeTruthy();
});

it('loads the next page near the end, and keeps its rows while it is refreshed', async () => {
  draw();
  await answer(0, people('Ada'), { hasMore: true });
  const list = screen.UNSAFE_getByType(FlatList);
  act(() => list.props.onEndReached());
  await answer(1, people('Ben'), { hasMore: false });
  act(() => list.props.refreshControl.props.onRefresh());
  expect(screen.getAllByText(/Ada|Ben/)).toHaveLength(2);
  expect(asked).toHaveLength(3);
});

it('says since when somebody belongs to a group, or waits to', async () => {
  const roles = ['0', '1', '2', '3'];
  draw({ showUserJoinDate: true });
  const joinedAt = new Date(2026, 2, 5).toISOString();
  await answer(
    0,
    roles.map(memberType => ({ id: memberType, name: memberType, contextData: { memberType, joinedAt } })),
  );
  expect(screen.getAllByText('Joined at March 05, 2026')).toHaveLength(2);
  expect(screen.getAllByText('Pending since March 05, 2026')).toHaveLength(1);
});

it('gives a row the look of the first state that is true of its user', async () => {
  const navigate = jest.spyOn(navigationService, 'navigateToProfile').mockReturnValue(undefined);
  draw({
    stateGetters: [() => false, ({ id }: ListedUser) => id === 'ada', () => false],
    stateComponents: [() => <Text>No</Text>, ({ user }: { user: ListedUser }) => <Text>{user.name} has left</Text>],
  });
  await answer(0, people('Ada', 'Ben'));
  expect(screen.queryByText('Ada')).toBeNull();
  expect(screen.getByText(/has left/)).toHaveTextContent('Ada has left');
  await userEvent.press(screen.getByText('Ben'));
  expect(navigate).toHaveBeenCalledWith({ entityId: 'ben', data: { name: 'Ben' } });
});

describe('choosing members', () => {
  const doneAction = jest.fn();
  const chosen = () => [...doneAction.mock.lastCall[0].selectedUsers.keys()];
  const tick = (index: number) => userEvent.press(screen.getByTestId(`selectUserCheckbox${index}`));
  const done = () => userEvent.press(screen.getByTestId('selectUsersSubmitCommand'));

  beforeEach(async () => {
    doneAction.mockClear();
    const { auth, ...state } = makeStore().getState();
    const signedIn = { ...state, auth: { ...auth, user: { id: 'me' } } };
    render(
      <SelectUsers
        listProps={{ reducerStatePath: slotPath('friendships', 'friends'), apiQuery: friendsOf('a') }}
        headerProps={{ doneAction, mandatorySelect: true }}
      />,
      withStore(makeStore({ initialState: signedIn })),
    );
    await answer(0, [
      { id: '7', name: 'Ada' },
      { id: '3', name: 'Ben' },
      { id: '5', name: 'Cem', userStatusType: 1 },
      { id: 'me', name: 'Me' },
    ]);
  });

  it('keeps their order, waits for the first, and leaves out who needs no invitation', async () => {
    await done();
    expect(doneAction).not.toHaveBeenCalled();
    for (const index of [0, 1, 0, 0]) await tick(index);
    await done();
    expect(chosen()).toEqual(['3', '7']);
    expect(screen.getByText('Invited')).toBeTruthy();
    expect(screen.getAllByRole('checkbox')).toHaveLength(2);
  });

  it('hands the choice over once, however slow the server is, and again after a failure', async () => {
    const alert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);
    let fail = (_: Error) => {};
    doneAction.mockImplementationOnce(() => new Promise((_, reject) => (fail = reject)));
    await tick(0);
    await done();
    act(() => jest.advanceTimersByTime(5000));
    await done();
    expect(doneAction).toHaveBeenCalledTimes(1);
    await act(async () => fail(new Error('down')));
    expect(alert).toHaveBeenCalledTimes(1);
    await done();
    expect(doneAction).toHaveBeenCalledTimes(2);
  });

  it('searches when typing pauses, at once when the field is emptied, and forgets nobody', async () => {
    await tick(0);
    const field = screen.getByLabelText('Search Friends');
    fireEvent.changeText(field, 'b');
    act(() => jest.advanceTimersByTime(200));
    fireEvent.changeText(field, 'be');
    act(() => jest.advanceTimersByTime(249));
    expect(asked).toHaveLength(1);
    act(() => jest.advanceTimersByTime(1));
    expect(asked[1]?.url).toMatch(/perPage=15.*searchTerm=be|searchTerm=be.*perPage=15/);

    fireEvent.changeText(field, '');
    expect(asked).toHaveLength(3);
    await done();
    expect(chosen()).toEqual(['7']);
  });
});
