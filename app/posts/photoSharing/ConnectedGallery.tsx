import { StyleSheet, View } from 'react-native';

import { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';

import { InstagramProvider } from './InstagramProvider';

type Props = { post: PostRecord; isPostPage?: boolean };

const postType = postTypes.PASSIVE_POST;

/** The pictures that a member shows on a connected photo service. */
export const ConnectedGallery = ({ post, isPostPage }: Props) => (
  <InstagramProvider
    postId={post.id}
    token={(post.payload?.templateData?.entity ?? post).instagramV2Token}
    LoadingComponent={<View style={styles.loading} />}>
    {({ gallery }) => (
      <PostContentMedia
        postId={post.id}
        postType={postType}
        contentType={postType}
        mediaGallery={gallery}
        totalMediaItems={gallery.length}
        isPostPage={isPostPage}
      />
    )}
  </InstagramProvider>
);

const styles = StyleSheet.create({
  loading: { height: PostContentMedia.getImageHeight({ postType }), backgroundColor: vardumColors.white },
});
