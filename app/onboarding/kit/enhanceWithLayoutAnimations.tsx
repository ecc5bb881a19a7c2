import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';

import { useComponentSize } from '@/components/kit/hooks/useComponentSize';
import { useKeyboard, type KeyboardState } from '@/components/kit/hooks/useKeyboard';
import { hasNativeDriver } from '@/components/kit/nativeDriver';
import { isIOS } from '@/core/device';

type Options = {
  initialMediaOpacity?: number;
  initialContentY?: number;
  initialAndroidInputY?: number;
  initialButtonY?: number;
};

export type AnimationUtils = {
  mediaOpacity: Animated.Value;
  contentY: Animated.Value;
  androidInputY: Animated.Value;
  btnY: Animated.Value;
  /** For the `onLayout` of the view that holds the header's media. */
  messureMediaComponent: (event: LayoutChangeEvent) => void;
  getKeyboardShownAnimation: () => Animated.CompositeAnimation;
  getKeyboardHiddenAnimation: () => Animated.CompositeAnimation;
};

export type LayoutAnimationsProps = KeyboardState & { animationUtils: AnimationUtils };

const moveTo = (value: Animated.Value, toValue: number, duration = 350) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver });

/**
 * Makes room for the keyboard: the header's media fades, the content takes its place, and on an iPhone the button rises
 * with the keyboard. The screen gives the values to its views.
 */
export const enhanceWithLayoutAnimations =
  ({ initialMediaOpacity = 1, initialContentY = 0, initialAndroidInputY = 0, initialButtonY = 0 }: Options = {}) =>
  <Props extends object>(Component: ComponentType<Props & LayoutAnimationsProps>) =>
    function WithLayoutAnimations(props: Props) {
      const keyboard = useKeyboard();
      const { isKeyboardShown, keyboardHeight } = keyboard;
      const [mediaSize, messureMediaComponent] = useComponentSize();
      const [values] = useState(() => ({
        mediaOpacity: new Animated.Value(initialMediaOpacity),
        contentY: new Animated.Value(initialContentY),
        androidInputY: new Animated.Value(initialAndroidInputY),
        btnY: new Animated.Value(initialButtonY),
      }));

      const getKeyboardShownAnimation = () =>
        Animated.parallel([
          // Without media there is no place to take.
          moveTo(values.contentY, -Math.max((mediaSize?.height ?? 0) - 8, 0)),
          moveTo(values.mediaOpacity, 0),
          isIOS ? moveTo(values.btnY, -keyboardHeight) : moveTo(values.androidInputY, -30),
        ]);
      const getKeyboardHiddenAnimation = () =>
        Animated.parallel([
          moveTo(values.contentY, 0),
          moveTo(values.mediaOpacity, 1, 500),
          moveTo(isIOS ? values.btnY : values.androidInputY, 0),
        ]);

      const makeRoom = useEffectEvent((isNeeded: boolean) =>
        (isNeeded ? getKeyboardShownAnimation() : getKeyboardHiddenAnimation()).start(),
      );
      useEffect(() => makeRoom(isKeyboardShown), [isKeyboardShown, keyboardHeight]);

      const animationUtils = {
        ...values,
        messureMediaComponent,
        getKeyboardShownAnimation,
        getKeyboardHiddenAnimation,
      };
      return <Component {...props} {...keyboard} animationUtils={animationUtils} />;
    };
