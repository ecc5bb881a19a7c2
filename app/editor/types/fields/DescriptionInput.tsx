import { StyleSheet, View } from 'react-native';

import { TextArea } from '@/components/shared/TextArea/TextArea';

import type { TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm' | 'hidePicker'> & { placeholder: string; testID: string };

/** A plain text about what is offered or sought. */
export const DescriptionInput = ({ form, updateForm, hidePicker, placeholder, testID }: Props) => (
  <View style={styles.field}>
    <TextArea
      value={form.text ?? ''}
      onChange={text => updateForm({ text })}
      onFocus={hidePicker}
      placeholder={placeholder}
      defaultHeight={60}
      scrollEnabled={false}
      testID={testID}
    />
  </View>
);

const styles = StyleSheet.create({ field: { paddingVertical: 15 } });
