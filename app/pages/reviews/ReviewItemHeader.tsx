import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { usePostTime } from '@/components/shared/entity/texts/usePostTime';
import type { ReviewRecord } from '@/core/records/community';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { ReviewActionSheetButton } from './ReviewActionSheetButton';

type Props = Pick<ReviewRecord, 'actor' | 'creationDate' | 'rating'> & {
  /** Adds the menu. */
  isOwnReview?: boolean;
  handleReviewEdit: () => void;
  handleReviewDeleted: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Who has reviewed a page, with how many stars and when. */
export function ReviewItemHeader({ actor, creationDate, rating, isOwnReview = false, style, ...menu }: Props) {
  const time = usePostTime({ eventTime: creationDate });
  const direction = turnedRow(isRTL(actor?.name));
  return (
    <View style={[direction, styles.header, style]}>
      <Avatar
        size="medium1"
        entityId={actor?.id}
        entityType={actor?.type}
        name={actor?.name}
        thumbnail={actor?.media?.thumbnail}
        themeColor={actor?.themeColor}
      />
      <View style={styles.details}>
        <Text bold alignLocale size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30}>
          {actor?.name}
        </Text>
        <View style={[direction, styles.line]}>
          {Boolean(rating) && <RatingStars size={10} rating={rating} style={styles.stars} />}
          {creationDate && (
            <Text size={13} lineHeight={16} color={vardumColors.b60}>
              {time}
            </Text>
          )}
        </View>
      </View>
      {isOwnReview && <ReviewActionSheetButton {...menu} iconName="more" iconColor="placeholderGrey" iconSize={22} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10 },
  details: { flex: 1 },
  line: { gap: 8 },
  stars: { pointerEvents: 'none' },
});
