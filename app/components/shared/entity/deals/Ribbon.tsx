import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { dropShadow } from '@/components/kit/layout/dropShadow';
import { Triangle } from '@/components/kit/layout/Triangle';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** May hold inline tags. */
  value: string;
  isRTL?: boolean;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textSize?: number;
};

/** What a deal offers, on a ribbon with a notched end. */
export function Ribbon({
  value,
  isRTL = false,
  height = 26,
  color = vardumColors.lightIndigo,
  style,
  textStyle,
  textSize,
}: Props) {
  const notch = { width: height / 2, height: height / 2, color };
  return (
    <View style={[turnedRow(isRTL), { height }, styles.ribbon, style]}>
      <View style={[styles.body, { height, backgroundColor: color }, dropShadow(color, { opacity: 0.2 })]}>
        <TranslatedText
          medium
          color={vardumColors.white}
          numberOfLines={1}
          textStyle={[styles.text, textSize !== undefined && { fontSize: textSize }, textStyle]}>
          {value}
        </TranslatedText>
      </View>
      <View>
        <Triangle direction={isRTL ? 'up-right' : 'up-left'} {...notch} />
        <Triangle direction={isRTL ? 'down-right' : 'down-left'} {...notch} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: { maxWidth: '100%' },
  body: { flexShrink: 1, justifyContent: 'center', paddingHorizontal: 5 },
  text: { fontSize: 13, lineHeight: 15 },
});
