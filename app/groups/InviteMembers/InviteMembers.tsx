import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SelectUsers, type SelectedUsers } from '@/components/shared/users/SelectUsers';
import { groupType } from '@/core/vocabulary/groups';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { addMembers, createGroup } from '@/store/actions/groupActions';
import { useAppDispatch } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

type Props = ScreenProps<'InviteMembers'>;

/** Invites friends: to a group, or to one that is created with that. */
export function InviteMembers(props: Props) {
  return props.route.params.mode === editModes.CREATE ? <NewGroupMembers {...props} /> : <MoreMembers {...props} />;
}

function NewGroupMembers({ route: { key, params }, dismiss }: Props) {
  const dispatch = useAppDispatch();
  const create = async (membersIds: string[]) => {
    const { name, privacyType, mediaUrl, extraMediaInfo, description, tags, contextCountryCode } = params;
    const about = { name, privacyType, mediaUrl, extraMediaInfo, description, tags, contextCountryCode };
    const answer = await dispatch(createGroup({ ...about, membersIds }));
    return () => {
      dismiss?.();
      navigationService.navigate(screenNames.GroupView, {
        entityId: answer.data.data.id,
        showGroupCreatedModal: true,
        isGroupMember: true,
        groupType: groupType.GROUP,
      });
    };
  };
  // The first step holds what is written, and asks before it is lost.
  const wayOut = useWayOut({
    isChanged: false,
    leave: () => navigationService.goBack({ key }),
    leaveAll: dismiss,
    onUnanswered: params.onUnanswered,
  });
  return (
    <>
      <Friends
        doneKey="create_mode_button"
        onBack={wayOut.leave}
        onDone={membersIds => wayOut.send(() => create(membersIds))}
      />
      {wayOut.question}
    </>
  );
}

function MoreMembers({ route, dismiss }: Props) {
  const { key, params } = route;
  const dispatch = useAppDispatch();
  const groupId = useNeededParam(textOf(params.entityId), route);
  const untilOnShow = useUntilOnShow();
  const invite = async (membersIds: string[]) => {
    if (groupId) await dispatch(addMembers({ groupId, membersIds }));
    await untilOnShow();
    if (dismiss) dismiss();
    else navigationService.goBack({ key });
  };
  return groupId ? <Friends groupId={groupId} doneKey="edit_mode_button" onDone={invite} /> : null;
}

type FriendsProps = {
  /** Whose members are left out, or show how they stand. */
  groupId?: string;
  doneKey: string;
  onBack?: () => void;
  onDone: (membersIds: string[]) => Promise<void>;
};

function Friends({ groupId, doneKey, onBack, onDone }: FriendsProps) {
  const { t } = useTexts();
  const finish = ({ selectedUsers }: { selectedUsers: SelectedUsers }) => onDone([...selectedUsers.keys()]);
  return (
    <SelectUsers
      listProps={{
        reducerStatePath: slotPath('groups', 'suggestedMembers'),
        apiQuery: { domain: 'friendships', key: 'friends', params: groupId ? { excludeGroupId: groupId } : undefined },
      }}
      headerProps={{
        title: t('groups.invite_members.screen_header'),
        doneText: t(`groups.invite_members.${doneKey}`),
        cancelAction: onBack,
        doneAction: finish,
      }}
    />
  );
}
