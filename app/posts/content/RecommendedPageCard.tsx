import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow, turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { PageRecord } from '@/core/records/community';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { zerolessToFixed } from '@/core/values';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

/** The page that a member recommends. */
export function RecommendedPageCard({ page }: { page: PageRecord }) {
  const { p } = useTexts();
  const { id, name, media, address, reviewsCount, rating } = page;
  const open = () => navigationService.navigateToEntity({ entityType: entityTypes.PAGE, params: { entityId: id } });
  const small = { size: 13, lineHeight: 18, color: vardumColors.b30 };
  return (
    <Touchable role="link" onPress={open} style={[turnedRow(isRTL(name)), styles.card]}>
      <Avatar size="large" linkable={false} entityType={entityTypes.PAGE} name={name} thumbnail={media?.thumbnail} />
      <View style={styles.facts}>
        <Text bold alignLocale size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30}>
          {name}
        </Text>
        {Boolean(reviewsCount) && (
          <TurningRow text={name} style={styles.fact}>
            <AwesomeIcon name="star" weight="solid" size={12} color={vardumColors.b70} />
            <Text {...small}>{zerolessToFixed(rating?.avgRating, 2)}</Text>
            <Text {...small} color={vardumColors.b70}>
              {`(${p(reviewsCount ?? 0, 'review.count')})`}
            </Text>
          </TurningRow>
        )}
        {Boolean(address?.fullAddress) && (
          <TurningRow text={name} style={styles.fact}>
            <AwesomeIcon name="map-marker-alt" weight="solid" size={13} color={vardumColors.b70} />
            <Text {...small} alignLocale numberOfLines={1} style={styles.address}>
              {address?.fullAddress}
            </Text>
          </TurningRow>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginTop: 15,
    marginHorizontal: 15,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
  },
  facts: { flex: 1, gap: 2 },
  fact: { gap: 5 },
  address: { flexShrink: 1 },
});
