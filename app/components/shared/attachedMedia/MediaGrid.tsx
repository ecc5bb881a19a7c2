import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Image } from '@/components/media/Image';
import type { AttachedMedia } from '@/components/media/useMediaUpload';
import { VideoPlayer } from '@/components/media/video/VideoPlayer';
import { chunk } from '@/core/collections';
import { mediaTypes, uploadStateTypes } from '@/core/vocabulary/media';

import { ErrorCover, RemoveButton, UploadBar, type MediaActions } from './mediaMarks';

type Props = MediaActions & { attachedMedia: readonly AttachedMedia[] };

const GAP = 3;

/** One picture fills the width, two share a flat row, more make rows of three squares. */
function getCellSize(count: number, windowWidth: number) {
  const columns = Math.min(count, 3);
  const width = (windowWidth - GAP * (columns - 1)) / columns;
  return { width, height: count === 2 ? 0.6 * width : width };
}

/** All that is attached, as large as the screen allows. */
export function MediaGrid({ attachedMedia, onRemoveMedia, onRetryMedia }: Props) {
  const { width } = useWindowDimensions();
  const cell = getCellSize(attachedMedia.length, width);
  const isAlone = attachedMedia.length === 1;
  const rows = chunk(
    attachedMedia.map((media, index) => ({ media, index })),
    3,
  );
  return (
    <View>
      {rows.map((row, number) => (
        <View key={number} style={styles.row}>
          {row.map(({ media, index }) => (
            <View key={media.uploadId ?? media.id ?? index} style={[styles.cell, cell]}>
              {media.type === mediaTypes.VIDEO ? (
                <VideoPlayer
                  paused
                  isPreviewMode
                  stickyControls
                  url={media.localUri}
                  width={cell.width}
                  ratio={cell.width / cell.height}
                />
              ) : (
                <Image
                  source={{ uri: media.localUri }}
                  showCredits={isAlone}
                  extraInfo={media.extraInfo ?? undefined}
                  style={cell}
                />
              )}
              <UploadBar media={media} />
              {media.err === uploadStateTypes.FAILED && (
                <ErrorCover media={media} isSmall={!isAlone} onPress={() => onRetryMedia?.({ index })} />
              )}
              <RemoveButton
                size={attachedMedia.length > 2 ? 'small' : 'large'}
                onPress={() => onRemoveMedia?.({ index })}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, marginBottom: GAP },
  cell: { overflow: 'hidden' },
});
