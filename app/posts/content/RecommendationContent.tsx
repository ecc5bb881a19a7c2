import { Pressable, StyleSheet, View } from 'react-native';

import { TurningRow } from '@/components/kit/layout/TurningRow';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { PostText } from './PostText';
import { RecommendedPageCard } from './RecommendedPageCard';

type Props = { post: PostRecord; isPostPage?: boolean; isSharedPost?: boolean };

/** A member's review of a page: its stars, its text and pictures, and the page. A press opens the review. */
export function RecommendationContent({ post, isPostPage = false, isSharedPost = false }: Props) {
  const { p } = useTexts();
  const { text, mediaGallery = [], totalMediaItems, page, templateData } = post.payload ?? {};
  if (!text && !mediaGallery.length) return null;

  const { rating, reviewId } = templateData ?? {};
  const stars = p(rating ?? 0, 'review.rating');
  const openReview = isPostPage
    ? undefined
    : () => navigationService.navigateToPost({ entityId: reviewId, postType: postTypes.RECOMMENDATION });
  const shown = (
    <>
      <View style={styles.review}>
        {Boolean(rating) && (
          <TurningRow text={stars} style={styles.rating}>
            <RatingStars rating={rating} style={styles.stars} />
            <Text size={16} lineHeight={18} color={vardumColors.b70}>
              {stars}
            </Text>
          </TurningRow>
        )}
        {text ? (
          <PostText
            hasMedia
            text={text}
            mentions={post.mentions}
            isPostPage={isPostPage}
            isWithMarginBottom={mediaGallery.length > 0}
            onPress={openReview}
          />
        ) : null}
      </View>
      <PostContentMedia
        postId={post.id}
        postType={postTypes.RECOMMENDATION}
        mediaGallery={mediaGallery}
        totalMediaItems={totalMediaItems}
        isSharedPostEntity={isSharedPost}
        isPostPage={isPostPage}
      />
      {page && <RecommendedPageCard page={page} />}
    </>
  );
  const style = [styles.body, isSharedPost && styles.inFrame];
  // On a page that shares it, the frame takes the press.
  if (!openReview) return <View style={style}>{shown}</View>;
  return (
    <Pressable accessible={false} onPress={openReview} style={style}>
      {shown}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: vardumColors.white },
  inFrame: { paddingBottom: 15 },
  review: { paddingHorizontal: 15 },
  rating: { gap: 8, marginTop: 10 },
  stars: { pointerEvents: 'none' },
});
