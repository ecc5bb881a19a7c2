import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';

import { AwesomeIcon, type AwesomeIconWeight } from '../icons';
import { useGlyphName } from '../icons/useGlyphName';

type Props = {
  onPress: () => void;
  size?: number;
  iconName?: string;
  iconWeight?: AwesomeIconWeight;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Clears the field at whose end it lies. */
export function QueryCancelIcon({
  onPress,
  size = 14,
  iconName = 'times-circle',
  iconWeight = 'solid',
  iconColor = vardumColors.b60,
  style,
}: Props) {
  const glyphName = useGlyphName(iconName);
  return (
    <Pressable
      role="button"
      aria-label={glyphName}
      style={[styles.corner, style]}
      hitSlop={uiConstants.BTN_HITSLOP_15}
      onPress={onPress}>
      <AwesomeIcon name={iconName} weight={iconWeight} size={size} color={iconColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 8 },
});
