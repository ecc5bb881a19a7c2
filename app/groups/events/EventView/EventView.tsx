import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { WayBack } from '@/components/shared/headers/WayBack';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { Feed, type FeedRef } from '@/feed/Feed';
import { getEntityFeedInfiniteScrollProps } from '@/feed/getEntityFeedInfiniteScrollProps';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { deleteEvent, getEvent } from '@/store/actions/eventActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { EventActivityEmptyState } from './EventActivityEmptyState';
import { EventHeader } from './EventHeader';
import { EventLoadingState } from './EventLoadingState';
import { useEventMenu } from './useEventMenu';

type Props = Pick<ScreenProps<'EventView'>, 'route'>;

/** The page of an event. */
export function EventView({ route }: Props) {
  const eventId = useNeededParam(textOf(route.params.entityId), route);
  return eventId === undefined ? null : <OpenedEvent key={eventId} eventId={eventId} route={route} />;
}

function OpenedEvent({ eventId, route: { key, params } }: Props & { eventId: string }) {
  const dispatch = useAppDispatch();
  const { entity: event, reload } = useOpenedEntity({
    known: useAppSelector(({ events }) => events.byId[eventId]),
    load: () => dispatch(getEvent({ eventId })),
    onOpened: ({ name }) =>
      analytics.viewEvents
        .entityView({
          screenName: screenNames.EventView,
          origin: params.origin ?? params.previousScreenName,
          originType: params.originType,
          entityId: eventId,
          entityName: name,
        })
        .dispatch(),
  });
  return (
    <View style={styles.screen} testID="eventView">
      {event ? (
        <LoadedEvent event={event} onRefresh={reload} onClose={() => navigationService.goBack({ key })} />
      ) : (
        <>
          <EventLoadingState />
          <WayBack />
        </>
      )}
    </View>
  );
}

type LoadedProps = { event: EventRecord; onRefresh: () => Promise<void>; onClose: () => void };

function LoadedEvent({ event, onRefresh, onClose }: LoadedProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const feed = useRef<FeedRef>(null);
  const [isAskedToDelete, setIsAskedToDelete] = useState(false);
  const { isPast, followScroll } = useScrolledPast(FloatingHeader.getAdjustedBreakpoint(60));
  const openMenu = useEventMenu({ event, onDelete: () => setIsAskedToDelete(true) });

  const remove = () => {
    setIsAskedToDelete(false);
    dispatch(deleteEvent({ eventId: event.id })).catch(tellFailure);
    onClose();
  };
  return (
    <>
      <Feed
        ref={feed}
        {...getEntityFeedInfiniteScrollProps({ entityId: event.id })}
        screenContextType={entityTypes.EVENT}
        screenContextId={event.id}
        originType={originTypes.EVENT_FEED}
        onScroll={followScroll}
        // Whoever pulls to refresh means the event too: it may have moved, or be called off.
        onTopPrefetchAction={({ isInitialFetch }) => !isInitialFetch && void onRefresh()}
        ListHeaderComponent={
          <EventHeader
            event={event}
            openMenu={openMenu}
            onClose={onClose}
            onPostCreated={() => feed.current?.scrollToIndex({ index: 0, viewOffset: -150, animated: true })}
          />
        }
        ListEmptyComponent={<EventActivityEmptyState />}
      />
      <ScrolledHeader
        isShown={isPast}
        isHideSearch
        backAction={onClose}
        rightComponent={<IconButton name="more-horizontal" iconSize={28} iconColor="b30" onPress={openMenu} />}
      />
      <DeleteModal
        show={isAskedToDelete}
        headerText={t('events.view.delete_event_modal_header')}
        onDelete={remove}
        onCancel={() => setIsAskedToDelete(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
