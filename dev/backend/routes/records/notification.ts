/*
 * Turns the viewer's notifications into records with actors, related entity and a payload for
 * texts and press targets. describeNotification is the entry: it describes the entity the
 * notification is about, then lets describeSubject add fields for the target that findTarget
 * picks. That target may differ from the entity itself, as when a review leads to its page. The
 * world's tables are just read, and ids that no longer lead anywhere give undefined fields instead
 * of errors.
 */
import { entityTypes } from '@/core/vocabulary/content';
import { notificationPostsEventActions, notificationsEventTypes } from '@/core/vocabulary/notifications';

import { describeEntity } from './post';
import { describeActors, type Scope } from './scope';
import type { Comment } from '../../world/comments';
import type { Reference } from '../../world/groups';
import type { Notification } from '../../world/notifications';
import { neighborhoods } from '../../world/places';

export const getNotifications = ({ world, viewer }: Scope) =>
  world.notifications.filter(({ memberId }) => memberId === viewer.id);

/** What a comment stands under: its post, list's item or review, and above a reply the comment's own subject. */
function describeParent({ world }: Pick<Scope, 'world'>, { about }: Comment): object {
  // Climbs until the subject is no longer a comment. For a reply to comment C on post P it gives
  // C, whose parent is P with its post type, and there the climb ends.
  const comment = world.comments.get(about.entityId);
  const entitySubType = world.posts.get(about.entityId)?.postType;
  return { ...about, entitySubType, parent: comment && describeParent({ world }, comment) };
}

/** Where a press leads, by name: what a review is of, the group of a post in it. */
function findTarget({ world }: Scope, { eventType, eventAction, about }: Notification): Reference | null {
  // A notification about nothing looks up the empty id here, which avoids a separate null check
  // for both tables.
  const post = world.posts.get(about?.entityId ?? '');
  const review = world.reviews.get(about?.entityId ?? '');
  // A review leads to its page whatever the event type, while a post does so just for events of
  // type PAGES.
  const pageId = review?.pageId ?? (eventType === notificationsEventTypes.PAGES && post?.pageId);
  if (pageId) return { entityType: entityTypes.PAGE, entityId: pageId };
  if (eventType === notificationsEventTypes.GROUPS && post?.context) return post.context;
  // A recommendation that comes from a review leads to that review. Without a reviewId the value
  // is falsy and the target stays what the notification is about, which may be null.
  const reviewId = eventAction === notificationPostsEventActions.RECOMMENDATION && post?.templateData.reviewId;
  return reviewId ? { entityType: entityTypes.REVIEW, entityId: String(reviewId) } : about;
}

/** The fields that texts and targets take from the entity. */
function describeSubject(scope: Scope, notification: Notification) {
  const target = findTarget(scope, notification);
  // An empty object lets the caller spread the result without adding any field to the payload.
  if (!target) return {};
  const { comments, posts, groups, listItems, pages } = scope.world;
  const comment = comments.get(target.entityId);
  const group = groups.get(target.entityId);
  const entity = describeEntity(scope, target);
  // Looked up through what the notification is about, not through the target. Its name serves as
  // entityName when the target's record has no name of its own, as with a post.
  const page = pages.get(posts.get(notification.about?.entityId ?? '')?.pageId ?? '');
  // For the action 'post' with a comment as target, entitySubType comes from the post commented
  // on, since a comment's own id finds nothing among the posts.
  const commented = notification.eventAction === 'post' ? comment?.about.entityId : undefined;
  return {
    ...target,
    entityName: entity && 'name' in entity ? entity.name : page?.name,
    entitySubType: posts.get(commented ?? target.entityId)?.postType,
    entityParent: comment && describeParent(scope, comment),
    commentId: comment?.id,
    group: group && { groupType: group.groupType },
    parentId: listItems.get(comment?.about.entityId ?? target.entityId)?.listId,
  };
}

export function describeNotification(scope: Scope, notification: Notification) {
  const { id, eventType, eventAction, actors, about, payload, showActions, createdAt, isRead, isSeen } = notification;
  const hood = neighborhoods.find(each => each.id === scope.viewer.neighborhoodId);
  const entity = about && describeEntity(scope, about);
  // Order matters in the payload: the stored payload is spread last, so its values win over the
  // computed counts, subject and neighborhood.
  return {
    id,
    eventType,
    eventAction,
    eventTime: createdAt,
    isRead,
    isSeen,
    actors: describeActors(scope, actors),
    actorless: actors.length === 0,
    actorsCount: actors.length,
    showActions,
    tags: [],
    relatedEntity: entity ? { ...about, entity } : undefined,
    payload: {
      activitiesCount: 1,
      actorsCount: actors.length,
      ...describeSubject(scope, notification),
      ...(eventType === notificationsEventTypes.NEIGHBORHOODS && { neighborhood: { coordinates: hood?.location } }),
      ...payload,
    },
  };
}
