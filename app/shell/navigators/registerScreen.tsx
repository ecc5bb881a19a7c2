import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { lazy, Suspense } from 'react';

import { Spinner } from '@/components/kit/states/Spinner';
import { Screen } from '@/components/shared/Screen';
import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import { mapValues } from '@/core/collections';
import {
  stillToBuild,
  type AnyScreen,
  type FeatureScreen,
  type FeatureScreens,
} from '@/shell/navigation/featureScreens';

import { useDismiss } from './createModalStack';
import { ScreenPlaceholder } from './ScreenPlaceholder';

type Options = { modalError?: boolean };

/** Draws a screen for the navigators, inside its own error boundary. */
export function registerScreen(Component: AnyScreen, options?: Options) {
  const BoundedScreen = Screen(options)(Component);

  return function RegisteredScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const { key, name, params = {} } = useRoute();
    const dismiss = useDismiss();
    return (
      <SlideUpModalHost>
        <BoundedScreen navigation={navigation} route={{ key, name, params: params as never }} dismiss={dismiss} />
      </SlideUpModalHost>
    );
  };
}

const placeholder = registerScreen(ScreenPlaceholder);

function registerLazily({ load, ...options }: FeatureScreen) {
  const Loaded = lazy(async () => ({ default: await load() }));

  return registerScreen(
    props => (
      <Suspense fallback={<Spinner center />}>
        <Loaded {...props} />
      </Suspense>
    ),
    options,
  );
}

/** A feature's screens, ready for the navigators. */
export const registerFeature = <Screens extends FeatureScreens>(screens: Screens) =>
  mapValues(screens, screen => (screen === stillToBuild ? placeholder : registerLazily(screen)));
