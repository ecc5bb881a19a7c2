import { pick } from '@/core/collections';
import type { MemberRecord } from '@/core/records/member';
import { groupType } from '@/core/vocabulary/groups';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

import { EntitiesCarousel } from './EntitiesCarousel';
import { useListOnce } from './useListOnce';

type Props = { member: MemberRecord; numOfGroups: number; isGroupManager: boolean; isViewingOwnProfile: boolean };

/** The groups of a member; those that the member runs have a star. */
export function GroupsCarousel({ member, numOfGroups, isGroupManager, isViewingOwnProfile }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { id: userId } = member;
  const groups = useListOnce(
    () =>
      dispatch(
        apiQuery({ query: { domain: 'groups', key: 'getMembered', params: { userId, groupType: groupType.GROUP } } }),
      ),
    numOfGroups,
  );
  const openAll = () =>
    navigationService.navigate(screenNames.ProfileGroupsList, {
      user: pick(member, 'id', 'name'),
      isGroupManager,
      isOwnProfile: isViewingOwnProfile,
    });
  return (
    <EntitiesCarousel
      title={t('profile.view.groups')}
      count={numOfGroups}
      data={groups}
      showItemBadge={({ manager }) => Boolean(manager?.some(({ id }) => id === userId))}
      onAllPress={openAll}
      onItemPress={({ entityId, data }) => navigationService.navigate(screenNames.GroupView, { entityId, data })}
    />
  );
}
