import { StyleSheet } from 'react-native';

import type { AddressRecord } from '@/core/records/common';
import { removeAddressSuffix } from '@/core/text/addresses';
import { navigationService } from '@/shell/navigation/navigationService';

import { DetailLine } from './DetailLine';

type Props = { location?: AddressRecord | null; title?: string | null; isSubHeader?: boolean };

/** Where something is; a press shows it on the map. */
export function LocationLine({ location, title, isSubHeader = false }: Props) {
  const place = removeAddressSuffix(location?.fullAddress ?? '') || location?.placeName;
  if (!place) return null;
  const hasCoordinates = location?.coordinates?.length === 2;
  const openMap = () => navigationService.navigateToMap({ location, title: title ?? undefined });
  return (
    <DetailLine
      isVardumIcon
      iconName="location"
      iconSize={16}
      isSubHeader={isSubHeader}
      onPress={hasCoordinates ? openMap : undefined}
      style={isSubHeader && styles.below}>
      {place}
    </DetailLine>
  );
}

const styles = StyleSheet.create({ below: { marginTop: 5 } });
