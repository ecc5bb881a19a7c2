import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { isString } from '@/core/collections';

import type { CommonParams, RouteName, RouteParams } from './routeParams';

/** A link may leave any param out. */
export type ParamsOf<Name extends RouteName> = Partial<RouteParams[Name]> & CommonParams;

/** What every screen is drawn with. */
export type ScreenProps<Name extends RouteName> = {
  navigation: NavigationProp<ParamListBase>;
  route: { key: string; name: string; params: ParamsOf<Name> };
  /** Closes the whole creation flow that the screen belongs to. */
  dismiss?: () => void;
};

/** Params may come from a link: what should be a text is one, or nothing. */
export const textOf = (value: unknown) => (isString(value) ? value : undefined);

/** The same for what should be a flag. Android ends an app that hands it a text for one. */
export const flagOf = (value: unknown) => Boolean(value) && value !== 'false';
