import { useState } from 'react';

import type { ListedUser } from '@/components/shared/users/UsersListItem';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { changeMemberRole, removeMember } from '@/store/actions/groupActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

const { OWNER, MEMBER } = groupRoleTypes;

type Marks = {
  /** Removed from the group, or not let in. */
  removed: readonly string[];
  approved: readonly string[];
  /** Whether they run the group, where that has changed here. */
  admins: Readonly<Record<string, boolean>>;
};

/** What happens to members while the screen is open. Their rows show it at once, wherever the server is. */
export function useMemberMarks(groupId: string) {
  const dispatch = useAppDispatch();
  const [marks, setMarks] = useState<Marks>({ removed: [], approved: [], admins: {} });
  const send = (change: Promise<unknown>) => void change.catch(tellFailure);

  const isAdmin = ({ id, contextData }: ListedUser) => marks.admins[id] ?? contextData?.memberType === OWNER;

  return {
    isAdmin,
    isRemoved: ({ id }: ListedUser) => marks.removed.includes(id),
    isApproved: ({ id }: ListedUser) => marks.approved.includes(id),

    approve: ({ id }: ListedUser) => {
      setMarks(current => ({ ...current, approved: [...current.approved, id] }));
      send(dispatch(changeMemberRole({ groupId, memberId: id, memberType: MEMBER })));
    },
    remove: ({ id }: ListedUser) => {
      setMarks(current => ({ ...current, removed: [...current.removed, id] }));
      send(dispatch(removeMember({ groupId, memberId: id })));
    },
    toggleAdmin: (user: ListedUser) => {
      const wasAdmin = isAdmin(user);
      setMarks(current => ({ ...current, admins: { ...current.admins, [user.id]: !wasAdmin } }));
      send(dispatch(changeMemberRole({ groupId, memberId: user.id, memberType: wasAdmin ? MEMBER : OWNER })));
    },
  };
}

export type MemberMarks = ReturnType<typeof useMemberMarks>;
