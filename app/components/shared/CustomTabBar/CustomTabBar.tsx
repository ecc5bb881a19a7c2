import type { NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDaysDifference } from '@/core/dates/calendar';
import { isAndroid } from '@/core/device';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenGroupNames, screensWithoutFooter } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { getActiveRoute, getCurrentRouteName } from '@/shell/navigation/currentRoute';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectCanViewDeals } from '@/store/selectors/dealVisibility';

import { TabButton } from './TabButton';
import { tabs } from './tabs';

type TabRoute = NavigationState['routes'][number];

type Props = {
  navigation: { state: NavigationState };
  onTabPress: (tab: { route: TabRoute }) => void;
  getTestID: (tab: { route: TabRoute }) => string | undefined;
};

const DEALS_LAUNCH = '2020-09-09T00:00:00Z';

/** While the member types on an Android phone, the bar would stand on the keyboard. */
function useIsKeyboardClosed() {
  const [isClosed, setIsClosed] = useState(true);
  useEffect(() => {
    if (!isAndroid) return;
    const stops = [keyboard.onShown(() => setIsClosed(false)), keyboard.onHidden(() => setIsClosed(true))];
    return () => stops.forEach(stop => stop());
  }, []);
  return isClosed;
}

/** Back to the tab's first screen as it was left; from there, to that screen anew. */
function returnToStart({ state: stack }: TabRoute) {
  const firstScreen = stack?.routeNames?.[0];
  if (!firstScreen) return;
  const { params } = stack.routes.find(({ name }) => name === firstScreen) ?? {};
  if (stack.routes.length > 1) navigationService.openAnyRoute(firstScreen, params, { noPush: true });
  else navigationService.resetToScreen(firstScreen);
}

/** A tab that was opened a moment ago from a full screen tells only in its params what stands in it. */
function findScreen(state: NavigationState) {
  const tab = getActiveRoute(state);
  const { screen, params } = Object(tab?.state ? undefined : tab?.params);
  return typeof screen === 'string'
    ? { name: screen, params: Object(params) }
    : getCurrentRouteName(state, { withParams: true });
}

/** The buttons of the tabs, at the foot of all screens that leave room for them. */
export function CustomTabBar({ navigation: { state }, onTabPress, getTestID }: Props) {
  const isVisible = useIsKeyboardClosed();
  const canViewDeals = useAppSelector(selectCanViewDeals);
  const friendRequests = useAppSelector(({ friendships }) => friendships.unseenFriendRequestsNumber);
  const notifications = useAppSelector(store => store.notifications.unseenNotifications);
  const hasViewedDeals = useAppSelector(({ general }) => general.hasViewedDeals);
  const createdAt = useAppSelector(({ auth }) => auth.user?.createdAt);

  const current = findScreen(state);
  if (!current || screensWithoutFooter.has(current.name) || current.params.hideCustomTabBar === true) return null;

  const hidden = canViewDeals ? screenGroupNames.GROUPS_TAB : screenGroupNames.DEALS;
  const counters: Record<string, number | undefined> = {
    [screenGroupNames.PEOPLE_TAB]: friendRequests,
    [screenGroupNames.NOTIFICATIONS]: Math.min(notifications, 99),
  };
  const isNewToDeals =
    hasViewedDeals === false && createdAt !== undefined && getDaysDifference(DEALS_LAUNCH, createdAt) < 0;

  return (
    <View style={[styles.bar, !isVisible && styles.hidden]} role="tablist" testID="customTabBar">
      {state.routes.map((route, index) => {
        const tab = tabs[route.name];
        if (!tab || route.name === hidden) return null;
        const isOpen = index === state.index;
        return (
          <TabButton
            key={route.key}
            tab={tab}
            isOpen={isOpen}
            counter={counters[route.name]}
            isNew={route.name === screenGroupNames.DEALS && isNewToDeals}
            testID={getTestID({ route })}
            onPress={() => (isOpen ? returnToStart(route) : onTabPress({ route }))}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 45 + uiConstants.FOOTER_MARGIN_BOTTOM_TAB_BAR,
    paddingTop: 7,
    borderTopWidth: 1,
    borderTopColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  hidden: { display: 'none' },
});
