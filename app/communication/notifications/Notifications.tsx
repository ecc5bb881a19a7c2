import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { vardumColors } from '@/core/tokens';
import { boundaryNames } from '@/core/vocabulary/interface';
import { refreshUserData } from '@/shell/session/memberState';
import { markAllAsSeen } from '@/store/actions/notificationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';

import { NotificationItem } from './item/NotificationItem';
import { NotificationsLoadingState } from './loadingStates';
import { NotificationsEmptyState } from './NotificationsEmptyState';
import { NotificationsHeader } from './NotificationsHeader';

const path = slotPath('notifications');
const query: QueryDescriptor = { domain: 'notifications', key: 'notifications' };

/** What has happened around the member, newest first. Whoever opens it has seen it all, and reads what they press. */
export function Notifications() {
  const dispatch = useAppDispatch();
  const unreadChats = useAppSelector(({ inbox }) => inbox.unreadChats);
  const hasNews = useAppSelector(({ notifications }) => notifications.unseenNotifications > 0);
  const isLoaded = useAppSelector(({ notifications }) => Boolean(notifications.data));
  const isOnShow = useIsOnShow();
  const list = useRef<InfiniteScrollRef>(null);
  // The tab keeps the screen, and its badge counts what the list doesn't hold yet. A first answer holds it all.
  const loadNews = useEffectEvent(() => {
    if (isLoaded) void list.current?.fetchTop();
  });
  useEffect(() => {
    if (isOnShow && hasNews) loadNews();
  }, [isOnShow, hasNews]);

  return (
    <View style={styles.page}>
      <ScreenErrorBoundary boundaryName={boundaryNames.FEED}>
        <InfiniteScroll
          ref={list}
          reducerStatePath={path}
          apiQuery={query}
          normalizedSchema="NOTIFICATIONS"
          ListItemComponent={NotificationItem}
          ListHeaderComponent={<NotificationsHeader />}
          ListLoadingComponent={<NotificationsLoadingState />}
          ListEmptyComponent={<NotificationsEmptyState />}
          onUpdate={loaded => {
            if (!loaded?.length) return;
            // What no push has told of, the counts don't know of either, nor of the friend request it may speak of.
            if (!hasNews && loaded.some(({ isSeen }) => !isSeen)) void dispatch(refreshUserData());
            dispatch(markAllAsSeen(unreadChats));
          }}
          contentContainerStyle={styles.list}
          testID="notificationsList"
        />
      </ScreenErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  list: { paddingBottom: 20 },
});
