import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { getFormattedDateAndTime } from '@/core/dates/formats';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';

import { ChosenRow } from '../formRows/ChosenRow';

type Props = { label: string; time?: string | null; onPress: () => void; testID?: string };

/** A time of the event, which is chosen on a screen of its own. */
export const TimeRow = ({ time, ...row }: Props) => (
  <ChosenRow {...row} numberOfLines={2} value={getFormattedDateAndTime(time, dateAndTimeFormats.dateTimeWithYear)}>
    <LocalTimeOffsetIndicator lineHeight={20} date={time} />
  </ChosenRow>
);
