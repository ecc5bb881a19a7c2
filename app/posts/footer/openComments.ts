import type { PostRecord } from '@/core/records/post';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

type Way = { showKeyboard: boolean; shouldScrollToFirstComment?: boolean };

/** Shows what was written under a post, or lets the member write: on the page of the post, or of what it tells of. */
export function openComments({ id, payload = {} }: PostRecord, way: Way) {
  const { postType, templateData, pageId } = payload;
  if (postType === postTypes.PASSIVE_POST && templateData?.entityType === entityTypes.LIST_ITEM) {
    const isScrollToReview = Boolean(templateData.entityId);
    navigationService.navigate(screenNames.PageView, { entityId: pageId, isScrollToReview, ...way });
    return;
  }
  // These pages have the comments, and a field to write in, below the post.
  const current = navigationService.getCurrentRouteName();
  if (current === screenNames.PostPage || current === screenNames.ReviewPage) return;
  const entityId = postType === postTypes.RECOMMENDATION ? templateData?.reviewId : id;
  navigationService.navigateToPost({ entityId, postType, ...way });
}
