import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { FloatingLabel } from './FloatingLabel';

type Props = {
  label: string;
  /** The date as the member reads it; empty while there is none. */
  text: string;
  /** Follows the date. */
  zone?: ReactNode;
  /** Of the line below the field that is being chosen. */
  activeColor?: string;
  disabled?: boolean;
  onPress: () => void;
  /** Draws a button that empties the field. */
  onClear?: () => void;
  testID: string;
};

/** Shows a chosen date, which a press on it changes. */
export function DateField({ label, text, zone, activeColor, disabled = false, onPress, onClear, testID }: Props) {
  const isRightToLeft = isRTL(label);
  return (
    <TurningRow text={label} style={[styles.row, activeColor !== undefined && { borderBottomColor: activeColor }]}>
      <Touchable hitSlop={0} disabled={disabled} onPress={onPress} style={styles.field} testID={testID}>
        <FloatingLabel
          label={label}
          hasText={false}
          isRightToLeft={isRightToLeft}
          isOnTop={text !== ''}
          from="top"
          inside={27}
          above={12}
          onPress={disabled ? () => undefined : onPress}
        />
        <Text
          size={16}
          lineHeight={20}
          numberOfLines={1}
          color={disabled ? vardumColors.b60 : vardumColors.b30}
          style={isRightToLeft && styles.right}>
          {text}
          {text !== '' && zone}
        </Text>
      </Touchable>
      {text !== '' && onClear && !disabled && (
        <View style={styles.clear}>
          <QueryCancelIcon size={16} onPress={onClear} style={styles.inRow} />
        </View>
      )}
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, height: 70, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  field: { flex: 1, justifyContent: 'flex-end', height: '100%', paddingBottom: 15 },
  right: { textAlign: 'right' },
  clear: { paddingTop: 12 },
  inRow: { position: 'relative', right: 0 },
});
