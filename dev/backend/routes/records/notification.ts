import { entityTypes } from '@/core/vocabulary/content';
import { notificationsEventTypes } from '@/core/vocabulary/notifications';

import { describeEntity } from './post';
import { describeActors, type Scope } from './scope';
import type { Comment } from '../../world/comments';
import type { Notification } from '../../world/notifications';
import { neighborhoods } from '../../world/places';

export const getNotifications = ({ world, viewer }: Scope) =>
  world.notifications.filter(({ memberId }) => memberId === viewer.id);

/** What a comment stands under: its post, list's item or review, and above a reply the comment's own subject. */
function describeParent({ world }: Pick<Scope, 'world'>, { about }: Comment): object {
  const comment = world.comments.get(about.entityId);
  const entitySubType = world.posts.get(about.entityId)?.postType;
  return { ...about, entitySubType, parent: comment && describeParent({ world }, comment) };
}

/** The fields that texts and targets take from the entity. */
function describeSubject(scope: Scope, { about }: Notification) {
  if (!about) return {};
  const { comments, posts, groups, listItems, reviews, pages } = scope.world;
  const comment = comments.get(about.entityId);
  const review = reviews.get(about.entityId);
  const group = groups.get(about.entityId);
  const entity = describeEntity(scope, about);
  return {
    ...(review ? { entityType: entityTypes.PAGE, entityId: review.pageId } : about),
    entityName: review ? pages.get(review.pageId)?.name : entity && 'name' in entity ? entity.name : undefined,
    entitySubType: posts.get(about.entityId)?.postType,
    entityParent: comment && describeParent(scope, comment),
    commentId: comment?.id,
    group: group && { groupType: group.groupType },
    parentId: listItems.get(about.entityId)?.listId,
  };
}

export function describeNotification(scope: Scope, notification: Notification) {
  const { id, eventType, eventAction, actors, about, payload, showActions, createdAt, isRead, isSeen } = notification;
  const hood = neighborhoods.find(each => each.id === scope.viewer.neighborhoodId);
  const entity = about && describeEntity(scope, about);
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
