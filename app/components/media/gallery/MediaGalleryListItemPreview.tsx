import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import type { PictureProps } from '@/components/kit/pictures/Picture';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { LoadingImage } from '../LoadingImage';
import { isVideo, type MediaItem } from '../mediaItem';
import { VideoThumbnail } from '../video/VideoThumbnail';

type Props = Pick<PictureProps, 'resizeMode'> & {
  /** The whole gallery, which a tap opens at this item. */
  medias: MediaItem[];
  media: MediaItem;
  index: number;
  width?: number;
  /** Up to which the item keeps its shape. */
  height?: number;
  /** In place of the height that its shape gives. */
  fixedHeight?: number;
  style?: StyleProp<ViewStyle>;
};

const ROOM_FOR_TEXT = 100;

/** One picture or video in a list of them. */
export function MediaGalleryListItemPreview({
  medias,
  media,
  index,
  resizeMode = 'contain',
  fixedHeight,
  style,
  ...props
}: Props) {
  const window = useWindowDimensions();
  const { width = window.width, height: highest = window.height } = props;
  const height = fixedHeight ?? Math.min(width / (media.ratio || 1), highest);

  const open = () =>
    navigationService.navigate(screenNames.MediaGalleryModal, {
      medias,
      initialSlide: index,
      transition: { fade: true },
    });
  return (
    <Touchable
      activeOpacity={0.75}
      hitSlop={0}
      aria-label={`${index + 1} / ${medias.length}`}
      onPress={open}
      style={[styles.item, { width, height }, style]}>
      {isVideo(media) ? (
        <VideoThumbnail
          media={media}
          width={width}
          maxHeight={height}
          shouldStretch
          onlyThumbnail
          {...(width < ROOM_FOR_TEXT && { size: 'small', durationComponent: <></> })}
        />
      ) : (
        <LoadingImage uri={media.url || media.thumbnail} resizeMode={resizeMode} style={{ width, height }} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { overflow: 'hidden' },
});
