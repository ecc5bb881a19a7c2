import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { isIOS } from '@/core/device';
import images from '@/core/images';
import { commonStyles, vardumColors } from '@/core/tokens';

import { openProfile } from '../actors';

type Props = { id: string; name?: string; thumbnail?: string; themeColor?: string; style?: StyleProp<ViewStyle> };

/** A member in a row of pictures; who has none takes no room. */
export function UserCarouselItem({ id, name, thumbnail, themeColor, style }: Props) {
  if (!thumbnail) return null;
  return (
    <Touchable
      activeOpacity={1}
      aria-label={name}
      onPress={() => openProfile({ id, name, themeColor, media: { thumbnail } })}
      style={[commonStyles.shadow, styles.card, style]}>
      <Image source={{ uri: thumbnail }} style={styles.picture} />
      <Image source={images.people.avatar_mask} resizeMode="stretch" style={styles.mask} />
      <Text bold forceLTR size={13} lineHeight={17} numberOfLines={2} color={vardumColors.white} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginRight: 10, borderRadius: 15, backgroundColor: vardumColors.paleGreyTwo },
  picture: { width: 90, height: 110, borderRadius: 15 },
  mask: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', borderRadius: isIOS ? 15 : 5 },
  name: { position: 'absolute', left: 10, right: 10, bottom: 6 },
});
