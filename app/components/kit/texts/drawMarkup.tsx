import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import type { MarkupElement, MarkupNode } from '@/core/text/markupTree';
import { vardumFonts, vardumFontWeights } from '@/core/tokens';

type Styles = Partial<Record<string, StyleProp<TextStyle>>>;

export type MarkupLooks = {
  /** By tag name. */
  tagsStyles?: Styles;
  /** By class. */
  classesStyles?: Styles;
  /** Of all text that no tag gives a look of its own. */
  baseFontStyle?: StyleProp<TextStyle>;
  /** Receives a link's target. Without it links are plain text. */
  onLinkPress?: (target: string) => void;
};

const blocks = new Set(['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'p', 'ul', 'ol', 'li', 'blockquote', 'div']);

const isBlock = (node?: MarkupNode) => typeof node === 'object' && blocks.has(node.tag);
const isBreak = (node?: MarkupNode) => typeof node === 'object' && node.tag === 'br';

/** Markup often holds blocks without anything in them, which take no line. */
const isEmpty = (node: MarkupNode): boolean =>
  typeof node === 'object' && isBlock(node) && node.children.every(isEmpty);

/** Parsed markup as pieces of one flowing text; paragraphs and the like begin on a line of their own. */
export const drawMarkup = (nodes: MarkupNode[], looks: MarkupLooks): ReactNode[] =>
  nodes
    .filter(node => !isEmpty(node))
    .flatMap((node, index, drawn) => {
      const piece =
        typeof node === 'string' ? drawText(node, index, looks) : <Piece key={index} element={node} looks={looks} />;
      const before = drawn[index - 1];
      const startsLine = isBlock(before) || (index > 0 && isBlock(node) && !isBreak(before));
      return startsLine ? ['\n', piece] : piece;
    });

/** Each item begins with its sign or number. */
const withMarks = (list: MarkupElement): MarkupNode[] =>
  list.children
    .filter(item => typeof item === 'object')
    .map((item, index) => ({
      ...item,
      children: [`${INDENT}${list.tag === 'ol' ? `${index + 1}.` : '•'}\u00A0`, ...item.children],
    }));

const INDENT = '\u00A0'.repeat(4);

const drawText = (text: string, key: number, { baseFontStyle }: MarkupLooks) =>
  baseFontStyle ? (
    <Text key={key} style={baseFontStyle}>
      {text}
    </Text>
  ) : (
    text
  );

function Piece({ element, looks }: { element: MarkupElement; looks: MarkupLooks }) {
  const { tagsStyles, classesStyles, baseFontStyle, onLinkPress } = looks;
  const { tag, href } = element;
  const children = tag === 'ul' || tag === 'ol' ? withMarks(element) : element.children;
  if (isBreak(element)) return '\n';
  if (tag === 'img') return null;
  return (
    <Text
      style={[baseFontStyle, ownLooks[tag], tagsStyles?.[tag], classesStyles?.[element.class ?? '']]}
      {...(href && onLinkPress && { role: 'link', onPress: () => onLinkPress(href) })}>
      {drawMarkup(children, { ...looks, baseFontStyle: undefined })}
    </Text>
  );
}

const bold: TextStyle = { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold };

const ownLooks: Styles = StyleSheet.create({
  b: bold,
  strong: bold,
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
});
