import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '../buttons/Touchable';

const SECOND_TAP = 400;

/** For what becomes another thing when it is pressed, as buttons do: whoever taps twice means the first one. */
export function ChangeCover({ content }: { content?: string }) {
  const [settled, settle] = useState(content);
  useEffect(() => {
    const timer = setTimeout(() => settle(content), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [content]);
  return settled === content ? null : <Touchable aria-hidden focusable={false} style={StyleSheet.absoluteFill} />;
}
