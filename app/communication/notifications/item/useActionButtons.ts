import { useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import {
  notificationAnalyticEvents as events,
  notificationsEventTypes as types,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';

import {
  buttonsByEntity,
  buttonsOfActor,
  buttonsOfAlert,
  type ActionButton,
  type ActionsProps,
  type Held,
} from './actionButtons';

/** What can be done about a notification without leaving the list. */
export function useActionButtons(props: ActionsProps): ActionButton[] {
  const { notification, entity, entityType = '', markUserNotificationRead } = props;
  const texts = useTexts();
  const user = useUser();
  const dispatch = useAppDispatch();
  const [held, setHeld] = useState<Held>({ entity, followed: entity?.followed, liked: entity?.liked });
  // The page may have been followed elsewhere.
  if (held.entity !== entity) setHeld({ ...held, entity, followed: entity?.followed });
  if (!user) return [];

  const { eventType, eventAction } = notification;
  if (eventType === types.USERS && eventAction === userActions.COMPLETE_YOUR_PROFILE) {
    const complete = () => {
      markUserNotificationRead();
      navigationService.navigateToProfile({ entityId: user.id });
    };
    const text = texts.t('communication_center.notifications.aggregated_users.completeProfile.button');
    return [{ text, icon: 'user-edit', action: events.COMPLETE_PROFILE, onPress: complete }];
  }
  const describe = buttonsByEntity[entityType];
  if (describe) {
    const { id } = entity ?? {};
    // Nothing can be done about what is gone.
    if (!id) return [];
    const hold = (change: Held) => setHeld(last => ({ ...last, ...change }));
    return describe({ ...props, entity: { ...entity, id }, held, hold, user, texts, dispatch });
  }
  return eventType === types.ALERT ? buttonsOfAlert(notification, texts) : buttonsOfActor(notification, texts);
}
