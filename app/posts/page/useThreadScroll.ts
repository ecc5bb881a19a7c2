import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { uiConstants } from '@/core/tokens';

import { useTouchInSight } from './useTouchInSight';

type Options = {
  /** The ids of comments and replies in order; none until they are loaded. */
  rows?: readonly string[];
  /** The one that the page was opened for. */
  wanted?: string;
  shouldScrollToFirstComment: boolean;
};

/** The list guesses the heights of its rows at first, and may begin beside the one that it was to begin with. */
const MEASURING = 200;

/** Pictures of the post may still be growing it. */
const SETTLING = 1000;

function isInSight(list: FlashListRef<string>, index: number) {
  const { y = 0, height = Infinity } = list.getLayout(index) ?? {};
  const top = list.getFirstItemOffset() + y - list.getAbsoluteLastScrollOffset();
  return top >= 0 && top + height <= list.getWindowSize().height;
}

/** Leads to the comments that the page was opened for, and to those that are added. It moves nothing under a finger. */
export function useThreadScroll({ rows, wanted, shouldScrollToFirstComment }: Options) {
  const list = useRef<FlashListRef<string>>(null);
  const touchInSight = useTouchInSight(list);
  const { isKeyboardShown } = useKeyboard();
  const isTouched = useRef(false);

  const isLoaded = rows !== undefined;
  const wantedIndex = rows?.indexOf(wanted ?? '') ?? -1;
  const scrollTo = (index: number, animated: boolean) =>
    void list.current?.scrollToIndex({ index, animated, viewOffset: -uiConstants.NAVBAR_HEIGHT });

  const showFirst = useEffectEvent(() => {
    if (!isTouched.current && !isKeyboardShown) scrollTo(0, true);
  });
  useEffect(() => {
    if (!isLoaded || !shouldScrollToFirstComment) return;
    const timer = setTimeout(showFirst, SETTLING);
    return () => clearTimeout(timer);
  }, [isLoaded, shouldScrollToFirstComment]);

  const seen = useRef(rows);
  useEffect(() => {
    const before = seen.current ?? rows;
    const isAdded = rows !== undefined && before !== undefined && rows.length > before.length;
    // The list grows once more when the keyboard goes.
    seen.current = isAdded && isKeyboardShown ? before : rows;
    if (!isAdded || isKeyboardShown || !list.current) return;
    const index = rows.findIndex((id, place) => id !== before[place]);
    if (!isInSight(list.current, index)) void list.current.scrollToIndex({ index, viewPosition: 1, animated: false });
  }, [rows, isKeyboardShown]);

  return {
    /** Of the page. */
    touchProps: {
      onStartShouldSetResponderCapture: (event: GestureResponderEvent) => {
        touchInSight.onTouch(event);
        isTouched.current = true;
        return false;
      },
    },
    listProps: {
      ref: list,
      // The one above stays in sight: a header may lie over the top of the list.
      initialScrollIndex: wantedIndex > 0 ? wantedIndex - 1 : undefined,
      onLoad: () => {
        setTimeout(() => {
          if (!isTouched.current && wantedIndex >= 0) scrollTo(wantedIndex, false);
        }, MEASURING);
      },
      onLayout: touchInSight.onLayout,
    },
  };
}
