import type { ActorRecord } from '@/core/records/common';
import type { ListItemRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { entityTypes } from '@/core/vocabulary/content';

type Vote = { item: ListItemRecord; voted: boolean; voter: ActorRecord };

/** A list's item after a member has voted for it, or has taken the vote back. */
export const getUpdatedVotesForItem = ({ item, voted, voter }: Vote): ListItemRecord => {
  const others = item.voters?.filter(({ id }) => id !== voter.id);
  return {
    ...item,
    voted,
    totalVotes: (item.totalVotes ?? 0) + (voted ? 1 : -1),
    ...(others && { voters: voted ? [voter, ...others] : others }),
  };
};

/** A post that shares a list carries its first items; from here on the rest is loaded page by page. */
export function appendInfiniteScrollPropsToPostWithItems({ post, data }: { post: PostRecord; data: unknown[] }) {
  const { sharedEntity } = post;
  if (sharedEntity?.entityType !== entityTypes.LIST || !sharedEntity.entity) return post;
  const { totalItems = 0 } = sharedEntity.entity;
  const items = { data, hasMore: data.length < totalItems, page: 1, loading: false, loaded: true };
  return { ...post, sharedEntity: { ...sharedEntity, entity: { ...sharedEntity.entity, items } } };
}
