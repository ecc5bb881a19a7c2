import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { TextInput } from '@/components/kit/inputs/TextInput';
import { isRTL } from '@/core/text/direction';
import { POST_EDITOR_FIELD_HEIGHT, postEditorCommonStyles } from '@/core/tokens';

import { getLabelColor, MissingMark } from './MissingMark';

type Props = Omit<ComponentProps<typeof TextInput>, 'onChange' | 'height' | 'inputStyle'> & {
  onChange: (text: string) => void;
  isMissing?: boolean;
};

/** A field of one line with its line below. */
export const EditorInput = ({
  onChange,
  isMissing = false,
  containerStyle,
  keyboardType,
  placeholder,
  ...input
}: Props) => (
  <MissingMark isMissing={isMissing}>
    <TextInput
      {...input}
      keyboardType={keyboardType}
      placeholder={placeholder}
      placeholderTextColor={getLabelColor(isMissing)}
      height={POST_EDITOR_FIELD_HEIGHT}
      // A number has no direction of its own.
      inputStyle={[postEditorCommonStyles.input, keyboardType === 'numeric' && isRTL(placeholder) && styles.right]}
      containerStyle={[postEditorCommonStyles.bottomBorder, containerStyle]}
      // Null tells only that the editor itself has emptied the field.
      onChange={text => text !== null && onChange(text)}
    />
  </MissingMark>
);

const styles = StyleSheet.create({ right: { textAlign: 'right' } });
