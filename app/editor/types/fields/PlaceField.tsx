import { StyleSheet, View } from 'react-native';

import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { postEditorCommonStyles } from '@/core/tokens';

import { getLabelColor, MissingMark } from './MissingMark';
import type { TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm' | 'hidePicker'> & { placeholder: string; isMissing: boolean };

/** Where the thing, the home or the job is. */
export const PlaceField = ({ form, updateForm, hidePicker, placeholder, isMissing }: Props) => (
  <MissingMark isMissing={isMissing}>
    <View style={styles.line} testID="postEditorAddressInput">
      <LocationInput
        value={form.location?.value}
        placeholder={placeholder}
        placeholderTextColor={getLabelColor(isMissing)}
        onPress={hidePicker}
        onAddressChosen={location => updateForm({ location })}
        onClearAddress={() => updateForm({ location: null })}
      />
    </View>
  </MissingMark>
);

const styles = StyleSheet.create({ line: postEditorCommonStyles.bottomBorder });
