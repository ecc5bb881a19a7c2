import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { drawMarkup } from '@/components/kit/texts/drawMarkup';
import { ExpandableText, type ExpandableTextProps } from '@/components/kit/texts/ExpandableText';
import { rightToLeft, Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { parseMarkup } from '@/core/text/markupTree';
import { ALLOWED_RICH_TEXT_TAGS } from '@/core/text/richTextTags';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

export const translateBtnPositions = { BOTTOM: 0, TOP: 1, NONE: 2 } as const;

export type HtmlTextProps = Omit<ExpandableTextProps, 'children' | 'isRightToLeft'> & {
  /** Members' markup. */
  value: string;
  /** Of links. */
  aStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  disableRtl?: boolean;
  /** Where administrators find the translation: above a text shown in full, else below. */
  translateBtnPosition?: (typeof translateBtnPositions)[keyof typeof translateBtnPositions];
  showTranslateButton?: boolean;
  /** Receives a link's target. Without it links are plain text. */
  onLinkPress?: (target: string) => void;
};

/** A "<" that neither opens nor closes an allowed tag is one that a member has typed. */
const typedBrackets = new RegExp(`<(?!/?(${ALLOWED_RICH_TEXT_TAGS.join('|')})(\\s|/?>))`, 'gi');

const prepare = (value: string) =>
  value
    .replace(typedBrackets, '&lt;')
    .replace(/\r/g, '')
    .replace(/\n/g, '<br/>')
    .replace(/<br\/>$/, '');

/**
 * Members' rich text as one flowing text, cut after some lines. Pictures, quotes, lists with rows of their own and the
 * control for translation are still to come.
 */
export function HtmlText({
  value,
  numberOfLines = 3,
  lineHeight = 20,
  ctaText,
  textStyle,
  aStyle,
  wrapperStyle,
  disableRtl = false,
  selectable,
  onLinkPress,
  ...expandableProps
}: HtmlTextProps) {
  const { t } = useTexts();
  const markup = prepare(value);
  if (!markup) return null;

  const isRightToLeft = !disableRtl && isRTL(markup);
  const content = drawMarkup(parseMarkup(markup), {
    tagsStyles: { a: onLinkPress && [styles.link, aStyle] },
    onLinkPress,
  });
  return (
    <View style={wrapperStyle}>
      <ExpandableText
        {...expandableProps}
        numberOfLines={numberOfLines}
        lineHeight={lineHeight}
        ctaText={ctaText ?? t('page.view.review_item.see_more')}
        textStyle={textStyle}
        isRightToLeft={isRightToLeft}
        selectable={selectable}>
        <Text lineHeight={lineHeight} selectable={selectable} style={[isRightToLeft && rightToLeft, textStyle]}>
          {content}
        </Text>
      </ExpandableText>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { color: vardumColors.azure, fontWeight: 'bold' },
});
