import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { openChat } from '@/components/shared/entity/people/openChat';
import { vardumColors } from '@/core/tokens';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { clearInvitees, toggleFriendRequest } from '@/store/actions/eventActions';
import { useAppDispatch } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { GuestFilterBar } from './GuestFilterBar';
import { getGuestFilters, getOpeningFilter } from './guestFilters';
import { InviteeListItem } from './InviteeListItem';

type Props = Pick<ScreenProps<'EventInviteesList'>, 'route'>;

/** The guests of an event, by their answer. */
export function EventInviteesList({ route }: Props) {
  const { params } = route;
  const dispatch = useAppDispatch();
  const eventId = useNeededParam(textOf(params.eventId), route);
  const filters = getGuestFilters(params);
  const [filter, setFilter] = useState(() => getOpeningFilter(filters, params.type));
  const { listType, value } = filter;

  useEffect(() => () => void dispatch(clearInvitees()), [dispatch]);

  if (!eventId) return null;
  return (
    <View style={styles.screen}>
      <GuestFilterBar filters={filters} rsvpCounts={params.rsvpCounts} current={filter} onChange={setFilter} />
      <InfiniteScroll
        reducerStatePath={slotPath('events', 'invitees', listType)}
        apiQuery={{ domain: 'events', key: 'getInviteesList', params: { eventId, inviteeRSVPFilter: value } }}
        ListItemComponent={InviteeListItem}
        listItemProps={{
          hostId: params.hostId,
          userId: params.userId,
          navigateToConversation: openChat,
          toggleFriendRequest: guest => dispatch(toggleFriendRequest({ guest, listType })),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
