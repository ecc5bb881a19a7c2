import { StyleSheet } from 'react-native';

import { TextInLine } from '@/components/kit/texts/TextInLine';
import { dayjs } from '@/core/dates/formatter';
import { vardumColors } from '@/core/tokens';

const nearDays: Record<string, string> = { '-1': '[Yesterday]', 0: '[Today]', 1: '[Tomorrow]' };

function getDayFormat(date: Date) {
  const days = dayjs(date).startOf('day').diff(dayjs().startOf('day'), 'day');
  if (Math.abs(days) > 6) return 'MM/DD/YYYY';
  return nearDays[days] ?? (days < 0 ? '[Last] dddd' : 'dddd');
}

/** Stands before the first message of a day. */
export const DateSeparator = ({ message: { date } }: { message: { date: Date } }) => (
  <TextInLine textSize={12} textColor={vardumColors.b60} lineColor={vardumColors.veryLightPink} style={styles.line}>
    {dayjs(date).format(getDayFormat(date))}
  </TextInLine>
);

const styles = StyleSheet.create({ line: { marginVertical: 10, marginHorizontal: 15 } });
