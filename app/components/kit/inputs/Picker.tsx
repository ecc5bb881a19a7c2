import { Picker as PlatformPicker } from '@react-native-picker/picker';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

type Props<Value> = {
  data: readonly { label: string; value: Value }[];
  selectedValue?: Value;
  onChange: (value: Value) => void;
  style?: StyleProp<TextStyle>;
};

/** The platform's own way to choose one of a few values. */
export function Picker<Value extends string | number>({ data, selectedValue, onChange, style }: Props<Value>) {
  return (
    <PlatformPicker
      selectedValue={selectedValue}
      // A browser gives every value back as text.
      onValueChange={(_value, index) => {
        const chosen = data[index];
        if (chosen) onChange(chosen.value);
      }}
      style={[styles.picker, style]}>
      {data.map(({ label, value }) => (
        <PlatformPicker.Item key={label} label={label} value={value} />
      ))}
    </PlatformPicker>
  );
}

const styles = StyleSheet.create({
  picker: {
    minHeight: 40,
    paddingHorizontal: 10,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    fontSize: 16,
    color: vardumColors.black,
    backgroundColor: vardumColors.white,
  },
});
