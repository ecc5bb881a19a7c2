import { StyleSheet, View } from 'react-native';

import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { postEditorCommonStyles } from '@/core/tokens';

import type { TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm' | 'hidePicker'> & { placeholder: string };

/** Where the thing, the home or the job is. */
export const PlaceField = ({ form, updateForm, hidePicker, placeholder }: Props) => (
  <View style={styles.line} testID="postEditorAddressInput">
    <LocationInput
      value={form.location?.value}
      placeholder={placeholder}
      onPress={hidePicker}
      onAddressChosen={location => updateForm({ location })}
      onClearAddress={() => updateForm({ location: null })}
    />
  </View>
);

const styles = StyleSheet.create({ line: postEditorCommonStyles.bottomBorder });
