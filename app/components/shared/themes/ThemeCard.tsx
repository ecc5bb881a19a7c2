import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { isIOS } from '@/core/device';
import images from '@/core/images';
import { isHebrewOrArabic } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getThemeTagTranslation, getThemeUI, MY_HOOD } from './themeLooks';

export type ThemePress = (pressed: { theme: string; themeColor: string }) => void;

type Props = {
  theme: string;
  /** How much is saved there. */
  count?: number;
  onThemePress?: ThemePress;
  withSelection?: boolean;
  isSelected?: boolean;
  /** Of the member's neighbourhood, which stands on its card. */
  neighborhoodImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

/** A collection as a card in its colour. */
export function ThemeCard({
  theme,
  count,
  onThemePress,
  withSelection = false,
  isSelected = false,
  neighborhoodImage,
  style,
}: Props) {
  const texts = useTexts();
  const community = useUser()?.community;
  const { iconName, secondIconName, backgroundColor: themeColor } = getThemeUI(theme);
  const name = getThemeTagTranslation({ theme, community }, texts);
  const isHood = theme === MY_HOOD;
  return (
    <Touchable
      activeOpacity={1}
      aria-pressed={withSelection ? isSelected : undefined}
      hitSlop={0}
      onPress={() => onThemePress?.({ theme, themeColor })}
      style={[styles.card, { backgroundColor: themeColor }, style]}
      testID="themeCard">
      {isHood && <HoodPicture image={neighborhoodImage} />}
      <View style={styles.top}>
        <AwesomeIcon name={iconName} size={20} color={vardumColors.white} />
        {secondIconName && <AwesomeIcon name={secondIconName} size={20} color={vardumColors.white} />}
        {withSelection && (
          <View style={[styles.box, isSelected && styles.ticked]}>
            {isSelected && <AwesomeIcon name="check" weight="solid" size={13} color={vardumColors.white} />}
          </View>
        )}
      </View>
      <View style={styles.bottom}>
        {Boolean(count) && !isHood && (
          <Text size={11} lineHeight={16} color={vardumColors.white}>
            {numberWithCommas(count)}
          </Text>
        )}
        <Text bold forceLTR size={isHebrewOrArabic(name) ? 15 : 14} lineHeight={17} color={vardumColors.white}>
          {name}
        </Text>
      </View>
    </Touchable>
  );
}

function HoodPicture({ image }: { image?: ImageSourcePropType }) {
  if (!image) return <Image source={images.neighborhood.default} style={styles.fill} />;
  return (
    <>
      <Image source={image} style={styles.fill} />
      <Image source={images.common.gradientDownTop} resizeMode={isIOS ? 'stretch' : 'cover'} style={styles.fill} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    overflow: 'hidden',
    width: 100,
    height: 110,
    marginRight: 8,
    marginBottom: 8,
    borderRadius: 15,
  },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  top: { flexDirection: 'row', gap: 1, marginTop: 11, marginHorizontal: 11 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    marginLeft: 'auto',
    borderWidth: 1,
    borderRadius: 25,
    borderColor: vardumColors.white50,
    backgroundColor: vardumColors.lightWhite,
  },
  ticked: { borderColor: vardumColors.white, backgroundColor: vardumColors.realBlack20 },
  bottom: { marginHorizontal: 10, marginBottom: 7 },
});
