import { useIsFocused, type StaticConfig } from '@react-navigation/native';
import type { StackNavigationOptions, StackTypeBag } from '@react-navigation/stack';
import type { ReactElement, ReactNode } from 'react';

import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import type { ColorName } from '@/core/tokens';
import { vardumColors } from '@/core/tokens';
import { useTexts, type Texts } from '@/i18n/useTexts';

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

function ArrivingScreen({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  return (
    <>
      {children}
      {isFocused && <ArrivalCover duration={500} />}
    </>
  );
}

/** For cards that come without a transition: a second tap must not press what has just appeared in its place. */
export const arriving = ({ children }: { children: ReactElement }) => <ArrivingScreen>{children}</ArrivingScreen>;

type Params = Readonly<Record<string, unknown>>;

export const getParams = ({ params }: { params?: object }): Params => ({ ...params });

type DrawHeader = (params: Params, t: Texts['t']) => ReactNode;

function RouteHeader({ draw, params }: { draw: DrawHeader; params: Params }) {
  const { t } = useTexts();
  return draw(params, t);
}

/** A header that is drawn anew whenever the route's params or the language change. */
export const withHeader = (draw: DrawHeader): StackNavigationOptions => ({
  headerShown: true,
  header: ({ route }) => <RouteHeader draw={draw} params={getParams(route)} />,
});
