import { openProfile } from '@/components/shared/entity/actors';
import { get, pickBy } from '@/core/collections';
import type { NotificationPayload, NotificationRecord } from '@/core/records/notification';
import { singular } from '@/core/text/casing';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { locationTypes } from '@/core/vocabulary/members';
import {
  notificationAnalyticEvents,
  notificationGroupsEventActions as groupActions,
  notificationPagesEventActions as pageActions,
  notificationsEventTypes as types,
  notificationsTipRequestEventActions,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';
import { screenNames, screenNamesTabByEntityType } from '@/core/vocabulary/routes';
import { getAlertFilters } from '@/search/filters/getAlertFilters';
import { navigateableEntities, navigationService } from '@/shell/navigation/navigationService';
import { getStore } from '@/store/publishedStore';

import type { NotificationEntity } from './notificationEntity';
import { tellAction } from './tellAction';

const questionActions: readonly string[] = notificationsTipRequestEventActions;
const { navigate, navigateToEntity, navigateToTarget } = navigationService;

/** The server writes some missing values as words. */
const withoutMissing = (params: Record<string, unknown>) =>
  pickBy(params, value => value !== undefined && value !== null && value !== 'null' && value !== 'undefined');

/** The member who has acted. The app speaks for itself in some notifications: they are about the reader. */
export function openFirstActor({ actors }: NotificationRecord) {
  const actor = actors?.[0];
  if (actor) openProfile(actor);
  else navigationService.navigateToProfile({ entityId: getStore().getState().auth.user?.id });
}

export function openAlert({ payload }: NotificationRecord) {
  const { postType, entityType, communities, tags } = payload?.filters ?? {};
  navigate(screenNames.CityResults, {
    postType,
    initialFilters: getAlertFilters(postType ?? entityType, { communities, tags }),
  });
}

function openQuestions({ eventAction, payload }: NotificationRecord) {
  navigate(screenNames.CityResults, {
    postType: postTypes.TIP_REQUEST,
    ...(eventAction === 'in_tag_tipRequest' && { tags: payload?.tags }),
    ...(eventAction === 'unanswered_tipRequest' && { maxComments: '0' }),
  });
}

function openPage({ eventAction, payload, relatedEntity }: NotificationRecord, entity?: NotificationEntity) {
  const { entityId = '', entityName } = payload ?? {};
  if (eventAction === pageActions.FOLLOW) {
    navigate(screenNames.SaversAndFollowers, {
      pageId: entityId,
      pageName: entityName,
      initialTabValue: 'followers',
    });
  } else if (eventAction === pageActions.RECOMMENDATION) {
    const reviewId = entity?.payload?.templateData?.reviewId;
    if (reviewId) navigate(screenNames.ReviewPage, { entityId: reviewId });
  } else {
    const isRating = eventAction === pageActions.RATING;
    navigate(screenNames.PageView, {
      entityId,
      ...(isRating && { isScrollToReview: Boolean(get(relatedEntity, 'entity.review.id')) }),
    });
  }
}

/** What a comment stands under, and a reply's comment. */
export function getSubject({ entityType, entityId, entitySubType, entityParent }: NotificationPayload) {
  if (entityType !== entityTypes.COMMENT) return { entityType, entityId, entitySubType };
  const isReply = entityParent?.entityType === entityTypes.COMMENT && entityParent.parent;
  return { ...(isReply ? entityParent.parent : entityParent) };
}

function openItem({ eventType, eventAction = '', payload = {}, relatedEntity }: NotificationRecord) {
  const { entityType = '', entityId } = getSubject(payload);
  if (entityType === entityTypes.LIST_ITEM) {
    navigate(screenNames.ListView, { entityId: payload.parentId, initialFocusedItem: entityId });
    return;
  }
  // An event that doesn't take place has no page any more.
  if (eventType === types.EVENTS && eventAction === 'canceled') return;

  const isGroupPost =
    eventType === types.GROUPS &&
    (eventAction === groupActions.POST_IN_GROUP || eventAction === groupActions.FRND_POST);
  if (navigateableEntities.includes(entityType)) {
    const params = {
      entityId,
      groupType: payload.group?.groupType,
      commentId: payload.commentId,
      firstPostId: isGroupPost ? relatedEntity?.entityId : undefined,
    };
    navigateToEntity({ entityType, contentType: payload.eventSubType, params: withoutMissing(params) });
  } else if (payload.push?.screenName) {
    const { screenName, ...params } = payload.push;
    navigateToTarget({
      screenName: screenNamesTabByEntityType[singular(screenName)] ?? screenName,
      screenParams: withoutMissing(params),
    });
  }
}

/** Opens the screen that a notification is about; some have none. `entity` is what the card shows of it. */
export function openNotification(notification: NotificationRecord, entity?: NotificationEntity) {
  const { eventType, eventAction = '', actors = [], payload } = notification;
  switch (eventType) {
    case types.FRIENDSHIPS:
      return openFirstActor(notification);
    case types.USERS:
      if (eventAction === userActions.COMPLETE_YOUR_PROFILE) tellAction(notificationAnalyticEvents.COMPLETE_PROFILE);
      return openFirstActor(notification);
    case types.POSTS:
      if (questionActions.includes(eventAction) && actors.length > 1) return openQuestions(notification);
      return openItem(notification);
    case types.NEIGHBORHOODS:
      if (eventAction !== 'joined') return;
      return navigate(screenNames.EntitiesInLocation, {
        name: payload?.entityName,
        type: locationTypes.LIVE_IN,
        coordinates: payload?.neighborhood?.coordinates,
      });
    case types.PAGES:
      return openPage(notification, entity);
    case types.ALERT:
      return openAlert(notification);
    default:
      return openItem(notification);
  }
}
