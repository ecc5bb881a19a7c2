import { StyleSheet, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { Text } from '@/components/kit/texts/Text';
import { DetailLine } from '@/components/shared/entity/compact/DetailLine';
import { LocationLine } from '@/components/shared/entity/compact/LocationLine';
import { getDaysDifference, getExplicitDate } from '@/core/dates/calendar';
import { getDayAndMonth, getFormattedDateAndTime } from '@/core/dates/formats';
import { dayjs } from '@/core/dates/formatter';
import { vardumColors } from '@/core/tokens';
import { eventHostTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/interactions';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import type { ShownContent } from './shownContent';
import { UrlRow } from './UrlRow';

/** The facts of a post or entity, one below the other: when, where, how large. */
export function PostDetails({ content }: { content: ShownContent }) {
  const { t } = useTexts();
  const { type, postSubType, title, url, location, startTime, hostType, template = {} } = content;
  const { startDate, endDate, workFromHome, size, rooms } = template;
  // Who looks for a job may name a company as well, but doesn't offer its job.
  const company = postSubType === postSubTypes.OFFERING && template.company;

  const rows = [
    startDate && endDate && <Stay key="stay" from={startDate} to={endDate} />,
    startTime && (
      <DetailLine key="time" iconName="clock">
        {getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDayMonthTime)}
        <LocalTimeOffsetIndicator />
      </DetailLine>
    ),
    workFromHome && (
      <DetailLine key="home" iconName="laptop-house">
        {t('posts.job.work_from_home')}
      </DetailLine>
    ),
    (location?.fullAddress || location?.placeName) && <LocationLine key="place" location={location} title={title} />,
    url && <UrlRow key="url" url={url} />,
    company && (
      <DetailLine key="company" iconName="building">
        {company}
      </DetailLine>
    ),
    (size || rooms) && <Rooms key="rooms" size={size} rooms={rooms} />,
    hostType === eventHostTypes.ONLINE && (
      <DetailLine key="online" iconName="video">
        {t(`events.view.hostTypes.${hostType}`)}
      </DetailLine>
    ),
  ].filter(Boolean);
  // The line stands between a guide's title and its text, too.
  if (!rows.length && type !== postTypes.GUIDE) return null;
  return (
    <View style={styles.details}>
      <DashedBorder style={styles.divider} />
      {rows}
    </View>
  );
}

function Stay({ from, to }: { from: string; to: string }) {
  const { t } = useTexts();
  const [start, end] = [from, to].map(date => dayjs(getExplicitDate(date)).startOf('day').toDate());
  if (!start || !end) return null;
  const nights = t('posts.real_estate.number_of_nights', { nights: getDaysDifference(start, end) });
  return (
    <DetailLine iconName="calendar-check">
      {`${getDayAndMonth(start)} - ${getDayAndMonth(end)} `}
      <Text size={16} lineHeight={26} color={vardumColors.b60}>
        {`(${nights})`}
      </Text>
    </DetailLine>
  );
}

function Rooms({ size, rooms }: { size?: string; rooms?: number }) {
  const { t, p } = useTexts();
  const isImperial = useAppSelector(selectNationalityGroup)?.destinationUseImperialSystem;
  const unit = t(`shared.${isImperial ? 'imperial_units' : 'metric_units'}.smallArea`);
  const facts = [size && t('posts.real_estate.size', { size, unit }), rooms && p(rooms, 'posts.real_estate.rooms')];
  return <DetailLine iconName="building">{facts.filter(Boolean).join(' · ')}</DetailLine>;
}

const styles = StyleSheet.create({
  details: { paddingHorizontal: 15, paddingBottom: 5 },
  divider: { marginVertical: 10 },
});
