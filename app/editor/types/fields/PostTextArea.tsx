import type { Ref } from 'react';

import { TextArea, type TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { editModes } from '@/core/vocabulary/interface';

import { getLabelColor, MissingMark } from './MissingMark';
import type { MediaEditorProps, TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'mode' | 'hidePicker'> &
  Pick<MediaEditorProps, 'onRegularInputChange'> & {
    ref: Ref<TextAreaHandle>;
    placeholder?: string;
    isMissing?: boolean;
  };

/** The plain text of a post, which may name members, groups, pages ... */
export const PostTextArea = ({ ref, form, mode, isMissing = false, ...props }: Props) => (
  <MissingMark isMissing={isMissing}>
    <TextArea
      ref={ref}
      withMentions
      // A text that is there already may hold some.
      clearMentions={mode === editModes.CREATE && !form.text}
      value={form.text ?? ''}
      onChange={text => props.onRegularInputChange(text)}
      onFocus={props.hidePicker}
      placeholder={props.placeholder}
      placeholderTextColor={getLabelColor(isMissing)}
      defaultHeight={80}
      scrollEnabled={false}
      testID="postTextArea"
    />
  </MissingMark>
);
