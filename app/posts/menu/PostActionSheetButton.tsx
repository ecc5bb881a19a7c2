import type { ComponentProps } from 'react';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import type { PostRecord } from '@/core/records/post';

import { usePostMenu } from './usePostMenu';

type Look = Pick<ComponentProps<typeof IconButton>, 'iconColor' | 'iconSize' | 'isAwesomeIcon' | 'hitSlop' | 'style'>;

type Props = Look & {
  post: PostRecord;
  activeHomeTab?: string;
  /** After the post was pinned or unpinned. */
  refreshFeed?: () => void;
  /** A deletion leaves the page. */
  isPostPage?: boolean;
  iconName?: string;
  /** White on a dark disc, for a picture; the look is given then. */
  isRound?: boolean;
};

/** The "more" button of a post. */
export function PostActionSheetButton({
  post,
  activeHomeTab,
  refreshFeed,
  isPostPage = false,
  iconName = 'more',
  iconColor = 'b80',
  iconSize = 22,
  isRound = false,
  ...look
}: Props) {
  const { openMenu, saveModal } = usePostMenu({ post, activeHomeTab, refreshFeed, isPostPage });
  const button = { name: iconName, onPress: openMenu, testID: 'postHeaderMoreBtn' };
  return (
    <>
      {isRound ? (
        <HeaderRoundButton {...button} style={look.style} />
      ) : (
        <IconButton {...look} {...button} iconColor={iconColor} iconSize={iconSize} />
      )}
      {saveModal}
    </>
  );
}
