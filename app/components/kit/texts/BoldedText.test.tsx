import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { BoldedText } from './BoldedText';

it.each([
  ['Brooklyn Bridge', 'br', ['Br', 'Br']],
  ['Brooklyn Bridge', 'rook', []],
  ['New York', 'new york', ['New', 'York']],
  ['New York', '  ', []],
  ['C++ (Berlin)', '+ (ber', ['+']],
  ['a.b|c', 'a.b|', ['a.b|']],
  ['Abby', 'b', ['b', 'b']],
  ['<b>Tom</b> & Co', 'tom amp', ['Tom']],
  ['קפה שלום', 'שלום', []],
])('%s searched for %j', (text, query, bolded) => {
  render(<BoldedText text={text} BoldedText={query} />);
  expect(screen.getByText(text)).toBeTruthy();
  const pieces = screen.root.findAll(
    ({ type, props }) => String(type) === 'Text' && StyleSheet.flatten(props.style)?.fontWeight === '700',
  );
  expect(pieces.map(({ props }) => props.children)).toEqual(bolded);
});
