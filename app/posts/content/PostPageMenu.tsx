import type { PostRecord } from '@/core/records/post';

import { PostActionSheetButton } from '../menu/PostActionSheetButton';

/** The menu beside the title, on the page of a post without a header. */
export const PostPageMenu = ({ post }: { post: PostRecord }) => (
  <PostActionSheetButton
    isPostPage
    post={post}
    iconName="more-horizontal"
    iconColor="b70"
    iconSize={24}
    hitSlop={hitSlop}
  />
);

const hitSlop = { left: 15, right: 15, top: 5, bottom: 5 };
