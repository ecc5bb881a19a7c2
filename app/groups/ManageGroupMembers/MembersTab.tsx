import { IconButton } from '@/components/kit/buttons/IconButton';
import { Text } from '@/components/kit/texts/Text';
import { openProfile } from '@/components/shared/entity/actors';
import { UsersList } from '@/components/shared/users/UsersList';
import type { ListedUser } from '@/components/shared/users/UsersListItem';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { slotPath } from '@/store/slots/paths';

import { memberActionSheetDefinition } from './memberSheet';
import type { MemberMarks } from './useMemberMarks';

type Props = { groupId: string; searchTerm: string; marks: MemberMarks; canManage: boolean };

/** Everybody in the group, each with what can be done about them. */
export function MembersTab({ groupId, searchTerm, marks, canManage }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId);

  const openMenu = (user: ListedUser, confirmation = {}) => {
    const sheet = memberActionSheetDefinition({
      ...confirmation,
      isAdmin: marks.isAdmin(user),
      enterDeleteMode: asked => openMenu(user, asked),
      onDeleteMember: () => marks.remove(user),
      onAddAdmin: () => marks.toggleAdmin(user),
      onRemoveAdmin: () => marks.toggleAdmin(user),
      onViewMember: () => openProfile(user),
    });
    dispatch(openActionSheet(sheet));
  };
  return (
    <UsersList
      reducerStatePath={slotPath('groups', 'members', groupId)}
      apiQuery={{ domain: 'groups', key: 'getMembers', params: { groupId, name: searchTerm } }}
      dataMutator={marks.markAll}
      showUserJoinDate
      showBadgeCheck={marks.isAdmin}
      badgeProps={{ name: 'star', color: vardumColors.white, size: 10 }}
      stateGetters={[marks.isRemoved]}
      stateComponents={[
        () => (
          <Text alignLocale size={15} color={vardumColors.b60}>
            {t('groups.edit.manage_group_members.member_removed')}
          </Text>
        ),
      ]}
      renderRightComponent={({ user }) =>
        canManage &&
        user.id !== memberId &&
        !marks.isRemoved(user) && (
          <IconButton
            name="more-horizontal"
            hitSlop={{ left: 5, right: 5, top: 15, bottom: 15 }}
            onPress={() => openMenu(user)}
            testID="groupMemberMoreBtn"
          />
        )
      }
    />
  );
}
