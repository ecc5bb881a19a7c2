import { StyleSheet, Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';

import { escapeRegExp } from '@/core/collections';
import { vardumFonts, vardumFontWeights } from '@/core/tokens';

import { Text } from './Text';

type Props = {
  text?: string;
  /** What was searched for. */
  BoldedText?: string;
  style?: StyleProp<TextStyle>;
};

/** A search word counts where it begins a word; a single "b" counts everywhere. */
const patternOf = (word: string) => (/^b$/i.test(word) ? word : `\\b${escapeRegExp(word)}`);

/** Every second piece is one of the words. */
function splitAtWords(text: string, query: string) {
  const words = query.split(/ +/).filter(Boolean);
  if (!words.length) return [text];
  const patterns = words.sort((one, other) => other.length - one.length).map(patternOf);
  return text.split(new RegExp(`(${patterns.join('|')})`, 'gi'));
}

/** A search result's name with the searched words in bold. */
export function BoldedText({ text = '', BoldedText: query = '', style }: Props) {
  return (
    <Text alignLocale numberOfLines={1} style={[styles.text, style]}>
      {splitAtWords(text, query).map((piece, index) =>
        index % 2 ? (
          <PlatformText key={index} style={styles.bold}>
            {piece}
          </PlatformText>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, letterSpacing: 0.2, textAlign: 'left' },
  bold: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold },
});
