import type { Ref } from 'react';

import { TextArea, type TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { editModes } from '@/core/vocabulary/interface';

import type { MediaEditorProps, TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'mode' | 'hidePicker'> &
  Pick<MediaEditorProps, 'onRegularInputChange'> & { ref: Ref<TextAreaHandle>; placeholder?: string };

/** The plain text of a post, which may name members, groups, pages ... */
export const PostTextArea = ({ ref, form, mode, hidePicker, onRegularInputChange, placeholder }: Props) => (
  <TextArea
    ref={ref}
    withMentions
    // A text that is there already may hold some.
    clearMentions={mode === editModes.CREATE && !form.text}
    value={form.text ?? ''}
    onChange={text => onRegularInputChange(text)}
    onFocus={hidePicker}
    placeholder={placeholder}
    defaultHeight={80}
    scrollEnabled={false}
    testID="postTextArea"
  />
);
