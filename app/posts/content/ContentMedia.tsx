import { StyleSheet, View } from 'react-native';

import { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';

import type { ContentPlace, ShownContent } from './shownContent';

type Props = ContentPlace & {
  content: ShownContent;
  /** What has no picture shows that of its kind. */
  withPlaceholder?: boolean;
  /** In place of opening the gallery. */
  onPress?: () => void;
};

/** The pictures and videos of what a card shows; without a header they are its top. */
export const ContentMedia = ({ content, withPlaceholder, onPress, ...place }: Props) => (
  <View style={place.isAlternatePostView && !place.isPostPage && styles.top}>
    <PostContentMedia
      postId={content.record.id}
      postType={content.postType}
      contentType={content.type}
      mediaGallery={content.media}
      totalMediaItems={content.totalMediaItems}
      link={content.link}
      isWithDefaultPlaceholderImage={withPlaceholder}
      isSharedPostEntity={place.isInFrame}
      isPostPage={place.isPostPage}
      navigationAction={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  top: { overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
