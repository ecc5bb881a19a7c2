import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { ProgressBar } from '@/components/kit/states/ProgressBar';
import { Text } from '@/components/kit/texts/Text';
import type { AttachedMedia } from '@/components/media/useMediaUpload';
import { vardumColors } from '@/core/tokens';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

/** What a post may do with each of its pictures and videos. */
export type MediaActions = {
  onRemoveMedia?: (item: { index: number }) => void;
  /** Uploads once more what couldn't be uploaded. */
  onRetryMedia?: (item: { index: number }) => void;
};

type MarkProps = { media: AttachedMedia; isSmall: boolean; onPress: () => void };

type RemoveProps = { size: 'small' | 'medium' | 'large'; isCentred?: boolean; onPress: () => void };

export const RemoveButton = ({ size, isCentred = false, onPress }: RemoveProps) => (
  <IconButton
    isAwesomeIcon
    name="trash-alt"
    weight="solid"
    iconSize={size === 'small' ? 14 : 20}
    iconColor="white"
    hitSlop={size === 'small' ? 8 : undefined}
    onPress={onPress}
    style={[styles.remove, styles[size], isCentred && styles.inMiddle]}
    testID="removeMedia"
  />
);

/** Lies over a picture or video that couldn't be uploaded; a press tries again. */
export function ErrorCover({ media, isSmall, onPress }: MarkProps) {
  const { t } = useTexts();
  const size = isSmall ? 12 : 16;
  return (
    <Touchable activeOpacity={0.8} hitSlop={0} onPress={onPress} style={styles.cover} testID="retryMedia">
      <View style={styles.veil} />
      <AwesomeIcon name="exclamation-circle" weight="solid" size={isSmall ? 16 : 22} color={vardumColors.white} />
      <Text center medium size={size} lineHeight={size + 4} color={vardumColors.white}>
        {t(`post_editor.image_upload_error.${media.type === mediaTypes.VIDEO ? 'video' : 'image'}_cover`)}
      </Text>
      <AwesomeIcon name="sync-alt" weight="solid" size={size} color={vardumColors.white} />
    </Touchable>
  );
}

/** How far the upload is, while it runs. */
export function UploadBar({ media: { uploadId = '', url, err } }: { media: AttachedMedia }) {
  const progress = useAppSelector(({ uploads }) => uploads[uploadId]?.progress);
  if (url || err || progress === undefined) return null;
  return (
    <View style={styles.bar}>
      <ProgressBar progress={progress} color={vardumColors.green} />
    </View>
  );
}

const styles = StyleSheet.create({
  remove: { position: 'absolute', backgroundColor: vardumColors.realBlack40 },
  // Beside the play button of a video.
  small: { top: 5, right: 5, width: 30, height: 30, borderRadius: 15 },
  medium: { top: 5, right: 5, width: 45, height: 45, borderRadius: 23 },
  large: { top: 15, right: 15, width: 50, height: 50, borderRadius: 25 },
  inMiddle: { top: '50%', right: '50%', margin: -22.5 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 8,
  },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.7, backgroundColor: vardumColors.red },
  bar: { position: 'absolute', left: 10, right: 10, bottom: 10 },
});
