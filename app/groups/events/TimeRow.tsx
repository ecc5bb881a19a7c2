import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { useTexts } from '@/i18n/useTexts';

import { ChosenRow } from '../formRows/ChosenRow';

type Props = { label: string; time?: string | null; onPress: () => void; testID?: string };

/** A time of the event, which is chosen on a screen of its own. */
export function TimeRow({ time, ...row }: Props) {
  const { dates } = useTexts();
  const value = dates.getFormattedDateAndTime(time, dateAndTimeFormats.dateTimeWithYear);
  return (
    <ChosenRow {...row} numberOfLines={2} value={value}>
      <LocalTimeOffsetIndicator lineHeight={20} date={time} />
    </ChosenRow>
  );
}
