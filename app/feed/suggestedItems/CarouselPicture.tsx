import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { StarBadge } from '@/components/kit/pictures/StarBadge';
import { EntityImagePlaceholder } from '@/components/media/EntityImagePlaceholder';
import { Image } from '@/components/media/Image';
import { vardumColors } from '@/core/tokens';

import type { CarouselSize } from './carouselSizes';

type Props = {
  /** An address. */
  picture?: string;
  isVideo?: boolean;
  /** The member runs what the card shows. */
  hasBadge?: boolean;
  entityType?: string;
  postType?: string;
  size: CarouselSize;
};

const placeholderSizes = { small: 'small', medium: 'medium', smallActionless: 'big', bigActionless: 'big' } as const;

/** The upper part of a carousel's card. */
export function CarouselPicture({ picture, isVideo, hasBadge, entityType, postType, size }: Props) {
  if (!picture) {
    return (
      <EntityImagePlaceholder
        entityType={entityType}
        postType={postType}
        showBadge={hasBadge}
        size={placeholderSizes[size]}
      />
    );
  }
  return (
    <>
      <Image source={{ uri: picture }} style={styles.picture} />
      {isVideo && (
        <View style={styles.video}>
          <AwesomeIcon name="video" weight="solid" size={12} color={vardumColors.white} />
        </View>
      )}
      {hasBadge && <StarBadge style={styles.badge} />}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  video: {
    position: 'absolute',
    top: 8,
    left: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: vardumColors.semiDarkRealBlack,
  },
  badge: { top: 8, left: 8 },
});
