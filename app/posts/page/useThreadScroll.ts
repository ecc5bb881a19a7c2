import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { uiConstants } from '@/core/tokens';

import { useTouchInSight } from './useTouchInSight';

type Options = {
  /** The ids of comments and replies in order; none until they are loaded. */
  rows?: readonly string[];
  /** The one that the page was opened for. */
  wanted?: string;
  /** The comment to which the wanted one replies. */
  answered?: string;
  /** The member's own, while it is on its way. */
  sent?: string;
  shouldScrollToFirstComment: boolean;
};

/** The list guesses the heights of its rows at first, and may begin beside the one that it was to begin with. */
const MEASURING = 200;

/** Pictures of the post may still be growing it. */
const SETTLING = 1000;

function isInSight(list: FlashListRef<string>, offset: number, index: number) {
  const { y = 0, height = Infinity } = list.getLayout(index) ?? {};
  const top = list.getFirstItemOffset() + y - offset;
  return top >= 0 && top + height <= list.getWindowSize().height;
}

/** Both fit into the list, even when a keyboard comes. */
function isNear(list: FlashListRef<string>, index: number, lowerIndex: number) {
  const [upper, lower] = [list.getLayout(index), list.getLayout(lowerIndex)];
  return upper && lower && lower.y + lower.height - upper.y < list.getWindowSize().height / 2;
}

/** Leads to the comments that the page was opened for, and to the member's own. It moves nothing under a finger. */
export function useThreadScroll({ rows = [], wanted, answered, sent, shouldScrollToFirstComment }: Options) {
  const list = useRef<FlashListRef<string>>(null);
  /** The list itself forgets where it is when its first rows come. */
  const offset = useRef(0);
  const touchInSight = useTouchInSight(list, offset);
  const { isKeyboardShown } = useKeyboard();
  const isTouched = useRef(false);
  const [isDrawn, setIsDrawn] = useState(false);

  const wantedIndex = rows.indexOf(wanted ?? '');
  const scrollTo = (index: number, animated: boolean) =>
    void list.current?.scrollToIndex({ index, animated, viewOffset: -uiConstants.NAVBAR_HEIGHT });

  // An earlier visit's comments may not hold it yet.
  const isWantedDrawn = isDrawn && wantedIndex >= 0;
  const showWanted = useEffectEvent(() => {
    if (isTouched.current || !list.current) return;
    const answeredIndex = rows.indexOf(answered ?? '');
    scrollTo(isNear(list.current, answeredIndex, wantedIndex) ? answeredIndex : wantedIndex, false);
  });
  useEffect(() => {
    if (!isWantedDrawn) return;
    const timer = setTimeout(showWanted, MEASURING);
    return () => clearTimeout(timer);
  }, [isWantedDrawn]);

  const hasRows = rows.length > 0;
  const showFirst = useEffectEvent(() => {
    if (!isTouched.current && !isKeyboardShown) scrollTo(0, true);
  });
  useEffect(() => {
    if (!hasRows || !shouldScrollToFirstComment) return;
    const timer = setTimeout(showFirst, SETTLING);
    return () => clearTimeout(timer);
  }, [hasRows, shouldScrollToFirstComment]);

  const lastSent = useRef(sent);
  const hiddenIndex = useRef(-1);
  const showSent = useEffectEvent(() => {
    if (sent && sent !== lastSent.current) hiddenIndex.current = rows.indexOf(sent);
    lastSent.current = sent;
    // The list grows once more when the keyboard goes.
    const index = hiddenIndex.current;
    if (isKeyboardShown || index < 0 || !list.current) return;
    hiddenIndex.current = -1;
    if (!isInSight(list.current, offset.current, index))
      void list.current.scrollToIndex({ index, viewPosition: 1, animated: false });
  });
  useEffect(() => showSent(), [sent, isKeyboardShown]);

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
      onLoad: () => setIsDrawn(true),
      onLayout: touchInSight.onLayout,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
    },
  };
}
