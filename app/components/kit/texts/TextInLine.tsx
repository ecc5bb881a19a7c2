import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Text } from './Text';

type Props = {
  children: string;
  style?: StyleProp<ViewStyle>;
  textColor?: string;
  textSize?: number;
  lineColor?: string;
};

/** A label between two rules. */
export function TextInLine({
  children,
  style,
  textColor = vardumColors.b70,
  textSize = 14,
  lineColor = vardumColors.veryLightPink,
}: Props) {
  const line = <View style={[styles.line, { backgroundColor: lineColor }]} />;
  return (
    <View style={[styles.row, style]}>
      {line}
      <Text size={textSize} lineHeight={21} color={textColor} style={styles.text}>
        {children}
      </Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flexGrow: 1, height: 1 },
  text: { flexShrink: 1, marginHorizontal: 10 },
});
