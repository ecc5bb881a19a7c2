import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';

import { ChosenField } from './fields/ChosenField';
import { EditorInput } from './fields/EditorInput';
import { EditorPage } from './fields/EditorPage';
import { PublishDateField } from './fields/PublishDateField';
import { RichTextField } from './fields/RichTextField';
import { TagField } from './fields/TagField';
import { useMissing } from './useMissing';
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { ChoicesEditorProps, MediaEditorProps, TypeEditorProps } from '../contract';

type Props = TypeEditorProps & MediaEditorProps & Pick<ChoicesEditorProps, 'isScheduleSupported'>;

/** A longer piece about one topic, with a cover. */
export function GuidePostEditor(props: Props) {
  const { form, mode, updateForm, hidePicker, CountryPickerComponent } = props;
  const { t } = useTexts();
  const title = useRef<TextInput>(null);
  const { scroller, isComplete, isMissing, showMissing } = useMissing(
    { title: !form.title, tags: mode !== editModes.EDIT && !form.tags?.length, text: !isWritten(form.text) },
    hidePicker,
  );
  const isSubmitEnabled = useSubmitRule(props, { isValid: isComplete, title });
  return (
    <>
      {props.renderHeader({ isSubmitEnabled, onDisabledSubmitClick: showMissing })}
      <EditorPage ref={scroller}>
        <View style={styles.fields}>
          <PostEditorPreviewSection
            isWithCta
            attachedMedia={props.attachedMedia}
            onAddMedia={props.onAddMedia}
            onRemoveMedia={props.onRemoveMedia}
            onRetryMedia={props.onRetryMedia}
          />
          <EditorInput
            ref={title}
            value={form.title}
            onChange={text => updateForm({ title: text })}
            onFocus={hidePicker}
            placeholder={t('guide_post_editor.titlePlaceholder')}
            isMissing={isMissing('title')}
            testID="guideTitle"
          />
          <TagField
            form={form}
            updateForm={updateForm}
            isMissing={isMissing('tags')}
            onPress={hidePicker}
            testID="guideTopic"
          />
          {props.isScheduleSupported && <PublishDateField form={form} updateForm={updateForm} />}
          {props.isShowCountryPicker && <CountryPickerComponent />}
          <GuideText {...props} isMissing={isMissing('text')} />
        </View>
      </EditorPage>
    </>
  );
}

function GuideText({ form, updateForm, hidePicker, isMissing }: Props & { isMissing: boolean }) {
  const { t } = useTexts();
  const isPlain = useAppSelector(state => state.auth.featureFlags.disableRichTextEditor);
  const placeholder = t('guide_post_editor.textPlaceholder');
  if (!isPlain) {
    return (
      <RichTextField
        text={form.text}
        isMissing={isMissing}
        placeholderText={placeholder}
        editorTitle={t('postTypes.guide')}
        onSubmit={(content, plainText) => updateForm({ text: content ?? plainText })}
      />
    );
  }
  const write = () => {
    hidePicker();
    navigationService.navigate(screenNames.AddDescription, {
      text: form.text,
      withMentions: true,
      type: 'post',
      placeholder,
      updateFunc: ({ text }: { text: string }) => updateForm({ text }),
    });
  };
  return (
    <ChosenField text={form.text} placeholder={placeholder} onPress={write} isMissing={isMissing} testID="guideText" />
  );
}

const styles = StyleSheet.create({ fields: { padding: 15 } });
