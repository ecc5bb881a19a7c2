import { useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import type { TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { useTexts } from '@/i18n/useTexts';

import { EditorInput } from './fields/EditorInput';
import { EditorPage } from './fields/EditorPage';
import { PostTextArea } from './fields/PostTextArea';
import { useMissing } from './useMissing';
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { MediaEditorProps, TypeEditorProps } from '../contract';

/** A promotion, or what a group's managers announce: a title and a text. */
export function TitledPostEditor(props: TypeEditorProps & MediaEditorProps) {
  const { form, updateForm, hidePicker, CountryPickerComponent } = props;
  const { t } = useTexts();
  const title = useRef<TextInput>(null);
  const textArea = useRef<TextAreaHandle>(null);
  const { scroller, isComplete, isMissing, showMissing } = useMissing(
    { title: !form.title, text: !isWritten(form.text) },
    hidePicker,
  );
  const isSubmitEnabled = useSubmitRule(props, { isValid: isComplete, title, text: textArea });
  return (
    <>
      {props.renderHeader({ isSubmitEnabled, onDisabledSubmitClick: showMissing })}
      <EditorPage ref={scroller}>
        <View style={styles.fields}>
          <EditorInput
            ref={title}
            value={form.title}
            onChange={text => updateForm({ title: text })}
            onFocus={hidePicker}
            placeholder={t('post_editor.titled_post.title_label')}
            isMissing={isMissing('title')}
            testID="titledPostTitle"
          />
          {props.isShowCountryPicker && <CountryPickerComponent />}
          <PostTextArea
            {...props}
            ref={textArea}
            placeholder={t(`post_editor.post_placeholders.${form.postType}`)}
            isMissing={isMissing('text')}
          />
        </View>
        <PostEditorPreviewSection
          isWithLink
          attachedMedia={props.attachedMedia}
          onAddMedia={props.onAddMedia}
          onRemoveMedia={props.onRemoveMedia}
          onRetryMedia={props.onRetryMedia}
        />
      </EditorPage>
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 15, paddingHorizontal: 15 } });
