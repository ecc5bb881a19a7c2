import type { ActorRecord, ItemEntry } from './common';

/** Several events of one kind on one entity, told as one notification. */
export type NotificationRecord = {
  id: string;
  notificationType?: number | string;
  action?: number | string;
  actors?: ActorRecord[];
  relatedEntity?: Partial<ItemEntry>;
  payload?: Record<string, unknown>;
  isRead?: boolean;
  isSeen?: boolean;
  [field: string]: unknown;
};
