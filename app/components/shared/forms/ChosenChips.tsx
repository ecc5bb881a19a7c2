import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Chip } from '@/components/kit/inputs/Chip';
import { turnedRow } from '@/components/kit/layout/TurningRow';

type Props = {
  values: readonly string[];
  getText: (value: string) => string;
  color: string;
  textColor?: string;
  isRightToLeft: boolean;
  /** Does the same as a press on the row in which the chips lie. */
  onPress: () => void;
  renderAfterText?: (value: string) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The chosen values of a row. */
export const ChosenChips = ({
  values,
  getText,
  color,
  textColor,
  isRightToLeft,
  onPress,
  renderAfterText,
  style,
}: Props) => (
  <View style={[turnedRow(isRightToLeft), styles.chips, style]}>
    {values.map(value => (
      <Chip
        key={value}
        active
        role="none"
        tabIndex={-1}
        onPress={onPress}
        color={color}
        afterTextComponent={renderAfterText?.(value)}
        activeTextStyle={textColor !== undefined && { color: textColor }}
        style={styles.chip}>
        {getText(value)}
      </Chip>
    ))}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexShrink: 1, flexWrap: 'wrap', columnGap: 7, rowGap: 10 },
  chip: { height: 34, marginRight: 0, paddingHorizontal: 15, borderWidth: 0, borderRadius: 19 },
});
