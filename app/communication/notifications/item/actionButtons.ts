import { omit } from '@/core/collections';
import type { UserRecord } from '@/core/records/member';
import type { NotificationRecord } from '@/core/records/notification';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { rsvpStatuses } from '@/core/vocabulary/events';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { editModes } from '@/core/vocabulary/interface';
import {
  notificationAnalyticEvents as events,
  notificationGroupsEventActions as groupActions,
  notificationPostsEventActions as postActions,
} from '@/core/vocabulary/notifications';
import { screenNames } from '@/core/vocabulary/routes';
import type { Texts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { likeComment } from '@/store/actions/commentActions';
import { setRSVP } from '@/store/actions/eventActions';
import { changeMemberRole, joinGroup, leaveGroup } from '@/store/actions/groupActions';
import { followPage, unfollowPage } from '@/store/actions/pageActions';
import { likePost } from '@/store/actions/postActions';
import type { AppDispatch } from '@/store/thunk';

import type { NotificationEntity } from './notificationEntity';
import { getSubject, openAlert, openFirstActor, openNotification } from './openNotification';

export type ActionsProps = {
  notification: NotificationRecord;
  entity?: NotificationEntity;
  entityType?: string;
  markUserNotificationRead: () => void;
};

export type ActionButton = {
  text: string;
  icon: string;
  /** From the app's own icons. */
  isOwnIcon?: boolean;
  isActive?: boolean;
  isRed?: boolean;
  /** The icon stands in a disc. */
  isRinged?: boolean;
  /** What statistics call a press. */
  action?: string;
  onPress: () => unknown;
};

/** What the server has said last about this card's thing, where nothing in the store tells it. */
export type Held = {
  entity?: NotificationEntity;
  followed?: boolean;
  liked?: boolean;
  role?: string;
};

type Context = Omit<ActionsProps, 'entity'> & {
  entity: NotificationEntity & { id: string };
  held: Held;
  hold: (change: Held) => void;
  user: UserRecord;
  texts: Texts;
  dispatch: AppDispatch;
};

const root = 'communication_center.notifications';
const originType = originTypes.NOTIFICATIONS_CENTER;

const dealActions: (string | undefined)[] = [
  postActions.SAVED_DEAL,
  postActions.EXPIRING_SOON_DEAL,
  postActions.YOUR_EXPIRING_SOON_DEAL,
];

function ofDeal({ notification, entity, texts: { t } }: Context): ActionButton[] {
  if (notification.eventAction === postActions.YOUR_EXPIRING_SOON_DEAL) {
    const postData = omit(entity, 'media');
    const params = { mode: editModes.EDIT, postData, editorAdditionalProps: { isUpdateDuration: true } };
    return [
      {
        text: t(`${root}.aggregated_posts.deal.extend`),
        icon: 'calendar',
        action: events.EXTEND_DEAL,
        onPress: () => navigationService.navigate(screenNames.PostEditor, params),
      },
    ];
  }
  return [
    {
      text: t(`${root}.aggregated_posts.deal.view`),
      icon: 'eye',
      action: events.VIEW_DEAL,
      onPress: () => navigationService.navigate(screenNames.PostPage, { entityId: entity.id, showKeyboard: false }),
    },
  ];
}

function ofPost(context: Context): ActionButton[] {
  const { notification, entity, user, texts, dispatch } = context;
  const { t } = texts;
  const { id: postId, liked = false, payload, actor: creator } = entity;
  const postType = payload?.postType;
  if (dealActions.includes(notification.eventAction)) return ofDeal(context);
  if (!payload?.text) return [];

  const answer = () =>
    // A recommendation is a review, with an id of its own.
    postType === postTypes.RECOMMENDATION
      ? openNotification(notification, entity)
      : navigationService.navigateToPost({ entityId: postId, showKeyboard: true, postType });
  if (postType === postTypes.TIP_REQUEST) {
    return [{ text: t('posts.comment.answer_button'), icon: 'comment-alt', action: events.ANSWER, onPress: answer }];
  }
  const thanks = {
    postId,
    liked,
    actor: user,
    creator,
    originType,
    entityType: entityTypes.POST,
    entitySubType: postType,
  };
  return [
    {
      text: t(`${root}.aggregated_posts.${liked ? 'thanked' : 'thanks'}`),
      icon: 'heart',
      isActive: liked,
      isRed: true,
      action: events.POST_LIKE,
      onPress: () => void dispatch(likePost(thanks)),
    },
    { text: t('posts.comment.reply_button'), icon: 'comment-alt', action: events.REPLY, onPress: answer },
  ];
}

function ofComment({ notification, entity, held, hold, texts: { t }, dispatch }: Context): ActionButton[] {
  const { liked = false } = held;
  const { id: commentId } = entity;

  const reply = () => {
    const { entityType, entityId, entitySubType: postType } = getSubject(notification.payload ?? {});
    if (entityType !== entityTypes.POST) return openNotification(notification, entity);
    const params = { commentId, replyToCommentId: commentId, showKeyboard: true };
    navigationService.navigateToPost({ entityId, postType, ...params });
  };
  return [
    {
      text: t(`${root}.aggregated_posts.${liked ? 'liked' : 'like'}`),
      icon: 'heart',
      isActive: liked,
      isRed: true,
      action: events.COMMENT_LIKE,
      onPress: async () => {
        const { text, actor } = entity;
        const response = await dispatch(likeComment({ comment: { id: commentId, text, actor, liked }, originType }));
        if (response?.data.success) hold({ liked: !liked });
      },
    },
    {
      text: t('posts.comment.reply_button'),
      icon: 'comment-alt',
      action: events.COMMENT_REPLY,
      onPress: reply,
    },
  ];
}

function ofGroup({ notification, entity, held, hold, user, texts: { t }, dispatch }: Context): ActionButton[] {
  const { id: groupId, name: groupName, membersCount, privacyType, memberType, groupType, payload } = entity;
  const { actors = [], eventAction } = notification;
  const role = held.role ?? notification.payload?.membershipStatus;
  const [requester] = actors;
  const texts = `${root}.aggregated_groups.actions`;

  if (role) {
    const isApproved = role === groupRoleTypes.MEMBER;
    const next = isApproved ? groupRoleTypes.PENDING : groupRoleTypes.MEMBER;
    const approve = async () => {
      if (!requester) return;
      const { id: memberId, name: memberName } = requester;
      const change = { groupId, groupName, memberId, memberName, memberType: next, originType };
      const response = await dispatch(changeMemberRole(change));
      if (response.data.success) hold({ role: next });
    };
    const text = t(`${texts}.${isApproved ? 'approved' : 'approve'}`);
    return [{ text, icon: 'check', isActive: isApproved, action: events.APPROVE_GROUP, onPress: approve }];
  }
  if (eventAction === groupActions.INVITED) {
    const hasJoined = memberType === groupRoleTypes.MEMBER;
    const membership = { groupId, groupName, totalMembers: membersCount, privacyType, user, originType };
    return [
      {
        text: t(`${texts}.${hasJoined ? 'joined' : 'join'}`),
        icon: hasJoined ? 'check' : 'plus-circle',
        isActive: hasJoined,
        action: events.JOIN_GROUP,
        onPress: () => dispatch(hasJoined ? leaveGroup(membership) : joinGroup(membership)),
      },
    ];
  }
  const view = () =>
    navigationService.navigateToEntity({
      entityType: entityTypes.GROUP,
      contentType: payload?.postType,
      params: { entityId: groupId, groupType },
    });
  return [{ text: t(`${texts}.view`), icon: 'eye', onPress: view }];
}

function ofEvent({ entity, texts: { t }, dispatch }: Context): ActionButton[] {
  const { id: eventId, name: eventName, userRSVP, tags } = entity;
  const answer = userRSVP === undefined || userRSVP === null ? undefined : Number(userRSVP);
  const answerWith = (status: number) => ({
    isActive: answer === status,
    onPress: () => {
      const rsvpStatus = answer === status ? rsvpStatuses.NO : status;
      return dispatch(setRSVP({ eventId, eventName, rsvpStatus, oldRSVP: answer, tags, originType }));
    },
  });
  return [
    {
      text: t('posts.actions.interested'),
      icon: 'star',
      action: events.INTERESTED_EVENT,
      ...answerWith(rsvpStatuses.MAYBE),
    },
    {
      text: t('events.view.action_buttons.going'),
      icon: 'check',
      isRinged: true,
      action: events.IS_GOING_EVENT,
      ...answerWith(rsvpStatuses.YES),
    },
  ];
}

function ofPage({ entity, held, hold, texts: { t }, dispatch }: Context): ActionButton[] {
  const { followed = false } = held;
  const page = { pageId: entity.id, pageName: entity.name, originType };
  return [
    {
      text: t(`${root}.aggregated_pages.actions.${followed ? 'following' : 'follow'}`),
      icon: 'follow',
      isOwnIcon: true,
      isActive: followed,
      action: events.FOLLOW_PAGE,
      onPress: async () => {
        const response = await dispatch(followed ? unfollowPage(page) : followPage(page));
        if (response?.data.success) hold({ followed: !followed });
      },
    },
  ];
}

export const buttonsByEntity: Partial<Record<string, (context: Context) => ActionButton[]>> = {
  [entityTypes.POST]: ofPost,
  [entityTypes.COMMENT]: ofComment,
  [entityTypes.GROUP]: ofGroup,
  [entityTypes.EVENT]: ofEvent,
  [entityTypes.PAGE]: ofPage,
};

export function buttonsOfAlert(notification: NotificationRecord, { t }: Texts): ActionButton[] {
  const { postType, entityType } = notification.payload?.filters ?? {};
  const type = postType ?? entityType ?? '';
  const actions: Partial<Record<string, string>> = events.ALERT;
  return [
    {
      text: t(`${root}.aggregated_userPresets.actions.view`, { type: t(`alert.${type}.name.other`) }),
      icon: 'eye',
      action: actions[type],
      onPress: () => openAlert(notification),
    },
  ];
}

export function buttonsOfActor(notification: NotificationRecord, { t }: Texts): ActionButton[] {
  const actor = notification.actors?.[0];
  if (!actor) return [];
  const { id: participantId, name: participantName, media } = actor;
  const participant = { participantId, participantName, participantAvatar: media?.thumbnail };
  const texts = `${root}.aggregated_friendships.actions`;
  return [
    {
      text: t(`${texts}.view`),
      icon: 'eye',
      action: events.VIEW_PROFILE,
      onPress: () => openFirstActor(notification),
    },
    {
      text: t(`${texts}.message`),
      icon: 'comment',
      action: events.CHAT,
      onPress: () => navigationService.navigate(screenNames.Chat, participant),
    },
  ];
}
