import { StyleSheet, View } from 'react-native';

import { getWideScale } from './mediaHeights';
import { MediaTile } from './MediaTile';
import { isVideo, type MediaItem } from '../mediaItem';
import type { ThumbnailSize } from '../video/thumbnailSize';

type Props = {
  medias: MediaItem[];
  /** How many there are in all. */
  total: number;
  width: number;
  height: number;
  /** Of one that stands alone. */
  singleHeight: number;
  isDeal: boolean;
  isPostPage: boolean;
  onPressTile: (index: number) => void;
  onError: (media: MediaItem) => void;
};

type Tile = { width: number; height: number; size: ThumbnailSize };

const GAP = 3;
const TOP_HEIGHT = 109;

type Measures = Pick<Props, 'width' | 'height' | 'singleHeight'>;

/** One alone, two side by side, or a large one beside two small ones. */
function layOut(count: number, { width, height, singleHeight }: Measures): Tile[] {
  const room = width - GAP;
  if (count === 1) return [{ width, height: singleHeight, size: 'big' }];
  if (count === 2) return Array<Tile>(2).fill({ width: room / 2, height, size: 'medium' });
  const large = Math.round(0.65 * room);
  const topHeight = Math.round(TOP_HEIGHT * getWideScale(width));
  const small = { width: room - large, size: 'small' } as const;
  return [
    { width: large, height, size: 'medium' },
    { ...small, height: topHeight },
    { ...small, height: height - topHeight - GAP },
  ];
}

const isShowable = (media: MediaItem) =>
  Boolean(media.err || media.localUri || media.thumbnail || media.url) || isVideo(media);

/** The first pictures and videos of a post. */
export function MediaTiles({ medias, total, isDeal, isPostPage, onPressTile, onError, ...measures }: Props) {
  const boxes = layOut(medias.length, measures);
  const [first, ...others] = boxes.map((box, index) => {
    const media = medias[index];
    if (!media || !isShowable(media)) return <View key={index} style={box} />;
    const isAlone = medias.length === 1;
    return (
      <MediaTile
        key={index}
        media={media}
        name={`${index + 1} / ${total}`}
        {...box}
        isDeal={isDeal}
        isFirst={index === 0}
        hiddenCount={index === 2 ? total - boxes.length : 0}
        showCredits={isPostPage && total === 1}
        onPress={isAlone && !isDeal && isVideo(media) ? undefined : () => onPressTile(index)}
        onError={() => onError(media)}
      />
    );
  });
  return (
    <View style={styles.row}>
      {first}
      {others.length > 0 && <View style={styles.column}>{others}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  column: { gap: GAP },
});
