import { StyleSheet } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { getDaysLeftValues } from '@/components/shared/entity/texts/dealTexts';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getDaysLeft } from './getDaysLeft';

type Props = {
  dealEndTime?: string;
  /** As the server counted them. */
  daysLeft?: number;
  /** Whether the deal can still be redeemed. */
  active?: boolean;
  size?: number;
  lineHeight?: number;
  color?: string;
};

/** How long a deal still holds. */
export function DealEndTimeIndicator({
  dealEndTime,
  daysLeft,
  active = false,
  size = 13,
  lineHeight,
  color = vardumColors.b70,
}: Props) {
  const { value, isLessThanAWeek } = getDaysLeftValues(
    { dateTime: dealEndTime, daysLeft: getDaysLeft(dealEndTime, daysLeft), active },
    useTexts(),
  );
  if (!value) return null;
  return (
    <TurningRow text={value} style={styles.row}>
      <AwesomeIcon name="clock" weight="solid" size={size} color={isLessThanAWeek ? vardumColors.pinkishRed : color} />
      <TranslatedText size={size} lineHeight={lineHeight} color={color}>
        {value}
      </TranslatedText>
    </TurningRow>
  );
}

const styles = StyleSheet.create({ row: { gap: 5 } });
