import type { ActorRecord } from '@/core/records/common';
import type { PostRecord } from '@/core/records/post';

/** What a member puts on a record and can take back: a flag, how many did it, and who, newest first. */
export type Mark = { flag: string; count: string; actors: string };

export const thanks: Mark = { flag: 'liked', count: 'likes', actors: 'likers' };
export const save: Mark = { flag: 'saved', count: 'saves', actors: 'savers' };

/**
 * Sets or takes back the signed-in member's mark on one copy of a record. A member counts once, however often the
 * mark is set, and a copy without a list of actors gets none. Answers by how many the count has changed.
 */
export function setMark(
  copy: Record<string, unknown>,
  { flag, count, actors }: Mark,
  isSet: boolean,
  actor: ActorRecord,
) {
  const step = Number(isSet) - Number(Boolean(copy[flag]));
  copy[flag] = isSet;
  copy[count] = Math.max(0, Number(copy[count] ?? 0) + step);
  const others: unknown = copy[actors];
  if (Array.isArray(others)) {
    copy[actors] = [...(isSet ? [actor] : []), ...others.filter(({ id }: ActorRecord) => id !== actor.id)];
  }
  return step;
}

/** What stands out among a group's highlights: the post itself, or what it shares. */
export function markHighlight(post: PostRecord | null | undefined, entityId: string, highlighted: boolean) {
  const shared = post?.sharedEntity?.entityId === entityId ? post.sharedEntity : undefined;
  if (post && (shared || post.id === entityId)) post.highlighted = highlighted;
  if (shared) shared.highlighted = highlighted;
}
