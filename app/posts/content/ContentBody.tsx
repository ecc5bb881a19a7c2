import { passivePostSubTypes, postTypes } from '@/core/vocabulary/content';

import { DealContent } from './DealContent';
import { PassiveContent } from './PassiveContent';
import { RecommendationContent } from './RecommendationContent';
import type { ContentBodyProps } from './shownContent';
import { StandardContent } from './StandardContent';
import { ConnectedGallery } from '../photoSharing/ConnectedGallery';

/** Each kind of content in its own order. */
export function ContentBody(props: ContentBodyProps) {
  const { content, isPostPage, isInFrame } = props;
  if (content.postType === postTypes.PASSIVE_POST) {
    return content.postSubType === passivePostSubTypes.INSTAGRAM_CONNECT ? (
      <ConnectedGallery post={props.post} isPostPage={isPostPage} />
    ) : (
      <PassiveContent {...props} />
    );
  }
  if (!content.post) return <StandardContent {...props} />;
  switch (content.postType) {
    case postTypes.RECOMMENDATION:
      return <RecommendationContent post={content.post} isPostPage={isPostPage} isSharedPost={isInFrame} />;
    case postTypes.DEAL:
      return <DealContent {...props} deal={content.post} />;
    default:
      return <StandardContent {...props} />;
  }
}
