import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { isAndroid } from '@/core/device';
import type { Mention } from '@/core/records/search';
import { uiConstants, vardumColors } from '@/core/tokens';
import type { WebPageHandle } from '@/platform/webView/types';
import { WebPage } from '@/platform/webView/webView';
import { Logger } from '@/telemetry/log/Logger';

import { cleanContent } from './cleanContent';
import editorPage from './editorPage.json';
import { messages, type ContentReport, type EditorPageMessage, type SelectionReport } from './messages';
import type { EditorCalls } from './page/editor';

type ContentListener = (report: ContentReport) => void;
type SelectionListener = (report: SelectionReport) => void;

/** None of these waits for the page, which has to have said that it is ready. */
export type RichTextEditorHandle = {
  toggleHeader: (level: 2 | 3) => void;
  toggleBold: () => void;
  toggleUnderline: () => void;
  toggleBulletsList: () => void;
  toggleOrderedList: () => void;
  setPlacholderText: (text: string) => void;
  /** What is there already may be longer. */
  restrictCharsCount: (count: number) => void;
  setContentHTML: (html: string) => void;
  /** For an editor that has lost the cursor. */
  setSelection: (index: number) => void;
  /** Writes the mention in place of the "@" and the letters before the cursor. */
  mentionSelected: (mention: Mention) => void;
  registerContentChangeListener: (listener: ContentListener) => void;
  registerSelectionChangedListener: (listener: SelectionListener) => void;
};

type Props = {
  ref?: Ref<RichTextEditorHandle>;
  /** The page is ready. */
  editorInitializedCallback?: () => void;
};

/** Shows the editor page, calls it and listens to it. The page does all the editing. */
export function RichTextEditor({ ref, editorInitializedCallback }: Props) {
  const page = useRef<WebPageHandle>(null);
  const contentListeners = useRef<ContentListener[]>([]);
  const selectionListeners = useRef<SelectionListener[]>([]);

  const call = <Name extends keyof EditorCalls>(name: Name, ...[value]: Parameters<EditorCalls[Name]>) =>
    page.current?.call('editor', name, value);

  useImperativeHandle(ref, () => ({
    toggleHeader: level => call('toggleHeader', String(level)),
    toggleBold: () => call('toggleBold'),
    toggleUnderline: () => call('toggleUnderline'),
    toggleBulletsList: () => call('toggleBulletsList'),
    toggleOrderedList: () => call('toggleOrderedList'),
    setPlacholderText: text => call('setPlacholderText', text),
    restrictCharsCount: count => call('restrictCharsCount', count),
    setContentHTML: html => call('setContentHTML', cleanContent(html).replace(/\r?\n/g, '<br />')),
    setSelection: index => call('setSelection', index),
    mentionSelected: mention => call('mentionSelected', encodeURIComponent(JSON.stringify(mention))),
    registerContentChangeListener: listener => void contentListeners.current.push(listener),
    registerSelectionChangedListener: listener => void selectionListeners.current.push(listener),
  }));

  function handle(message: EditorPageMessage) {
    switch (message.type) {
      case messages.EDITOR_INITIALIZED:
        editorInitializedCallback?.();
        if (isAndroid) {
          page.current?.focus();
          call('focusEnd');
        }
        return;
      case messages.LOG: {
        const text = `From Quill Editor: ${message.data}`;
        if (__DEV__) console.warn(text);
        Logger.warn(text);
        return;
      }
      case messages.CONTENT_CHANGE: {
        const { html, text, formatting } = message.data;
        contentListeners.current.forEach(listener => listener({ html, text, formatting }));
      }
      // falls through: the cursor has moved too
      case messages.SELECTION_CHANGE: {
        const { formatting, selection } = message.data;
        selectionListeners.current.forEach(listener => listener({ formatting, selection }));
      }
    }
  }

  function receive(text: string) {
    try {
      handle(JSON.parse(text));
    } catch (error) {
      Logger.warn(`Non json message from webview: ${error instanceof Error ? error.message : error}`);
    }
  }

  return (
    <View style={styles.editor}>
      <WebPage
        ref={page}
        source={editorPage}
        scrolls={false}
        onMessage={receive}
        renderLoading={() => <Spinner center style={styles.loading} />}
        testID="richTextEditorWebView"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { flex: 1, minHeight: uiConstants.ROOM_TO_WRITE },
  loading: { backgroundColor: vardumColors.white },
});
