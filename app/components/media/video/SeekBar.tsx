import { use, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { clamp } from '@/core/collections';
import { formatVideoTime } from '@/core/dates/formats';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { SurroundingSwipe } from '../surroundingSwipe';

type Props = {
  /** In seconds, like all times here. */
  elapsed: number;
  duration: number;
  onStart: () => void;
  onSeek: (seconds: number) => void;
  onEnd: () => void;
  style?: StyleProp<ViewStyle>;
};

const STEP = 5;

/** The line along a video on which a finger moves to another moment. */
export function SeekBar({ elapsed, duration, onStart, onSeek, onEnd, style }: Props) {
  const { t } = useTexts();
  const [length, setLength] = useState(0);

  const seekTo = (seconds: number) => {
    // Nobody can tell a moment of a video whose length isn't known yet.
    if (duration > 0) onSeek(clamp(seconds, 0, duration));
  };
  // A finger hardly reaches the very end.
  const seekAt = ({ x }: { x: number }) => seekTo(x >= length - 2 ? duration : (duration * x) / length);
  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(place => {
      onStart();
      seekAt(place);
    })
    .onUpdate(seekAt)
    .onFinalize(onEnd);
  const surroundingSwipe = use(SurroundingSwipe);
  if (surroundingSwipe) drag.blocksExternalGesture(surroundingSwipe);

  return (
    <GestureDetector gesture={drag} touchAction="none">
      <View
        accessible
        role="slider"
        aria-label={t('image_picker.video_picker.title')}
        aria-valuemin={0}
        aria-valuemax={Math.round(duration)}
        aria-valuenow={Math.round(elapsed)}
        aria-valuetext={formatVideoTime(elapsed)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          seekTo(elapsed + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
        }
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        style={[styles.touchArea, style]}>
        <View style={styles.line}>
          <View style={[styles.passed, { width: DOT / 2 + (duration && (length * elapsed) / duration) }]}>
            <View style={styles.dot} />
          </View>
        </View>
      </View>
    </GestureDetector>
  );
}

const DOT = 14;
const LINE = 5;

const styles = StyleSheet.create({
  touchArea: { position: 'absolute', left: 15, right: 15, height: 15 + LINE, justifyContent: 'flex-end' },
  line: { height: LINE, backgroundColor: vardumColors.b60 },
  passed: { justifyContent: 'center', height: LINE, backgroundColor: vardumColors.green },
  dot: {
    position: 'absolute',
    right: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: vardumColors.green,
  },
});
