import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { dropShadow } from '@/components/kit/layout/dropShadow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  count: number | string;
  color: string;
  /** A higher number shows as this one and "+". */
  maxCount?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** How many things wait behind an icon of the header. */
export function HeaderCounterBadge({ count, color, maxCount = 999, style, textStyle }: Props) {
  const isTooMany = typeof count === 'number' && count > maxCount;
  return (
    <View style={[styles.pill, { backgroundColor: color }, dropShadow(color), style]}>
      <Text bold center size={isTooMany ? 7 : 10} letterSpacing={-0.3} color={vardumColors.white} style={textStyle}>
        {isTooMany ? `${maxCount}+` : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center', width: 26, height: 20, borderRadius: 20 },
});
