import { StyleSheet, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { DetailLine } from '@/components/shared/entity/compact/DetailLine';
import { LocationLine } from '@/components/shared/entity/compact/LocationLine';
import { RoomsLine } from '@/components/shared/entity/compact/RoomsLine';
import { StayLine } from '@/components/shared/entity/compact/StayLine';
import { InHoodLink } from '@/components/shared/entity/InHoodLink';
import { postSubTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { eventHostTypes } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectNeighborhood } from '@/store/selectors/member';

import type { ShownContent } from './shownContent';
import { UrlRow } from './UrlRow';

type Props = {
  content: ShownContent;
  shouldShowInYourHood?: boolean;
  /** Nothing stands above but the header, which ends with a line. */
  isTop?: boolean;
};

/** The facts of a post or entity, one below the other: when, where, how large. */
export function PostDetails({ content, shouldShowInYourHood = false, isTop = false }: Props) {
  const { t, dates } = useTexts();
  const hoodId = useAppSelector(selectNeighborhood)?.id;
  const { type, postSubType, title, url, location, startTime, hostType, template = {} } = content;
  const { startDate, endDate, workFromHome, size, rooms } = template;
  // Who looks for a job may name a company as well, but doesn't offer its job.
  const company = postSubType === postSubTypes.OFFERING && template.company;

  const rows = [
    startDate && endDate && <StayLine key="stay" {...{ startDate, endDate }} />,
    startTime && (
      <DetailLine key="time" iconName="clock">
        {dates.getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDayMonthTime)}
        <LocalTimeOffsetIndicator date={startTime} />
      </DetailLine>
    ),
    workFromHome && (
      <DetailLine key="home" iconName="laptop-house">
        {t('posts.job.work_from_home')}
      </DetailLine>
    ),
    shouldShowInYourHood && hoodId && content.inHood?.some(({ neighborhoodId }) => neighborhoodId === hoodId) && (
      <InHoodLink key="hood" />
    ),
    (location?.fullAddress || location?.placeName) && <LocationLine key="place" location={location} title={title} />,
    url && <UrlRow key="url" url={url} />,
    company && (
      <DetailLine key="company" iconName="building">
        {company}
      </DetailLine>
    ),
    (size || rooms) && <RoomsLine key="rooms" size={size} rooms={rooms} />,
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
      {isTop ? <View style={styles.gap} /> : <DashedBorder style={styles.divider} />}
      {rows}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { paddingHorizontal: 15, paddingBottom: 5 },
  divider: { marginVertical: 10 },
  gap: { height: 10 },
});
