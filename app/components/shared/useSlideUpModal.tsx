import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Animated, Easing, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { UnderSheet } from '@/components/kit/sheets/UnderSheet';
import { uiConstants, vardumColors } from '@/core/tokens';
import { focus } from '@/platform/focus/focus';

type Sheet = {
  content: ReactNode;
  /** A name by which the screen knows what it shows. */
  type?: string;
  options?: { keepModalOnClickOutside?: boolean };
};

type SlideUpModal = {
  showModal: (sheet: Sheet) => void;
  /** Answers true, as a listener to the back button does that has dealt with the press. */
  hideModal: () => boolean;
  /** The type of the sheet on show, else the empty text. */
  visibleModal: string;
};

const SlideUpModalContext = createContext<SlideUpModal | undefined>(undefined);

/** The bottom sheet of the screen around the caller. */
export function useSlideUpModal(): SlideUpModal {
  const modal = use(SlideUpModalContext);
  if (!modal) throw new Error('useSlideUpModal is called outside a SlideUpModalHost');
  return modal;
}

const DURATION = 350;

/** A second tap comes up to half a second after the first, and would press what nobody has seen yet. */
const TIME_TO_SEE = 250;

/** Draws a screen, and over it, dimmed, the sheet that the screen asks for. */
export function SlideUpModalHost({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  const hidden = height + 100;
  // A browser would scroll to a field that takes the focus out of sight: there a sheet is drawn in its place before it
  // slides in. A phone would show it there for a moment, also when it has slid away.
  const start = hasNativeDriver ? hidden : 0;
  const [offset] = useState(() => new Animated.Value(start));
  const [sheet, setSheet] = useState<Sheet>();
  const [moves, setMoves] = useState(0);
  const isOpen = sheet !== undefined;
  const container = useRef<View>(null);
  const leadFocusBack = useRef<() => void>(undefined);

  const isOnShow = useIsOnShow();
  const leadFocus = useEffectEvent(() => {
    if (sheet && container.current) focus.enter(container.current);
    // The sheet may have led to another screen.
    if (!sheet && isOnShow) leadFocusBack.current?.();
  });
  useEffect(() => leadFocus(), [sheet]);

  const slide = (toValue: number, onEnd?: () => void) =>
    Animated.timing(offset, {
      toValue,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => finished && onEnd?.());

  const slideIn = useEffectEvent(() => {
    offset.setValue(hidden);
    slide(0);
  });
  useLayoutEffect(() => {
    if (isOpen) slideIn();
  }, [isOpen]);

  const showModal = (next: Sheet) => {
    if (!isOpen) leadFocusBack.current = focus.remember();
    setSheet(next);
    setMoves(moves + 1);
    // It may be on its way down.
    if (isOpen) slide(0);
  };
  const hideModal = () => {
    setMoves(moves + 1);
    slide(hidden, () => {
      setSheet(undefined);
      offset.setValue(start);
    });
    return true;
  };
  useBackHandler(() => isOpen && hideModal());

  return (
    <SlideUpModalContext value={{ showModal, hideModal, visibleModal: sheet?.type ?? '' }}>
      <View style={styles.screen} aria-hidden={isOpen}>
        <UnderSheet value={isOpen}>{children}</UnderSheet>
      </View>
      {sheet && (
        <View style={styles.overlay}>
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={sheet.options?.keepModalOnClickOutside ? undefined : hideModal}
            testID="slideUpModalOverlay"
          />
          <Animated.View ref={container} style={[styles.container, { transform: [{ translateY: offset }] }]}>
            {sheet.content}
          </Animated.View>
        </View>
      )}
      {moves > 0 && <ArrivalCover key={moves} duration={DURATION + TIME_TO_SEE} />}
    </SlideUpModalContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  overlay: {
    ...StyleSheet.absoluteFill,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20,
    backgroundColor: vardumColors.realBlack40,
  },
  container: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
