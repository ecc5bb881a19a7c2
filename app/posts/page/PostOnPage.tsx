import { createElement, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PostRecord } from '@/core/records/post';
import { commonStyles } from '@/core/tokens';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { passivePostSubTypes, postTypes } from '@/core/vocabulary/content';

import { PostHeaderButtons } from './PostPageHeaders';
import { ActivationPost } from '../activation/ActivationPost';
import { JoinedYourCommunityPost } from '../content/JoinedYourCommunityPost';
import { PostContent } from '../content/PostContent';
import { DealPostPage } from '../deals/DealPostPage';
import { PostFooter } from '../footer/PostFooter';
import { PostHeader } from '../header/PostHeader';
import { IntroductionPost } from '../introduction/IntroductionPost';
import { PollPost } from '../poll/PollPost';
import { getSharedPoll } from '../poll/sharedPoll';

type Props = {
  post: PostRecord;
  /** Its picture leads, without the author above it. */
  isAlternatePostView: boolean;
  /** The route from which the page was opened. */
  origin?: string;
  /** In place of the post's menu. */
  actionSheetButton?: ReactNode;
};

type Card = ComponentType<{ data: PostRecord; isPostPage?: boolean; originType?: string }>;

const originType = originTypes.POST_PAGE;

/** Some posts look nothing like the others. */
function findCard(post: PostRecord): Card | undefined {
  const { postType, postSubType } = post.payload ?? {};
  if (postType === postTypes.DEAL) return DealPostPage;
  if (getSharedPoll(post)) return PollPost;
  if (postType === postTypes.INTRODUCTION) return IntroductionPost;
  if (postType === postTypes.ACTIVATION) return ActivationPost;
  if (postSubType === passivePostSubTypes.COMMUNITY_JOINED) return JoinedYourCommunityPost;
  return undefined;
}

/** A whole post, at the top of its page. */
export function PostOnPage({ post, isAlternatePostView, origin, actionSheetButton }: Props) {
  const card = findCard(post);
  if (card) return createElement(card, { data: post, isPostPage: true, originType });
  return (
    <View style={styles.post} testID="postPageBody">
      {!isAlternatePostView && <PostHeader isPostPage post={post} actionSheetButton={actionSheetButton} />}
      <PostContent isPostPage {...{ post, originType, origin, isAlternatePostView }} />
      {isAlternatePostView && <PostHeaderButtons post={post} actionSheetButton={actionSheetButton} />}
      {!post.scheduledDate && (
        <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ post: { ...commonStyles.smallShadow } });
