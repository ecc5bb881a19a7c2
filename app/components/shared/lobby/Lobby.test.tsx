import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { i18n } from '@/i18n/i18n';
import { makeStore } from '@/store/makeStore';
import { slotPath } from '@/store/slots/paths';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { Lobby } from './Lobby';
import { withStore } from '../../../../test/withStore';

jest.spyOn(ErrorsLogger, 'boundaryError').mockReturnValue(undefined);
// React tells of errors that boundaries have caught.
jest.spyOn(console, 'error').mockReturnValue(undefined);

const ask = jest.fn();
const Row = ({ data }: ListItemProps) => <Text>{data}</Text>;

type Filters = { tag?: string };

function Board() {
  const [filters, setFilters] = useState<Filters>({});
  return (
    <Lobby
      filters={filters}
      onFilter={setFilters}
      renderBar={bar => (
        <>
          <Text>{`Chosen: ${bar.filters.tag}`}</Text>
          <TextButton onPress={() => bar.applyAction({ tag: 'food' })}>Food</TextButton>
        </>
      )}
      reducerStatePath={slotPath('newsFeed')}
      apiQuery={{ params: filters }}
      customFetchAction={async params => ask(params)}
      ListItemComponent={Row}
    />
  );
}

it('asks once for each choice, and keeps it through a failure', async () => {
  await i18n.init();
  const user = userEvent.setup();
  ask.mockReturnValueOnce({ data: { data: ['a'] } }).mockImplementationOnce(() => {
    throw new Error('Network Error');
  });
  render(<Board />, withStore(makeStore()));
  await screen.findByText('a');

  await user.press(screen.getByText('Food'));
  await screen.findByText('No internet connection.');

  ask.mockReturnValue({ data: { data: ['b'] } });
  await user.press(screen.getByLabelText('Please try refreshing this page.'));
  await screen.findByText('b');
  expect(screen.getByText('Chosen: food')).toBeOnTheScreen();

  await user.press(screen.getByText('Food'));
  await act(async () => {});
  expect(ask.mock.calls.map(([{ tag }]) => tag)).toEqual([undefined, 'food', 'food']);
});
