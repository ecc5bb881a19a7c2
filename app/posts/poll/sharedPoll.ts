import type { PostRecord } from '@/core/records/post';
import { entityTypes } from '@/core/vocabulary/content';
import { listViewTypes } from '@/core/vocabulary/lists';

/** The list in which a post lets members vote. */
export function getSharedPoll({ sharedEntity }: PostRecord) {
  if (sharedEntity?.entityType !== entityTypes.LIST) return undefined;
  const list = sharedEntity.entity;
  return list?.viewType === listViewTypes.POLL && list.items ? list : undefined;
}
