import { passivePostSubTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import { openNewMembers } from './openNewMembers';
import type { EntityActionProps } from './types';

/** From a post that greets new members to all who have joined in its days. */
export function NewMembersAction(props: EntityActionProps) {
  const { t } = useTexts();
  if (props.data.payload?.postSubType !== passivePostSubTypes.COMMUNITY_JOINED) return null;
  return (
    <ActionRow {...props}>
      <ActionButton
        iconName="eye"
        iconWeight="solid"
        iconSize={16}
        size={props.size}
        text={t('posts.community_joined.view_all')}
        onPress={() => openNewMembers(props.data)}
      />
    </ActionRow>
  );
}
