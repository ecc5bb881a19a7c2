import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { makeStore } from '@/store/makeStore';

import { PriceInput } from './PriceInput';
import { withStore } from '../../../../test/withStore';

function Example() {
  const [price, setPrice] = useState('');
  return <PriceInput placeholderKey="price" price={price} onChange={setPrice} onFocus={() => undefined} />;
}

it.each([
  ['1,200', '1200', '1200'],
  ['12,50', '12.50', '12'],
  ['-', '-', '-'],
])('shows what will be sent of %s once it is written', (typed, whileTyping, afterwards) => {
  render(<Example />, withStore(makeStore()));
  const field = () => screen.getByTestId('postEditorPrice');
  fireEvent.changeText(field(), typed);
  expect(field().props.value).toBe(whileTyping);
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(afterwards);
});
