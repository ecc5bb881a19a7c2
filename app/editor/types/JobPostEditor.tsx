import { useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import type { TemplateData } from '@/core/records/post';
import { jobTypes, postSubTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { richTextMaxCharsCount, richTextMinCharsCount } from '@/shell/navigation/appConstants';

import { ActiveSwitch } from './fields/ActiveSwitch';
import { ChoiceBoxes } from './fields/ChoiceBoxes';
import { EditorInput } from './fields/EditorInput';
import { EditorPage } from './fields/EditorPage';
import { PlaceField } from './fields/PlaceField';
import { RichTextField } from './fields/RichTextField';
import { TagField } from './fields/TagField';
import { useMissing } from './useMissing';
import { useBeginning } from './useOpening';
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { MediaEditorProps, TypeEditorProps } from '../contract';

const { OFFERING, SEEKING } = postSubTypes;

export const getJobCategories = ({ t }: Pick<Texts, 't'> = i18n) =>
  Object.values(jobTypes).map(tag => ({ name: t(`post_editor.job.categories.${tag}`), tags: [tag] }));

/** A job that is offered, or sought. */
export function JobPostEditor(props: TypeEditorProps & MediaEditorProps) {
  const { form, updateForm, updateTemplateData, hidePicker, CountryPickerComponent } = props;
  const texts = useTexts();
  const { t } = texts;
  const title = useRef<TextInput>(null);
  const { company, workFromHome = false }: TemplateData = form.templateData;
  const isPlaced = workFromHome || Boolean(form.location?.googlePlaceId);
  const { scroller, isComplete, isMissing, showMissing } = useMissing(
    { title: !form.title, place: !isPlaced, tags: !form.tags?.length, text: !isWritten(form.text) },
    hidePicker,
  );
  const isSubmitEnabled = useSubmitRule(props, { isValid: isComplete, title });
  const isOffered = form.postSubType !== SEEKING;

  useBeginning(props, () => {
    if (form.postSubType !== OFFERING && form.postSubType !== SEEKING) updateForm({ postSubType: OFFERING });
  });

  const isPlaceMissing = isMissing('place');
  const choose = (postSubType: string) => {
    hidePicker();
    updateForm({ postSubType });
  };
  return (
    <>
      {props.renderHeader({ isSubmitEnabled, onDisabledSubmitClick: showMissing })}
      <EditorPage ref={scroller}>
        <ChoiceBoxes
          choices={[
            { value: OFFERING, label: t('post_editor.job.offering_label') },
            { value: SEEKING, label: t('post_editor.job.looking_label') },
          ]}
          chosen={form.postSubType}
          onChoose={choose}
        />
        <View style={styles.fields}>
          <EditorInput
            ref={title}
            value={form.title}
            onChange={text => updateForm({ title: text })}
            onFocus={hidePicker}
            placeholder={t('post_editor.job.title_placeholder')}
            isMissing={isMissing('title')}
            testID="jobTitle"
          />
          {isOffered && (
            <EditorInput
              value={company}
              onChange={text => updateTemplateData({ company: text })}
              onFocus={hidePicker}
              placeholder={t('post_editor.job.company_placeholder')}
              testID="jobCompany"
            />
          )}
          <PlaceField
            {...props}
            // It is optional for those who work from home.
            placeholder={t(
              `post_editor.${isPlaceMissing ? 'give_take.placeholders.location' : 'job.location_placeholder'}`,
            )}
            isMissing={isPlaceMissing}
          />
          <SwitchWithText
            header={t('post_editor.work_from_home_switch.header')}
            subHeader={t('post_editor.work_from_home_switch.sub_header')}
            active={workFromHome}
            onChange={isOn => updateTemplateData({ workFromHome: isOn })}
            onPress={hidePicker}
          />
          <TagField
            form={form}
            updateForm={updateForm}
            isMissing={isMissing('tags')}
            options={getJobCategories(texts)}
            translationKey="post_editor.job.categories"
            testID="jobCategory"
          />
          {props.isShowCountryPicker && <CountryPickerComponent />}
          <ActiveSwitch {...props} />
          <JobDescription {...props} isOffered={isOffered} isMissing={isMissing('text')} />
        </View>
      </EditorPage>
    </>
  );
}

/** Whoever offers a job has to say enough about it. */
const limits = { minCharsCount: richTextMinCharsCount, maxCharsCount: richTextMaxCharsCount };

type DescriptionProps = TypeEditorProps & { isOffered: boolean; isMissing: boolean };

function JobDescription({ form, updateForm, isOffered, isMissing }: DescriptionProps) {
  const { t } = useTexts();
  const kind = isOffered ? 'offering' : 'looking';
  const minLength = richTextMinCharsCount;
  return (
    <RichTextField
      text={form.text}
      isMissing={isMissing}
      placeholderText={t(`post_editor.job.${kind}_placeholder`, { minLength })}
      editorPlaceholderText={t(`post_editor.job.${kind}_description_editor_placeholder`, { minLength })}
      editorTitle={t('post_editor.job.description_editor_title')}
      onSubmit={text => updateForm({ text })}
      {...(isOffered && limits)}
    />
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 15 } });
