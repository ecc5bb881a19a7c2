import { fireEvent, render, screen } from '@testing-library/react-native';

import { vardumColors } from '@/core/tokens';

import { Checkbox } from './Checkbox';

it('asks for the opposite and waits for its owner', () => {
  const onChange = jest.fn();
  render(<Checkbox value onChange={onChange} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange).toHaveBeenCalledWith({ value: false, isValid: true });
  expect(screen.getByRole('checkbox')).toBeChecked();
});

it('is grey and takes no taps while disabled, also when it is ticked', () => {
  const onChange = jest.fn();
  render(<Checkbox value disabled onChange={onChange} selectedBackgroundColor="red" />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange).not.toHaveBeenCalled();
  expect(screen.getByRole('checkbox')).toHaveStyle({ backgroundColor: vardumColors.disabledGrey });
});
