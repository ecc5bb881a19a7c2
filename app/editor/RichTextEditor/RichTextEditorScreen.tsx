import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import type { EditorFormatting, EditorSelection } from '@/components/richTextEditor/messages';
import { RichTextEditor, type RichTextEditorHandle } from '@/components/richTextEditor/RichTextEditor';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

import { CharsCounter } from './CharsCounter';
import { MentionSuggestions } from './MentionSuggestions';
import { RichTextToolbar } from './RichTextToolbar';

/** Mentions and pictures are content too, though they have no text. */
const readContent = ({ html, text }: { html: string; text: string }) =>
  text.trim() !== '' || /mention|<img/.test(html) ? html : '';

/** A rich text, written with the whole screen for it. */
export function RichTextEditorScreen({ route }: ScreenProps<'RichTextEditor'>) {
  const { key, params } = route;
  const onSubmit = useCallbackParam(params?.onSubmit, route);
  const { minCharsCount, maxCharsCount, withMentions = true } = params ?? {};
  const { t } = useTexts();
  const editor = useRef<RichTextEditorHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [{ html, text }, setContent] = useState({ html: textOf(params?.text) ?? '', text: '' });
  /** What the page makes of the text that it was opened with. */
  const [opened, setOpened] = useState(html ? undefined : '');
  const [formatting, setFormatting] = useState<EditorFormatting>({});
  /** The last one, also while the editor has no focus. */
  const [selection, setSelection] = useState<EditorSelection>();
  const [isToldTooShort, setIsToldTooShort] = useState(false);

  const plainText = text.trim();
  const content = readContent({ html, text });
  const leave = () => navigationService.goBack({ key });
  const wayOut = useWayOut({ isChanged: opened !== undefined && content !== opened, leave });

  if (!onSubmit) return null;

  const isTooShort = (count: number) => minCharsCount !== undefined && count > 0 && count < minCharsCount;

  const begin = () => {
    const page = editor.current;
    if (!page) return;
    const limitLength = () => {
      if (maxCharsCount !== undefined) page.restrictCharsCount(maxCharsCount);
    };
    page.registerContentChangeListener(changed => {
      setContent(changed);
      setOpened(known => known ?? readContent(changed));
      setIsToldTooShort(isTold => isTold && isTooShort(changed.text.trim().length));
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

  const save = () => {
    const isRefused = isTooShort(plainText.length);
    setIsToldTooShort(isRefused);
    if (isRefused) return;
    onSubmit(content || null, plainText);
    leave();
  };

  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        hasBackBtn
        cancelAction={wayOut.leave}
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
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
});
