import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { isGroupAdmin } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';
import { originTypes } from '@/core/vocabulary/analytics';
import { groupRoleTypes, groupType } from '@/core/vocabulary/groups';
import { changeMemberRole, getGroup, joinGroup, leaveGroup } from '@/store/actions/groupActions';
import { useAppDispatch } from '@/store/hooks';

const { MEMBER, NOT_MEMBER, INVITED } = groupRoleTypes;

/** Lets the viewer join a group or follow a topic, and leave again. */
export function useMembership(group: GroupRecord) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { id: groupId, name: groupName, membersCount: totalMembers, privacyType, memberType } = group;
  const canJoin = memberType === NOT_MEMBER || memberType === INVITED;

  const join = async () => {
    if (!user) return;
    const originType = originTypes.VIEW;
    await dispatch(joinGroup({ groupId, groupName, totalMembers, privacyType, user, originType }));
    // Who runs the whole app needs nobody's approval, and a topic asks for none.
    if (group.groupType === groupType.TOPIC || !isGroupAdmin(memberType, user)) return;
    await dispatch(changeMemberRole({ groupId, memberId: user.id, memberType: MEMBER }));
    await dispatch(getGroup({ groupId }));
  };
  const leave = async () => {
    if (user) await dispatch(leaveGroup({ groupId, user }));
  };
  const { submit, isBusy } = useSubmit(() => (canJoin ? join() : leave()));

  return {
    canJoin,
    /** Also takes a request to join back. */
    toggle: () => void submit(),
    join,
    isBusy,
  };
}
