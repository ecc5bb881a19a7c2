import { View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { getExplicitDate, isDateToday } from '@/core/dates/calendar';
import type { MemberRecord } from '@/core/records/member';
import { getUserCurrentlyLiveIn } from '@/core/text/homePlace';
import { screenNames } from '@/core/vocabulary/routes';
import { getYearsAgo } from '@/i18n/timesSince';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { UserDetailRow } from './UserDetailRow';

type Props = {
  member: MemberRecord;
  isRightToLeft: boolean;
  withNavigation: boolean;
  withLocationNavigation: boolean;
};

/** Where a member lives, whom both know, and, where one of these is missing, since when the member is here. */
export function UserDetails({ member, isRightToLeft, withNavigation, withLocationNavigation }: Props) {
  const { t, p, locale } = useTexts();
  const ownUser = useUser();
  const { id, name, journey, numOfMutualFriends = 0 } = member;
  const place = getUserCurrentlyLiveIn({ user: member, ownUser });
  const arrivalDate = getYearsAgo(journey?.arrivedDate, locale);

  const openNeighborhood = () =>
    navigationService.navigate(screenNames.MyNeighborhoodView, { neighborhood: journey?.neighborhood });
  const openMutualFriends = () =>
    navigationService.navigate(screenNames.OthersFriendsList, { entityId: id, name, subTab: 'Mutual' });

  return (
    <View>
      {place && (
        <UserDetailRow
          iconName="map-marker-alt"
          text={place}
          isRightToLeft={isRightToLeft}
          onPress={withLocationNavigation ? openNeighborhood : undefined}
        />
      )}
      {numOfMutualFriends > 0 && (
        <UserDetailRow
          iconName="user-friends"
          text={p(numOfMutualFriends, 'user_entity_component.mutual_friends')}
          isRightToLeft={isRightToLeft}
          onPress={withNavigation ? openMutualFriends : undefined}
        />
      )}
      {arrivalDate !== '' && !(place && numOfMutualFriends > 0) && (
        <UserDetailRow
          iconName="plane"
          text={
            isDateToday(getExplicitDate(journey?.arrivedDate))
              ? t('profile.view.arrived_today')
              : t('user_entity_component.arrival_date', { arrivalDate })
          }
          isRightToLeft={isRightToLeft}
        />
      )}
    </View>
  );
}
