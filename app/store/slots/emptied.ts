import { isObject } from '@/core/collections';

import type { InfiniteScrollSlot } from './types';

/**
 * What a reset makes of a list. A first page that is under way is still waited for; the next page of what is gone is
 * not.
 */
export const emptied = { data: null, hasMore: false, isFetchingBottom: false, bottomQuery: undefined };

type Lists = { [name: string]: Lists | InfiniteScrollSlot<unknown> | undefined };

const isList = (node: object): node is InfiniteScrollSlot<unknown> => 'data' in node || 'topQuery' in node;

/** For reducers: empties a list, or all lists below a record. */
export function emptyLists(node: InfiniteScrollSlot<unknown> | Lists | null | undefined) {
  if (!isObject(node)) return;
  if (isList(node)) Object.assign(node, emptied);
  else Object.values(node).forEach(emptyLists);
}
