import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { AwesomeIcon, type AwesomeIconWeight } from '../icons';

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
  const { t } = useTexts();
  return (
    <Pressable
      role="button"
      aria-label={t('modals.delete.delete_button')}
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
