import { StyleSheet, View } from 'react-native';

import { FilledLine } from '@/components/kit/layout/FilledLine';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import type { PageRecord, RatingsBreakdown } from '@/core/records/community';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { zerolessToFixed } from '@/core/values';

import { ReviewRating } from './ReviewRating';

type Props = { page: PageRecord; onChangeRating: (stars: number) => void };

/** Asks for the member's stars until they have given some, and sums up those of all. */
export function ReviewsTabHeader({ page: { didRate = false, rating, reviewsCount = 0 }, onChangeRating }: Props) {
  const hasSummary = rating && reviewsCount > 0;
  if (didRate && !hasSummary) return null;
  return (
    <View style={styles.header}>
      {!didRate && <ReviewRating onChangeRating={onChangeRating} />}
      {hasSummary && (
        <RatingBreakdown avgRating={rating.avgRating} reviewsCount={reviewsCount} breakdown={rating.ratingsBreakdown} />
      )}
    </View>
  );
}

type BreakdownProps = { avgRating?: number; reviewsCount: number; breakdown?: RatingsBreakdown };

const stars = ['5', '4', '3', '2', '1'] as const;

export function RatingBreakdown({ avgRating, reviewsCount, breakdown }: BreakdownProps) {
  return (
    <View style={styles.breakdown}>
      <View style={styles.half}>
        {stars.map(star => (
          <View key={star} style={styles.line}>
            <Text center size={13} lineHeight={18} color={vardumColors.b60} style={styles.star}>
              {star}
            </Text>
            <View style={styles.bar}>
              <FilledLine fillPercentage={(100 * (breakdown?.[`r${star}`] ?? 0)) / reviewsCount} />
            </View>
          </View>
        ))}
      </View>
      <View style={[styles.half, styles.average]}>
        <Text size={40} lineHeight={46} color={vardumColors.b30} testID="averageRating">
          {zerolessToFixed(avgRating, 2)}
        </Text>
        <RatingStars gap={6} rating={avgRating} style={styles.stars} />
        <Text size={13} lineHeight={18} color={vardumColors.b60}>
          {`(${numberWithCommas(reviewsCount) || 0})`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 15, backgroundColor: vardumColors.white },
  breakdown: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 20 },
  half: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  star: { width: 10 },
  bar: { flex: 1 },
  average: { alignItems: 'center', gap: 4 },
  stars: { pointerEvents: 'none' },
});
