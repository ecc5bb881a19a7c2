import { StyleSheet, View } from 'react-native';

import { EntityImagePlaceholder } from '@/components/media/EntityImagePlaceholder';
import type { MediaItem } from '@/components/media/mediaItem';
import { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';
import images from '@/core/images';
import { postTypes } from '@/core/vocabulary/content';
import { mediaTypes, videoStatus } from '@/core/vocabulary/media';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';

const picture = (source: Parameters<typeof addressOf>[0], ratio: number): MediaItem => ({
  type: mediaTypes.IMAGE,
  url: addressOf(source),
  ratio,
});

const wide = picture(images.onboarding.set_nationality_bg, 1.5);
const city = picture(images.neighborhood.hood_default, 1.3);
const people = picture(images.introduction.introductionBg, 1.8);
const tower = picture(images.onboarding.set_nationality_bg, 0.4);
const ribbon = picture(images.onboarding.set_nationality_bg, 5);
const lost: MediaItem = { type: mediaTypes.IMAGE, url: '/assets/lost.png', ratio: 1.5 };
const video: MediaItem = {
  type: mediaTypes.VIDEO,
  url: require('@/assets/videos/Welcome.mp4'),
  thumbnail: people.url,
  ratio: 1.5,
  duration: 95,
  videoStatus: videoStatus.ENCODING_COMPLETED,
};
const encoding: MediaItem = { type: mediaTypes.VIDEO, ratio: 1, videoStatus: videoStatus.ENCODING_PROGRESS };

const galleries = {
  one: [wide],
  'one, high': [tower],
  'one, wide': [ribbon],
  two: [city, people],
  three: [wide, city, people],
  'a video': [video],
  'videos beside pictures': [video, encoding, video],
  'one that does not load': [city, lost],
};

const credits = (name: string): MediaItem => ({
  ...city,
  extraInfo: { source: 'unsplash', credits: { photographerName: name, photographerLink: 'https://unsplash.com/@x' } },
});

const link = (title: string) => ({ url: 'https://cooks.example', host: 'cooks.example', info: { title } });

export const examples: Examples = {
  ...Object.fromEntries(
    Object.entries(galleries).map(([name, medias]) => [
      `PostContentMedia, ${name}`,
      () => <PostContentMedia mediaGallery={medias} />,
    ]),
  ),
  'PostContentMedia, three of eight': () => (
    <PostContentMedia mediaGallery={[wide, city, people]} totalMediaItems={8} postId="1" />
  ),
  'PostContentMedia of a deal, and inside a shared post': () => (
    <View style={styles.column}>
      <PostContentMedia postType={postTypes.DEAL} mediaGallery={[video, city, video]} />
      <PostContentMedia isSharedPostEntity mediaGallery={[city, people]} />
    </View>
  ),
  'PostContentMedia on the post page, with credits': ({ name }) => (
    <View style={styles.page}>
      <PostContentMedia isPostPage mediaGallery={[credits(name)]} />
    </View>
  ),
  'PostContentMedia, links and a placeholder': ({ title }) => (
    <View style={styles.column}>
      <PostContentMedia link={link(title)} />
      <PostContentMedia link={{ ...link(title), info: { title, image: wide.url, ratio: 1.5 } }} />
      <PostContentMedia isWithDefaultPlaceholderImage contentType={postTypes.GUIDE} />
    </View>
  ),
  EntityImagePlaceholder: () => (
    <View style={styles.row}>
      {(['extraSmall', 'small', 'medium'] as const).map(size => (
        <EntityImagePlaceholder
          key={size}
          postType={postTypes.GUIDE}
          size={size}
          showBadge={size === 'medium'}
          containerStyle={styles.placeholder}
        />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  page: { marginHorizontal: -15 },
  placeholder: { width: 110, height: 110, borderWidth: 1 },
});
