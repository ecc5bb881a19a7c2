import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { keepFocus } from '../inputs/keepFocus';

/** Takes the touches meant for what lay here before, and leaves the focus where it is. */
export const Cover = () => <View {...keepFocus} style={StyleSheet.absoluteFill} />;

/** A second tap would hit what nobody has seen yet: until the content below has arrived, this lies over it. */
export function ArrivalCover({ duration }: { duration: number }) {
  const [isThere, setIsThere] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsThere(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return isThere && <Cover />;
}
