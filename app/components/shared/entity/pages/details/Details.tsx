import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { hasOpeningHours } from '@/core/dates/openingHours';
import type { AddressRecord } from '@/core/records/common';
import type { PageRecord } from '@/core/records/community';
import { removeAddressSuffix } from '@/core/text/addresses';
import { numberWithCommas } from '@/core/text/numbers';
import { arrayToStringWithComma } from '@/core/text/shortening';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';

import { getPhone } from '../contactActions';
import { DetailsRow } from './DetailsRow';
import { OpeningHoursView } from './OpeningHoursView';

type Props = Pick<PageRecord, 'phones' | 'openingHours' | 'ownedByYou' | 'spokenLanguages'> & {
  address?: AddressRecord | null;
  website?: string | null;
  followers?: number;
  /** How a deal is redeemed. */
  redeemTypeDefinition?: { iconName?: string; label?: string };
  iconColor?: string;
  /** Closes the block. */
  withDashedBorder?: boolean;
  gotoEdit?: () => void;
  onNavigate?: () => void;
  onCall?: () => void;
  onNavigateToWebsite?: () => void;
};

/** Where a business is, when it is open and how to reach it. Its owner also sees what is still missing. */
export function Details({
  address,
  phones,
  website,
  openingHours,
  ownedByYou: isOwner = false,
  spokenLanguages = [],
  followers = 0,
  redeemTypeDefinition: redeem,
  iconColor,
  withDashedBorder = true,
  gotoEdit,
  onNavigate,
  onCall,
  onNavigateToWebsite,
}: Props) {
  const { t, p } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const place = address?.fullAddress;
  const phone = getPhone(phones);
  const isShown = isOwner || redeem || place || hasOpeningHours(openingHours) || phone || website;
  if (!isShown) return null;

  const languages = spokenLanguages.map(code => i18n.getLanguageName(code) ?? code);
  return (
    <View style={styles.details}>
      {redeem?.iconName && (
        <DetailsRow isAwesomeIcon iconName={redeem.iconName} iconColor={iconColor} text={redeem.label} />
      )}
      {(isOwner || place) && (
        <DetailsRow
          iconName="location"
          iconColor={iconColor}
          text={place && removeAddressSuffix(place)}
          placeholderText={t('page.view.location_cta')}
          onPress={place ? onNavigate : gotoEdit}
        />
      )}
      {(isOwner || hasOpeningHours(openingHours)) && (
        <OpeningHoursView data={openingHours} onEdit={gotoEdit} iconColor={iconColor} />
      )}
      {(isOwner || phone) && (
        <DetailsRow
          isAwesomeIcon
          iconName="phone"
          iconColor={iconColor}
          text={phone}
          placeholderText={t('page.view.phone_cta')}
          onPress={phone ? onCall : gotoEdit}
        />
      )}
      {(isOwner || website) && (
        <DetailsRow
          isAwesomeIcon
          iconName="link"
          iconColor={iconColor}
          text={website}
          placeholderText={t('page.view.link_cta')}
          onPress={website ? onNavigateToWebsite : gotoEdit}
        />
      )}
      {isOwner && languages.length > 0 && (
        <DetailsRow
          isAwesomeIcon
          iconName="globe"
          iconColor={iconColor}
          text={arrayToStringWithComma(languages, 2)}
          forceLTR={!isRightToLeft}
          onPress={gotoEdit}
        />
      )}
      {followers > 0 && (
        <DetailsRow
          isAwesomeIcon
          iconName="rss"
          iconColor={iconColor}
          text={p(followers === 1 ? 1 : numberWithCommas(followers), 'page.view.followers_count')}
        />
      )}
      {withDashedBorder && <DashedBorder style={styles.border} />}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { marginTop: 10, marginBottom: 5, marginHorizontal: 15 },
  border: { marginTop: 15 },
});
