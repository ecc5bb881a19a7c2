import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { vardumColors } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';

import { BetweenSides } from './BetweenSides';
import { EnhancedHeader } from './EnhancedHeader';
import { Header } from './Header';
import { provideSearchHeader } from './SearchHeader';
import { SimpleHeader } from './SimpleHeader';

provideSearchHeader(({ searchMode, handleSearchFocus }) => (
  <Text onPress={handleSearchFocus}>{searchMode ? 'Searching' : 'Search'}</Text>
));

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

type HeaderProps = ComponentProps<typeof Header>;

it.each<[HeaderProps, object]>([
  [{}, { withPeopleSearch: true, peopleSearchOnly: false }],
  [{ peopleSearchOnly: true }, { withPeopleSearch: true, peopleSearchOnly: true }],
  [{ boardType: 'job' }, { withPeopleSearch: false, showOnlyPostTypes: ['job'], themeColor: vardumColors.azureTwo }],
  [{ boardType: 'event' }, { withPeopleSearch: false, singleEntityType: 'event', themeColor: vardumColors.marigold }],
])('a header with %j opens its search', async (props, params) => {
  render(<Header {...props} />);
  await userEvent.press(screen.getByText('Search'));
  expect(navigate).toHaveBeenCalledWith('Search', expect.objectContaining(params));
});

it('offers nothing but the way out while it searches', async () => {
  render(<Header searchMode hasBackButton rightComponent={<Text>Create</Text>} />);
  await userEvent.press(screen.getByText('Searching'));
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.queryByTestId('BackBtn')).toBeNull();
  expect(screen.queryByText('Create')).toBeNull();
  await userEvent.press(screen.getByText('Cancel'));
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('keeps the title in the middle of the screen', () => {
  render(<Header hasBackButton title="Groups" rightComponent={<Text>Create</Text>} />);
  const layOut = (view: ReturnType<typeof screen.getByTestId>, width: number) =>
    fireEvent(view, 'layout', { nativeEvent: { layout: { width } } });
  act(() => {
    layOut(screen.getByTestId('BackBtn'), 30);
    layOut(screen.getByText('Create'), 80);
  });
  const widths = screen.UNSAFE_getByType(BetweenSides).props;
  expect(widths).toMatchObject({ leftWidth: 30, rightWidth: 80 });
});

it('is done once, however fast it is pressed', async () => {
  const doneAction = jest.fn();
  const { rerender } = render(<SimpleHeader doneAction={doneAction} />);
  fireEvent.press(screen.getByText('Update'));
  fireEvent.press(screen.getByText('Update'));
  expect(doneAction).toHaveBeenCalledTimes(1);

  rerender(<SimpleHeader doneAction={doneAction} isDoneBtnActive={false} />);
  await userEvent.press(screen.getByText('Update'));
  expect(doneAction).toHaveBeenCalledTimes(1);
});

it.each([
  [null, ['Jobs', 'Guides']],
  [{ job: 0, guide: 3 }, ['Guides', '(3)']],
])('with the totals %j a group leads to %j', (totals, expected) => {
  render(<EnhancedHeader contextId="g1" headerItems={['job', 'guide']} totals={totals} />);
  const texts = ['Jobs', '(0)', 'Guides', '(3)'].filter(text => screen.queryByText(text));
  expect(texts).toEqual(expected);
});
