import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { pressWithSpace } from '../buttons/pressWithSpace';
import { Touchable } from '../buttons/Touchable';

export type SwitchProps = {
  /** The state when the switch is created; from then on it keeps its own. */
  active?: boolean;
  /** Told once the thumb has arrived. */
  onChange: (active: boolean) => void;
  /** Called at the start of the way. */
  onPress?: () => void;
  enableSwitch?: boolean;
  activeColor?: string;
  /** The thumb rests on the right when off. */
  forceRTL?: boolean;
  testID?: string;
  'aria-label'?: string;
};

const TRAVEL = 22;
const { placeholderGrey, white, green } = vardumColors;

export function Switch({
  active: activeAtFirst = false,
  onChange,
  onPress,
  enableSwitch = true,
  activeColor = green,
  forceRTL = false,
  ...touchableProps
}: SwitchProps) {
  const [active, setActive] = useState(activeAtFirst);
  const [progress] = useState(() => new Animated.Value(activeAtFirst ? 1 : 0));
  useEffect(() => () => progress.stopAnimation(), [progress]);

  const toggle = () => {
    if (!enableSwitch) return;
    onPress?.();
    const next = !active;
    // A second tap on the way starts anew towards the same end, and only the way that is completed counts.
    Animated.timing(progress, { toValue: next ? 1 : 0, duration: 200, useNativeDriver: false }).start(
      ({ finished }) => {
        if (!finished) return;
        setActive(next);
        onChange(next);
      },
    );
  };

  const fade = (off: string, on: string) => progress.interpolate({ inputRange: [0, 1], outputRange: [off, on] });
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, forceRTL ? -TRAVEL : TRAVEL] });
  return (
    <Touchable
      {...touchableProps}
      {...pressWithSpace(toggle)}
      role="switch"
      aria-checked={active}
      aria-disabled={!enableSwitch}
      activeOpacity={1}
      onPress={toggle}
      style={styles.touchArea}>
      <Animated.View
        style={[
          styles.track,
          { borderColor: fade(placeholderGrey, activeColor), backgroundColor: fade(white, activeColor) },
        ]}>
        <Animated.View
          style={[
            styles.thumb,
            forceRTL && styles.thumbOnRight,
            { backgroundColor: fade(placeholderGrey, white), transform: [{ translateX }] },
          ]}
        />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touchArea: { width: 45, height: 24 },
  track: { width: 45, height: 24, padding: 2, borderWidth: 1, borderRadius: 12 },
  thumb: { width: 18, height: 18, borderRadius: 9 },
  thumbOnRight: { marginLeft: TRAVEL },
});
