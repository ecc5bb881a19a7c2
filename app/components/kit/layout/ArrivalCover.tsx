import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { keepFocus } from '../inputs/keepFocus';

// What doesn't listen to touches hands them on, and a phone may not even build a view for it.
const takeTouch = () => true;

/** Takes the touches meant for what lay here before, and leaves the focus where it is. */
export const Cover = () => <View {...keepFocus} onStartShouldSetResponder={takeTouch} style={styles.cover} />;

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

const styles = StyleSheet.create({
  // Headers lie above what follows them, and on a phone also above what follows the views around them.
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
});
