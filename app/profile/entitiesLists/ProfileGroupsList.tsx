import { entityTypes } from '@/core/vocabulary/content';
import { groupType } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { slotPath } from '@/store/slots/paths';

import { ProfileEntitiesLists } from './ProfileEntitiesLists';

/** The groups of a member. Members who run none are recommended some. */
export function ProfileGroupsList({ route }: ScreenProps<'ProfileGroupsList'>) {
  const { t } = useTexts();
  const ownId = useAppSelector(selectMemberId);
  const userId = useNeededParam(textOf(route.params.user?.id), route);
  if (userId === undefined) return null;

  const title = (section: string) => t(`profile_entities_list.groups.${section}_title`);
  const lists = {
    entityType: entityTypes.GROUP,
    userProfileId: userId,
    bottom: {
      title: title('membered'),
      reducerStatePath: slotPath('groups', 'membered'),
      apiQuery: { domain: 'groups', key: 'getMembered', params: { userId, groupType: groupType.GROUP } },
      normalizedSchema: 'GROUPS',
    },
  } as const;
  const shouldRenderSuggestedGroups = userId === ownId && !route.params.isGroupManager;
  return shouldRenderSuggestedGroups ? (
    <ProfileEntitiesLists
      {...lists}
      top={{
        title: title('suggested'),
        reducerStatePath: slotPath('groups', 'suggested'),
        apiQuery: { domain: 'groups', key: 'getSuggested' },
      }}
    />
  ) : (
    <ProfileEntitiesLists
      {...lists}
      top={{
        title: title('admin'),
        reducerStatePath: slotPath('groups', 'managed'),
        apiQuery: { domain: 'groups', key: 'getManaged', params: { userId } },
        normalizedSchema: 'GROUPS',
      }}
    />
  );
}
