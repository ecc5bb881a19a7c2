import type { MemberRecord } from '@/core/records/member';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

import { EntitiesCarousel } from './EntitiesCarousel';
import { useListOnce } from './useListOnce';
import { subTabs } from '../../OthersFriendsList/subTabs';

type Props = { member: MemberRecord; numOfFriends: number; isViewingOwnProfile: boolean };

export function FriendsCarousel({ member: { id, name }, numOfFriends, isViewingOwnProfile }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const friends = useListOnce(
    () =>
      dispatch(
        apiQuery({ query: { domain: 'friendships', key: 'friends', params: { userId: id, excludeMutual: true } } }),
      ),
    numOfFriends,
  );
  const openAll = () =>
    navigationService.navigate(screenNames.OthersFriendsList, {
      entityId: id,
      name,
      subTab: subTabs.ALL_FRIENDS,
      hideSubHeader: isViewingOwnProfile,
    });
  return (
    <EntitiesCarousel
      isUserEntity
      title={t('profile.view.friends')}
      count={numOfFriends}
      data={friends}
      onAllPress={openAll}
      onItemPress={({ entityId, data }) =>
        navigationService.navigateToProfile({ entityId, data: { ...data, thumbnail: data.thumbnail ?? '' } })
      }
    />
  );
}
