import { act, render, screen } from '@testing-library/react-native';

import { isString } from '@/core/collections';

import { TypewriterText } from './TypewriterText';
import { useTyping } from './useTyping';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Box({ texts }: { texts: string[] }) {
  const { typingState, currentTypingText, handleTypings } = useTyping({ textDefinitions: texts, repeats: 2 });
  return (
    <TypewriterText testID="text" typing={typingState} exactDelay={80} onTypingEnd={handleTypings}>
      {currentTypingText}
    </TypewriterText>
  );
}

const read = () => [screen.getByTestId('text').props.children].flat(2).filter(isString).join('');

/** Each text that is seen, with the time at which it comes. */
function watch(duration: number) {
  const shown: string[] = [];
  for (let time = 0; time < duration; time += 10) {
    if (!shown.at(-1)?.endsWith(`: ${read()}`)) shown.push(`${time}: ${read()}`);
    act(() => jest.advanceTimersByTime(10));
  }
  return shown;
}

it('types a text, holds it and takes it away, then the next, until each has had its turns', () => {
  render(<Box texts={['ab', 'c']} />);
  const shown = watch(10_000);
  expect(shown.slice(0, 7)).toEqual(['0: ', '200: a', '280: ab', '1080: a', '1160: ', '1440: c', '2240: ']);
  expect(shown.slice(-2)).toEqual(['4840: a', '4920: ab']);
});

it('rests where it is told to, and tells of each letter', () => {
  const told: unknown[] = [];
  const rests = [
    { at: /\s/, delay: 100 },
    { at: 'a', delay: 50 },
    { at: 3, delay: 20 },
  ];
  render(
    <TypewriterText
      testID="text"
      typing={1}
      initialDelay={0}
      minDelay={10}
      maxDelay={10}
      delayMap={rests}
      onTyped={(...letter) => told.push(letter)}>
      a bc
    </TypewriterText>,
  );
  expect(watch(500)).toEqual(['0: ', '10: a', '70: a ', '180: a b', '210: a bc']);
  expect(told).toEqual([
    ['a', 1],
    [' ', 2],
    ['b', 3],
    ['c', 4],
  ]);
});

it('can take its whole room from the start', () => {
  render(
    <TypewriterText fixed testID="text">
      abc
    </TypewriterText>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent('abc');
});
