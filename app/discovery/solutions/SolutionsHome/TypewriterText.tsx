import { useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Text, type TextProps } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

import type { Direction } from './useTyping';

type Props = Omit<TextProps, 'children'> & {
  children: string;
  TextComponent?: ComponentType<TextProps>;
  typing?: Direction;
  /** Before the first letter of a new text, in ms. */
  initialDelay?: number;
  /** Between two letters. Without it, each takes its own time between the next two. */
  exactDelay?: number;
  minDelay?: number;
  maxDelay?: number;
  /** Rests after a letter, or at so many of them. */
  delayMap?: readonly { at: string | number | RegExp; delay: number }[];
  /** The text takes its whole room from the start. */
  fixed?: boolean;
  /** A letter has come or gone; tells how many are there now. */
  onTyped?: (letter: string, count: number) => void;
  /** All letters are there, or all are gone. */
  onTypingEnd?: () => void;
  /** Blinks after the text. */
  BlinkingCharComponent?: ReactNode;
};

type Run = {
  text: string;
  typing: Direction;
  /** How many letters are shown; one less than none tells that the last one has gone. */
  count: number;
  isNew: boolean;
};

const isAt = (at: string | number | RegExp, letter: string | undefined, count: number) =>
  at instanceof RegExp ? letter !== undefined && at.test(letter) : at === count || at === letter;

/** A text that types and erases itself, letter by letter. */
export function TypewriterText({
  children: text,
  TextComponent = Text,
  typing = 0,
  initialDelay = 200,
  minDelay = 20,
  maxDelay = 100,
  exactDelay,
  delayMap = [],
  fixed = false,
  onTyped,
  onTypingEnd,
  BlinkingCharComponent,
  ...textProps
}: Props) {
  const [run, setRun] = useState<Run>({ text, typing, count: 0, isNew: true });
  if (text !== run.text) setRun({ text, typing, count: 0, isNew: true });
  else if (typing !== run.typing) {
    // The first step in a new direction is taken at once. A whole text may go on after a rest.
    setRun({ ...run, typing, count: Math.min(run.count + typing, text.length), isNew: false });
  }

  const getDelay = (letter: string | undefined, count: number) =>
    delayMap.reduce(
      (sum, { at, delay }) => (isAt(at, letter, count) ? sum + delay : sum),
      exactDelay ?? Math.floor(minDelay + Math.random() * (maxDelay - minDelay + 1)),
    );
  const follow = useEffectEvent(() => {
    if (typing === 0) return undefined;
    const { count, isNew } = run;
    const step = () => setRun({ ...run, count: count + typing, isNew: false });
    if (isNew) return setTimeout(step, initialDelay);
    const letter = text[count - typing];
    if (letter !== undefined) onTyped?.(letter, count);
    if (text[count] !== undefined) return setTimeout(step, getDelay(letter, count));
    onTypingEnd?.();
    return undefined;
  });
  useEffect(() => {
    const next = follow();
    return () => clearTimeout(next);
  }, [run]);

  const shown = Math.max(0, run.count);
  return (
    <>
      <TextComponent {...textProps}>
        {text.slice(0, shown)}
        {fixed && <TextComponent color={vardumColors.transparent}>{text.slice(shown)}</TextComponent>}
      </TextComponent>
      {Boolean(BlinkingCharComponent) && <Blinking>{BlinkingCharComponent}</Blinking>}
    </>
  );
}

function Blinking({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const glide = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 250, useNativeDriver: hasNativeDriver });
    const blinking = Animated.loop(Animated.sequence([glide(1), glide(0)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
