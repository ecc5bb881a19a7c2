import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { AvatarsList } from './AvatarsList';

const members = Array.from({ length: 7 }, (_, index) => ({ id: String(index), name: `M${index}` }));

it.each([
  ['small1', 7, { width: 92, height: 30 }, [0, 20, 40, 60]],
  ['extraTiny', 7, { width: 58.4, height: 18 }, [0, 11.8, 23.6, 35.4]],
  ['medium1', 1, { width: 32, height: 30 }, [0]],
] as const)('lays out %s avatars of %d members', (size, count, row, edges) => {
  render(<AvatarsList list={members.slice(0, count)} size={size} />);
  const { width, height } = StyleSheet.flatten(screen.root.props.style);
  expect({ width: Number(width.toFixed(1)), height }).toEqual(row);
  const lefts = screen.root.children.map(
    ring => typeof ring === 'object' && Number(StyleSheet.flatten(ring.props.style).left.toFixed(1)),
  );
  expect(lefts).toEqual(edges);
});
