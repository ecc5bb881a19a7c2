import { useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { TextArea, type TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { editModes } from '@/core/vocabulary/interactions';
import { useTexts } from '@/i18n/useTexts';

import type { AnyEditorProps } from '../contract';

/** Stands for the editors of single types, which are still to be built: a text, and nothing else. */
export function PlainTextEditor({ ref, form, postData, mode, renderHeader, ...props }: AnyEditorProps) {
  const { t } = useTexts();
  const text = useRef<TextAreaHandle>(null);
  const isFilled = Boolean(form.text?.trim() || props.attachedMedia.some(({ url }) => url));
  const isChanged = form.text !== postData.text || form.postType !== postData.postType;
  const isSubmitEnabled = isFilled && (mode === editModes.CREATE || isChanged);
  useImperativeHandle(ref, () => ({
    isSubmitEnabled: () => isSubmitEnabled,
    textInput: { focus: () => text.current?.focus() },
  }));

  return (
    <>
      {renderHeader({ isSubmitEnabled })}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <TextArea
          ref={text}
          withMentions
          clearMentions={!form.text}
          value={form.text ?? ''}
          onChange={props.onRegularInputChange}
          onFocus={props.hidePicker}
          placeholder={form.postType && t(`post_editor.post_placeholders.${form.postType}`)}
          testID="postTextArea"
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 15 } });
