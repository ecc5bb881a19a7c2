import { StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { isOnlyEmoji } from '@/core/text/emoji';
import { vardumColors } from '@/core/tokens';

import type { ShownMessage } from '../messageRun';

/** The service writes a line's end behind its break as well. */
const lineBreaks = /<br\s*\/?>\n?/g;

const tagsWithAttributes = /<([a-z]\w*)\s([^>]*)>/gi;

/** Others may send any markup: of its attributes only a link's address counts, so that no text loads a picture. */
const dropAttributes = (markup: string) =>
  markup.replace(tagsWithAttributes, (_tag, name: string, attributes: string) => {
    const [address = ''] = (name.toLowerCase() === 'a' && /\bhref=("[^"]*"|'[^']*'|[^\s"']+)/i.exec(attributes)) || [];
    return address ? `<${name} ${address}>` : `<${name}>`;
  });

/** What a message says. Nothing but emoji is drawn large. */
export function MessageText({ message: { text, html } }: { message: ShownMessage }) {
  if (isOnlyEmoji(text)) {
    return (
      <Text size={50} lineHeight={60} testID="chatMessageText" style={styles.emoji}>
        {text}
      </Text>
    );
  }
  return (
    <HtmlTextWithLinks
      showFullText
      text={dropAttributes((html || text || '').trim()).replace(lineBreaks, '\n')}
      lineHeight={LINE_HEIGHT}
      textStyle={styles.text}
      wrapperStyle={styles.box}
      testID="chatMessageText"
    />
  );
}

const LINE_HEIGHT = 19;

const styles = StyleSheet.create({
  box: { paddingVertical: 8, paddingHorizontal: 12 },
  text: { fontSize: 16, color: vardumColors.black },
  emoji: { paddingHorizontal: 8 },
});
