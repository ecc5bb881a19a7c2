import Quill from 'quill/core';

import { finishWord, followComposing } from './composing';
import { createReports } from './createReports';
import { formats, registerFormats } from './formats';
import { insertMention } from './insertMention';
import { limitLength } from './limitLength';
import { findPlace, readPlaces } from './places';
import { post } from './post';
import { messages } from '../messages';

window.addEventListener('error', ({ message }) => post({ type: messages.LOG, data: message }));
window.addEventListener('unhandledrejection', ({ reason }) => post({ type: messages.LOG, data: String(reason) }));

registerFormats();
// Files of pictures that are pasted stay outside: a text only refers to pictures of the web.
const quill = new Quill('#editor', { formats, modules: { uploader: { mimetypes: [] } } });
const { root } = quill;

const limit = limitLength(quill);
const report = createReports(quill, () => {
  const excess = limit.getExcess();
  if (excess > 0 && quill.composition.isComposing) return void finishWord(quill).then(() => report());
  if (excess > 0) limit.cut(excess);
  limit.accept();
});
followComposing(quill, () => report({ isContentNew: true }));

/** The keyboard opens, or a picture arrives. */
const keepCursorInSight = () => quill.hasFocus() && quill.scrollSelectionIntoView();
window.addEventListener('resize', keepCursorInSight);
root.addEventListener('load', keepCursorInSight, true);

const edit = async (change: () => void) => {
  await finishWord(quill);
  change();
  report();
};

const toggle = (format: string, value: unknown) =>
  edit(() => {
    const isOn = quill.getFormat(quill.getSelection(true))[format] === value;
    quill.format(format, isOn ? false : value, 'user');
  });

/** What the app calls. */
const editor = {
  toggleHeader: (level: string) => toggle('header', Number(level)),
  toggleBold: () => toggle('bold', true),
  toggleUnderline: () => toggle('underline', true),
  toggleBulletsList: () => toggle('list', 'bullet'),
  toggleOrderedList: () => toggle('list', 'ordered'),
  mentionSelected: (encoded: string) => edit(() => insertMention(quill, JSON.parse(decodeURIComponent(encoded)))),
  setPlacholderText: (text: string) => void (root.dataset.placeholder = text),
  restrictCharsCount: limit.setMaximum,
  setContentHTML: (html: string) => {
    quill.setContents(quill.clipboard.convert({ html }));
    quill.history.clear();
    quill.selection.savedRange.index = quill.getLength() - 1;
    limit.accept();
  },
  /** Whoever writes on has moved the cursor further. */
  setSelection: (index: number) => {
    if (!quill.hasFocus()) quill.setSelection(findPlace(readPlaces(quill), index));
  },
  focusEnd: () => {
    root.blur();
    quill.setSelection(quill.getLength() - 1);
    quill.scrollSelectionIntoView();
  },
};

export type EditorCalls = typeof editor;

Object.assign(window, { editor });
post({ type: messages.EDITOR_INITIALIZED });
