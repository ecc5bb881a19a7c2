import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { getTitleSize } from './titleSize';

type Props = { title?: string; subtitle?: string; image?: ImageSourcePropType };

const PADDING = 15;
const PICTURE = 110;

/** A large title beside a picture. */
export function EntityMediaHeader({ title = '', subtitle, image }: Props) {
  const size = getTitleSize(title, useWindowDimensions().width - 3 * PADDING - PICTURE, 30);
  const isRightToLeft = isRTL(title);
  const align = isRightToLeft ? styles.right : styles.left;
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      <View style={styles.titles}>
        <Text bolder role="heading" size={size} lineHeight={37} style={align}>
          {title}
        </Text>
        <Text size={18} lineHeight={24} color={vardumColors.b70} style={[align, styles.subtitle]}>
          {subtitle}
        </Text>
      </View>
      <Image source={image} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: PADDING,
    paddingHorizontal: PADDING,
    backgroundColor: vardumColors.white,
  },
  titles: { flex: 1, gap: 6 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  // A number that comes later moves nothing.
  subtitle: { minHeight: 24 },
  picture: { width: PICTURE, height: PICTURE },
});
