import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { usePartitionLevel } from '../themes/usePartitionLevel';

type Props = {
  /** How many there are in the neighbourhood. */
  numberOfItems?: number;
  /** Of another neighbourhood; without it the member's own is meant, and a press opens it. */
  hoodName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Says that something lies in a neighbourhood. */
export function InHoodLink({ numberOfItems, hoodName, containerStyle, iconStyle, textStyle }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const level = usePartitionLevel();
  const key = numberOfItems ? (hoodName ? 'number_in_other_hood' : 'number_in_hood') : 'in_hood';
  return (
    <Touchable
      role={hoodName ? undefined : 'link'}
      disabled={hoodName !== undefined}
      onPress={() => navigationService.navigate(screenNames.MyNeighborhoodView)}
      style={[turnedRow(isRightToLeft), styles.row, containerStyle]}>
      <AwesomeIcon
        name="location-arrow"
        weight="solid"
        size={13}
        color={vardumColors.b70}
        style={[styles.icon, iconStyle]}
      />
      <Text numberOfLines={1} size={16} lineHeight={26} color={vardumColors.b30} style={[styles.text, textStyle]}>
        {t(`neighborhood_view.${level}.${key}`, { count: numberOfItems, hoodName })}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6 },
  icon: { width: 16, textAlign: 'center' },
  text: { flexShrink: 1 },
});
