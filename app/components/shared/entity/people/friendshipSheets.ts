import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';

const row = (id: string, key: string, action: () => void) => ({
  id,
  text: i18n.t(`profile.action_sheets.${key}`),
  shouldClose: true,
  action,
});

/** Answers a request that the member has received. */
export const confirmOrDeleteFriendshipRequest = ({
  confirmFriendshipRequest,
  deleteFriendshipRequest,
}: {
  confirmFriendshipRequest: () => void;
  deleteFriendshipRequest: () => void;
}) => ({
  options: [
    row('confirmFriendshipRequest', 'confirm_friend_request', confirmFriendshipRequest),
    {
      ...row('deleteFriendshipRequest', 'delete_friend_request', deleteFriendshipRequest),
      color: vardumColors.red,
    },
  ],
  hasCancelButton: true,
});

/** Takes back a request that the member has sent. */
export const cancelFriendRequestActionSheetDefinition = ({
  cancelFriendRequest,
}: {
  cancelFriendRequest: () => void;
}) => ({
  options: [row('cancelFriendRequest', 'cancel_friend_request', cancelFriendRequest)],
  hasCancelButton: true,
});
