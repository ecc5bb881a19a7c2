import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import type { PageRecord } from '@/core/records/community';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { zerolessToFixed } from '@/core/values';
import { useTexts } from '@/i18n/useTexts';

type Props = { page: PageRecord; onPress: () => void };

/** The stars of a page. A press leads to its reviews. */
export function RatingRow({ page: { rating, reviewsCount = 0, ownedByYou }, onPress }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const average = zerolessToFixed(rating?.avgRating, 2);
  return (
    <Touchable activeOpacity={0.7} onPress={onPress} style={[turnedRow(isRightToLeft), styles.row]} testID="pageRating">
      {average !== null && (
        <Text size={16} lineHeight={20} color={vardumColors.b30}>
          {average}
        </Text>
      )}
      <RatingStars gap={3} rating={rating?.avgRating} style={styles.stars} />
      {ownedByYou || reviewsCount > 0 ? (
        <Text size={16} lineHeight={20} color={vardumColors.b60}>
          {`(${numberWithCommas(reviewsCount) || 0})`}
        </Text>
      ) : (
        <Text bold size={16} lineHeight={20} color={vardumColors.green}>
          {t('page.rate_us')}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', gap: 6, marginTop: 5, marginHorizontal: 15 },
  stars: { pointerEvents: 'none' },
});
