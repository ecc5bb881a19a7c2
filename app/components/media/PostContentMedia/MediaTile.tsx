import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { OverlayText } from '@/components/kit/texts/OverlayText';

import { dealVideoMarks } from './dealVideoMarks';
import { LoadingImage } from '../LoadingImage';
import { isVideo, type MediaItem } from '../mediaItem';
import { MediaErrorMessage } from '../video/MediaErrorMessage';
import type { ThumbnailSize } from '../video/thumbnailSize';
import { VideoThumbnail } from '../video/VideoThumbnail';

type Props = {
  media: MediaItem;
  width: number;
  height: number;
  size: ThumbnailSize;
  /** What the tile is called by whoever can't see it. */
  name: string;
  /** How many pictures and videos wait behind it. */
  hiddenCount?: number;
  isDeal: boolean;
  isFirst: boolean;
  showCredits: boolean;
  /** Without it a video opens by itself. */
  onPress?: () => void;
  onError: () => void;
};

/** One picture or video of a post. */
export function MediaTile({ name, hiddenCount = 0, onPress, ...props }: Props) {
  const { media, size, isDeal, isFirst, showCredits, onError, ...box } = props;
  const hidden = hiddenCount > 0 ? `+ ${hiddenCount}` : '';
  const content = (
    <>
      {media.err ? (
        <MediaErrorMessage type={media.type} size={size} {...box} />
      ) : isVideo(media) ? (
        <VideoThumbnail
          media={media}
          {...box}
          size={size}
          onlyThumbnail={Boolean(onPress)}
          {...(isDeal && dealVideoMarks({ duration: media.duration, isFirst }))}
        />
      ) : (
        <LoadingImage
          uri={media.localUri || media.thumbnail || media.url}
          showCredits={showCredits}
          extraInfo={media.extraInfo ?? undefined}
          onError={onError}
          style={box}
        />
      )}
      {Boolean(hidden) && <OverlayText text={hidden} />}
    </>
  );
  if (!onPress) return <View style={[styles.tile, box]}>{content}</View>;
  return (
    <Touchable activeOpacity={1} hitSlop={0} aria-label={hidden || name} onPress={onPress} style={[styles.tile, box]}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
});
