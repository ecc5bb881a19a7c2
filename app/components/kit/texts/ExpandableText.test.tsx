import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { ExpandableText } from './ExpandableText';

const story = 'A long story';

function Example(props: Partial<ComponentProps<typeof ExpandableText>>) {
  return (
    <ExpandableText numberOfLines={3} lineHeight={20} ctaText="See More" testID="text" {...props}>
      {props.children ?? story}
    </ExpandableText>
  );
}

/** The hidden copy tells how high the whole text is. */
function measure(height: number) {
  const [copy] = screen.root.findAll(({ type, props }) => String(type) === 'View' && Boolean(props.onLayout));
  if (copy) fireEvent(copy, 'layout', { nativeEvent: { layout: { height } } });
  return Boolean(copy);
}

const shownLines = () => screen.getByTestId('text').props.numberOfLines;

it('shows its first lines, and all of itself after a press', () => {
  render(<Example />);
  measure(80);
  expect(shownLines()).toBe(3);
  fireEvent.press(screen.getByText('... See More'));
  expect(shownLines()).toBe(0);
  expect(screen.queryByText('... See More')).toBeNull();
  fireEvent.press(screen.getByTestId('text'));
  expect(shownLines()).toBe(3);
});

it('has nothing to expand when all of it fits', () => {
  render(<Example />);
  // Three lines of 53 pixels, at 2.625 pixels to a point.
  measure(159 / 2.625);
  expect(screen.queryByText('... See More')).toBeNull();
  fireEvent.press(screen.getByTestId('text'));
  expect(shownLines()).toBe(3);
});

it('leaves a press to the card around it unless it has more to show', () => {
  const openCard = jest.fn();
  render(
    <Pressable onPress={openCard}>
      <Example />
    </Pressable>,
  );
  measure(60);
  fireEvent.press(screen.getByTestId('text'));
  expect(openCard).toHaveBeenCalledTimes(1);

  screen.rerender(
    <Pressable onPress={openCard}>
      <Example>A longer story</Example>
    </Pressable>,
  );
  measure(200);
  fireEvent.press(screen.getByTestId('text'));
  expect(shownLines()).toBe(0);
  expect(openCard).toHaveBeenCalledTimes(1);
});

it("leaves presses to its owner's handler", () => {
  const onPress = jest.fn();
  render(<Example onPress={onPress} isRightToLeft />);
  measure(200);
  fireEvent.press(screen.getByText('See More ...'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(shownLines()).toBe(3);
});

it('measures each text once and stays expanded', () => {
  render(<Example />);
  measure(200);
  fireEvent.press(screen.getByTestId('text'));
  screen.rerender(<Example />);
  expect(measure(200)).toBe(false);
  screen.rerender(<Example>Another long story</Example>);
  expect(measure(200)).toBe(true);
  expect(shownLines()).toBe(0);
});

it('cuts what is no text by its height', () => {
  render(<Example hasBlocks />);
  measure(200);
  expect(screen.getByTestId('text').props.style).toMatchObject({ maxHeight: 60, overflow: 'hidden' });
  fireEvent.press(screen.getByText('... See More'));
  expect(screen.getByTestId('text').props.style).toBeFalsy();
});
