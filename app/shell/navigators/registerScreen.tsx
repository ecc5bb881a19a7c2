import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { lazy, Suspense, type ComponentType } from 'react';

import { Spinner } from '@/components/kit/states/Spinner';
import { Screen } from '@/components/shared/Screen';
import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { useDismiss } from './createModalStack';

/** `never`: each screen names the params it reads, and only who opens it knows what it is given. */
type AnyScreen = ComponentType<ScreenProps<never>>;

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

/** A screen whose code loads when it is first opened: `lazyScreen(async () => (await import('...')).SignIn)`. */
export function lazyScreen(load: () => Promise<AnyScreen>, options?: Options) {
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
