import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { ExpandableText, type ExpandableTextProps } from '@/components/kit/texts/ExpandableText';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFontWeights } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { joinBlocks, readRichText } from './readRichText';
import { RichTextBlocks, TextLines } from './RichTextBlocks';
import { TranslateButton } from './TranslateButton';

export const translateBtnPositions = { BOTTOM: 0, TOP: 1, NONE: 2 } as const;

export type HtmlTextProps = Omit<ExpandableTextProps, 'children' | 'isRightToLeft' | 'hasBlocks'> & {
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

/**
 * Members' rich text. In full, or where `showExpand` asks for it, it is laid out as it was written; else it is one
 * flowing text without pictures and quotes, cut after some lines.
 */
export function HtmlText({
  value,
  showFullText = false,
  showExpand,
  numberOfLines = 3,
  lineHeight = 20,
  ctaText,
  textStyle,
  aStyle,
  wrapperStyle,
  disableRtl = false,
  selectable,
  translateBtnPosition = showFullText ? translateBtnPositions.TOP : translateBtnPositions.BOTTOM,
  showTranslateButton = true,
  onLinkPress,
  ...expandableProps
}: HtmlTextProps) {
  const { t } = useTexts();
  // A translation that comes late belongs to another text.
  const [translation, setTranslation] = useState({ of: value, text: value });
  const shown = translation.of === value ? translation.text : value;
  const blocks = readRichText(shown, { withShortAddresses: Boolean(onLinkPress) });
  const hasBlocks = showFullText || showExpand === true;
  const lines = hasBlocks ? [] : joinBlocks(blocks);
  if (!(hasBlocks ? blocks : lines).length) return null;

  const isRightToLeft = !disableRtl && isRTL(shown);
  const { fontSize = 14 } = StyleSheet.flatten(textStyle) ?? {};
  const looks = {
    markup: {
      tagsStyles: { a: onLinkPress && [styles.link, aStyle] },
      classesStyles: { unsplashLink: styles.creditsLink, bullet: { fontSize: 1.4 * fontSize } },
      onLinkPress,
    },
    style: textStyle,
    fontSize,
    lineHeight,
    isRightToLeft,
    disableRtl,
    selectable,
  };

  return (
    <View style={[translateBtnPosition === translateBtnPositions.TOP && styles.reversed, wrapperStyle]}>
      <ExpandableText
        {...expandableProps}
        {...{ showFullText, showExpand, hasBlocks, numberOfLines, lineHeight, textStyle, isRightToLeft, selectable }}
        ctaText={ctaText ?? t('page.view.review_item.see_more')}>
        {hasBlocks ? <RichTextBlocks blocks={blocks} looks={looks} /> : <TextLines nodes={lines} looks={looks} />}
      </ExpandableText>
      {showTranslateButton && translateBtnPosition !== translateBtnPositions.NONE && (
        <TranslateButton key={value} initialValue={value} onChange={text => setTranslation({ of: value, text })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  reversed: { flexDirection: 'column-reverse' },
  link: { color: vardumColors.azure, fontWeight: 'bold' },
  creditsLink: {
    fontSize: 11,
    fontWeight: vardumFontWeights.regular,
    color: vardumColors.white,
    textDecorationLine: 'underline',
  },
});
