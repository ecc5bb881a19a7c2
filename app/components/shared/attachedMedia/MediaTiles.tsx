import { ScrollView, StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { sideways } from '@/components/kit/layout/sideways';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import type { AttachedMedia } from '@/components/media/useMediaUpload';
import { VideoThumbnail } from '@/components/media/video/VideoThumbnail';
import { formatVideoTime } from '@/core/dates/formats';
import { vardumColors } from '@/core/tokens';
import { mediaTypes, uploadStateTypes } from '@/core/vocabulary/media';

import { ErrorCover, RemoveButton, UploadBar, type MediaActions } from './mediaMarks';
import { MediaPlaceholder, type PlaceholderProps } from './MediaPlaceholder';

/** `duration` is that of a video, in seconds. */
type TileMedia = AttachedMedia & { duration?: number };

export const previewSizes = { SMALL: 'small', MEDIUM: 'medium' } as const;
export type PreviewSize = (typeof previewSizes)[keyof typeof previewSizes];

const sides: Record<PreviewSize, number> = { small: 100, medium: 130 };

export type TilesProps = MediaActions &
  Omit<PlaceholderProps, 'position' | 'style'> & {
    attachedMedia: readonly TileMedia[];
    /** How many the post may have; several lie in a row that scrolls. */
    numOfMediaAssets?: number;
    previewSize?: PreviewSize;
  };

/** What is attached, and the places that are still free. */
export function MediaTiles({
  attachedMedia,
  numOfMediaAssets = 1,
  previewSize = previewSizes.MEDIUM,
  onRemoveMedia,
  onRetryMedia,
  ...placeholder
}: TilesProps) {
  const isMultiple = numOfMediaAssets > 1;
  const side = sides[previewSize];
  const frame = [styles.tile, { height: side }, isMultiple && { width: side }];
  const shown = attachedMedia.slice(0, numOfMediaAssets);
  const free = Array.from({ length: numOfMediaAssets - shown.length }, (_, position) => position);
  const tiles = (
    <>
      {shown.map((media, index) => (
        <View key={media.uploadId ?? media.id ?? index} style={frame}>
          {media.type === mediaTypes.VIDEO ? (
            <VideoTile media={media} side={side} />
          ) : (
            <Image source={{ uri: media.localUri }} style={styles.picture} />
          )}
          <UploadBar media={media} />
          {media.err === uploadStateTypes.FAILED ? (
            <>
              <ErrorCover media={media} isSmall={isMultiple} onPress={() => onRetryMedia?.({ index })} />
              <RemoveButton size="small" onPress={() => onRemoveMedia?.({ index })} />
            </>
          ) : (
            <RemoveButton
              size={isMultiple ? 'medium' : 'large'}
              isCentred={previewSize === previewSizes.SMALL}
              onPress={() => onRemoveMedia?.({ index })}
            />
          )}
        </View>
      ))}
      {free.map(position => (
        <MediaPlaceholder key={position} {...placeholder} position={position} isMultiple={isMultiple} style={frame} />
      ))}
    </>
  );
  if (!isMultiple) return tiles;
  return (
    <ScrollView {...sideways} contentContainerStyle={styles.row}>
      {tiles}
    </ScrollView>
  );
}

function VideoTile({ media, side }: { media: TileMedia; side: number }) {
  const { duration } = media;
  return (
    <VideoThumbnail
      onlyThumbnail
      media={media}
      width={side}
      height={side}
      videoPlayerResizeMode="cover"
      durationComponent={
        <Text bold size={11} color={vardumColors.white} style={styles.duration}>
          {formatVideoTime(duration ?? 0)}
        </Text>
      }
      iconVideoComponent={<View />}>
      <AwesomeIcon
        name="video"
        weight="solid"
        size={14}
        color={vardumColors.white}
        style={[styles.videoMark, !duration && styles.movedIn]}
      />
    </VideoThumbnail>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: 15 },
  tile: { overflow: 'hidden', borderRadius: 10 },
  picture: { width: '100%', height: '100%' },
  duration: { position: 'absolute', right: 8, bottom: 6 },
  videoMark: { position: 'absolute', left: 8, bottom: 7 },
  movedIn: { left: 12, bottom: 11 },
});
