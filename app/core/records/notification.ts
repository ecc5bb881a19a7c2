import type { ActorRecord, Coordinates, ItemEntry } from './common';

type EntityName = { entityType?: string; entityId?: string; entitySubType?: string };

/** What a notification tells beside its actors and its entity. */
export type NotificationPayload = EntityName & {
  entityName?: string;
  eventSubType?: string;
  title?: string;
  description?: string;
  text?: string;
  prefix?: string;
  activitiesCount?: number;
  actorsCount?: number;
  media?: { thumbnail?: string };
  tags?: string[];
  /** Of an alert. */
  filters?: { postType?: string; entityType?: string; communities?: { id: string }[]; tags?: string[] };
  neighborhood?: { coordinates?: Coordinates };
  group?: { groupType?: string };
  /** The list of a list item. */
  parentId?: string;
  commentId?: string;
  /** What a comment stands under. */
  entityParent?: EntityName & { parent?: EntityName };
  /** The route that a broadcast opens, with its parameters. */
  push?: { screenName?: string } & Record<string, unknown>;
  /** Of who wants to join a group: a value of `groupRoleTypes`. */
  membershipStatus?: string;
};

/** Several events of one kind on one entity, told as one notification. */
export type NotificationRecord = {
  id: string;
  /** A value of `notificationsEventTypes`, and what happened within it. */
  eventType?: string;
  eventAction?: string;
  eventTime?: string;
  actors?: ActorRecord[];
  actorless?: boolean;
  actorsCount?: number;
  /** Whether it can be answered on the spot. */
  showActions?: boolean;
  tags?: string[];
  relatedEntity?: Partial<ItemEntry>;
  payload?: NotificationPayload;
  isRead?: boolean;
  isSeen?: boolean;
};
