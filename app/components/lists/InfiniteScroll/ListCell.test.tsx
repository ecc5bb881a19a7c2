import { fireEvent, render, screen } from '@testing-library/react-native';

import { ListCell } from './ListCell';

it('tells the list of its size, and takes no harm from one that has forgotten it', () => {
  const onLayout = jest.fn();
  render(<ListCell testID="cell" onLayout={onLayout} />);
  const layout = { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 60 } } };
  fireEvent(screen.getByTestId('cell'), 'layout', layout);
  expect(onLayout).toHaveBeenCalledWith(layout);

  onLayout.mockImplementation(() => {
    throw new Error('index out of bounds');
  });
  fireEvent(screen.getByTestId('cell'), 'layout', layout);
  expect(onLayout).toHaveBeenCalledTimes(2);
});
