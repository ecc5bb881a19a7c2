import { useState } from 'react';

import type { ListedUser } from '@/components/shared/users/UsersListItem';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { changeMemberRole, removeMember } from '@/store/actions/groupActions';
import { sendLastWish } from '@/store/actions/sendLastWish';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/thunk';

const { OWNER, MEMBER, NOT_MEMBER } = groupRoleTypes;

const isAdmin = ({ contextData }: ListedUser) => contextData?.memberType === OWNER;

/** What happens to members while the screen is open. Their rows show it at once, until the server refuses it. */
export function useMemberMarks(groupId: string) {
  const dispatch = useAppDispatch();
  /** Of those whose role has changed here. */
  const [roles, setRoles] = useState<Readonly<Record<string, string | undefined>>>({});

  const change = ({ id: memberId }: ListedUser, memberType: string) => {
    const send: AppThunk<Promise<unknown>> =
      memberType === NOT_MEMBER
        ? removeMember({ groupId, memberId })
        : changeMemberRole({ groupId, memberId, memberType });
    const show = (role?: string) => setRoles(current => ({ ...current, [memberId]: role }));
    const display = { before: roles[memberId], show };
    dispatch(sendLastWish(`role of ${memberId} in ${groupId}`, memberType, send, display)).catch(tellFailure);
  };
  /** With the role that they were given here. */
  const mark = (user: ListedUser): ListedUser => {
    const memberType = roles[user.id];
    return memberType ? { ...user, contextData: { ...user.contextData, memberType } } : user;
  };

  return {
    markAll: (users: readonly ListedUser[]) => users.map(mark),
    isAdmin,
    isRemoved: ({ contextData }: ListedUser) => contextData?.memberType === NOT_MEMBER,
    isApproved: ({ contextData }: ListedUser) => contextData?.memberType === MEMBER,

    approve: (user: ListedUser) => change(user, MEMBER),
    /** From the group, or not let in. */
    remove: (user: ListedUser) => change(user, NOT_MEMBER),
    toggleAdmin: (user: ListedUser) => change(user, isAdmin(user) ? MEMBER : OWNER),
  };
}

export type MemberMarks = ReturnType<typeof useMemberMarks>;
