import { useEffect, useEffectEvent } from 'react';

import type { PostRecord } from '@/core/records/post';
import { fetchBottom, fetchTop } from '@/store/actions/pagedListActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getSlot, sharedItemsPath, slotPath } from '@/store/slots/paths';

import { getPollQuery } from './PollItems';

/** The answers that a post has brought; on its page the others follow page by page. */
export function usePollItems({ id: postId, sharedEntity }: PostRecord, isPostPage: boolean) {
  const dispatch = useAppDispatch();
  const listId = sharedEntity?.entityId ?? '';
  const reducerStatePath = isPostPage ? sharedItemsPath(postId) : slotPath('lists', 'byId', listId, 'items');
  const { data, hasMore = false } = useAppSelector(state => getSlot(state, reducerStatePath)) ?? {};
  const count = data?.length ?? 0;

  const loadMore = useEffectEvent(() => {
    const query = getPollQuery(listId);
    // Fewer than a page came with the post: the second one would leave out what lies between.
    const fetchMore = count < query.params.perPage ? fetchTop : fetchBottom;
    // A failure has been reported, and what is loaded stays.
    dispatch(fetchMore({ query, reducerStatePath })).catch(() => {});
  });
  useEffect(() => {
    if (isPostPage && hasMore) loadMore();
  }, [isPostPage, hasMore, count]);

  return data ?? [];
}
