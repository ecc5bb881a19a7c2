import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import type { EditorFormatting, EditorSelection } from '@/components/richTextEditor/messages';
import { RichTextEditor, type RichTextEditorHandle } from '@/components/richTextEditor/RichTextEditor';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';

import { CharsCounter } from './CharsCounter';
import { MentionSuggestions } from './MentionSuggestions';
import { RichTextToolbar } from './RichTextToolbar';

/** Mentions and pictures are content too, though they have no text. */
const hasPieces = (html: string) => /mention|<img/.test(html);

/** A rich text, written with the whole screen for it. */
export function RichTextEditorScreen({ route: { key, params } }: ScreenProps<'RichTextEditor'>) {
  const { onSubmit, minCharsCount, maxCharsCount, withMentions = true } = params ?? {};
  const { t } = useTexts();
  const editor = useRef<RichTextEditorHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [{ html, text }, setContent] = useState({ html: textOf(params?.text) ?? '', text: '' });
  const [formatting, setFormatting] = useState<EditorFormatting>({});
  /** The last one, also while the editor has no focus. */
  const [selection, setSelection] = useState<EditorSelection>();
  const [isToldTooShort, setIsToldTooShort] = useState(false);

  // A link may have opened the screen: then nobody waits for the text.
  const isAwaited = typeof onSubmit === 'function';
  useEffect(() => {
    if (!isAwaited) navigationService.goBack({ key });
  }, [isAwaited, key]);
  if (!isAwaited) return null;

  const isTooShort = (count: number) => minCharsCount !== undefined && count > 0 && count < minCharsCount;

  const begin = () => {
    const page = editor.current;
    if (!page) return;
    const limitLength = () => {
      if (maxCharsCount !== undefined) page.restrictCharsCount(maxCharsCount);
    };
    page.registerContentChangeListener(content => {
      setContent(content);
      setIsToldTooShort(isTold => isTold && isTooShort(content.text.trim().length));
      limitLength();
    });
    page.registerSelectionChangedListener(report => {
      setFormatting(report.formatting);
      if (report.selection) setSelection(report.selection);
    });
    if (params.placeholderText) page.setPlacholderText(params.placeholderText);
    if (html) page.setContentHTML(html);
    limitLength(); // the first that is written may be a long text that is pasted
    setIsReady(true);
  };

  const plainText = text.trim();
  const save = () => {
    const isRefused = isTooShort(plainText.length);
    setIsToldTooShort(isRefused);
    if (isRefused) return;
    onSubmit(plainText || hasPieces(html) ? html : null, plainText);
    navigationService.goBack({ key });
  };

  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        hasBackBtn
        title={textOf(params.title)}
        themeColor={params.themeColor}
        doneAction={save}
        doneText={t('common.buttons.save')}
        isDoneBtnActive={isReady}
        testID="richTextEditorSubmit"
      />
      {minCharsCount !== undefined && maxCharsCount !== undefined && (
        <CharsCounter {...{ minCharsCount, maxCharsCount }} count={plainText.length} isTooShort={isToldTooShort} />
      )}
      <RichTextEditor ref={editor} editorInitializedCallback={begin} />
      <RichTextToolbar richTextInput={editor} formatting={formatting} />
      {withMentions && (
        <MentionSuggestions
          text={text}
          selection={selection && { start: selection.index, end: selection.index + selection.length }}
          onMentionSelected={mention => editor.current?.mentionSelected(mention)}
          onFinishSearchWithResults={() => selection && editor.current?.setSelection(selection.index)}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
});
