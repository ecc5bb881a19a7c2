import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Logger } from '@/telemetry/log/Logger';

import { RichTextEditor, type RichTextEditorHandle } from './RichTextEditor';

const tell = (message: unknown) =>
  fireEvent(screen.getByTestId('richTextEditorWebView'), 'message', {
    nativeEvent: { data: typeof message === 'string' ? message : JSON.stringify(message) },
  });

it('passes on what the page tells, the content first, and outlives what it does not understand', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  const editor = createRef<RichTextEditorHandle>();
  const told: unknown[] = [];
  const begin = () => {
    editor.current?.registerSelectionChangedListener(report => told.push(report));
    editor.current?.registerContentChangeListener(report => told.push(report));
  };
  render(<RichTextEditor ref={editor} editorInitializedCallback={begin} />);

  tell({ type: 'EDITOR_INITIALIZED' });
  tell('{');
  tell({ type: 'SOMETHING_ELSE' });
  tell({ type: 'LOG', data: 'a blot is lost' });
  const formatting = { bold: true };
  const selection = { index: 2, length: 0 };
  tell({ type: 'CONTENT_CHANGE', data: { html: '<p>Hi</p>', text: 'Hi\n', formatting, selection } });

  expect(told).toEqual([
    { html: '<p>Hi</p>', text: 'Hi\n', formatting },
    { formatting, selection },
  ]);
  expect(warn.mock.calls).toEqual([
    [expect.stringMatching(/^Non json message from webview: ./)],
    ['From Quill Editor: a blot is lost'],
  ]);
});

it('stays on its page', () => {
  render(<RichTextEditor />);
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.getByTestId('richTextEditorWebView').props;
  expect(originWhitelist).toEqual(['*']); // others would open outside the app
  const opened = ['about:blank', 'https://site.example', 'vardum://Groups'].filter(url =>
    onShouldStartLoadWithRequest({ url }),
  );
  expect(opened).toEqual(['about:blank']);
});
