import { StyleSheet } from 'react-native';

import { TextInLine } from '@/components/kit/texts/TextInLine';
import { dayjs } from '@/core/dates/formatter';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

const nearDays: Record<string, string> = { '-1': 'dates.yesterday', 0: 'posts.header.today', 1: 'dates.tomorrow' };

function describeDay(date: Date, { t, dates }: ReturnType<typeof useTexts>) {
  const days = dayjs(date).startOf('day').diff(dayjs().startOf('day'), 'day');
  if (Math.abs(days) > 6) return dates.getFormattedDateAndTime(date, 'MM/DD/YYYY');
  const nearDay = nearDays[days];
  if (nearDay) return t(nearDay);
  const weekday = dates.getFormattedDateAndTime(date, 'dddd');
  return days < 0 ? t('dates.last_weekday', { weekday }) : weekday;
}

/** Stands before the first message of a day. */
export function DateSeparator({ message: { date } }: { message: { date: Date } }) {
  const texts = useTexts();
  return (
    <TextInLine textSize={12} textColor={vardumColors.b60} lineColor={vardumColors.veryLightPink} style={styles.line}>
      {describeDay(date, texts)}
    </TextInLine>
  );
}

const styles = StyleSheet.create({ line: { marginVertical: 10, marginHorizontal: 15 } });
