import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** A second tap would hit what nobody has seen yet: until the content below has arrived, this lies over it. */
export function ArrivalCover({ duration }: { duration: number }) {
  const [isThere, setIsThere] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsThere(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return isThere && <View style={StyleSheet.absoluteFill} />;
}
