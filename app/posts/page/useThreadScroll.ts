import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { uiConstants } from '@/core/tokens';

import { useTouchInSight } from './useTouchInSight';

type Options = {
  /** Ids in order; none until they are loaded. */
  comments?: readonly string[] | null;
  shouldScrollToFirstComment: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

/** Pictures of the post may still be growing it. */
const SETTLING = 1000;

/** Rows on the way to the end are drawn one after the other. */
const LONGEST_WAY = 5000;

/** Leads to the comments that the page was opened for, and to those that are added. It moves nothing under a finger. */
export function useThreadScroll({ comments, shouldScrollToFirstComment, onScroll }: Options) {
  const list = useRef<FlatList<string>>(null);
  const touchInSight = useTouchInSight(list);
  const { isKeyboardShown } = useKeyboard();
  const isTouched = useRef(false);
  const isFollowingEnd = useRef(false);

  const showComment = (index: number) => {
    if (index < (comments?.length ?? 0)) list.current?.scrollToIndex({ index, viewOffset: uiConstants.NAVBAR_HEIGHT });
  };
  // The list learns of a comment's place a moment after the comment itself.
  const onScrollToIndexFailed = ({ index }: { index: number }) => void setTimeout(() => showComment(index), 50);

  const isLoaded = Boolean(comments);
  const showFirst = useEffectEvent(() => {
    if (comments?.length && !isTouched.current && !isKeyboardShown) showComment(0);
  });
  useEffect(() => {
    if (!isLoaded || !shouldScrollToFirstComment) return;
    const timer = setTimeout(showFirst, SETTLING);
    return () => clearTimeout(timer);
  }, [isLoaded, shouldScrollToFirstComment]);

  /**
   * The list itself would go where it guesses its end. It goes at once: in a browser the keyboard closes while a thread
   * moves, and whoever answers the next comment already would lose letters.
   */
  const scrollToEnd = () => {
    const scroller = list.current?.getNativeScrollRef();
    if (scroller && 'scrollToEnd' in scroller && typeof scroller.scrollToEnd === 'function') {
      scroller.scrollToEnd({ animated: false });
    }
  };

  const count = comments?.length;
  const seen = useRef(count);
  useEffect(() => {
    const before = seen.current ?? count;
    const isAdded = count !== undefined && before !== undefined && count > before;
    // The list grows once more when the keyboard goes.
    seen.current = isAdded && isKeyboardShown ? before : count;
    if (!isAdded || isKeyboardShown) return undefined;
    isFollowingEnd.current = true;
    scrollToEnd();
    const timer = setTimeout(() => (isFollowingEnd.current = false), LONGEST_WAY);
    return () => clearTimeout(timer);
  }, [count, isKeyboardShown]);

  return {
    showComment,
    showEndOf: touchInSight.showEndOf,
    /** Of the page. */
    touchProps: {
      onStartShouldSetResponderCapture: (event: GestureResponderEvent) => {
        touchInSight.onTouch(event);
        isTouched.current = true;
        isFollowingEnd.current = false;
        return false;
      },
    },
    listProps: {
      ref: list,
      onScrollToIndexFailed,
      onLayout: touchInSight.onLayout,
      onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
        touchInSight.onScroll(event);
        onScroll?.(event);
      },
      // The end of a long thread is guessed until its rows are drawn.
      onContentSizeChange: () => {
        if (isFollowingEnd.current) scrollToEnd();
      },
    },
  };
}
