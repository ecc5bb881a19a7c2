import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { LoadingBackground } from '@/components/kit/states/LoadingBackground';
import { OverlayText } from '@/components/kit/texts/OverlayText';

import { dealVideoMarks } from './dealVideoMarks';
import { Image } from '../Image';
import { isVideo, type MediaItem } from '../mediaItem';
import { MediaErrorMessage } from '../video/MediaErrorMessage';
import type { ThumbnailSize } from '../video/thumbnailSize';
import { VideoThumbnail } from '../video/VideoThumbnail';

type Box = { width: number; height: number };

type Props = Box & {
  media: MediaItem;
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
          width={box.width}
          maxHeight={box.height}
          shouldStretch
          size={size}
          onlyThumbnail={Boolean(onPress)}
          {...(isDeal && dealVideoMarks({ duration: media.duration, isFirst }))}
        />
      ) : (
        <TilePicture media={media} showCredits={showCredits} onError={onError} {...box} />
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

type PictureProps = Box & Pick<Props, 'media' | 'showCredits' | 'onError'>;

function TilePicture({ media, showCredits, onError, ...box }: PictureProps) {
  const uri = media.localUri || media.thumbnail || media.url;
  const [loaded, setLoaded] = useState<string>();
  return (
    <>
      {loaded !== uri && <LoadingBackground />}
      <Image
        source={{ uri }}
        // Else an iPhone keeps every picture of a long feed in its full size.
        enforceEarlyResizing
        showCredits={showCredits}
        extraInfo={media.extraInfo ?? undefined}
        onLoad={() => setLoaded(uri)}
        onError={onError}
        style={box}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
});
