import { fireEvent, render, screen } from '@testing-library/react-native';

import { vardumColors } from '@/core/tokens';

import { splitIntoSegments, type TextSegment } from './textSegments';
import { TranslatedText } from './TranslatedText';

const { azure, green, lightIndigo } = vardumColors;

it.each<[string, TextSegment[]]>([
  [
    'Hi <b>you</b>, see %0%',
    [{ text: 'Hi ' }, { text: 'you', bold: true }, { text: ', see ' }, { text: 'terms', size: 9 }],
  ],
  ['<azure>x</green>', [{ text: 'x', color: azure }]],
  [
    '<boldLightIndigo>two\nlines</boldLightIndigo>!',
    [{ text: 'two\nlines', color: lightIndigo, bold: true }, { text: '!' }],
  ],
  ['<green><b>x</b></green>', [{ text: '<b>x</b>', color: green }]],
  ['<b>x', [{ text: '<b>x' }]],
  ['%2%', [{ text: '%2%' }]],
  ['%01%', [{ text: '%01%' }]],
  ['50% off', [{ text: '50% off' }]],
])('splits %j', (text, segments) => {
  expect(splitIntoSegments(text, [{ text: 'terms', size: 9 }])).toEqual(segments);
});

it('makes the piece of a slot pressable inside its sentence', () => {
  const onPress = jest.fn();
  render(<TranslatedText map={[{ text: 'our terms', onPress }]}>You agree to %0%.</TranslatedText>);
  fireEvent.press(screen.getByText('our terms'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('You agree to our terms.')).toBeTruthy();
});

it('has room for the accents of its pieces', () => {
  render(
    <TranslatedText size={22} lineHeight={22}>
      École
    </TranslatedText>,
  );
  expect(screen.root).toHaveStyle({ paddingTop: 4, marginTop: -4 });
});
