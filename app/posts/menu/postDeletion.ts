import { capitalize } from '@/core/collections';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import type { ActionSheetOption } from '@/store/actionSheet';

import { askToDelete } from './sheets';

type Deletable = { post: PostRecord; isAdmin: boolean };

/** Guides, and for administrators deals, can leave the feed and stay for those who have saved them. */
const canLeaveFeedOnly = ({ post, isAdmin }: Deletable) =>
  post.payload?.postType === postTypes.GUIDE || (post.payload?.postType === postTypes.DEAL && isAdmin);

/** Names the texts of a deletion: "delete", "delete_guide", "delete_guide_from_feed". */
function getKey(deletable: Deletable, removeFromFeedOnly: boolean) {
  const type = canLeaveFeedOnly(deletable) ? `_${deletable.post.payload?.postType}` : '';
  return `posts.action_sheets.delete${type}${removeFromFeedOnly ? '_from_feed' : ''}`;
}

/** The rows of the post's menu, which lead on to the question below. */
export function getDeleteRows(
  deletable: Deletable,
  enterDeleteMode: (removeFromFeedOnly: boolean) => void,
): ActionSheetOption[] {
  const row = (removeFromFeedOnly: boolean, testID: string) => ({
    id: removeFromFeedOnly ? 'delete_from_feed' : 'delete',
    text: i18n.t(getKey(deletable, removeFromFeedOnly)),
    awesomeIconName: 'trash-alt',
    color: vardumColors.red,
    action: () => enterDeleteMode(removeFromFeedOnly),
    testID,
  });
  if (!canLeaveFeedOnly(deletable)) return [row(false, 'deletPostBtn')];
  const type = capitalize(deletable.post.payload?.postType);
  const deletion = row(false, `delete${type}PostBtn`);
  return deletable.post.scheduledDate ? [deletion] : [row(true, `delete${type}FeedPostBtn`), deletion];
}

type Confirmation = Deletable & { removeFromFeedOnly: boolean; deletePost: () => void };

export const postDeleteActionSheetDefinition = ({ removeFromFeedOnly, deletePost, ...deletable }: Confirmation) =>
  askToDelete({
    question: i18n.t(`${getKey(deletable, removeFromFeedOnly)}_title`),
    answer: i18n.t('posts.action_sheets.delete_confirm'),
    onDelete: deletePost,
    testID: 'deletePostConfirmBtn',
  });
