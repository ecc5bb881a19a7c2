import type { MemberRecord } from '@/core/records/member';

import { changeInSlots, type Slots } from './changeInSlots';
import type { ActionPayloads } from '../../actionTypes';

type Payload = ActionPayloads['UPDATE_FRIEND_STATUS'];

/** How the viewer stands with a member, wherever lists show that member. */
export const setInLists = (slots: Slots | undefined, { userId, friendshipStatus }: Payload) =>
  changeInSlots<MemberRecord>(slots ?? {}, userId, member => {
    member.friendshipStatus = friendshipStatus;
  });
