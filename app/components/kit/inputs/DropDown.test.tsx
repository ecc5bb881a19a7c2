import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { DropDown } from './DropDown';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const options = ['Small', 'Medium', 'Large'].map((name, id) => ({ id, name }));
const soldOut = [{ main: 'Huge', secondary: 'Sold out' }, { main: 'Tiny' }];

const press = (text: string) => {
  fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));
  act(() => jest.advanceTimersByTime(3000));
};
const height = () => Math.round(Number(StyleSheet.flatten(screen.root.props.style).height));

it.each([
  [undefined, 201],
  [soldOut, 320],
])('opens as high as its rows, and closes with a choice: %j', (disabledOptions, openHeight) => {
  const onOptionSelection = jest.fn();
  render(
    <DropDown
      options={options}
      optionValueName="name"
      emptyStateText="Choose"
      {...{ disabledOptions, onOptionSelection }}
    />,
  );
  press('Choose');
  expect(height()).toBe(openHeight);
  if (disabledOptions) press('Huge');
  press('Large');
  expect(onOptionSelection.mock.calls).toEqual([[{ index: 2 }]]);
  expect(height()).toBe(60);
  expect(screen.getByText('Choose')).toBeVisible();
});
