import type { ViewProps } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

/** The platform's own `LayoutAnimation` does nothing beside Reanimated. */
export const Gliding = (props: ViewProps) => <Animated.View layout={LinearTransition} {...props} />;
