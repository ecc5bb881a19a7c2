import type { StyleProp, ViewStyle } from 'react-native';

import { postTypes, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { HeaderAction } from './HeaderAction';
import { useFriendRequest, type FriendRequest } from './useFriendRequest';

type Props = FriendRequest & { postType?: string; style?: StyleProp<ViewStyle> };

/** Beside the place of a post from outside the member's circle. */
export function PostHeaderAddFriendButton({ postType, style, ...request }: Props) {
  const { t } = useTexts();
  const { isRequested, isRejected, toggle } = useFriendRequest(request);
  if (postType === postTypes.SHARE) return null;

  const isPending = isRequested || isRejected;
  return (
    <HeaderAction color={isPending ? vardumColors.b60 : vardumColors.green} onPress={toggle} style={style}>
      {t(`feed.post_header.friendship_button.${isPending ? 'pending' : 'add_friend'}`)}
    </HeaderAction>
  );
}
