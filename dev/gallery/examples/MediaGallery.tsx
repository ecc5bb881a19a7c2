import { StyleSheet, View } from 'react-native';

import { FullScreenMediaGallerySlider } from '@/components/media/gallery/FullScreenMediaGallerySlider';
import { MediaGalleryListItemPreview } from '@/components/media/gallery/MediaGalleryListItemPreview';
import { ZoomableImage } from '@/components/media/gallery/ZoomableImage';
import type { MediaItem } from '@/components/media/mediaItem';
import images from '@/core/images';
import { mediaTypes, videoStatus } from '@/core/vocabulary/media';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';

const picture: MediaItem = { type: mediaTypes.IMAGE, url: addressOf(images.neighborhood.hood_default), ratio: 1.3 };
const video: MediaItem = {
  type: mediaTypes.VIDEO,
  url: require('@/assets/videos/Welcome.mp4'),
  thumbnail: addressOf(images.introduction.introductionBg),
  ratio: 1.5,
  duration: 6,
  videoStatus: videoStatus.ENCODING_COMPLETED,
};
const encoding: MediaItem = { type: mediaTypes.VIDEO, ratio: 1, videoStatus: videoStatus.ENCODING_PROGRESS };

const withCredits = (name: string): MediaItem => ({
  ...picture,
  extraInfo: { source: 'unsplash', credits: { photographerName: name, photographerLink: 'https://unsplash.com/@x' } },
});

export const examples: Examples = {
  'FullScreenMediaGallerySlider: a picture with credits, a video, one that is being encoded': ({ name }) => (
    <View style={styles.screen}>
      <FullScreenMediaGallerySlider gallery={[withCredits(name), video, encoding]} />
    </View>
  ),
  ZoomableImage: () => (
    <View style={styles.frame}>
      <ZoomableImage source={{ uri: picture.url }} ratio={picture.ratio} />
    </View>
  ),
  'MediaGalleryListItemPreview, small ones, and one in its own shape': () => (
    <View style={styles.row}>
      {[picture, video, encoding].map((media, index, medias) => (
        <MediaGalleryListItemPreview
          key={index}
          medias={medias}
          media={media}
          index={index}
          width={60}
          fixedHeight={60}
          resizeMode="cover"
          style={styles.round}
        />
      ))}
      <MediaGalleryListItemPreview medias={[picture]} media={picture} index={0} width={150} />
    </View>
  ),
};

const styles = StyleSheet.create({
  screen: { height: 700, marginHorizontal: -15 },
  frame: { height: 250 },
  row: { flexDirection: 'row', gap: 10 },
  round: { borderRadius: 10 },
});
