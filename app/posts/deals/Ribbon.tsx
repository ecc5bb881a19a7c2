import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { dropShadow } from '@/components/kit/layout/dropShadow';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** May hold inline tags, such as the old price's. */
  value: string;
  /** Its tail is on the left. */
  isRTL?: boolean;
  height?: number;
  color?: string;
  textSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** A band with a notched end: what a deal offers, over its picture. */
export function Ribbon({
  value,
  isRTL = false,
  height = 26,
  color = vardumColors.lightIndigo,
  textSize = 13,
  style,
}: Props) {
  const half = height / 2;
  const notch = {
    borderTopWidth: half,
    borderBottomWidth: half,
    borderTopColor: color,
    borderBottomColor: color,
    [isRTL ? 'borderLeftWidth' : 'borderRightWidth']: half,
  };
  return (
    <View style={[turnedRow(isRTL), { height }, style]}>
      <View style={[styles.band, { backgroundColor: color }, dropShadow(color, { opacity: 0.2 })]}>
        <TranslatedText medium size={textSize} lineHeight={textSize + 2} color={vardumColors.white}>
          {value}
        </TranslatedText>
      </View>
      <View style={[styles.tail, notch]} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { justifyContent: 'center', height: '100%', paddingHorizontal: 5 },
  tail: { width: 0, height: 0, borderStyle: 'solid', borderColor: vardumColors.transparent },
});
