import type { AuthorRecord } from '@/core/records/common';
import type { MemberRecord } from '@/core/records/member';

import { changeInSlots } from './changeInSlots';
import type { ActionPayloads } from '../../actionTypes';

type Payload = ActionPayloads['UPDATE_FRIEND_STATUS'];

/** How the viewer stands with a member, wherever lists show that member. */
export const setInLists = (
  slots: Parameters<typeof changeInSlots>[0] | undefined,
  { userId, friendshipStatus }: Payload,
) =>
  changeInSlots<MemberRecord>(slots ?? {}, userId, member => {
    member.friendshipStatus = friendshipStatus;
  });

type Written = { actor?: AuthorRecord } | null | undefined;

/** The same on what the member has written. `findPost` opens a post for a change. */
export function setOnPosts(
  posts: readonly (readonly [id: string, post: Written])[],
  findPost: (id: string) => Written,
  { userId, friendshipStatus }: Payload,
) {
  for (const [id, post] of posts) {
    const author = post?.actor?.id === userId ? findPost(id)?.actor : undefined;
    if (author) author.friendshipStatus = friendshipStatus;
  }
}
