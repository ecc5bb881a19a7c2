import type Quill from 'quill/core';

/**
 * Android's keyboard composes every word, and Quill takes it in only when it is finished: a mention would be looked for
 * too late, and the last word of a text would not be saved.
 */
export const followComposing = (quill: Quill, onWritten: () => void) =>
  quill.root.addEventListener('input', () =>
    queueMicrotask(() => {
      if (!quill.composition.isComposing) return;
      quill.scroll.batchEnd();
      quill.scroll.batchStart();
      onWritten();
    }),
  );

/** The keyboard would write a word that it still composes over any other change. */
export async function finishWord(quill: Quill) {
  if (!quill.composition.isComposing) return;
  quill.root.blur();
  await Promise.resolve();
  quill.focus();
}
