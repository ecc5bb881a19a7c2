import { StyleSheet, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { getDaysDifference } from '@/core/dates/calendar';
import { getDayAndMonth, getFormattedDateAndTime } from '@/core/dates/formats';
import type { UserRecord } from '@/core/records/member';
import { entityTypes, eventHostTypes, postSubTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/interactions';
import { useTexts } from '@/i18n/useTexts';

import { DetailLine } from './DetailLine';
import { InHoodLine, type HoodLineProps } from './InHoodLine';
import { LocationLine } from './LocationLine';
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
  const { t, p } = useTexts();
  const { payload, startTime, address, hostType } = entity;
  const location = payload ? payload.location : entity.location;
  const { price, size, rooms, startDate, endDate, workFromHome, ...templateData } = payload?.templateData ?? {};
  const company = payload?.postSubType === postSubTypes.OFFERING ? templateData.company : undefined;
  const hasPlace = Boolean(location?.placeName || location?.fullAddress);
  if (entityType === entityTypes.PAGE || !(startTime || price || company || size || rooms || hasPlace)) return null;

  const isImperial = user?.nationalityGroup?.destinationUseImperialSystem;
  const unit = t(`shared.${isImperial ? 'imperial_units' : 'metric_units'}.smallArea`);
  const space = [
    size && t('posts.real_estate.size', { size, unit }),
    rooms && p(rooms, 'posts.real_estate.rooms'),
  ].filter(Boolean);

  return (
    <View>
      <DashedBorder style={styles.border} />
      {price ? (
        <DetailLine iconName="coins" iconSize={13}>
          {formatAmount(price, user?.community?.destinationPricing?.currencyCode)}
        </DetailLine>
      ) : null}
      {startDate && endDate && (
        <DetailLine iconName="calendar-check" iconSize={14}>
          {`${getDayAndMonth(startDate)} - ${getDayAndMonth(endDate)} (${t('posts.real_estate.number_of_nights', {
            nights: getDaysDifference(startDate, endDate),
          })})`}
        </DetailLine>
      )}
      {workFromHome && (
        <DetailLine iconName="laptop-house" lineHeight={28}>
          {t('posts.job.work_from_home')}
        </DetailLine>
      )}
      <LocationLine location={location} title={title} />
      {hood && <InHoodLine entity={entity} {...hood} />}
      {company && <DetailLine iconName="building">{company}</DetailLine>}
      {space.length > 0 && <DetailLine iconName="building">{space.join(' · ')}</DetailLine>}
      {startTime && (
        <DetailLine iconName="clock">
          {getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDayMonthTime)}
          <LocalTimeOffsetIndicator />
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
