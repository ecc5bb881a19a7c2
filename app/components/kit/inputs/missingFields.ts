import { createContext, use, useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { focus } from '@/platform/focus/focus';

type Fields = Set<RefObject<View | null>>;

type Scroller = { getOffset: () => number | undefined; scrollTo: (offset: number) => void };

/** Of a form: what keeps it from going on, and the way there. The scroller around the fields provides it. */
type MissingFields = {
  fields: Fields;
  /** Leads to the first field that is missing or wrong, also who can't see it. */
  show: () => void;
};

export const MissingFieldsContext = createContext<MissingFields | undefined>(undefined);

/** For the view of a field: while it is missing or wrong, its form can lead to it. */
export function useMissingField(isMissing: boolean) {
  const fields = use(MissingFieldsContext)?.fields;
  const field = useRef<View>(null);
  useEffect(() => {
    if (!isMissing || !fields) return undefined;
    fields.add(field);
    return () => void fields.delete(field);
  }, [isMissing, fields]);
  return field;
}

/** From the window's top: below every header. */
const PLACE = 150;

export function useMissingFields({ getOffset, scrollTo }: Scroller): MissingFields {
  const [fields] = useState((): Fields => new Set());
  const [timesAsked, ask] = useState(0);
  const scrollToFirst = useEffectEvent(() => {
    const offset = getOffset() ?? 0;
    let first = Infinity;
    for (const field of fields) {
      const view = field.current;
      view?.measureInWindow((_left, top) => {
        if (top >= first) return;
        first = top;
        scrollTo(Math.max(0, offset + top - PLACE));
        focus.enter(view);
      });
    }
  });
  // By then the fields know of the attempt that has just failed.
  useEffect(() => {
    if (timesAsked) scrollToFirst();
  }, [timesAsked]);
  return { fields, show: () => ask(times => times + 1) };
}
