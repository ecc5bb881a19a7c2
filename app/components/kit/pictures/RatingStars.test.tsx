import { fireEvent, render, screen } from '@testing-library/react-native';

import { FilledIcon } from './FilledIcon';
import { RatingStars } from './RatingStars';

it.each([
  [0, [0, 0, 0, 0, 0]],
  [2.25, [100, 100, 25, 0, 0]],
  [6, [100, 100, 100, 100, 100]],
])('fills the stars of a rating of %d', (rating, expected) => {
  render(<RatingStars rating={rating} />);
  expect(screen.UNSAFE_getAllByType(FilledIcon).map(star => star.props.fillPercentage)).toEqual(expected);
});

it('gives as many stars as the one that is tapped, and tells how many there are', () => {
  const onChange = jest.fn();
  render(<RatingStars rating={3} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('4'));
  expect(onChange).toHaveBeenCalledWith(4);
  expect(screen.getByRole('radio', { checked: true })).toBe(screen.getByLabelText('3'));
});
