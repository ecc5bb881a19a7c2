import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { MediaErrorMessage } from '@/components/media/video/MediaErrorMessage';
import { VideoPlayer } from '@/components/media/video/VideoPlayer';
import { VideoThumbnail } from '@/components/media/video/VideoThumbnail';
import images from '@/core/images';
import { mediaTypes, videoStatus } from '@/core/vocabulary/media';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';

const clip: string = require('@/assets/videos/Welcome.mp4');
const thumbnail = addressOf(images.onboarding.set_nationality_bg);

const video = {
  type: mediaTypes.VIDEO,
  url: clip,
  thumbnail,
  ratio: 1.5,
  duration: 95,
  videoStatus: videoStatus.ENCODING_COMPLETED,
} as const;
const gif = { type: mediaTypes.VIDEO, ratio: 1.5, gifInfo: { thumbnail, video: clip } } as const;

const useWidth = () => useWindowDimensions().width - 30;

const sizes = ['big', 'medium', 'small'] as const;

export const examples: Examples = {
  'VideoPlayer, paused': function Paused() {
    return <VideoPlayer url={clip} poster={thumbnail} width={useWidth()} maxHeight={300} />;
  },
  'VideoPlayer, controls stay, in landscape': function Landscape() {
    return <VideoPlayer url={clip} width={useWidth()} maxHeight={200} stickyControls landscapeMode isPreviewMode />;
  },
  'VideoThumbnail of a video, a GIF and one from the device': function Thumbnails() {
    const width = useWidth();
    return (
      <View style={styles.column}>
        <VideoThumbnail media={video} width={width} />
        <VideoThumbnail media={gif} width={width} />
        <VideoThumbnail media={{ type: mediaTypes.VIDEO, localUri: clip, ratio: 1.5 }} width={width} />
      </View>
    );
  },
  'MediaErrorMessage: encoding, failed, a picture': () => (
    <View style={styles.column}>
      {sizes.map(size => (
        <View key={size} style={styles.row}>
          <MediaErrorMessage
            type={mediaTypes.VIDEO}
            mediaStatus={videoStatus.ENCODING_PROGRESS}
            size={size}
            width="32%"
            height={180}
          />
          <MediaErrorMessage type={mediaTypes.VIDEO} size={size} width="32%" height={180} />
          <MediaErrorMessage type={mediaTypes.IMAGE} size={size} width="32%" height={180} />
        </View>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
