import { useUser } from '@/components/kit/hooks/useUser';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { friendshipStatusType } from '@/core/vocabulary/codes';
import { useTexts } from '@/i18n/useTexts';
import { approveFriendRequest, declineFriendRequest, inviteFriendRequest } from '@/store/actions/friendshipActions';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';
import { isChatRequestsAllowed, isFriendRequestsAllowed } from '@/store/selectors/member';

import { ActionRow } from './ActionRow';
import { MarkedButton } from './MarkedButton';
import type { EntityActionProps } from './types';
import { useMessage } from './useMessage';

const { FRIENDS, REQUEST_SENT, REQUEST_RECEIVED } = friendshipStatusType;

const settled: (number | undefined)[] = [FRIENDS, REQUEST_SENT, REQUEST_RECEIVED];

/** Under an introduction: writes to a friend, and asks or answers who isn't one yet. */
export function FriendAction(props: EntityActionProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isAdmin = isAppAdmin(useUser());
  const message = useMessage(props);
  const { data } = props;
  const { actor, payload, id: postId } = data;
  const status = actor?.friendshipStatus;

  const acceptsMessages = isChatRequestsAllowed(actor);
  const acceptsRequests = isFriendRequestsAllowed(actor);
  const mayMessage = status === FRIENDS && (acceptsMessages || isAdmin);
  const mayAdd = !settled.includes(status) && (acceptsRequests || isAdmin);
  if (!actor?.id || !(mayMessage || mayAdd || status === REQUEST_SENT || status === REQUEST_RECEIVED)) return null;

  const { id: userId, name } = actor;
  const invite = () =>
    void dispatch(inviteFriendRequest({ userId, userName: name, postId, postType: payload?.postType }));
  const approve = () => void dispatch(approveFriendRequest({ userId, name, postId }));
  const decline = () => void dispatch(declineFriendRequest({ userId, name, postId }));

  const row = (id: string, key: string, action: () => void) => ({
    id,
    text: t(`profile.action_sheets.${key}`),
    shouldClose: true,
    action,
  });
  const askToCancel = () => {
    const options = [row('cancelFriendRequest', 'cancel_friend_request', decline)];
    dispatch(openActionSheet({ options, hasCancelButton: true }));
  };
  const askToRespond = () => {
    const options = [
      row('confirmFriendshipRequest', 'confirm_friend_request', approve),
      { ...row('deleteFriendshipRequest', 'delete_friend_request', decline), color: vardumColors.red },
    ];
    dispatch(openActionSheet({ options, hasCancelButton: true }));
  };

  const size = props.size === 'medium' ? 'medium' : 'small35';
  return (
    <ActionRow {...props}>
      {mayMessage && (
        <MarkedButton
          iconName="comment"
          iconWeight="solid"
          iconSize={17}
          size={size}
          isForAdmins={!acceptsMessages}
          text={t('common.buttons.message')}
          onPress={message}
        />
      )}
      {status === REQUEST_SENT && (
        <MarkedButton secondary size={size} text={t('common.buttons.request_sent')} onPress={askToCancel} />
      )}
      {status === REQUEST_RECEIVED && (
        <MarkedButton
          iconName="add-friend"
          iconSize={25}
          size={size}
          text={t('common.buttons.respond')}
          onPress={askToRespond}
        />
      )}
      {mayAdd && (
        <MarkedButton
          iconName="add-friend"
          iconSize={25}
          size={size}
          isForAdmins={!acceptsRequests}
          text={t('common.buttons.add_friend')}
          onPress={invite}
        />
      )}
    </ActionRow>
  );
}
