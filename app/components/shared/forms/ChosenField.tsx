import { StyleSheet, View } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { Spinner } from '@/components/kit/states/Spinner';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { FormInput } from './FormInput';

type Props = {
  label: string;
  value?: string | null;
  /** Opens the screen on which the value is chosen. */
  onPress: () => void;
  /** Draws a button that empties the field. */
  onClear?: () => void;
  /** What was chosen is still to be confirmed. */
  isBusy?: boolean;
  testID?: string;
};

/** Looks like the fields around it; its value is chosen on another screen. */
export function ChosenField({ label, value, onPress, onClear, isBusy = false, testID }: Props) {
  const isRightToLeft = isRTL(label);
  const isClearable = Boolean(value) && onClear !== undefined && !isBusy;
  return (
    <View>
      <Touchable onPress={onPress} testID={testID}>
        <View style={styles.field}>
          <FormInput
            editable={false}
            value={value}
            label={label}
            isInitiallyOnChange={false}
            onChange={readOnly}
            inputStyle={(isClearable || isBusy) && (isRightToLeft ? styles.clearOnLeft : styles.clearOnRight)}
          />
        </View>
      </Touchable>
      {isBusy && (
        <View style={[styles.busy, isRightToLeft && styles.onLeft]}>
          <Spinner color={vardumColors.green} style={styles.spinner} />
        </View>
      )}
      {isClearable && (
        <QueryCancelIcon size={18} onPress={onClear} style={[styles.clear, isRightToLeft && styles.onLeft]} />
      )}
    </View>
  );
}

const readOnly = () => {};

const styles = StyleSheet.create({
  field: { pointerEvents: 'none' },
  clearOnRight: { paddingRight: 30 },
  clearOnLeft: { paddingLeft: 30 },
  clear: { top: 36, right: 0 },
  busy: { position: 'absolute', top: 32, right: 0, pointerEvents: 'none' },
  spinner: { margin: 0 },
  onLeft: { right: 'auto', left: 0 },
});
