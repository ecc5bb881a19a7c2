import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Image } from '@/components/media/Image';
import type { AttachedMedia } from '@/components/media/useMediaUpload';
import { vardumColors } from '@/core/tokens';
import { mediaTypes } from '@/core/vocabulary/media';

import { MediaGrid } from './MediaGrid';
import { MediaTiles, previewSizes, type TilesProps } from './MediaTiles';
import { WrittenLink } from './WrittenLink';

type Props = Omit<TilesProps, 'attachedMedia' | 'maxFiles' | 'isMultiple' | 'isForAnswer'> & {
  attachedMedia?: readonly AttachedMedia[];
  /** Small tiles, with room for what may still be added. */
  isWithCta?: boolean;
  /** The post answers a question with one picture and no text. */
  isPostTypeActivationWithOnlyImage?: boolean;
  /** Without pictures it shows what the text links to. */
  isWithLink?: boolean;
};

/** What is attached to the post that is being written. */
export function PostEditorPreviewSection({
  attachedMedia = [],
  isWithCta = false,
  isPostTypeActivationWithOnlyImage = false,
  isWithLink = false,
  ...tiles
}: Props) {
  const [first] = attachedMedia;
  if (!isWithCta && first?.localUri) {
    if (!isPostTypeActivationWithOnlyImage) return <MediaGrid attachedMedia={attachedMedia} {...tiles} />;
    return <AnswerPicture media={first} onAddMedia={tiles.onAddMedia} />;
  }
  if (isWithCta || isPostTypeActivationWithOnlyImage) {
    const maxFiles = (tiles.numOfMediaAssets ?? 1) - attachedMedia.length;
    const isForAnswer = isPostTypeActivationWithOnlyImage;
    return <MediaTiles {...tiles} {...{ attachedMedia, maxFiles, isForAnswer }} />;
  }
  return isWithLink ? <WrittenLink /> : null;
}

PostEditorPreviewSection.previewSizes = previewSizes;

type AnswerProps = Pick<Props, 'onAddMedia'> & { media: AttachedMedia };

/** The picture that is the whole answer; another one takes its place. */
const AnswerPicture = ({ media, onAddMedia }: AnswerProps) => (
  <View style={styles.answer}>
    <Image source={{ uri: media.localUri }} style={styles.picture} />
    <IconButton
      isAwesomeIcon
      name="camera"
      weight="solid"
      size="xlarge"
      iconSize={40}
      iconColor="white"
      onPress={() => onAddMedia?.(mediaTypes.IMAGE)}
      style={styles.camera}
      testID="replaceMedia"
    />
  </View>
);

const styles = StyleSheet.create({
  answer: { alignItems: 'center', justifyContent: 'center', height: 300, overflow: 'hidden', borderRadius: 12 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  camera: {
    width: 90,
    height: 90,
    borderWidth: 1,
    borderColor: vardumColors.white50,
    borderRadius: 45,
    backgroundColor: vardumColors.realBlack40,
  },
});
