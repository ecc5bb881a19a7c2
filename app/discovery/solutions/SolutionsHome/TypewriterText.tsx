import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Text, type TextProps } from '@/components/kit/texts/Text';

import type { Direction } from './useTyping';

type Props = Omit<TextProps, 'children'> & {
  children: string;
  typing?: Direction;
  /** Before the first letter of a new text, in ms. */
  initialDelay?: number;
  /** Between two letters. */
  exactDelay?: number;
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

/** A text that types and erases itself, letter by letter. */
export function TypewriterText({
  children: text,
  typing = 0,
  initialDelay = 200,
  exactDelay = 80,
  onTypingEnd,
  BlinkingCharComponent,
  ...textProps
}: Props) {
  const [run, setRun] = useState<Run>({ text, typing, count: 0, isNew: true });
  if (text !== run.text) setRun({ text, typing, count: 0, isNew: true });
  // The first step in a new direction is taken at once.
  else if (typing !== run.typing) setRun({ ...run, typing, count: run.count + typing });

  const follow = useEffectEvent(() => {
    if (typing === 0) return undefined;
    const step = () => setRun({ ...run, count: run.count + typing, isNew: false });
    if (run.isNew) return setTimeout(step, initialDelay);
    if (run.count >= 0 && run.count < text.length) return setTimeout(step, exactDelay);
    onTypingEnd?.();
    return undefined;
  });
  useEffect(() => {
    const next = follow();
    return () => clearTimeout(next);
  }, [run]);

  return (
    <>
      <Text {...textProps}>{text.slice(0, Math.max(0, run.count))}</Text>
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
