import type { StyleProp, ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { postTypes } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { useFriendRequest, type FriendRequest } from './useFriendRequest';

type Props = FriendRequest & { postType?: string; style?: StyleProp<ViewStyle> };

/** The same as `PostHeaderAddFriendButton`, small enough to stand beside a name. */
export function PostHeaderAddFriendIcon({ postType, style, ...request }: Props) {
  const { t } = useTexts();
  const { isRequested, isRejected, toggle } = useFriendRequest(request);
  if (postType === postTypes.SHARE) return null;

  return (
    <IconButton
      isAwesomeIcon
      size="small"
      name={isRequested ? 'user-clock' : 'user-plus'}
      weight="solid"
      iconSize={13}
      iconColor={isRequested || isRejected ? 'b70' : 'green'}
      aria-label={t(`feed.post_header.friendship_button.${isRequested || isRejected ? 'pending' : 'add_friend'}`)}
      onPress={toggle}
      style={style}
    />
  );
}
