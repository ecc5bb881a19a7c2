import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { Spinner } from '@/components/kit/states/Spinner';
import { Screen } from '@/components/shared/Screen';
import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import { isString, mapValues, pickBy } from '@/core/collections';
import type { AnyScreen, FeatureScreen, FeatureScreens } from '@/shell/navigation/featureScreens';
import { commonParams } from '@/shell/navigation/routeParams';

import { useDismiss } from './createModalStack';
import { loadLater } from './loadLater';
import { withHeader } from './RouteHeader';
import { withoutAnimation, withoutGestures } from './stackOptions';

type Options = Pick<FeatureScreen, 'modalError' | 'records'>;

/** Draws a screen for the navigators, inside its own error boundary. */
export function registerScreen(Component: AnyScreen, { modalError, records = {} }: Options = {}) {
  const BoundedScreen = Screen({ modalError })(Component);
  const isRecord: Partial<Record<string, boolean>> = { ...commonParams, ...records };

  return function RegisteredScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const { key, name, params: given = {} } = useRoute();
    const params = pickBy({ ...given }, (value, param) => !(isRecord[param] && isString(value)));
    const dismiss = useDismiss();
    return (
      <SlideUpModalHost>
        <BoundedScreen navigation={navigation} route={{ key, name, params: params as never }} dismiss={dismiss} />
      </SlideUpModalHost>
    );
  };
}

/** A screen as the navigators take it. */
type RegisteredRoute = { screen: ComponentType; options: StackNavigationOptions };

const register = ({ load, isTabRoot, isKeptFromSwipes, ...screen }: FeatureScreen): RegisteredRoute => ({
  screen: registerScreen(loadLater(load, <Spinner center />), screen),
  options: {
    ...withHeader(screen),
    ...(isTabRoot && withoutAnimation),
    ...(isKeptFromSwipes && withoutGestures),
  },
});

/** The features' screens, ready for the navigators. */
export const registerScreens = <Screens extends FeatureScreens>(screens: Screens) => mapValues(screens, register);
