import type { ComponentProps } from 'react';

import { TextInput } from '@/components/kit/inputs/TextInput';
import { POST_EDITOR_FIELD_HEIGHT, postEditorCommonStyles } from '@/core/tokens';

type Props = Omit<ComponentProps<typeof TextInput>, 'onChange' | 'height' | 'inputStyle'> & {
  onChange: (text: string) => void;
};

/** A field of one line with its line below. */
export const EditorInput = ({ onChange, containerStyle, ...input }: Props) => (
  <TextInput
    {...input}
    height={POST_EDITOR_FIELD_HEIGHT}
    inputStyle={postEditorCommonStyles.input}
    containerStyle={[postEditorCommonStyles.bottomBorder, containerStyle]}
    // Null tells only that the editor itself has emptied the field.
    onChange={text => text !== null && onChange(text)}
  />
);
