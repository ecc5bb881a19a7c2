import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';

import { MultiSlider } from './MultiSlider';

type Props = Partial<ComponentProps<typeof MultiSlider>> & { values: number[] };

const reports = jest.fn();
beforeEach(() => void reports.mockClear());

function Owner({ values: initial, ...sliderProps }: Props) {
  const [[currentMin, currentMax], setValues] = useState(initial);
  const change = (values: number[]) => {
    reports(values);
    setValues(values);
  };
  return (
    <MultiSlider
      names={['From', 'To']}
      max={10}
      {...{ currentMin, currentMax }}
      enabledTwo={initial.length === 2}
      onValuesChange={change}
      {...sliderProps}
    />
  );
}

const step = (thumb: number, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getAllByRole('slider')[thumb]!, 'accessibilityAction', { nativeEvent: { actionName } });

it('moves by its steps and stops at the ends', () => {
  render(<Owner values={[9]} />);
  step(0, 'increment');
  step(0, 'increment');
  expect(reports.mock.calls).toEqual([[[10]]]);
});

it('keeps the thumbs of a range a step apart', () => {
  render(<Owner values={[3, 5]} />);
  step(0, 'increment');
  step(0, 'increment');
  step(1, 'decrement');
  step(1, 'increment');
  expect(reports.mock.calls).toEqual([[[4, 5]], [[4, 6]]]);
});

it('takes the given values only', () => {
  render(<Owner values={[5, 50]} optionsArray={[0, 1, 5, 25, 50]} />);
  step(0, 'decrement');
  step(1, 'decrement');
  expect(reports.mock.calls).toEqual([[[1, 50]], [[1, 25]]]);
});
