import { useRef, useState } from 'react';

import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import { keyboard } from '@/platform/keyboard/keyboard';

/** What a post can't do without. Once the member wants to publish it, all that is missing is marked. */
export function useMissing<Field extends string>(missing: Record<Field, boolean>, hidePicker: () => void) {
  const scroller = useRef<ScrollHandle>(null);
  const [isMarked, setIsMarked] = useState(false);
  return {
    isComplete: !Object.values(missing).includes(true),
    isMissing: (field: Field) => isMarked && missing[field],
    /** Of the page around the fields. */
    scroller,
    /** Leads to the first field that is missing. */
    showMissing: () => {
      keyboard.dismiss();
      hidePicker();
      setIsMarked(true);
      scroller.current?.showMissing();
    },
  };
}
