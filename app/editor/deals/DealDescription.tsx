import { DummyTextInput } from '@/components/kit/inputs/DummyTextInput';
import { RichTextShowAndEdit } from '@/components/richTextEditor/RichTextShowAndEdit';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';

import type { DealStepProps } from './dealSteps';
import { LabelledField } from './LabelledField';

/** What the deal is about, written on a screen of its own. */
export function DealDescription({ form: { text }, updateForm, errors, setFieldValid }: DealStepProps) {
  const { t } = useTexts();
  const isPlain = useAppSelector(state => state.auth.featureFlags.disableRichTextEditor);
  const label = t('post_editor.deal.customize.description');
  const hasError = errors.includes('text');
  const color = hasError ? vardumColors.red : vardumColors.b60;
  const write = (written: string) => {
    updateForm({ text: written });
    setFieldValid('text');
  };
  const openPlainEditor = () =>
    navigationService.navigate(screenNames.AddDescription, {
      text,
      withMentions: true,
      type: 'post',
      placeholder: label,
      updateFunc: (change: { text: string }) => write(change.text),
    });
  return (
    <LabelledField label={label} isFilled={Boolean(text)} hasError={hasError}>
      {isPlain ? (
        <DummyTextInput
          text={text}
          placeholder={label}
          minHeight={20}
          themeColor={color}
          onPress={openPlainEditor}
          testID="dealDescription"
        />
      ) : (
        <RichTextShowAndEdit
          forceArrowIcon
          text={text}
          placeholderText={label}
          placeholderColor={color}
          editorPlaceholderText={t('post_editor.deal.customize.innerDescriptionPlaceholder')}
          themeColor={vardumColors.lightIndigo}
          onSubmit={(content, plainText) => write(content ?? plainText)}
        />
      )}
    </LabelledField>
  );
}
