import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { LinkRow } from '@/components/kit/buttons/LinkRow';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** A general glyph, unless it is one of the app's own. */
  iconName: string;
  iconSize?: number;
  isVardumIcon?: boolean;
  iconColor?: string;
  /** Small, under a title. */
  isSubHeader?: boolean;
  color?: string;
  lineHeight?: number;
  /** Keeps digits and signs in their place, as phone numbers need it. */
  forceLTR?: boolean;
  children: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One thing to know of an entity, in one line. */
export function DetailLine({
  iconName,
  iconSize = 12,
  isVardumIcon = false,
  iconColor = vardumColors.b70,
  isSubHeader = false,
  color = vardumColors.b30,
  lineHeight = isSubHeader ? 15 : 26,
  forceLTR,
  children,
  onPress,
  style,
}: Props) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <LinkRow onPress={onPress} style={[turnedRow(isRightToLeft), styles.line, style]}>
      <Icon
        name={iconName}
        isAwesomeIcon={!isVardumIcon}
        weight="solid"
        size={iconSize}
        color={iconColor}
        style={styles.icon}
      />
      <Text
        forceLTR={forceLTR}
        numberOfLines={1}
        size={isSubHeader ? 13 : 16}
        lineHeight={lineHeight}
        color={color}
        style={[styles.text, isRightToLeft && styles.right]}>
        {children}
      </Text>
    </LinkRow>
  );
}

const styles = StyleSheet.create({
  line: { gap: 6 },
  icon: { width: 16, textAlign: 'center' },
  text: { flex: 1, textAlign: 'left' },
  right: { textAlign: 'right' },
});
