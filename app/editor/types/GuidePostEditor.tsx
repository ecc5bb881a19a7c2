import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { POST_EDITOR_FIELD_HEIGHT } from '@/core/tokens';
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
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { ChoicesEditorProps, MediaEditorProps, TypeEditorProps } from '../contract';

type Props = TypeEditorProps & MediaEditorProps & Pick<ChoicesEditorProps, 'isScheduleSupported'>;

/** A longer piece about one topic, with a cover. */
export function GuidePostEditor(props: Props) {
  const { form, mode, updateForm, hidePicker, CountryPickerComponent } = props;
  const { t } = useTexts();
  const title = useRef<TextInput>(null);
  const isFilled = isWritten(form.text) && Boolean(form.title);
  const isValid = isFilled && (mode === editModes.EDIT || Boolean(form.tags?.length));
  const isSubmitEnabled = useSubmitRule(props, { isValid, title });
  return (
    <>
      {props.renderHeader({ isSubmitEnabled })}
      <EditorPage>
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
            testID="guideTitle"
          />
          <TagPicker
            selectedTags={form.tags ?? undefined}
            updateFunc={({ tags }) => updateForm({ tags })}
            onPress={hidePicker}
            minHeight={POST_EDITOR_FIELD_HEIGHT}
            testID="guideTopic"
          />
          {props.isScheduleSupported && <PublishDateField form={form} updateForm={updateForm} />}
          {props.isShowCountryPicker && <CountryPickerComponent />}
          <GuideText {...props} />
        </View>
      </EditorPage>
    </>
  );
}

function GuideText({ form, updateForm, hidePicker }: Props) {
  const { t } = useTexts();
  const isPlain = useAppSelector(state => state.auth.featureFlags.disableRichTextEditor);
  const placeholder = t('guide_post_editor.textPlaceholder');
  if (!isPlain) {
    return (
      <RichTextField
        text={form.text}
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
  return <ChosenField text={form.text} placeholder={placeholder} onPress={write} testID="guideText" />;
}

const styles = StyleSheet.create({ fields: { padding: 15 } });
