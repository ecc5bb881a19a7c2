import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { PictureProps } from '@/components/kit/pictures/Picture';
import { StarBadge } from '@/components/kit/pictures/StarBadge';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';

import { Image } from './Image';

const sizes = { EXTRA_SMALL: 'extraSmall', SMALL: 'small', MEDIUM: 'medium', BIG: 'big' } as const;

const boxes: Record<(typeof sizes)[keyof typeof sizes], ImageStyle> = {
  extraSmall: { width: 60, height: 65 },
  small: { width: 76, height: 80 },
  medium: { width: 100, height: 105 },
  big: { width: '100%', height: '100%' },
};

/** Lists have none. */
const pictures: Partial<Record<string, ImageSourcePropType>> = images.entityImagePlaceholders;

type Props = Pick<PictureProps, 'resizeMode'> & {
  /** Decides before the entity's type. */
  postType?: string;
  entityType?: string;
  size?: keyof typeof boxes;
  /** A star in the corner. */
  showBadge?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Stands for the picture of a post or an entity that has none. */
export function EntityImagePlaceholder({
  postType,
  entityType = '',
  size = sizes.EXTRA_SMALL,
  showBadge = false,
  containerStyle,
  resizeMode,
}: Props) {
  return (
    <View style={[styles.box, containerStyle]}>
      <Image source={pictures[postType || entityType]} resizeMode={resizeMode} style={boxes[size]} />
      {showBadge && <StarBadge style={styles.badge} />}
    </View>
  );
}

EntityImagePlaceholder.sizes = sizes;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: '100%',
    backgroundColor: vardumColors.white,
  },
  badge: { top: 8, left: 8 },
});
