import { act, render, screen } from '@testing-library/react-native';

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

const read = () => screen.getByTestId('text').props.children.at(-1);

it('types a text, holds it and takes it away, then the next, until each has had its turns', () => {
  render(<Box texts={['ab', 'c']} />);
  const shown: string[] = [];
  for (let time = 0; time < 10_000; time += 10) {
    if (!shown.at(-1)?.endsWith(`: ${read()}`)) shown.push(`${time}: ${read()}`);
    act(() => jest.advanceTimersByTime(10));
  }
  expect(shown.slice(0, 7)).toEqual(['0: ', '200: a', '280: ab', '1080: a', '1160: ', '1440: c', '2240: ']);
  expect(shown.slice(-2)).toEqual(['4840: a', '4920: ab']);
});
