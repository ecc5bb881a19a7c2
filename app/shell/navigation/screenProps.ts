import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { isString } from '@/core/collections';

/** What every screen is drawn with. A screen names the params that it reads; links may leave any of them out. */
export type ScreenProps<Params extends object = Record<string, unknown>> = {
  navigation: NavigationProp<ParamListBase>;
  route: { key: string; name: string; params: Params };
  /** Closes the whole creation flow that the screen belongs to. */
  dismiss?: () => void;
};

/** Params may come from a link: what should be a text is one, or nothing. */
export const textOf = (value: unknown) => (isString(value) ? value : undefined);
