import type { NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomTabBar } from '@/components/shared/CustomTabBar/CustomTabBar';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { useAppDispatch } from '@/store/hooks';

import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';

const { HOME_TAB, PEOPLE_TAB, SOLUTIONS, DEALS, GROUPS_TAB, NOTIFICATIONS } = screenGroupNames;
const tabs = [HOME_TAB, PEOPLE_TAB, SOLUTIONS, DEALS, GROUPS_TAB, NOTIFICATIONS];

type Counters = { friendRequests?: number; notifications?: number };

function Bar({ friendRequests = 0, notifications = 0 }: Counters) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  useEffect(() => {
    dispatch({ type: 'COMMUNICATIONS/UPDATE_UNSEEN_NOTIFICATIONS', payload: { unseenNotifications: notifications } });
    dispatch({ type: 'UPDATE_FRIEND_REQUESTS', payload: { friendRequests } });
    dispatch({ type: 'UPDATE_HAS_VIEWED_DEALS', payload: { value: false } });
  }, [dispatch, friendRequests, notifications]);

  const state: NavigationState = {
    type: 'tab',
    key: 'tabs',
    stale: false,
    index,
    routeNames: tabs,
    routes: tabs.map(name => ({ key: name, name })),
  };
  return (
    <View style={styles.foot}>
      <CustomTabBar
        navigation={{ state }}
        onTabPress={({ route }) => setIndex(tabs.findIndex(name => name === route.name))}
        getTestID={() => undefined}
      />
    </View>
  );
}

const groupWithDeals = { id: 'n1', name: 'Israelis in Germany', featureFlags: { dealsVisibleTo: 'all' } };

export const examples: Examples = {
  'With groups': () => (
    <SignedIn as={{}}>
      <Bar />
    </SignedIn>
  ),
  'With deals, for members who joined before there were any': () => (
    <SignedIn as={{ nationalityGroup: groupWithDeals, createdAt: '2020-01-01T00:00:00Z' }}>
      <Bar />
    </SignedIn>
  ),
  'With something unseen': () => (
    <SignedIn as={{}}>
      <Bar friendRequests={3} notifications={150} />
    </SignedIn>
  ),
};

const styles = StyleSheet.create({ foot: { marginHorizontal: -15, paddingTop: 30 } });
