import type Quill from 'quill/core';
import type { Range } from 'quill/core';

import { countText, readPlaces } from './places';
import { post } from './post';
import { messages } from '../messages';

/** Quill writes each blank as one that doesn't break, and empty lines as nothing. */
const readMarkup = (quill: Quill) =>
  quill
    .getSemanticHTML()
    .replaceAll('&nbsp;', ' ')
    .replace(/<(p|li|h\d|blockquote)([^>]*)><\/\1>/g, '<$1$2><br></$1>');

function readSelection(quill: Quill, { index, length }: Range) {
  const places = readPlaces(quill);
  return { index: countText(places.slice(0, index)), length: countText(places.slice(index, index + length)) };
}

/** Tells the app of changes, once for all that happens together. */
export function createReports(quill: Quill, beforeReport: () => void) {
  let isDue = false;
  let hasNewContent = false;

  function send() {
    beforeReport();
    const range = quill.getSelection();
    const formatting = quill.getFormat(range ?? quill.selection.savedRange);
    const selection = range && readSelection(quill, range);
    if (hasNewContent) {
      hasNewContent = false;
      const content = { html: readMarkup(quill), text: quill.getText() };
      post({ type: messages.CONTENT_CHANGE, data: { ...content, formatting, selection } });
    } else post({ type: messages.SELECTION_CHANGE, data: { formatting, selection } });
    isDue = false;
  }

  const report = ({ isContentNew = false } = {}) => {
    hasNewContent ||= isContentNew;
    if (!isDue) queueMicrotask(send);
    isDue = true;
  };
  quill.on('editor-change', type => report({ isContentNew: type === 'text-change' }));
  return report;
}
