import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';
import { avatarBadgePosition, type AvatarBadgePosition } from '@/core/vocabulary/interface';

import { avatarBadges, type AvatarSize } from './avatarSizes';
import { Icon } from '../icons';
import { dropShadow } from '../layout/dropShadow';
import { Text } from '../texts/Text';

export type AvatarBadgeProps = {
  badgePosition?: AvatarBadgePosition;
  badgeColor?: string;
  /** A badge with a glyph or a text is larger than one without. */
  iconName?: string;
  isAwesomeIcon?: boolean;
  iconSize?: number;
  iconColor?: string;
  iconText?: string;
  badgeWrapperStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
};

/** Lies at a corner of the avatar around it. */
export function AvatarBadge({
  size,
  badgePosition = avatarBadgePosition.TOP,
  badgeColor,
  iconName,
  isAwesomeIcon = false,
  iconSize = 12,
  iconColor = vardumColors.red,
  iconText,
  badgeWrapperStyle,
  badgeStyle,
}: AvatarBadgeProps & { size: AvatarSize }) {
  const isComplex = Boolean(iconName || iconText);
  const look = avatarBadges[size]?.[isComplex ? 'complex' : 'simple'];
  return (
    <View
      style={[
        styles.holder,
        look?.holder,
        badgePosition === avatarBadgePosition.BOTTOM && look?.bottom,
        badgeWrapperStyle,
      ]}>
      <View
        style={[
          styles.inner,
          look?.inner,
          { backgroundColor: badgeColor },
          isComplex && size === 'medium2' && badgeColor ? dropShadow(badgeColor) : null,
          badgeStyle,
        ]}>
        {iconName ? (
          <Icon
            name={iconName}
            isAwesomeIcon={isAwesomeIcon}
            weight="solid"
            size={iconSize}
            color={iconColor}
            style={styles.glyph}
          />
        ) : (
          Boolean(iconText) && (
            <Text size={12} lineHeight={15} color={vardumColors.white}>
              {iconText}
            </Text>
          )
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 15,
    height: 15,
    backgroundColor: vardumColors.white,
  },
  inner: { alignItems: 'center', justifyContent: 'center' },
  glyph: { bottom: 1 },
});
