import { useTexts } from '@/i18n/useTexts';

import { ActionRow } from './ActionRow';
import { MarkedButton } from './MarkedButton';
import type { EntityActionProps } from './types';
import { useMessage } from './useMessage';
import { useFriendship } from '../people/useFriendship';

/** Under an introduction: writes to a friend, and asks or answers who isn't one yet. */
export function FriendAction(props: EntityActionProps) {
  const { t } = useTexts();
  const message = useMessage(props);
  const { actor, payload, id: postId } = props.data;
  const friendship = useFriendship(actor ?? {}, { postId, postType: payload?.postType });
  const { state } = friendship;

  const mayMessage = state === 'friends' && friendship.message.isOffered;
  const mayAdd = (state === 'none' || state === 'rejected') && friendship.request.isOffered;
  if (!actor?.id || !(mayMessage || mayAdd || state === 'sent' || state === 'received')) return null;

  const size = props.size === 'medium' ? 'medium' : 'small35';
  return (
    <ActionRow {...props}>
      {mayMessage && (
        <MarkedButton
          iconName="comment"
          iconWeight="solid"
          iconSize={17}
          size={size}
          isForAdmins={friendship.message.isForAdmins}
          text={t('common.buttons.message')}
          onPress={message}
        />
      )}
      {state === 'sent' && (
        <MarkedButton secondary size={size} text={t('common.buttons.request_sent')} onPress={friendship.askToCancel} />
      )}
      {state === 'received' && (
        <MarkedButton
          iconName="add-friend"
          iconSize={25}
          size={size}
          text={t('common.buttons.respond')}
          onPress={friendship.askToRespond}
        />
      )}
      {mayAdd && (
        <MarkedButton
          iconName="add-friend"
          iconSize={25}
          size={size}
          isForAdmins={friendship.request.isForAdmins}
          text={t('common.buttons.add_friend')}
          onPress={friendship.invite}
        />
      )}
    </ActionRow>
  );
}
