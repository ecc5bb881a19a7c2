import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/** What every screen is drawn with. A screen names the params that it reads; links may leave any of them out. */
export type ScreenProps<Params extends object = Record<string, unknown>> = {
  navigation: NavigationProp<ParamListBase>;
  route: { key: string; name: string; params: Params };
  /** Closes the whole creation flow that the screen belongs to. */
  dismiss?: () => void;
};
