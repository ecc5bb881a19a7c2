import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';

import { isPlainObject } from '@/core/collections';

type Transition = { slideRight?: unknown; fade?: unknown };

/** A card comes up from the bottom edge; cards below it stay where they are. */
const slideUp: StackCardStyleInterpolator = ({ current, layouts: { screen } }) => ({
  cardStyle: {
    transform: [{ translateY: current.progress.interpolate({ inputRange: [0, 1], outputRange: [screen.height, 0] }) }],
  },
});

/** With neither flag, the card is simply there. */
const moveAs =
  ({ slideRight, fade }: Transition): StackCardStyleInterpolator =>
  ({ current: { progress }, layouts: { screen } }) => ({
    cardStyle: {
      ...(slideRight
        ? { transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [screen.width, 0] }) }] }
        : undefined),
      ...(fade ? { opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 1, 1] }) } : undefined),
    },
  });

/** How a full-screen card arrives; who opens it may choose by the param `transition`. A link's text chooses nothing. */
export function modalTransition(transition: unknown): StackNavigationOptions {
  const isChosen = isPlainObject(transition);
  return {
    animation: 'default',
    presentation: 'modal',
    cardStyleInterpolator: isChosen ? moveAs({ ...Object(transition) }) : slideUp,
  };
}
