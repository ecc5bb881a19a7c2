import type { PostRecord } from '@/core/records/post';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import type { ShownContent } from './shownContent';

/** What a press on the body opens: the page whose reviews a post is about, else what is shown. */
export function openContent({ type, entityType, record, template }: ShownContent, post: PostRecord) {
  const { pageId, postType } = post.payload ?? {};
  if (pageId && postType !== postTypes.DEAL) {
    return navigationService.navigate(screenNames.PageView, { entityId: pageId, isScrollToReview: true });
  }
  const entityId = type === postTypes.RECOMMENDATION ? template?.reviewId : record.id;
  // A post that is being written has no page yet.
  if (entityId) navigationService.navigateToEntity({ entityType, contentType: type, params: { entityId } });
}
