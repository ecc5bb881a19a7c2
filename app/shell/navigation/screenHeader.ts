import type { ReactElement } from 'react';

import type { ColorName } from '@/core/tokens';
import type { Texts } from '@/i18n/useTexts';

/** What the bar above a screen shows, as far as it is known before the screen is. */
export type ScreenHeader = {
  hasBackButton?: boolean;
  title?: string;
  titleColor?: string;
  backgroundColor?: string;
  /** Of the system's clock and signs on that colour. */
  barStyle?: 'dark-content' | 'light-content';
  /** Of the back button. */
  buttonColor?: ColorName;
  withShadow?: boolean;
  withBorderBottom?: boolean;
  /** The search field is live: the header of a search screen. */
  searchMode?: boolean;
  searchAddressMode?: boolean;
  /** A header without a title has a search field, unless this is set. */
  isHideSearch?: boolean;
  /** The search that opens from here finds nothing but people. */
  peopleSearchOnly?: boolean;
  /** A post type or "event": the search has its colour and finds nothing else. */
  boardType?: string;
  /** Of the search field. */
  testId?: string;
};

/** An open route, as headers know it: a link may have given it anything. */
export type OpenedRoute = { name: string; params: Readonly<Record<string, unknown>> };

/** Asked anew whenever the route's params or the language change. Nothing: the screen reaches the top edge. */
export type DescribeHeader = (route: OpenedRoute, t: Texts['t']) => ScreenHeader | ReactElement | undefined;

export const flat = { withShadow: false, withBorderBottom: false } satisfies ScreenHeader;

/** A back button and a title from the catalog. */
export const titled =
  (titleKey: string, look?: ScreenHeader): DescribeHeader =>
  (_route, t) => ({ hasBackButton: true, title: t(titleKey), ...look });

/** A back button alone. */
export const untitled = (): ScreenHeader => ({ ...flat, hasBackButton: true, isHideSearch: true });
