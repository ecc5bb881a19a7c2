import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { slotPath } from '@/store/slots/paths';

import { ProfileEntitiesLists } from './ProfileEntitiesLists';

/** The pages that a member owns and follows. */
export function ProfilePagesList({ route }: ScreenProps<'ProfilePagesList'>) {
  const { t } = useTexts();
  const userId = useNeededParam(textOf(route.params.user?.id), route);
  if (userId === undefined) return null;
  return (
    <ProfileEntitiesLists
      entityType={entityTypes.PAGE}
      userProfileId={userId}
      originType={originTypes.PROFILE_PAGES}
      top={{
        title: t('profile_entities_list.pages.owner_title'),
        reducerStatePath: slotPath('pages', 'owned'),
        apiQuery: { domain: 'pages', key: 'getOwned', params: { userId } },
      }}
      bottom={{
        title: t('profile_entities_list.pages.following_title'),
        reducerStatePath: slotPath('pages', 'followed'),
        apiQuery: { domain: 'pages', key: 'getFollowed', params: { userId } },
      }}
    />
  );
}
