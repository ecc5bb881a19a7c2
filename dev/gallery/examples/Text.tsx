import { StyleSheet, View } from 'react-native';

import { BoldedText } from '@/components/kit/texts/BoldedText';
import { ExpandableText } from '@/components/kit/texts/ExpandableText';
import { HTMLView } from '@/components/kit/texts/HTMLView';
import { Link } from '@/components/kit/texts/Link';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { OverlayText } from '@/components/kit/texts/OverlayText';
import { Text } from '@/components/kit/texts/Text';
import { TextInLine } from '@/components/kit/texts/TextInLine';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { TruncatedMultiLineName } from '@/components/kit/texts/TruncatedMultiLineName';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

export const examples: Examples = {
  Weights: ({ title }) => (
    <>
      <Text light>{title}</Text>
      <Text>{title}</Text>
      <Text medium>{title}</Text>
      <Text bold>{title}</Text>
      <Text bolder>{title}</Text>
    </>
  ),
  'Aligned to its language': ({ sentence }) => (
    <>
      <Text alignLocale>{sentence}</Text>
      <Text center>{sentence}</Text>
      <Text forceLTR>{sentence}</Text>
    </>
  ),
  TranslatedText: () => (
    <TranslatedText map={[{ text: 'our terms', color: vardumColors.azure, onPress: () => {} }]}>
      {'<b>Bold</b>, <green>green</green>, <strikeOpacity>12 €</strikeOpacity> and a link to %0%.'}
    </TranslatedText>
  ),
  Link: ({ title }) => <Link onPress={() => {}}>{title}</Link>,
  'BoldedText, searched for its first letters': ({ title }) => (
    <BoldedText text={title} BoldedText={title.slice(0, 2)} />
  ),
  ExpandableText: ({ paragraph, name }) => (
    <ExpandableText numberOfLines={3} lineHeight={20} ctaText="See More" isRightToLeft={/[א-ת]/.test(name)}>
      {paragraph}
    </ExpandableText>
  ),
  HTMLView: ({ name }) => <HTMLView html={`By <b>${name}</b>, <em>yesterday</em>`} />,
  LocalTimeOffsetIndicator: () => (
    <Text>
      20:00
      <LocalTimeOffsetIndicator />
    </Text>
  ),
  TextInLine: ({ word }) => <TextInLine>{word}</TextInLine>,
  TruncatedMultiLineName: ({ name }) => <TruncatedMultiLineName name={name} bold size={16} />,
  OverlayText: () => (
    <View style={styles.tile}>
      <OverlayText text="+ 12" borderRadius={10} />
    </View>
  ),
};

const styles = StyleSheet.create({
  tile: { width: 90, height: 90, borderRadius: 10, backgroundColor: vardumColors.apricot },
});
