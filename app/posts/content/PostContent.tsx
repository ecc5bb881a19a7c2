import { Pressable, StyleSheet } from 'react-native';

import { PostSaveAction } from '@/components/shared/entity/action/PostSaveAction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { PostContentProps } from '../cardProps';
import { ContentBody } from './ContentBody';
import { openContent } from './openContent';
import { SharedContent } from './SharedContent';
import { getPostContent } from './shownContent';

/** The body of a post's card, between its header and its footer. A press opens the post. */
export function PostContent({ post, isWithoutFooter = false, ...place }: PostContentProps) {
  const { isPostPage = false, isAlternatePostView = false, originType } = place;
  const shape = [
    styles.body,
    isAlternatePostView && !isPostPage && styles.withoutHeader,
    isWithoutFooter && styles.withoutFooter,
  ];
  const { postType } = post.payload ?? {};
  if (postType === postTypes.SHARE) return <SharedContent post={post} {...place} style={shape} />;

  const content = getPostContent(post);
  const isDeal = postType === postTypes.DEAL;
  const canOpen = !isPostPage && (content.isActive || isDeal);
  return (
    // What stands inside is read out and pressed by itself.
    <Pressable accessible={false} onPress={canOpen ? () => openContent(content, post) : undefined} style={shape}>
      <ContentBody content={content} post={post} {...place} />
      {(isDeal || (postType === postTypes.GUIDE && !isPostPage)) && (
        <PostSaveAction
          data={{ ...post, entityType: entityTypes.POST }}
          themeColor={isDeal ? vardumColors.lightIndigo : undefined}
          originType={originType}
          componentName={componentNamesForAnalytics.FEED_ITEM}
          style={[styles.save, isPostPage && styles.saveOnPage]}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: vardumColors.white },
  withoutHeader: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  withoutFooter: { paddingBottom: 10, borderBottomLeftRadius: 15, borderBottomRightRadius: 15 },
  save: { position: 'absolute', top: 10, right: 10 },
  saveOnPage: { top: uiConstants.HEADER_BUTTONS_TOP, width: 45, height: 45 },
});
