import type { StaticConfig } from '@react-navigation/native';
import type { StackNavigationOptions, StackTypeBag } from '@react-navigation/stack';

import type { ColorName } from '@/core/tokens';
import { vardumColors } from '@/core/tokens';

/**
 * A stack's table of routes, in the order of their declaration. `linking: null` marks a screen that only helps the ones
 * beside it: who opens that name from elsewhere means another one.
 */
export type StackRoutes = NonNullable<StaticConfig<StackTypeBag>['screens']>;

/** How the cards of a stack look unless a route says otherwise: without a header, on one colour. */
export const cardsOn = (background: ColorName): StackNavigationOptions => ({
  headerMode: 'screen',
  headerShown: false,
  cardStyle: { flex: 1, backgroundColor: vardumColors[background] },
});

export const withoutGestures: StackNavigationOptions = { gestureEnabled: false };

export const withoutAnimation: StackNavigationOptions = { animation: 'none' };
