import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { keepFocus } from '../inputs/keepFocus';

/** Takes the touches meant for what lay here before, and leaves the focus where it is. */
export const Cover = () => <View {...keepFocus} style={StyleSheet.absoluteFill} />;

type Props = {
  duration: number;
  /** What arrives, where one thing takes the place of another. */
  content?: unknown;
};

/** A second tap would hit what nobody has seen yet: until the content below has arrived, this lies over it. */
export function ArrivalCover({ duration, content }: Props) {
  const [arrived, setArrived] = useState<{ content: unknown }>();
  useEffect(() => {
    const timer = setTimeout(() => setArrived({ content }), duration);
    return () => clearTimeout(timer);
  }, [duration, content]);
  return arrived && arrived.content === content ? null : <Cover />;
}
