import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import { EntityActionButton } from '@/components/shared/entity/lists/EntityActionButton';
import { EntityMediaHeader } from '@/components/shared/entity/lists/EntityMediaHeader';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { Lobby } from '@/components/shared/lobby/Lobby';
import { pick } from '@/core/collections';
import images from '@/core/images';
import type { FilterValues } from '@/core/records/filter';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { userRolesPerEventFilter } from '@/core/vocabulary/events';
import { filterTypes } from '@/core/vocabulary/filters';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { FiltersExpandable } from '@/search/filters';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { getSuggestedEventsTags } from '@/store/actions/eventActions';
import { fetchTop } from '@/store/actions/pagedListActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { describeSuggested, isNarrowed } from './eventFilters';

const { EVENT } = entityTypes;
const eventColor = uiColorDefinitions[EVENT];

const kinds = [filterTypes.LISTING_TYPE, filterTypes.COMMUNITY, filterTypes.HOODS, filterTypes.DATES];

/** The member's own events, as a list of the store. */
const listOwnEvents = (userId?: string) => ({
  reducerStatePath: slotPath('events', 'myEvents'),
  query: {
    domain: 'events' as const,
    key: 'getUserEvents' as const,
    params: { userId, userRoleFilter: userRolesPerEventFilter.MY_EVENTS },
  },
  normalizedSchema: 'EVENTS' as const,
});

/** Events to come, narrowed by filters, or the member's own. */
export function Events({ navigation }: ScreenProps<'Events'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const userId = user?.id;
  const [filters, setFilters] = useState<FilterValues>({});
  const [isMyEventsActive, setIsMyEventsActive] = useState(false);
  const { followScroll } = useScrolledPast(150, showButton => navigation.setParams({ showButton }));

  useEffect(() => {
    // The lobby does without either; the failures have been reported.
    dispatch(getSuggestedEventsTags()).catch(() => {});
    dispatch(fetchTop(listOwnEvents(userId))).catch(() => {});
  }, [dispatch, userId]);

  // The member may have answered for one since they were loaded.
  const ownCount = useAppSelector(
    ({ events: { myEvents } }) => (myEvents.hasMore ? myEvents.totalCount : myEvents.data?.length) ?? 0,
  );
  const suggestedCount = useAppSelector(({ events }) => events.suggestedEvents.totalCount);
  const nationalityGroup = user?.nationalityGroup;
  const wholeCount = Math.max(nationalityGroup?.totals?.events ?? NaN, suggestedCount ?? NaN);
  const count = isMyEventsActive ? ownCount : isNarrowed(filters) ? suggestedCount : wholeCount;

  const { query: ownQuery, ...ownList } = listOwnEvents(userId);
  const list = isMyEventsActive
    ? { ...ownList, apiQuery: ownQuery }
    : {
        reducerStatePath: slotPath('events', 'suggestedEvents'),
        apiQuery: describeSuggested(filters, nationalityGroup?.id),
        normalizedSchema: 'EVENTS' as const,
      };
  const myEvents = {
    name: 'myEvents',
    iconName: 'calendar-check',
    active: isMyEventsActive,
    onPress: () => setIsMyEventsActive(!isMyEventsActive),
  };
  const createEvent = () =>
    navigationService.navigate(screenGroupNames.CREATE_EVENT_MODAL, {
      publishAs: { entityType: entityTypes.USER, ...pick(user, ['id', 'media', 'name']) },
    });

  return (
    <View style={styles.screen} testID="eventsScreen">
      <Lobby
        {...list}
        head={
          <EntityMediaHeader
            title={t('events.header')}
            subtitle={count ? t('city.page_sub_headers.events', { count }) : undefined}
            image={images.city.event}
          />
        }
        filters={filters}
        onFilter={setFilters}
        onScroll={followScroll}
        renderBar={bar => (
          <FiltersExpandable
            {...bar}
            filterDefinitions={isMyEventsActive ? [myEvents] : ownCount > 0 ? [myEvents, ...kinds] : kinds}
            hoodsParams={hoodsParams}
            entityType={EVENT}
            screenName={screenNames.Events}
            isWithAllCommunities
          />
        )}
        extraTopComponent={
          !isNarrowed(filters) && (
            <EntityActionButton
              text={t('events.create_button')}
              color={eventColor}
              onPress={createEvent}
              testID="createEvent"
            />
          )
        }
        ListItemComponent={EntityCompactView}
        listItemProps={{ entityType: EVENT, isWithActorBar: true, testIdPrefix: 'eventDisplayComponent' }}
        ListLoadingComponent={<EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />}
        ListEmptyComponent={
          <GenericListEmptyState
            type={EVENT}
            headerText={t('empty_states.event.header')}
            bodyText={t('empty_states.event.body')}
          />
        }
      />
    </View>
  );
}

const hoodsParams = {
  reducerStatePath: slotPath('events', 'hoods'),
  apiQuery: { domain: 'events', key: 'getHoods' },
} as const;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
