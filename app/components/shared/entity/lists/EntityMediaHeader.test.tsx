import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';

import { EntityMediaHeader } from './EntityMediaHeader';

it.each([
  ['Jobs', 320, 30],
  ['Événements', 390, 30],
  ['Événements', 320, 27],
  ['Achat et recommandations', 320, 18],
])('keeps the words of "%s" whole on a window of %i', (title, width, size) => {
  Dimensions.set({ window: { width, height: 700, scale: 2, fontScale: 1 } });
  render(<EntityMediaHeader title={title} />);

  expect(StyleSheet.flatten(screen.getByRole('heading').props.style)).toMatchObject({ fontSize: size });
});
