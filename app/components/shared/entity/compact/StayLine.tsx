import { Text } from '@/components/kit/texts/Text';
import { getDaysDifference, getExplicitDate } from '@/core/dates/calendar';
import { dayjs } from '@/core/dates/formatter';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { DetailLine } from './DetailLine';

/** Days count by the calendar, whatever the hour at which they were chosen. */
const toDay = (date: string) => dayjs(getExplicitDate(date)).startOf('day').toDate();

/** From when to when a home is free. */
export function StayLine({ startDate, endDate }: { startDate?: string | null; endDate?: string | null }) {
  const { t, dates } = useTexts();
  if (!startDate || !endDate) return null;
  const [start, end] = [toDay(startDate), toDay(endDate)];
  const nights = getDaysDifference(start, end);
  return (
    <DetailLine iconName="calendar-check">
      {`${dates.getDayAndMonth(start)} - ${dates.getDayAndMonth(end)} `}
      {/* A single night needs no counting, and the texts have no word for it. */}
      {nights > 1 && (
        <Text size={16} lineHeight={26} color={vardumColors.b60}>
          {`(${t('posts.real_estate.number_of_nights', { nights })})`}
        </Text>
      )}
    </DetailLine>
  );
}
