import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Icon } from '../../icons';
import { Picture, type PictureProps } from '../../pictures/Picture';
import { Text } from '../../texts/Text';

type Props = {
  /** A picture that ships with the app, a record with an address, or an address. */
  image?: PictureProps['source'] | string;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: PictureProps['resizeMode'];
  /** Drawn in place of an icon. */
  IconComponent?: ReactNode;
  iconName?: string;
  isVardumIcon?: boolean;
  headerText?: string;
  bodyText?: string;
  style?: StyleProp<ViewStyle>;
};

/** Stands where there is nothing to show yet. */
export function GenericEmptyState({
  image,
  imageStyle,
  resizeMode,
  IconComponent,
  iconName,
  isVardumIcon = false,
  headerText,
  bodyText,
  style,
}: Props) {
  return (
    <View style={[styles.box, style]}>
      {Boolean(image) && (
        <Picture
          source={typeof image === 'string' ? { uri: image } : image}
          resizeMode={resizeMode}
          style={imageStyle}
        />
      )}
      {IconComponent ??
        (iconName !== undefined && (
          <Icon
            name={iconName}
            isAwesomeIcon={!isVardumIcon}
            weight="solid"
            size={80}
            color={vardumColors.b90}
            style={styles.icon}
          />
        ))}
      <Text center bold size={18} lineHeight={26} color={vardumColors.b70} style={styles.header}>
        {headerText}
      </Text>
      {Boolean(bodyText) && (
        <Text center size={16} lineHeight={22} color={vardumColors.b70}>
          {bodyText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    minHeight: 250,
    paddingHorizontal: 35,
    paddingVertical: 15,
  },
  icon: { marginBottom: 20 },
  header: { marginBottom: 12 },
});
