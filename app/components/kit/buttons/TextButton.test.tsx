import { render, screen, userEvent } from '@testing-library/react-native';
import { ActivityIndicator, StyleSheet, type TextStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { TextButton, type TextButtonProps } from './TextButton';

const { azure, b30, b90, disabledGrey, green, red, transparent, white } = vardumColors;

const flat = (style: unknown): TextStyle => StyleSheet.flatten(style as TextStyle);

function draw(props: TextButtonProps) {
  render(<TextButton {...props}>Join</TextButton>);
  const label = screen.getByText('Join');
  let body = label.parent;
  while (body && flat(body.props.style)?.borderWidth === undefined) body = body.parent;
  return { label: flat(label.props.style), body: flat(body?.props.style) };
}

it.each<[TextButtonProps, string, string, string]>([
  [{}, green, green, white],
  [{ secondary: true }, white, green, green],
  [{ disabled: true }, disabledGrey, disabledGrey, white],
  [{ disabled: true, secondary: true }, white, disabledGrey, disabledGrey],
  [{ disabled: true, disabledBGColor: red }, red, transparent, white],
  [{ secondaryNewDesign: true }, white, b90, b30],
  [{ secondaryNewDesign: true, active: true }, white, b90, green],
  [{ secondaryNewDesign: true, active: true, activeColor: azure }, white, b90, azure],
])('%j has its colours', (props, backgroundColor, borderColor, color) => {
  const { body, label } = draw(props);
  expect(body).toMatchObject({ backgroundColor, borderColor });
  expect(label).toMatchObject({ color });
});

it.each([
  ['small', 14],
  ['medium', 13],
  ['semiBig', 15],
] as const)('a rounded %s button has a label of %d points', (size, fontSize) => {
  expect(draw({ size, roundedDesign: true }).label).toMatchObject({ fontSize, fontWeight: 'normal' });
});

it.each([{ busy: true }, { disabled: true }])('ignores presses while %j', async props => {
  const onPress = jest.fn();
  render(
    <TextButton {...props} onPress={onPress}>
      Join
    </TextButton>,
  );
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
});

it.each([
  [{}, white],
  [{ secondary: true }, green],
  [{ secondaryNewDesign: true }, green],
])('shows a spinner that can be seen while busy: %j', (props, color) => {
  render(
    <TextButton {...props} busy>
      Join
    </TextButton>,
  );
  expect(screen.UNSAFE_getByType(ActivityIndicator).props.color).toBe(color);
});
