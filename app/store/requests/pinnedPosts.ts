import type { PostRecord } from '@/core/records/post';

/**
 * A pinned post comes twice in a feed: at the top, and in its own place. A member who hid it at the top sees it in its
 * place, everyone else at the top.
 */
export const removeDuplicatePinnedPosts = (posts: PostRecord[], hiddenIds: readonly string[]) =>
  posts
    .filter(({ id, pinned, injectedPinnedPost }) => !pinned || Boolean(injectedPinnedPost) !== hiddenIds.includes(id))
    .map(post => (post.pinned && !post.injectedPinnedPost ? { ...post, injectedPinnedPost: false } : post));

/** The ids of those that a feed has at its top. Other feeds may show the same posts in their own places. */
export const getPinnedOnTop = (entries: unknown) =>
  Array.isArray(entries)
    ? entries.flatMap((entry: PostRecord | null) => (entry?.injectedPinnedPost ? [entry.id] : []))
    : [];
