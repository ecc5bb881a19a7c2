import { StyleSheet } from 'react-native';

import { TextArea } from '@/components/shared/TextArea/TextArea';

import { getLabelColor, MissingMark } from './MissingMark';
import type { TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm' | 'hidePicker'> & {
  placeholder: string;
  isMissing: boolean;
  testID: string;
};

/** A plain text about what is offered or sought. */
export const DescriptionInput = ({ form, updateForm, hidePicker, placeholder, isMissing, testID }: Props) => (
  <MissingMark isMissing={isMissing} style={styles.field}>
    <TextArea
      value={form.text ?? ''}
      onChange={text => updateForm({ text })}
      onFocus={hidePicker}
      // Written under another type, it may hold some.
      clearMentions={false}
      placeholder={placeholder}
      placeholderTextColor={getLabelColor(isMissing)}
      defaultHeight={60}
      scrollEnabled={false}
      testID={testID}
    />
  </MissingMark>
);

const styles = StyleSheet.create({ field: { paddingVertical: 15 } });
