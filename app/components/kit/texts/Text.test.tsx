import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text as PlatformText } from 'react-native';

import { Text, type TextProps } from './Text';

function looksOf(props: TextProps) {
  render(<Text testID="text" {...props} />);
  return StyleSheet.flatten(screen.getByTestId('text').props.style);
}

it.each<[string, TextProps, object]>([
  ['medium before bold', { medium: true, bold: true }, { fontWeight: '600' }],
  ['bold before bolder', { bold: true, bolder: true }, { fontWeight: '700' }],
  ['bolder alone', { bolder: true }, { fontWeight: '800' }],
  ['its own size for 0', { size: 0, lineHeight: 0 }, { fontSize: 14, lineHeight: 20 }],
  [
    'room for its accents',
    { size: 24, lineHeight: 24, style: { marginVertical: 10 } },
    { lineHeight: 24, paddingTop: 4, marginTop: 6 },
  ],
  ["the caller's style last", { size: 20, color: 'red', style: { color: 'blue' } }, { fontSize: 20, color: 'blue' }],
])('takes %s', (_name, props, looks) => {
  expect(looksOf(props)).toMatchObject(looks);
});

const hebrew = 'שלום';

it.each<[string, TextProps, object]>([
  ['a Hebrew text', { children: hebrew, center: true }, { writingDirection: 'rtl', textAlign: 'right' }],
  ['pieces of which the first is Hebrew', { children: [hebrew, ' Dana'] }, { writingDirection: 'rtl' }],
  [
    'a first piece with a look of its own',
    { children: [<PlatformText key="a">{hebrew}</PlatformText>, ' Dana'] },
    { writingDirection: 'rtl' },
  ],
  [
    'a Hebrew text that is forced',
    { children: hebrew, forceLTR: true },
    { writingDirection: 'rtl', textAlign: 'left' },
  ],
])('lays out from right to left %s', (_name, props, looks) => {
  expect(looksOf({ alignLocale: true, ...props })).toMatchObject(looks);
});

it.each<[string, TextProps]>([
  ['an English text', { children: 'Dana', alignLocale: true }],
  ['a number first', { children: [7, hebrew], alignLocale: true }],
  ['a Hebrew text by default', { children: hebrew }],
])('leaves as it is %s', (_name, props) => {
  expect(looksOf(props)).not.toHaveProperty('writingDirection');
});

it('puts the direction marks before the content, and lets nobody but the caller scale the text', () => {
  render(
    <Text forceLTR forceRTL>
      12:30
    </Text>,
  );
  expect(screen.getByText('\u202A\u200F12:30').props.allowFontScaling).toBe(false);
});
