import { escape } from '@/core/collections';
import { sanitizeRichText } from '@/core/text/richText';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { ChosenField } from './ChosenField';

export type RichTextFieldProps = {
  /** Markup. */
  text?: string | null;
  placeholderText: string;
  /** In place of opening the editor. */
  onPress?: () => void;
  /** No content for an empty text. */
  onSubmit: (content: string | null, plainText: string) => void;
  minCharsCount?: number;
  maxCharsCount?: number;
  editorTitle?: string;
  editorPlaceholderText?: string;
};

/** Stands for the field of the rich-text editor, which is still to be built: paragraphs, and nothing else. */
export function RichTextField({ text, placeholderText, onPress, onSubmit, ...editor }: RichTextFieldProps) {
  const plainText = text ? sanitizeRichText({ text }) : '';
  const write = (written: string) =>
    onSubmit(written ? `<p>${escape(written).replaceAll('\n', '</p><p>')}</p>` : null, written);
  const open = () =>
    navigationService.navigate(screenNames.AddDescription, {
      text: plainText,
      title: editor.editorTitle,
      placeholder: editor.editorPlaceholderText ?? placeholderText,
      type: 'post',
      updateFunc: (change: { text: string }) => write(change.text),
    });
  return (
    <ChosenField text={plainText} placeholder={placeholderText} onPress={onPress ?? open} testID="richTextField" />
  );
}
