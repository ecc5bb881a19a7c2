import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { closeTurns } from '@/core/text/direction';

import { reachAccents, Text, type TextProps } from './Text';
import { splitIntoSegments, type TextSegment } from './textSegments';

type Props = Omit<TextProps, 'children'> & {
  /** A catalog text, which may hold inline tags and numbered slots. */
  children?: ReactNode;
  /** Of the whole and of each of its pieces. */
  textStyle?: StyleProp<TextStyle>;
  /** Fills slot "%0%" with its first element, and so on: a link inside a sentence, for one. */
  map?: TextSegment[];
};

/** A sentence with bold, coloured or pressable pieces. */
export function TranslatedText({ children, style, textStyle, map, ...textProps }: Props) {
  const segments = typeof children === 'string' ? splitIntoSegments(children, map) : [];
  const look = [style, textStyle];
  return (
    // Its pieces have no boxes of their own.
    <Text style={[look, reachAccents(textProps, look)]}>
      {segments.map(({ text, ...segmentProps }, index) => (
        <Text key={index} style={textStyle} {...textProps} {...segmentProps}>
          {closeTurns(text)}
        </Text>
      ))}
    </Text>
  );
}
