import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons/AwesomeIcon';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isHebrewOrArabic, isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';

type Props = { text: string; onPressCancel: () => void };

export const BreadcrumbChip = ({ text, onPressCancel }: Props) => (
  <Touchable
    activeOpacity={0.75}
    style={[turnedRow(isRTL(text)), styles.chip]}
    onPress={onPressCancel}
    testID="breadcrumbChip">
    <Text bold color={vardumColors.white} style={isHebrewOrArabic(text) && styles.lowered}>
      {text}
    </Text>
    <AwesomeIcon name="times-circle" weight="solid" size={16} color={vardumColors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    ...commonStyles.shadow,
    justifyContent: 'center',
    gap: 8,
    height: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: vardumColors.green,
  },
  lowered: { top: 2 },
});
