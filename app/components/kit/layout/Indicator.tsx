import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { numberWithCommas } from '@/core/text/numbers';
import { castShadow, vardumColors } from '@/core/tokens';

import { Text } from '../texts/Text';

type Props = { counter: number; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** How many new things there are. */
export function Indicator({ counter, style, textStyle }: Props) {
  return (
    <View style={[styles.pill, style]}>
      <Text bold size={12} lineHeight={19} color={vardumColors.white} style={textStyle}>
        {numberWithCommas(counter) || 0}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 19,
    paddingHorizontal: 5,
    borderRadius: 12,
    backgroundColor: vardumColors.pinkishRed,
    ...castShadow(vardumColors.pinkishRed20, 5, 10),
  },
});
