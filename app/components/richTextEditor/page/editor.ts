import Quill, { Delta } from 'quill/core';

import { createReports } from './createReports';
import { formats, registerFormats } from './formats';
import type { MentionData } from './Mention';
import { findPlace, readPlaces } from './places';
import { post } from './post';
import { messages } from '../messages';

window.addEventListener('error', ({ message }) => post({ type: messages.LOG, data: message }));

registerFormats();
// Files of pictures that are pasted stay outside: a text only refers to pictures of the web.
const quill = new Quill('#editor', { formats, modules: { uploader: { mimetypes: [] } } });
const { root, composition } = quill;

let maximum = Infinity;
/** What was there before a limit came may stay. */
let length = 0;
const getLength = () => quill.getText().trim().length;

/** Takes away what has just been written beyond the limit: it ends at the cursor. */
function keepLimit() {
  const excess = getLength() - Math.max(maximum, length);
  if (excess > 0 && !composition.isComposing) {
    const end = quill.selection.savedRange.index;
    const start = Math.max(0, end - excess);
    const isHalfCharacter = /^[\uDC00-\uDFFF]/.test(readPlaces(quill).slice(start));
    const cut = isHalfCharacter ? start - 1 : start;
    quill.deleteText(cut, end - cut, 'user');
  }
  length = getLength();
}

const report = createReports(quill, keepLimit);

// Android's keyboard composes every word, and Quill takes it in only when it is finished: a mention would be looked for
// too late, and the last word of a text would not be saved.
root.addEventListener('input', () =>
  queueMicrotask(() => {
    if (!composition.isComposing) return;
    quill.scroll.batchEnd();
    quill.scroll.batchStart();
    report({ isContentNew: true });
  }),
);

// The keyboard has opened.
window.addEventListener('resize', () => quill.hasFocus() && quill.scrollSelectionIntoView());

/** The keyboard would write a word that it still composes over any other change. */
async function finishWord() {
  if (!composition.isComposing) return;
  root.blur();
  await Promise.resolve();
  quill.focus();
}

function toggle(format: string, value: unknown) {
  const isOn = quill.getFormat(quill.getSelection(true))[format] === value;
  quill.format(format, isOn ? false : value, 'user');
}

type ChosenMention = {
  index: number;
  entity: { objectID?: string; id?: string; name?: string; entityType?: string };
};

function insertMention({ index, entity }: ChosenMention) {
  const end = quill.getSelection(true).index;
  const places = readPlaces(quill);
  const typed = /@[^@]*$/.exec(places.slice(0, end))?.[0] ?? '';
  const start = end - typed.length;
  const mention: MentionData = {
    index: String(index),
    id: entity.objectID ?? entity.id ?? '',
    value: entity.name ?? '',
    entityType: entity.entityType ?? '',
  };
  const isBeforeBlank = places[end] === ' ';
  const change = new Delta().retain(start).delete(typed.length).insert({ mention });
  quill.updateContents(isBeforeBlank ? change : change.insert(' '), 'user');
  quill.setSelection(start + 2, 'user');
}

const calls = {
  toggleHeader: (level: string) => toggle('header', Number(level)),
  toggleBold: () => toggle('bold', true),
  toggleUnderline: () => toggle('underline', true),
  toggleBulletsList: () => toggle('list', 'bullet'),
  toggleOrderedList: () => toggle('list', 'ordered'),
  setPlacholderText: (text: string) => void (root.dataset.placeholder = text),
  restrictCharsCount: (count: number) => void (maximum = count),
  setContentHTML: (html: string) => {
    quill.setContents(quill.clipboard.convert({ html }));
    quill.history.clear();
    quill.selection.savedRange.index = quill.getLength() - 1;
    length = getLength();
  },
  /** Whoever writes on has moved the cursor further. */
  setSelection: (index: number) => {
    if (!quill.hasFocus()) quill.setSelection(findPlace(readPlaces(quill), index));
  },
  mentionSelected: (encoded: string) => insertMention(JSON.parse(decodeURIComponent(encoded))),
  focusEnd: () => {
    root.blur();
    quill.setSelection(quill.getLength() - 1);
    quill.scrollSelectionIntoView();
  },
};

export type EditorCalls = typeof calls;

type Call = (value: never) => void;

const finishWordFirst = (call: Call) => async (value: never) => {
  await finishWord();
  call(value);
  report();
};

Object.assign(window, {
  editor: Object.fromEntries(Object.entries<Call>(calls).map(([name, call]) => [name, finishWordFirst(call)])),
});
post({ type: messages.EDITOR_INITIALIZED });
