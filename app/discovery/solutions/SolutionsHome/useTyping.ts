import { useEffect, useRef, useState } from 'react';

/** Letters are added, taken away, or left as they are. */
export type Direction = 1 | 0 | -1;

type Options = { textDefinitions?: readonly string[]; repeats?: number };

/** How long a text stands before it is taken away. */
const HOLD = 800;

/** How many texts have come and gone on all boxes of the app, counted anew whenever another one appears. */
let cycles = 0;

/** Has texts typed and erased one after the other, until each has been shown often enough. */
export function useTyping({ textDefinitions = [], repeats = 1 }: Options) {
  const [index, setIndex] = useState(0);
  const [typingState, setTypingState] = useState<Direction>(1);
  const holding = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    cycles = 0;
    return () => clearTimeout(holding.current);
  }, []);

  /** For the end of each run, in either direction. */
  const handleTypings = () => {
    if (cycles >= textDefinitions.length * repeats) setTypingState(0);
    else if (typingState === -1) {
      setTypingState(1);
      setIndex((index + 1) % textDefinitions.length);
      cycles += 1;
    } else {
      clearTimeout(holding.current);
      holding.current = setTimeout(() => setTypingState(-1), HOLD);
    }
  };
  return { typingState, currentTypingText: textDefinitions[index] ?? '', handleTypings };
}
