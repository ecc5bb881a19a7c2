import { StyleSheet, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import type { UserRecord } from '@/core/records/member';
import { entityTypes, postSubTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { eventHostTypes } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';

import { DetailLine } from './DetailLine';
import { InHoodLine, type HoodLineProps } from './InHoodLine';
import { LocationLine } from './LocationLine';
import { RoomsLine } from './RoomsLine';
import { StayLine } from './StayLine';
import type { CompactEntity } from './types';
import { formatAmount } from '../texts/amounts';

type Props = {
  entity: CompactEntity;
  entityType: string;
  title?: string | null;
  user?: UserRecord | null;
  /** Where the header has no room for it. */
  hood?: HoodLineProps;
};

/** Price, dates, place and size: what a member compares when looking at several. */
export function CompactDetails({ entity, entityType, title, user, hood }: Props) {
  const { t, dates } = useTexts();
  const { payload, startTime, address, hostType } = entity;
  const location = payload ? payload.location : entity.location;
  const { price, size, rooms, startDate, endDate, workFromHome, ...templateData } = payload?.templateData ?? {};
  const company = payload?.postSubType === postSubTypes.OFFERING ? templateData.company : undefined;
  const hasPlace = Boolean(location?.placeName || location?.fullAddress);
  if (entityType === entityTypes.PAGE || !(startTime || price || company || size || rooms || hasPlace)) return null;

  return (
    <View>
      <DashedBorder style={styles.border} />
      {price ? (
        <DetailLine iconName="coins" iconSize={13}>
          {formatAmount(price, getCommunityCurrencyCode(user))}
        </DetailLine>
      ) : null}
      <StayLine startDate={startDate} endDate={endDate} />
      {workFromHome && (
        <DetailLine iconName="laptop-house" lineHeight={28}>
          {t('posts.job.work_from_home')}
        </DetailLine>
      )}
      <LocationLine location={location} title={title} />
      {hood && <InHoodLine entity={entity} {...hood} />}
      {Boolean(company) && <DetailLine iconName="building">{company}</DetailLine>}
      <RoomsLine size={size} rooms={rooms} />
      {startTime && (
        <DetailLine iconName="clock">
          {dates.getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDayMonthTime)}
          <LocalTimeOffsetIndicator date={startTime} />
        </DetailLine>
      )}
      {startTime && <LocationLine location={address} title={title} />}
      {entityType === entityTypes.EVENT && hostType === eventHostTypes.ONLINE && (
        <DetailLine iconName="video">{t(`events.view.hostTypes.${hostType}`)}</DetailLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ border: { marginBottom: 8 } });
