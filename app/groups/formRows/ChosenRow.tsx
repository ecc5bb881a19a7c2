import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { ChoiceRow } from '@/components/shared/forms/ChoiceRow';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  label: string;
  /** Empty for none: the label has the row for itself. */
  value?: string;
  /** Follows the value. */
  children?: ReactNode;
  /** Of the value. */
  numberOfLines?: number;
  onPress: () => void;
  /** Of the label. */
  testID?: string;
};

/** Puts what a row says where the fields between the rows have their texts. */
export const alignedToInputs: ViewStyle = { alignItems: 'flex-end', paddingBottom: 8 };

/** A row of a form whose value is chosen or written on a screen of its own. */
export const ChosenRow = ({ label, value, children, numberOfLines = 1, onPress, testID }: Props) => {
  // The label decides for both.
  const isRightToLeft = isRTL(label);
  const side = isRightToLeft ? styles.right : styles.left;
  return (
    <ChoiceRow
      label={value ? `${label} ${value}` : label}
      onPress={onPress}
      isRightToLeft={isRightToLeft}
      chevronColor={vardumColors.b60}
      minHeight={65}
      style={alignedToInputs}>
      <View style={styles.texts}>
        <Text size={value ? 13 : 16} lineHeight={19} color={vardumColors.b60} style={side} testID={testID}>
          {label}
        </Text>
        {Boolean(value) && (
          <Text size={16} lineHeight={20} numberOfLines={numberOfLines} color={vardumColors.b30} style={side}>
            {value}
            {children}
          </Text>
        )}
      </View>
    </ChoiceRow>
  );
};

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 3 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
