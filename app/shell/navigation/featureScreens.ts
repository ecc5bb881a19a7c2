import type { ComponentType } from 'react';

import type { ScreenProps } from './screenProps';

/** `never`: each screen names the params it reads, and only who opens it knows what it is given. */
export type AnyScreen = ComponentType<ScreenProps<never>>;

export type FeatureScreen = {
  /** The screen's code, which loads when it is first opened. */
  load: () => Promise<AnyScreen>;
  /** A failure covers the screen from edge to edge, since no header stands above it. */
  modalError?: boolean;
};

/** Stands in a feature's list for a screen that is still to be built; who opens it is told so. */
export const stillToBuild = 'still to build';

/** The screens of a feature by their components' names; the navigators pair them with routes. */
export type FeatureScreens = Record<string, FeatureScreen | typeof stillToBuild>;
