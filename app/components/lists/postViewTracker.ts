import { isObjectID } from '@/core/text/serverValues';
import { entityTypes } from '@/core/vocabulary/content';
import { getEntity } from '@/store/entityTable';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';

type View = { id: string; timestamp: number };

const BATCH = 3;

/** Who scrolls away from a post and back has seen it once within the first minute; later, each coming and going counts. */
const MINUTE = 60_000;

const firstCounted = new Map<string, number>();
let pending: View[] = [];

/** Reports the views that no full batch has taken along yet, as when the app is left. */
function sendItems() {
  if (pending.length === 0) return;
  analytics.viewEvents.postsViews({ posts: pending }).dispatch();
  pending = [];
}

/** The next member sees everything for the first time. */
function endSession() {
  sendItems();
  firstCounted.clear();
}

/** Who sees a post that shares another one sees both. */
function handlePostViewEvent({ id, timestamp = Date.now() }: { id: string; timestamp?: number }) {
  const first = firstCounted.get(id);
  if (first === undefined) firstCounted.set(id, timestamp);
  else if (timestamp - first <= MINUTE) return;
  pending.push({ id, timestamp });
  if (pending.length >= BATCH) sendItems();

  const { entityType, entityId } = getEntity(getStore().getState().posts.byId, id)?.sharedEntity ?? {};
  if (entityType === entityTypes.POST && entityId) handlePostViewEvent({ id: entityId, timestamp });
}

/** The posts of a feed stand in its list by their ids; whatever else it holds is no post. */
function handleFeedViewableItemsChange({ changed }: { changed: { item: unknown }[] }) {
  for (const { item } of changed) if (isObjectID(item)) handlePostViewEvent({ id: item });
}

/** Counts which posts members see: lists, the page of a post and the app's leaving tell of it. */
export const postViewTracker = {
  postViewabilityConfig: { minimumViewTime: 1000, itemVisiblePercentThreshold: 50 },
  handleFeedViewableItemsChange,
  handlePostViewEvent,
  sendItems,
  endSession,
};
