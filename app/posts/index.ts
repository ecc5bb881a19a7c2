/** What the other features take of posts. Each piece loads when it is first used. */
export { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';
export { PostSaveAction } from '@/components/shared/entity/action/PostSaveAction';
export { getPostTimeText } from '@/components/shared/entity/texts/postTexts';
export * as mentionUtils from '@/components/shared/mentions/mentionUtils';

export { Comment } from './comments/Comment';
export { PostContent } from './content/PostContent';
export { PostContentMeta } from './content/PostContentMeta';
export { PostContentMetaTitle } from './content/PostContentMetaTitle';
export { CommentsCounter, ThanksCounter, ViewsCounter } from './footer/compactCounters';
export { PostFooter } from './footer/PostFooter';
export { PostHeader } from './header/PostHeader';
export { PostHeaderAddFriendButton } from './header/PostHeaderAddFriendButton';
export { PostHeaderAddFriendIcon } from './header/PostHeaderAddFriendIcon';
export { PostActionSheetButton } from './menu/PostActionSheetButton';
export { postActionSheetDefinition } from './menu/postActionSheet';
export { PostPageComponent } from './page/PostPageComponent';
export { Post } from './Post';
