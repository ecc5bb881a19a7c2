import { useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import type { TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { canChangeCountryPicker } from '@/core/roles';
import { POST_EDITOR_FIELD_HEIGHT, vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';

import { EditorPage } from './fields/EditorPage';
import { PostTextArea } from './fields/PostTextArea';
import { RichTextField } from './fields/RichTextField';
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { AnswerEditorProps, ChoicesEditorProps, MediaEditorProps, TypeEditorProps } from '../contract';
import { getAttached } from '../postChanges';
import { selectWithRichText } from '../postTypeRules';

type Props = TypeEditorProps &
  MediaEditorProps &
  AnswerEditorProps &
  Pick<ChoicesEditorProps, 'publishAs' | 'isPostPickerHidden'>;

const { STATUS_UPDATE, NEWS, TIP_REQUEST } = postTypes;

function isValid({ form: { postType, text, tags }, attachedMedia, isPostTypeActivationWithOnlyImage }: Props) {
  const hasMedia = getAttached(attachedMedia).length > 0;
  if (isPostTypeActivationWithOnlyImage) return hasMedia;
  if (postType === STATUS_UPDATE || postType === NEWS) return isWritten(text) || hasMedia;
  return isWritten(text) && (postType !== TIP_REQUEST || Boolean(tags?.length));
}

/** A text with pictures: a status update, news, a question to all, an answer, and what has no editor of its own. */
export function RegularPostEditor(props: Props) {
  const { form, renderHeader, updateForm, hidePicker, headerText, isPostPickerHidden, CountryPickerComponent } = props;
  const { isPostTypeActivationWithOnlyImage: isPictureOnly = false, attachedMedia } = props;
  const user = useAppSelector(selectMember);
  const textArea = useRef<TextAreaHandle>(null);
  const isSubmitEnabled = useSubmitRule(props, { isValid: isValid(props), text: textArea });
  const isQuestion = form.postType === TIP_REQUEST;

  const [timesAsked, askForText] = useState(0);
  useEffect(() => {
    if (timesAsked) textArea.current?.focus();
  }, [timesAsked]);

  const pickCategories = ({ tags }: { tags: string[] }) => updateForm({ tags });
  /** Leads to what a question still lacks. */
  const handleDisabledSubmitClick = () => {
    if (!isQuestion) return;
    hidePicker();
    if (!form.tags?.length) {
      navigationService.navigate(screenNames.CategoryPicker, {
        isWithOtherOption: true,
        selectedTags: form.tags ?? [],
        updateFunc: pickCategories,
      });
    } else if (!form.text) askForText(times => times + 1);
  };

  const header = renderHeader({ isSubmitEnabled, onDisabledSubmitClick: handleDisabledSubmitClick });
  if (!form.postType) return header;
  return (
    <>
      {header}
      {Boolean(headerText) && (
        <Text bold alignLocale size={20} lineHeight={26} style={styles.question}>
          {headerText}
        </Text>
      )}
      <EditorPage withSnaps>
        {isQuestion && (
          <View style={styles.fields}>
            <TagPicker
              selectedTags={form.tags ?? undefined}
              updateFunc={pickCategories}
              onPress={hidePicker}
              minHeight={POST_EDITOR_FIELD_HEIGHT}
              testID="tipRequestTopic"
            />
          </View>
        )}
        {!isPictureOnly && <PostText {...props} textArea={textArea} />}
        <PostEditorPreviewSection
          isWithLink
          attachedMedia={attachedMedia}
          onAddMedia={props.onAddMedia}
          onRemoveMedia={props.onRemoveMedia}
          onRetryMedia={props.onRetryMedia}
          {...(isPictureOnly && {
            isPostTypeActivationWithOnlyImage: true,
            ctaText: props.textareaPlaceholder,
            placeholderColor: vardumColors.azure,
          })}
        />
        {props.isShowCountryPicker && isPostPickerHidden && canChangeCountryPicker(user, props.publishAs) && (
          <View style={styles.fields}>
            <CountryPickerComponent />
          </View>
        )}
      </EditorPage>
    </>
  );
}

function PostText({ textArea, ...props }: Props & { textArea: RefObject<TextAreaHandle | null> }) {
  const { form, textareaPlaceholder, onRegularInputChange, isPostPickerHidden, hidePicker } = props;
  const { t } = useTexts();
  const isRichText = useAppSelector(state => selectWithRichText(state, form.postType));
  const placeholder =
    textareaPlaceholder ??
    t(`post_editor.post_placeholders.${form.postType}`, {
      defaultValue: t('post_editor.post_placeholders.statusUpdate'),
    });
  return (
    <View style={[styles.fields, styles.text]}>
      {isRichText ? (
        <RichTextField
          text={form.text}
          placeholderText={placeholder}
          onPress={isPostPickerHidden ? undefined : hidePicker}
          onSubmit={(content, plainText) => onRegularInputChange(content ?? '', plainText)}
        />
      ) : (
        <PostTextArea {...props} ref={textArea} placeholder={placeholder} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { padding: 15 },
  fields: { paddingHorizontal: 15 },
  text: { paddingVertical: 15 },
});
