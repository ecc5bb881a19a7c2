import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { AwesomeIcon, VardumIcon } from './index';

const looks = (glyph: string) =>
  StyleSheet.flatten(screen.getByText(glyph, { includeHiddenElements: true }).props.style);

it.each([
  [undefined, 'chevron-right', '\uf054', 'FontAwesome5Pro-Light'],
  ['solid', 'chevron-right', '\uf054', 'FontAwesome5Pro-Solid'],
  ['brands', 'whatsapp', '\uf232', 'FontAwesome5Brands-Regular'],
  [undefined, 'constructor', '?', 'FontAwesome5Pro-Light'],
] as const)('draws a general glyph in the weight %s: %s', (weight, name, glyph, fontFamily) => {
  render(<AwesomeIcon name={name} weight={weight} allowFontScaling />);
  expect(looks(glyph)).toMatchObject({ fontFamily, fontSize: 14 });
  expect(screen.getByText(glyph, { includeHiddenElements: true }).props.allowFontScaling).toBe(false);
});

it("draws what a general icon holds after its glyph, and the caller's style last", () => {
  render(
    <AwesomeIcon name="star" size={20} color="red" style={{ color: 'blue' }}>
      <Text>4.5</Text>
    </AwesomeIcon>,
  );
  expect(looks('\uf0054.5')).toMatchObject({ fontSize: 20, color: 'blue' });
});

it("draws a glyph of the app's own font", () => {
  render(<VardumIcon name="z-like" size={22} color="red" />);
  expect(looks('\ue85e')).toMatchObject({ fontFamily: 'vardum', fontSize: 22, color: 'red' });
});
