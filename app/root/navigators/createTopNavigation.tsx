import {
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';

import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { back } from '@/platform/back/back';
import type { TopNavigator } from '@/shell/navigation/openNavigators';

import { ArrivalGuard } from './ArrivalGuard';
import { AuthenticationStack } from './AuthenticationStack';
import { createSwitchNavigator, type SwitchRoutes } from './createSwitchNavigator';
import { declareRoutes } from './declareRoutes';
import { provideFeatureComponents } from './featureComponents';
import { featureScreens, screenRegistry } from './screenRegistry';

// Phones hide what is covered; the browser has to be told.
if (Platform.OS === 'web') enableScreens(true);

type Props = {
  ref?: Ref<TopNavigator>;
  onNavigationStateChange?: (before: NavigationState | undefined, now: NavigationState | undefined) => void;
};

/** The outermost navigator: the visitor's side, the member's side, or the empty page between two beginnings. */
export function createTopNavigation(signedIn: SwitchRoutes[string]) {
  provideFeatureComponents();
  const topNavigator = createSwitchNavigator({
    initialRouteName: screenGroupNames.AUTHENTICATION,
    screens: {
      [screenGroupNames.AUTHENTICATION]: AuthenticationStack,
      [screenGroupNames.SIGNED_IN]: signedIn,
      [screenNames.ResetPage]: screenRegistry.ResetPage,
    },
  });
  const declaration = declareRoutes(topNavigator);
  const shows = Object.fromEntries(Object.values(featureScreens).map(screen => [screen.route, screen.shows]));
  const Navigators = topNavigator.getComponent();

  return function TopNavigation({ ref, onNavigationStateChange }: Props) {
    const container = useNavigationContainerRef<ParamListBase>();
    const lastState = useRef<NavigationState>(undefined);
    useImperativeHandle(ref, () => ({ ...container, declaration, shows }), [container]);

    // Screens are asked before: they listen later.
    useEffect(
      () =>
        back.onPress(() => {
          if (!container.canGoBack()) return false;
          container.goBack();
          return true;
        }),
      [container],
    );

    return (
      <NavigationContainer
        ref={container}
        documentTitle={{ enabled: false }}
        onReady={() => {
          lastState.current = container.getRootState();
        }}
        onStateChange={state => {
          onNavigationStateChange?.(lastState.current, state);
          lastState.current = state;
        }}>
        <Navigators />
        <ArrivalGuard container={container} />
      </NavigationContainer>
    );
  };
}
