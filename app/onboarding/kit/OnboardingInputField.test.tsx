import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { OnboardingInputField } from './OnboardingInputField';

jest.useFakeTimers(); // the bubble fades

const onChange = jest.fn();
const validate = jest.fn((text: string) => text.includes('@'));
beforeEach(() => jest.clearAllMocks());

it('keeps the text that is typed and judges it', () => {
  const draw = (value: string) => <OnboardingInputField {...{ value, validate, onChange }} testID="email" />;
  render(draw('noa'));
  const input = screen.getByTestId('email');

  fireEvent.changeText(input, 'noa@mail');
  expect(onChange).toHaveBeenLastCalledWith({ value: 'noa@mail', isValid: true });
  screen.rerender(draw('from the owner'));
  expect(input.props.value).toBe('noa@mail');

  fireEvent.changeText(input, '');
  expect(onChange.mock.calls.slice(1)).toEqual([[{ value: '', isValid: false }]]);
  expect(validate).not.toHaveBeenCalledWith('');
});

it('follows the value that is chosen elsewhere', async () => {
  const onPress = jest.fn();
  const draw = (value?: string, isDisabled = false) => (
    <OnboardingInputField isDummy placeholderText="City" {...{ value, isDisabled, onChange, onPress }} />
  );
  render(draw());
  await userEvent.press(screen.getByText('City'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();

  screen.rerender(draw('Berlin', true));
  expect(onChange.mock.calls).toEqual([[{ value: 'Berlin', isValid: true }]]);
  await userEvent.press(screen.getByText('Berlin'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('marks an empty field until something is typed', () => {
  render(<OnboardingInputField showError label="Your <b>email</b>" testID="email" />);
  const color = () => screen.getByText('email').props.style;
  expect(color()).toContainEqual({ color: vardumColors.red });
  fireEvent.changeText(screen.getByTestId('email'), 'n');
  expect(color()).not.toContainEqual({ color: vardumColors.red });
});

it('explains itself when asked to', async () => {
  const onPressHintIcon = jest.fn();
  render(<OnboardingInputField label="Email" hintText={<Text>We never show it.</Text>} {...{ onPressHintIcon }} />);
  expect(screen.queryByText('We never show it.')).toBeNull();
  await userEvent.press(screen.getByRole('button'));
  expect(screen.getByText('We never show it.')).toBeTruthy();
  await userEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('We never show it.')).toBeNull();
  expect(onPressHintIcon.mock.calls).toEqual([[{ hintVisible: false }], [{ hintVisible: true }]]);
});
