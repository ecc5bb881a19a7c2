import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { getExplicitDate, isDateToday } from '@/core/dates/calendar';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { getYearsAgo } from '@/i18n/timesSince';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  arrivedDate?: string | null;
  isViewingOwnProfile: boolean;
  isWithoutBackground: boolean;
  navigateToEditProfile: () => void;
};

/** Since when a member is in the country. Owners who haven't said are asked. */
export function ArrivalLine({ arrivedDate, isViewingOwnProfile, isWithoutBackground, navigateToEditProfile }: Props) {
  const { t, locale } = useTexts();
  if (!arrivedDate && !isViewingOwnProfile) return null;

  const sayArrival = () =>
    isDateToday(getExplicitDate(arrivedDate))
      ? t('profile.view.arrived_today')
      : t('profile.view.time_of_arrival', { timeSince: getYearsAgo(arrivedDate, locale) });
  const text = arrivedDate ? sayArrival() : t('profile.edit.my_journey.arrival_picker_header');
  const color = arrivedDate && !isWithoutBackground ? vardumColors.white : vardumColors.azure;
  const isQuestion = !arrivedDate;
  return (
    <Touchable
      accessible={isQuestion}
      role={isQuestion ? 'button' : undefined}
      onPress={navigateToEditProfile}
      style={[turnedRow(isRTL(text)), styles.row, !isQuestion && styles.plain]}>
      <AwesomeIcon name="plane" weight="solid" size={14} color={color} />
      <Text size={14} lineHeight={18} numberOfLines={2} color={color} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 7 },
  plain: { pointerEvents: 'none' },
  text: { flexShrink: 1 },
});
