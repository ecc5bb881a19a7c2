import { StyleSheet, View } from 'react-native';

import { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';
import { vardumColors } from '@/core/tokens';

import type { PostContentProps } from '../cardProps';
import { PostText } from './PostText';

/** The body of a post's card, between its header and its footer. */
export function PostContent({ post, isPostPage = false }: PostContentProps) {
  const { text, postType, mediaGallery = [], totalMediaItems } = post.payload ?? {};
  const hasMedia = mediaGallery.length > 0 || Boolean(post.link);
  return (
    <View style={styles.body}>
      {text ? (
        <View style={styles.text}>
          <PostText
            id={post.id}
            text={text}
            mentions={post.mentions}
            contentType={postType}
            isPostPage={isPostPage}
            hasMedia={hasMedia}
            isWithMarginBottom={hasMedia}
          />
        </View>
      ) : null}
      <PostContentMedia
        postId={post.id}
        postType={postType}
        contentType={postType}
        mediaGallery={mediaGallery}
        totalMediaItems={totalMediaItems}
        link={post.link}
        isPostPage={isPostPage}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: vardumColors.white },
  text: { paddingHorizontal: 15 },
});
