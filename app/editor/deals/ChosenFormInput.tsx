import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon, type AwesomeIconWeight } from '@/components/kit/icons/AwesomeIcon';
import { FormInput } from '@/components/shared/forms/FormInput';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  label: string;
  value: string;
  hasError: boolean;
  onPress: () => void;
  icon: { name: string; weight?: AwesomeIconWeight };
  testID: string;
};

/** Looks like the fields around it; its value is chosen elsewhere. */
export function ChosenFormInput({ label, value, hasError, onPress, icon, testID }: Props) {
  return (
    <Touchable activeOpacity={0.5} hitSlop={0} onPress={onPress} testID={testID}>
      <View style={styles.field}>
        <FormInput
          editable={false}
          isInitiallyOnChange={false}
          label={label}
          errorText={hasError ? label : undefined}
          value={value}
          onChange={() => undefined}
          inputStyle={isRTL(label) ? styles.clearOnLeft : styles.clearOnRight}
        />
      </View>
      <AwesomeIcon
        {...icon}
        size={16}
        color={hasError ? vardumColors.red : vardumColors.b60}
        style={[styles.icon, isRTL(label) ? styles.onLeft : styles.onRight]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { pointerEvents: 'none' },
  clearOnLeft: { paddingLeft: 25 },
  clearOnRight: { paddingRight: 25 },
  icon: { position: 'absolute', bottom: 11 },
  onLeft: { left: 0 },
  onRight: { right: 0 },
});
