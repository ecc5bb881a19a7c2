import type Quill from 'quill/core';

import { readPlaces } from './places';

/** Takes away what is written beyond a limit. What was there before may be longer. */
export function limitLength(quill: Quill) {
  let maximum = Infinity;
  let accepted = 0;
  const getLength = () => quill.getText().trim().length;

  return {
    setMaximum: (count: number) => void (maximum = count),
    accept: () => void (accepted = getLength()),
    getExcess: () => Math.max(0, getLength() - Math.max(maximum, accepted)),
    /** The last that was written ends at the cursor. */
    cut(excess: number) {
      const end = quill.selection.savedRange.index;
      const start = Math.max(0, end - excess);
      const isHalfCharacter = /^[\uDC00-\uDFFF]/.test(readPlaces(quill).slice(start));
      const from = isHalfCharacter ? start - 1 : start;
      quill.deleteText(from, end - from, 'user');
    },
  };
}
