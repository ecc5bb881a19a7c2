import { StyleSheet, Text } from 'react-native';

import { vardumFonts, vardumFontWeights } from '@/core/tokens';

import type { PlacedMention } from '../mentions/mentionRanges';

/** The text with the names of its mentions in bold. Only the fields of iPhones can show that. */
export const boldNames = (text: string, mentions: PlacedMention[]) => [
  ...mentions.map(({ startIndex, endIndex }, index) => [
    text.slice(mentions[index - 1]?.endIndex ?? 0, startIndex),
    <Text key={startIndex} style={styles.name}>
      {text.slice(startIndex, endIndex)}
    </Text>,
  ]),
  text.slice(mentions.at(-1)?.endIndex),
];

const styles = StyleSheet.create({ name: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold } });
