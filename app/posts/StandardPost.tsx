import { View } from 'react-native';

import type { PostRecord } from '@/core/records/post';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import { cardFrame } from './cardFrame';
import type { PostProps } from './cardProps';
import { PostContent } from './content/PostContent';
import { PostFooter } from './footer/PostFooter';
import { PostHeader } from './header/PostHeader';

const { REAL_ESTATE, GIVE_TAKE, JOB, GUIDE, DEAL } = postTypes;

/** On a board one compares them by what they are about, not by who wrote them. */
const comparedTypes: (string | undefined)[] = [REAL_ESTATE, GIVE_TAKE, JOB, GUIDE, DEAL];

const isCompared = ({ payload, sharedEntity }: PostRecord, originType?: string) =>
  originType === originTypes.POST_RESULT &&
  (sharedEntity?.entityType === entityTypes.EVENT || comparedTypes.includes(payload?.postType));

/** Most posts: who wrote it, what it says, and what members do with it. */
export function StandardPost({
  data: post,
  originType,
  withoutPostHeader = false,
  withoutPostFooter = false,
  isDealsAlternatePreview,
  style,
  testID,
  ...feed
}: PostProps) {
  const isAlternatePostView = withoutPostHeader || isCompared(post, originType);
  const isWithoutFooter = withoutPostFooter || Boolean(post.scheduledDate);
  return (
    <View style={[cardFrame(), style]} testID={testID}>
      {!isAlternatePostView && <PostHeader post={post} {...feed} />}
      <PostContent {...{ post, originType, isWithoutFooter, isAlternatePostView, isDealsAlternatePreview }} />
      {!isWithoutFooter && (
        <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
      )}
    </View>
  );
}
