import { StyleSheet, View } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { FormInput } from '@/components/shared/forms/FormInput';
import { isRTL } from '@/core/text/direction';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  value: string;
  onChange: (address: { value: string; googlePlaceId: string | undefined }) => void;
};

/** Looks like the fields around it; the address is looked up on another screen. */
export function AddressField({ value, onChange }: Props) {
  const { t } = useTexts();
  const label = t('page.main_form.address_line_1_input_label');
  return (
    <LocationInput
      onAddressChosen={({ value: chosen, googlePlaceId }) => onChange({ value: chosen, googlePlaceId })}
      onClearAddress={() => onChange({ value: '', googlePlaceId: '' })}
      renderInput={({ onPress, onClear }) => (
        <View>
          <Touchable aria-label={`${label} ${value}`} onPress={onPress} testID="pageAddress">
            <View style={styles.field}>
              <FormInput
                editable={false}
                tabIndex={-1}
                value={value}
                label={label}
                isInitiallyOnChange={false}
                onChange={readOnly}
                inputStyle={value && (isRTL(label) ? styles.clearOnLeft : styles.clearOnRight)}
              />
            </View>
          </Touchable>
          {Boolean(value) && onClear && (
            <QueryCancelIcon size={18} onPress={onClear} style={[styles.clear, isRTL(label) && styles.onLeft]} />
          )}
        </View>
      )}
    />
  );
}

const readOnly = () => {};

const styles = StyleSheet.create({
  field: { pointerEvents: 'none' },
  clearOnRight: { paddingRight: 30 },
  clearOnLeft: { paddingLeft: 30 },
  clear: { top: 36, right: 0 },
  onLeft: { right: undefined, left: 0 },
});
