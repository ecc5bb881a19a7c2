import { StyleSheet, View, type DimensionValue } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';

import type { ThumbnailSize } from './thumbnailSize';
import { isBeingEncoded } from '../mediaItem';

type Props = {
  type?: string;
  /** How far the server is with a video. */
  mediaStatus?: number;
  size?: ThumbnailSize;
  width?: DimensionValue;
  height?: DimensionValue;
};

const failures = {
  [mediaTypes.VIDEO]: 'posts.video.encoding_error.header',
  [mediaTypes.IMAGE]: 'posts.image.general_error.header',
};

const isMediaType = (type?: string): type is keyof typeof failures => type !== undefined && type in failures;

/** Stands where a picture or a video can't be shown: for good, or until the server has encoded it. */
export function MediaErrorMessage({ type, mediaStatus, size = 'big', width, height }: Props) {
  const { t } = useTexts();
  if (!isMediaType(type)) return null;
  const isBig = size === 'big';
  const isWaiting = type === mediaTypes.VIDEO && isBeingEncoded(mediaStatus);
  const disc = isBig ? 70 : 50;
  return (
    <View style={[styles.box, { width, height }]}>
      <View style={[styles.disc, { width: disc, height: disc }]}>
        <AwesomeIcon
          name={isWaiting ? 'video' : 'exclamation-circle'}
          weight="solid"
          size={isWaiting ? (isBig ? 30 : 20) : isBig ? 35 : 23}
          color={vardumColors.white}
        />
      </View>
      {size !== 'small' && (
        <Text center size={16} lineHeight={21} color={vardumColors.b60}>
          {t(isWaiting ? 'posts.video.encoding_progress.header' : failures[type])}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 10,
    overflow: 'hidden',
    backgroundColor: vardumColors.paleGreyTwo,
  },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 35, backgroundColor: vardumColors.b90 },
});
