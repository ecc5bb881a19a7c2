import { act, render, screen, userEvent } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { slotPath } from '@/store/slots/paths';

import { EntityListsView } from './EntityListsView';
import { ListOptions } from './ListOptions';
import { makeAnsweringStore } from '../../../../../test/answeringStore';
import { withStore } from '../../../../../test/withStore';

beforeAll(() => i18n.init());

const Row = ({ data }: { data: string }) => <Text>{data}</Text>;

test('the strip of own entities shows once there are some, and is refreshed with the list', async () => {
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'me', name: 'Me' } } },
    { 'groups.getMembered': { data: [{ id: 'own' }] }, 'groups.getSuggested': { data: [{ id: 'other' }] } },
  );
  render(
    <EntityListsView
      topSectionSubHeaderProps={{ leftText: 'My groups' }}
      topSectionListProps={{
        apiQuery: { domain: 'groups', key: 'getMembered', params: { userId: 'me' } },
        reducerStatePath: slotPath('groups', 'myGroups'),
        EntityComponent: Row,
        normalizedSchema: 'GROUPS',
      }}
      bottomSectionListProps={{
        apiQuery: { domain: 'groups', key: 'getSuggested', params: {} },
        reducerStatePath: slotPath('groups', 'suggestedGroups'),
        ListItemComponent: Row,
        normalizedSchema: 'GROUPS',
      }}
    />,
    withStore(store),
  );
  expect(screen.queryByText('My groups')).toBeNull();
  await act(async () => {});
  expect(screen.getByText('My groups')).toBeTruthy();
  const asked = () => requests.map(([name]) => name).sort();
  expect(asked()).toEqual(['groups.getMembered', 'groups.getSuggested']);

  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(asked()).toEqual(['groups.getMembered', 'groups.getMembered', 'groups.getSuggested', 'groups.getSuggested']);
});

test('a choice stays the member’s own until the owner names another', async () => {
  const update = jest.fn();
  const options = (selectedOptionIndex?: number) => (
    <ListOptions
      showOptionAll
      options={['food', 'art']}
      {...{ selectedOptionIndex }}
      updateParentSelectedOption={update}
    />
  );
  const { rerender } = render(options());
  const chosen = () => screen.getByRole('button', { selected: true });
  expect(chosen()).toHaveTextContent('All');
  await userEvent.press(screen.getByText('Art'));
  expect(update.mock.calls).toEqual([[{ index: 1 }]]);
  rerender(options());
  expect(chosen()).toHaveTextContent('Art');
  rerender(options(0));
  expect(chosen()).toHaveTextContent('Food');
  await userEvent.press(screen.getByText('All'));
  rerender(options(0));
  expect(chosen()).toHaveTextContent('All');
});
