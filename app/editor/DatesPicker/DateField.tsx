import { StyleSheet, View } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { FloatingLabel } from '@/components/shared/forms/FloatingLabel';
import { translateDate, translateDateTimeAMPM } from '@/core/dates/formats';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  label: string;
  date?: Date;
  withTime: boolean;
  /** Of the line below the field that is being chosen. */
  activeColor?: string;
  disabled: boolean;
  onPress: () => void;
  onClear: () => void;
  testID: string;
};

/** Shows a chosen date, which a press on it changes. */
export function DateField({ label, date, withTime, activeColor, disabled, onPress, onClear, testID }: Props) {
  const text = withTime ? translateDateTimeAMPM(date) : translateDate(date);
  const isRightToLeft = isRTL(label);
  return (
    <TurningRow text={label} style={[styles.row, activeColor !== undefined && { borderBottomColor: activeColor }]}>
      <Touchable
        hitSlop={0}
        aria-label={`${label} ${text}`}
        disabled={disabled}
        onPress={onPress}
        style={styles.field}
        testID={testID}>
        <FloatingLabel
          label={label}
          hasText={false}
          isRightToLeft={isRightToLeft}
          isOnTop={Boolean(date)}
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
        </Text>
      </Touchable>
      {date && !disabled && (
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
