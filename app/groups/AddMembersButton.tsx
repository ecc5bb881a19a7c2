import { IconButton } from '@/components/kit/buttons/IconButton';
import { useTexts } from '@/i18n/useTexts';

import { openInvitation } from './openMembers';

/** Stands in the header of a group's lists of members. */
export function AddMembersButton({ groupId }: { groupId: string }) {
  const { t } = useTexts();
  return (
    <IconButton
      name="add-friend"
      iconSize={22}
      aria-label={t('groups.invite_members.screen_header')}
      onPress={() => openInvitation(groupId)}
      testID="membersListHeaderBtn"
    />
  );
}
