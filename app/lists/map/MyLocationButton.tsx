import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** Leads a map to where the member is. */
export function MyLocationButton({ onPress, style }: Props) {
  const { t } = useTexts();
  return (
    <Touchable
      aria-label={t('list.display_component.sort.distance')}
      onPress={onPress}
      style={[styles.button, style]}
      testID="myLocationButton">
      <AwesomeIcon name="location-arrow" weight="solid" size={20} color={vardumColors.b30} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    height: 55,
    borderRadius: 55,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
});
