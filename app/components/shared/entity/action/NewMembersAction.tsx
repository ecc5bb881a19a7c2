import { passivePostSubTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import type { EntityActionProps } from './types';

/** From a post that greets new members to all who have joined in its days. */
export function NewMembersAction(props: EntityActionProps) {
  const { t } = useTexts();
  const { payload } = props.data;
  if (payload?.postSubType !== passivePostSubTypes.COMMUNITY_JOINED) return null;

  const viewAll = () => {
    const { minBetweenDate: minCreatedAt, maxBetweenDate: maxCreatedAt } = payload.templateData ?? {};
    navigationService.navigate(screenNames.PeopleTab, { initialFilters: { minCreatedAt, maxCreatedAt } });
  };
  return (
    <ActionRow {...props}>
      <ActionButton
        iconName="eye"
        iconWeight="solid"
        iconSize={16}
        size={props.size}
        text={t('posts.community_joined.view_all')}
        onPress={viewAll}
      />
    </ActionRow>
  );
}
