import { postTypes, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { HeaderAction, type HeaderActionLook } from './HeaderAction';
import { useFriendRequest, type FriendRequest } from './useFriendRequest';

type Props = FriendRequest & HeaderActionLook & { postType?: string };

/** Beside the place of a post from outside the member's circle. */
export function PostHeaderAddFriendButton({ postType, isAfterPlace, style, ...request }: Props) {
  const { t } = useTexts();
  const { isRequested, isRejected, toggle } = useFriendRequest(request);
  if (postType === postTypes.SHARE) return null;

  const isPending = isRequested || isRejected;
  return (
    <HeaderAction
      color={isPending ? vardumColors.b60 : vardumColors.green}
      onPress={toggle}
      {...{ isAfterPlace, style }}>
      {t(`feed.post_header.friendship_button.${isPending ? 'pending' : 'add_friend'}`)}
    </HeaderAction>
  );
}
