import { useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { Spinner } from '@/components/kit/states/Spinner';
import { castShadow, vardumColors } from '@/core/tokens';

type Props = {
  refreshing: boolean;
  onRefresh: () => void;
  /** The scroller, which puts itself inside. */
  children?: ReactNode;
};

const SIZE = 40;
/** How far the spinner comes down, and where it waits. */
const FARTHEST = 100;
const RESTING = 60;

const getScroller = (frame: unknown) => (frame instanceof Element ? frame.firstElementChild : null);

/** Pulling a list down loads it anew. A browser knows no such gesture, so this does what an Android phone does. */
export function RefreshControl({ refreshing, onRefresh, children }: Props) {
  const frame = useRef<View>(null);
  const startedAt = useRef<number>(undefined);
  const [pull, setPull] = useState(0);
  const offset = useAnimation({ initialValue: 0, value: refreshing ? RESTING : pull, duration: 100 });

  const start = ({ nativeEvent }: GestureResponderEvent) => {
    startedAt.current = getScroller(frame.current)?.scrollTop === 0 ? nativeEvent.touches[0]?.pageY : undefined;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageY = 0 } = nativeEvent.touches[0] ?? {};
    if (startedAt.current === undefined) return;
    const next = Math.min(FARTHEST, Math.max(0, (pageY - startedAt.current) / 2));
    // The row under the finger takes a scrolling finger for no press.
    if (pull === 0 && next > 0) getScroller(frame.current)?.dispatchEvent(new Event('scroll'));
    setPull(next);
  };
  const end = () => {
    startedAt.current = undefined;
    if (pull >= RESTING && !refreshing) onRefresh();
    setPull(0);
  };

  return (
    <View ref={frame} style={styles.frame} onTouchStart={start} onTouchMove={move} onTouchEnd={end} onTouchCancel={end}>
      {children}
      {(pull > 0 || refreshing) && (
        <Animated.View style={[styles.disc, { transform: [{ translateY: offset }] }]}>
          <Spinner style={styles.spinner} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: -SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: vardumColors.white,
    pointerEvents: 'none',
    ...castShadow(vardumColors.modalShadow, 2, 6),
  },
  spinner: { margin: 0 },
});
