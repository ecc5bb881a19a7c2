import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { turnedRow } from '@/components/kit/layout/TurningRow';
import { drawMarkup, type MarkupLooks } from '@/components/kit/texts/drawMarkup';
import { rightToLeft, Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import type { MarkupNode } from '@/core/text/markupTree';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

import { getFirstText, type Block } from './readRichText';
import { TextPicture } from './TextPicture';

export type TextLooks = {
  markup: MarkupLooks;
  /** Of the text that no tag gives a look of its own. */
  style?: StyleProp<TextStyle>;
  fontSize: number;
  lineHeight: number;
  isRightToLeft: boolean;
  /** Nor may the items of lists turn. */
  disableRtl: boolean;
  selectable?: boolean;
};

type LinesProps = { nodes: MarkupNode[]; looks: TextLooks; style?: StyleProp<TextStyle> };

/** One flowing text. */
export const TextLines = ({ nodes, looks, style }: LinesProps) => (
  <Text
    lineHeight={looks.lineHeight}
    selectable={looks.selectable}
    style={[looks.isRightToLeft && rightToLeft, looks.style, style]}>
    {drawMarkup(nodes, looks.markup)}
  </Text>
);

type Props = { blocks: Block[]; looks: TextLooks };

/** A rich text as it was laid out: its paragraphs, headings, lists, quotes and pictures. */
export const RichTextBlocks = ({ blocks, looks }: Props) =>
  blocks.map((block, index) => {
    switch (block.type) {
      case 'text':
        return (
          <TextLines
            key={index}
            nodes={block.nodes}
            looks={looks}
            style={block.heading && [headings[block.heading], index > 0 && styles.furtherHeading]}
          />
        );
      case 'list':
        return (
          <View key={index} style={styles.list}>
            {block.items.map((item, row) => (
              <ListItem key={row} blocks={item} number={block.isOrdered ? row + 1 : undefined} looks={looks} />
            ))}
          </View>
        );
      case 'quote':
        return <Quote key={index} className={block.class} blocks={block.blocks} looks={looks} />;
      case 'picture':
        return <TextPicture key={index} uri={block.uri} />;
    }
  });

function ListItem({ blocks, number, looks }: Props & { number?: number }) {
  const { fontSize, lineHeight, disableRtl } = looks;
  const isRightToLeft = !disableRtl && isRTL(getFirstText(blocks));
  const margins = isRightToLeft ? styles.markOnRight : styles.markOnLeft;
  const dotSize = fontSize / 2.8;
  return (
    <View style={[turnedRow(isRightToLeft), styles.item]}>
      {number ? (
        <Text size={fontSize} lineHeight={lineHeight} style={margins}>
          {isRightToLeft ? `.${number}` : `${number}.`}
        </Text>
      ) : (
        <View
          style={[
            styles.dot,
            margins,
            { width: dotSize, height: dotSize, borderRadius: dotSize, marginTop: fontSize / 2 },
          ]}
        />
      )}
      <View style={styles.itemContent}>
        <RichTextBlocks blocks={blocks} looks={{ ...looks, isRightToLeft }} />
      </View>
    </View>
  );
}

function Quote({ className, blocks, looks }: Props & { className?: string }) {
  if (className === 'unsplash') {
    return (
      <View>
        <RichTextBlocks blocks={blocks} looks={looks} />
      </View>
    );
  }
  if (className === 'unsplashCredits') {
    return (
      <View style={styles.credits}>
        <RichTextBlocks blocks={blocks} looks={{ ...looks, style: styles.creditsText, lineHeight: CREDITS_HEIGHT }} />
      </View>
    );
  }
  return (
    <View style={[styles.quote, looks.isRightToLeft ? styles.quoteOnRight : styles.quoteOnLeft]}>
      <RichTextBlocks blocks={blocks} looks={looks} />
    </View>
  );
}

/** Also of their line, so that no other shows. */
const CREDITS_HEIGHT = 30;

const bold: TextStyle = { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold };

const headings = StyleSheet.create({
  h1: { ...bold, fontSize: 32, lineHeight: 38 },
  h2: { ...bold, fontSize: 26, lineHeight: 32 },
  h3: { ...bold, fontSize: 20, lineHeight: 27 },
  h4: { fontSize: 16, lineHeight: 27 },
  h5: { fontSize: 13, lineHeight: 17 },
  h6: { fontSize: 12, lineHeight: 16 },
});

const styles = StyleSheet.create({
  furtherHeading: { marginTop: 10 },
  list: { marginTop: 2 },
  item: { alignItems: 'flex-start', marginTop: 2, marginBottom: 8 },
  itemContent: { flex: 1 },
  markOnLeft: { marginLeft: 10, marginRight: 10 },
  markOnRight: { marginLeft: 10, marginRight: 20 },
  dot: { backgroundColor: vardumColors.black },
  quote: { marginVertical: 5, borderColor: vardumColors.b90 },
  quoteOnLeft: { borderLeftWidth: 3, paddingLeft: 10 },
  quoteOnRight: { borderRightWidth: 3, paddingRight: 10 },
  credits: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: CREDITS_HEIGHT,
    overflow: 'hidden',
    paddingHorizontal: 10,
    backgroundColor: vardumColors.realBlack,
  },
  creditsText: { fontSize: 11, color: vardumColors.white },
});
