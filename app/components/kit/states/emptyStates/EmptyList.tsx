import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { VardumIcon } from '../../icons';
import { Picture, type PictureProps } from '../../pictures/Picture';
import { Text } from '../../texts/Text';

type Props = {
  title?: string;
  text?: string;
  iconName?: string;
  iconSize?: number;
  imageSrc?: PictureProps['source'];
  imageStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Fills a screen whose list is empty. */
export function EmptyList({ title, text, iconName, iconSize, imageSrc, imageStyle, style }: Props) {
  return (
    <View style={[styles.page, style]}>
      {iconName !== undefined && (
        <VardumIcon name={iconName} size={iconSize} color={vardumColors.buttonGrey} style={styles.icon} />
      )}
      <Picture source={imageSrc} resizeMode="cover" style={imageStyle} />
      <Text center medium size={22} lineHeight={30} color={vardumColors.buttonGrey} style={styles.title}>
        {title}
      </Text>
      <Text center size={15} lineHeight={23} color={vardumColors.buttonGrey} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingTop: 150,
    paddingBottom: 350,
    paddingHorizontal: 30,
    backgroundColor: vardumColors.fillGrey,
  },
  icon: { marginBottom: 20 },
  title: { marginBottom: 10 },
  text: { marginBottom: 30 },
});
