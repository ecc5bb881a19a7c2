import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { i18n } from '@/i18n/i18n';

import { CollapsableOptionsSelector } from './CollapsableOptionsSelector';
import { findCut } from './findCut';
import { OptionsSelector } from './OptionsSelector';

const selectOption = jest.fn();

beforeAll(() => i18n.init());
// A pressed chip brightens again slowly.
beforeEach(() => jest.useFakeTimers().clearAllMocks());

test('"All" stands before the options and shifts none of them', async () => {
  render(
    <OptionsSelector
      showOptionAll
      optionsList={['food', 'day trips']}
      selectedOptionIndex={-1}
      {...{ selectOption }}
    />,
  );
  expect(screen.getAllByRole('button', { selected: true }).map(chip => chip.props.testID)).toEqual([undefined]);
  await userEvent.press(screen.getByTestId('optionSelector_dayTrips'));
  await userEvent.press(screen.getByText('All'));
  expect(selectOption.mock.calls).toEqual([[1], [-1]]);
});

/** Chips of a box 300 wide, three to a row but for the last of the third. */
const chipsOf = (count: number, thirdRow = 90) =>
  Array.from({ length: count }, (_, index) => {
    const row = Math.floor(index / 3);
    const column = index % 3;
    return { x: column * 97, y: row * 44, width: index === 8 ? thirdRow : 90, height: 34 };
  });
const more = { x: 0, y: 0, width: 60, height: 34 };

test.each([
  ['none when three rows hold all', 9, 90, 60, undefined],
  ['takes the place of the last chip', 10, 90, 60, 8],
  ['follows the last chip where there is room', 10, 20, 60, 9],
  ['takes two places where one is too small', 10, 90, 110, 7],
])('the chip that opens the rest: %s', (_, count, thirdRow, width, expected) => {
  const chips = chipsOf(count, thirdRow);
  expect(findCut({ chips, more: { ...more, width }, width: 300 })).toBe(expected);
  // The same from the right.
  const mirrored = chips.map(chip => ({ ...chip, x: 300 - chip.x - chip.width }));
  expect(findCut({ chips: mirrored, more: { ...more, width }, width: 300, isRightToLeft: true })).toBe(expected);
});

test('the rest opens at a press, and a hidden choice marks nothing', async () => {
  const tags = Array.from({ length: 12 }, (_, index) => `tag${index}`);
  render(<CollapsableOptionsSelector optionsList={tags} selectedOptionIndex={8} selectOption={selectOption} />);
  const hidden = { includeHiddenElements: true };
  const layOut = (element: ReactTestInstance, layout: object) =>
    fireEvent(element, 'layout', { nativeEvent: { layout } });
  chipsOf(12).forEach((layout, index) => layOut(screen.getByText(`Tag${index}`, hidden), layout));
  layOut(screen.getByText('More', hidden), more);
  layOut(screen.getByTestId('measuredOptions', hidden), { x: 0, y: 0, width: 300, height: 0 });
  expect(screen.queryByText('Tag8')).toBeNull();
  await userEvent.press(screen.getByText('More'));
  await userEvent.press(screen.getByText('Tag11'));
  expect(selectOption.mock.calls).toEqual([[11]]);
  expect(screen.queryByText('More')).toBeNull();
});
