import type { FunctionComponent } from 'react';

import type { RecordParam, RouteName, RouteParams } from './routeParams';
import type { DescribeHeader, OpenedRoute } from './screenHeader';
import type { ScreenProps } from './screenProps';

/** `never`: each screen names the params it reads, and only who opens it knows what it is given. */
export type AnyScreen = FunctionComponent<ScreenProps<never>>;

type Load<Component> = () => Promise<Component>;

/** A part of the header that the feature draws itself. */
export type HeaderPart = FunctionComponent<{ route: OpenedRoute }>;

export type FeatureScreen = {
  /** The route that the screen is made for. */
  route: RouteName;
  /** The screen's code, which loads when it is first opened. */
  load: Load<AnyScreen>;
  /**
   * The params that say what is seen here: which entity, and where its page opens, as at a comment. A press or link opens
   * nothing if it asks for no other values of these than the open screen has, whatever else it tells. A screen without
   * `shows` opens anew as soon as any param of its own differs.
   */
  shows?: readonly string[];
  /** Every tab has the route, so that the screen opens in the tab where the member is. */
  isInEveryTab?: boolean;
  /** The bar above the screen. Without one the screen reaches the top edge. */
  header?: DescribeHeader;
  /** What stands at the end of that bar. */
  headerButton?: Load<HeaderPart>;
  /** Stands in place of that bar. */
  ownHeader?: Load<HeaderPart>;
  /** The root of a tab is simply there. */
  isTabRoot?: boolean;
  /** No swipe closes the screen, which holds what a member is writing. Forms with `useWayOut` see to it themselves. */
  isKeptFromSwipes?: boolean;
  /** A failure covers the screen from edge to edge, since no header stands above it. */
  modalError?: boolean;
  /** The params that are lists, records or functions. Links carry only texts, which never count in their place. */
  records?: Partial<Record<PropertyKey, true>>;
};

type Declaration<Name extends RouteName> = Omit<FeatureScreen, 'route' | 'load' | 'shows' | 'records'> & {
  load: Load<FunctionComponent<ScreenProps<Name>>>;
  shows?: readonly (keyof RouteParams[Name] & string)[];
} & ([RecordParam<Name>] extends [never] ? { records?: undefined } : { records: Record<RecordParam<Name>, true> });

/** Declares the screen of a route; what it is opened with stands in `RouteParams`. */
export const screenOf = <Name extends RouteName>(route: Name, declaration: Declaration<Name>): FeatureScreen => ({
  ...declaration,
  route,
});

/** The screens of a feature by their components' names. */
export type FeatureScreens = Record<string, FeatureScreen>;
