import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Video } from '@/components/kit/pictures/Video';
import { Text } from '@/components/kit/texts/Text';
import { formatVideoTime } from '@/core/dates/formats';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { mediaTypes } from '@/core/vocabulary/media';
import { screenNames } from '@/core/vocabulary/routes';
import type { VideoProps } from '@/platform/video/types';
import { navigationService } from '@/shell/navigation/navigationService';

import { MediaErrorMessage } from './MediaErrorMessage';
import type { ThumbnailSize } from './thumbnailSize';
import { VideoMark } from './VideoMark';
import { VideoPlayer } from './VideoPlayer';
import { Image } from '../Image';
import { LoadingImage } from '../LoadingImage';
import { getStill, getVideoAddress, isPlayable, type MediaItem } from '../mediaItem';

type Props = {
  media: MediaItem;
  width: number;
  /** Of the box around the still. */
  maxHeight?: number;
  /** Of the still; else its ratio decides. */
  height?: number;
  /** The still fills the box. */
  shouldStretch?: boolean;
  size?: ThumbnailSize;
  /** In place of opening the video. */
  onPress?: () => void;
  /** Touches are its parent's business. */
  onlyThumbnail?: boolean;
  /** In place of the duration and of the play sign. */
  durationComponent?: ReactNode;
  iconVideoComponent?: ReactNode;
  videoPlayerResizeMode?: VideoProps['resizeMode'];
  landscapeMode?: boolean;
  /** Drawn over the still. */
  children?: ReactNode;
};

/** A video before it plays. A GIF plays where it stands, any other video on a screen of its own. */
export function VideoThumbnail({
  media,
  width,
  maxHeight,
  height = width / (media.ratio || 1),
  shouldStretch = false,
  size = 'big',
  onPress,
  onlyThumbnail = false,
  durationComponent,
  iconVideoComponent,
  videoPlayerResizeMode = 'contain',
  landscapeMode = false,
  children,
}: Props) {
  const { gifInfo, videoStatus, duration } = media;
  const address = getVideoAddress(media);
  // By address, since lists draw one video after another in the same place.
  const [playing, setPlaying] = useState<string>();

  const ownHeight = Math.min(height, maxHeight ?? height);
  const boxHeight = maxHeight ?? ownHeight;
  const still = getStill(media);

  if (!isPlayable(media)) {
    return (
      <MediaErrorMessage
        type={mediaTypes.VIDEO}
        mediaStatus={videoStatus}
        size={size}
        width={width}
        height={boxHeight}
      />
    );
  }
  if (gifInfo && playing !== undefined && playing === address) {
    return (
      <VideoPlayer
        url={address}
        poster={still}
        width={width}
        ratio={width / boxHeight}
        resizeMode="cover"
        paused={false}
        hideDuration
        landscapeMode={landscapeMode}
      />
    );
  }

  const open = () =>
    gifInfo ? setPlaying(address) : navigationService.navigate(screenNames.PostVideoModal, { media });
  const content = (
    <>
      {still ? (
        <LoadingImage uri={still} style={{ width, height: shouldStretch ? boxHeight : ownHeight }} />
      ) : (
        <Video
          source={{ uri: address }}
          paused
          muted
          resizeMode={videoPlayerResizeMode}
          style={{ width, height: ownHeight }}
        />
      )}
      <Image source={images.common.gradientDownTop} resizeMode="stretch" style={styles.gradient} />
      <View style={styles.middle}>{iconVideoComponent ?? <PlaySign isGif={Boolean(gifInfo)} size={size} />}</View>
      {children}
      {!gifInfo &&
        Boolean(duration) &&
        (durationComponent ?? (
          <Text size={14} color={vardumColors.white} style={styles.duration}>
            {formatVideoTime(duration ?? 0)}
          </Text>
        ))}
    </>
  );
  const box = [styles.box, { height: still ? boxHeight : ownHeight }];
  if (onlyThumbnail) return <View style={box}>{content}</View>;
  return (
    <Touchable activeOpacity={1} hitSlop={0} onPress={onPress ?? open} style={box}>
      {content}
    </Touchable>
  );
}

function PlaySign({ isGif, size }: { isGif: boolean; size: ThumbnailSize }) {
  const isSmall = size === 'small';
  if (!isGif) {
    return (
      <VideoMark width={isSmall ? 40 : 60}>
        <AwesomeIcon name="play" weight="solid" size={isSmall ? 15 : 20} color={vardumColors.white} />
      </VideoMark>
    );
  }
  const textSize = isSmall ? 10 : 15;
  return (
    <VideoMark width={80} height={40} radius={15}>
      <AwesomeIcon name="play" weight="solid" size={textSize} color={vardumColors.white} />
      <Text bold size={textSize} color={vardumColors.white}>
        GIF
      </Text>
    </VideoMark>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    overflow: 'hidden',
    backgroundColor: vardumColors.realBlack,
  },
  gradient: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  duration: { position: 'absolute', bottom: 12, left: 15, right: 15, textAlign: 'right' },
});
