import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SubHeader } from '@/components/kit/layout/SubHeader';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { openChat } from '@/components/shared/entity/people/openChat';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { clearInvitees, toggleFriendRequest } from '@/store/actions/eventActions';
import { useAppDispatch } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { getGuestFilters, getOpeningFilter } from './guestFilters';
import { InviteeListItem } from './InviteeListItem';

type Props = Pick<ScreenProps<'EventInviteesList'>, 'route'>;

/** The guests of an event, by their answer. */
export function EventInviteesList({ route }: Props) {
  const { params } = route;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const eventId = useNeededParam(textOf(params.eventId), route);
  const filters = getGuestFilters(params);
  const [shown, setShown] = useState(() => getOpeningFilter(filters, params.type).listType);

  useEffect(() => () => void dispatch(clearInvitees()), [dispatch]);

  const filter = filters.find(({ listType }) => listType === shown);
  if (!eventId || !filter) return null;
  const { yes = 0, maybe = 0, invited = 0, no = 0 } = params.rsvpCounts ?? {};
  return (
    <View style={styles.screen}>
      <SubHeader
        tabs={filters.map(({ name, listType }) => ({
          value: listType,
          name: t(`events.invitees_list.${name}`, { yes, maybe, invited, no }),
        }))}
        activeTab={shown}
        activeUnderlineColor={vardumColors.red}
        onTabChange={value => setShown(current => filters.find(each => each.listType === value)?.listType ?? current)}
      />
      <InfiniteScroll
        reducerStatePath={slotPath('events', 'invitees', shown)}
        apiQuery={{ domain: 'events', key: 'getInviteesList', params: { eventId, inviteeRSVPFilter: filter.value } }}
        ListItemComponent={InviteeListItem}
        listItemProps={{
          hostId: params.hostId,
          userId: params.userId,
          navigateToConversation: openChat,
          toggleFriendRequest: guest => dispatch(toggleFriendRequest({ guest, listType: shown })),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
