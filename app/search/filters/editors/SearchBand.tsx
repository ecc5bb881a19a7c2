import { StyleSheet, View } from 'react-native';

import { SearchInput } from '@/components/kit/inputs/SearchInput';
import { vardumColors } from '@/core/tokens';

type Props = {
  value: string;
  placeholder: string;
  color: string;
  onChange: (text: string) => void;
  /** Once typing pauses, and at once when the field is emptied. */
  onPause?: (text: string) => void;
};

/** The search field on top of a long list of options. */
export const SearchBand = ({ value, placeholder, color, onChange, onPause }: Props) => (
  <View style={styles.band}>
    <SearchInput
      value={value}
      placeholderText={placeholder}
      onChange={text => onChange(text ?? '')}
      onChangeDebounced={text => onPause?.(text ?? '')}
      onCancel={() => onChange('')}
      caretColor={color}
      height={38}
      containerStyle={styles.field}
      containerFocusStyle={[styles.focused, { borderColor: color }]}
    />
  </View>
);

const styles = StyleSheet.create({
  band: {
    justifyContent: 'center',
    height: 60,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  field: {
    height: 38,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.veryLightPink,
    backgroundColor: vardumColors.veryLightPink,
  },
  focused: { backgroundColor: vardumColors.white },
});
