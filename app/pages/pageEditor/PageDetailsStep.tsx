import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import { useMissingField } from '@/components/kit/inputs/missingFields';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { RichTextShowAndEdit } from '@/components/richTextEditor/RichTextShowAndEdit';
import { LanguagePicker } from '@/components/shared/forms/LanguagePicker';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import type { PageEditorProps } from '@/components/shared/PageEditor';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { richTextMaxCharsCount, richTextMinCharsCount } from '@/shell/navigation/appConstants';

import { ClaimSection } from './ClaimSection';
import { PagePreview } from './PagePreview';
import { getFields, isClaimNeeded, type PageField } from './submitRules';

type Props = PageEditorProps & {
  ownedByYou?: boolean;
  /** The fields without which it can't go on, once the member has tried. */
  missing: readonly PageField[];
  /** Absent where there is no first step. */
  onBack?: () => void;
  onWebsiteWritten: (url: string) => void;
  submitButton?: { text: string; isBusy: boolean; onPress: () => unknown };
};

/** The page as it will look, and what is still to be known of it. */
export function PageDetailsStep({ scroller, ...props }: Props & { scroller: Ref<ScrollHandle> }) {
  const { type, form, themeColor, onBack, submitButton } = props;
  const { t } = useTexts();
  const back = t('page.create.part2.go_back');
  const isRightToLeft = isRTL(back);
  return (
    <>
      <KeyboardAwareScrollView
        ref={scroller}
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.page}
        testID="creationEditorFinalStep">
        {onBack ? (
          <Touchable
            hitSlop={uiConstants.BTN_HITSLOP_15}
            onPress={onBack}
            style={[turnedRow(isRightToLeft), styles.back, isRightToLeft && styles.backOnRight]}
            testID="pageEditorBack">
            <AwesomeIcon
              name={isRightToLeft ? 'angle-right' : 'angle-left'}
              weight="solid"
              size={20}
              color={themeColor}
            />
            <Text size={16} lineHeight={20} color={themeColor}>
              {back}
            </Text>
          </Touchable>
        ) : (
          <View style={styles.noBack} />
        )}
        <PagePreview {...props} />
        {isClaimNeeded(type, form) && (
          <ClaimSection pageId={form.pageId} themeColor={themeColor} onClaimed={props.backAction} />
        )}
        <PageFields {...props} />
      </KeyboardAwareScrollView>
      {submitButton && (
        <NewTextButton
          size="big60"
          customColor={themeColor}
          busy={submitButton.isBusy}
          onPress={() => void submitButton.onPress()}
          style={styles.submit}
          textStyle={styles.submitText}
          testID={`${type}SubmitButton`}>
          {submitButton.text}
        </NewTextButton>
      )}
    </>
  );
}

function PageFields({ type, form, updateForm, themeColor, ownedByYou, missing }: Props) {
  const { t } = useTexts();
  const fields = getFields(type, form, ownedByYou);
  const colorOf = (field: PageField) => (missing.includes(field) ? vardumColors.vermillion : undefined);
  const minLength = richTextMinCharsCount;
  return (
    <View ref={useMissingField(missing.length > 0)}>
      {fields.tags && (
        <TagPicker
          selectedTags={form.tags ?? undefined}
          updateFunc={({ tags }) => updateForm({ tags })}
          themeColor={themeColor}
          placeholderColor={colorOf('tags')}
          testID={`select${type}Tags`}
        />
      )}
      {fields.spokenLanguages && (
        <LanguagePicker
          languages={form.spokenLanguages}
          updateFunc={spokenLanguages => updateForm({ spokenLanguages })}
          placeholder={t(`page.main_form.spoken_languages.${form.spokenLanguages?.length ? 'create_label' : 'create'}`)}
          placeholderStyle={{ color: colorOf('spokenLanguages') ?? vardumColors.b60 }}
        />
      )}
      {fields.about && (
        <RichTextShowAndEdit
          withMentions={false}
          text={form.about}
          placeholderText={t('page.main_form.page_description_input_label')}
          placeholderColor={colorOf('about')}
          themeColor={themeColor}
          editorTitle={t('page.main_form.page_description_editor_title')}
          editorPlaceholderText={t('page.main_form.page_description_editor_label', { minLength })}
          minCharsCount={minLength}
          maxCharsCount={richTextMaxCharsCount}
          // Blanks alone say nothing.
          onSubmit={(about, plainText) => updateForm({ about: (plainText.trim() && about) || '' })}
          style={styles.about}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 15, paddingBottom: 40 },
  back: { alignSelf: 'flex-start', gap: 8, paddingTop: 20 },
  backOnRight: { alignSelf: 'flex-end' },
  noBack: { height: 10 },
  about: { minHeight: 65, paddingVertical: 15, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  submit: { height: 60 + uiConstants.FOOTER_MARGIN_BOTTOM, borderRadius: 0 },
  submitText: { fontSize: 18, lineHeight: 24, color: vardumColors.white },
});
