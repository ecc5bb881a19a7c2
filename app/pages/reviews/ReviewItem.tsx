import { Pressable, StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { ItemEntry } from '@/core/records/common';
import type { PageRecord, ReviewRecord } from '@/core/records/community';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { hasContent } from './hasContent';
import { ReviewItemHeader } from './ReviewItemHeader';
import { ReviewPictures } from './ReviewPictures';
import { useOwnReview } from './useOwnReview';

/** Posts that recommend the page stand among its reviews. */
type Props = ListItemProps<ReviewRecord | ItemEntry> & {
  page: PageRecord;
  /** Of the signed-in member. */
  userId?: string;
  /** Another card stands above the reviews. */
  isBelowOwnRating?: boolean;
  onDelete: () => void;
};

const isReview = (data: Props['data']): data is ReviewRecord => 'id' in data;

/** A review that says more than its stars. */
export const ReviewItem = ({ data, ...props }: Props) =>
  isReview(data) && hasContent(data) ? <ReviewCard {...props} review={data} /> : null;

type CardProps = Omit<Props, 'data'> & { review: ReviewRecord };

function ReviewCard({ review, index, page, userId, isBelowOwnRating = false, onDelete }: CardProps) {
  const { id, text, mediaGallery = [], actor, creationDate, rating, commentsCount = 0 } = review;
  const { edit, remove } = useOwnReview({ reviewId: id, page, onDeleted: onDelete });
  const open = () => navigationService.navigate(screenNames.ReviewPage, { entityId: id });
  return (
    <Pressable
      accessible={false} // what the card holds is reached one by one
      onPress={open}
      style={[commonStyles.shadow, reviewCard, index === 0 && !isBelowOwnRating && styles.first]}
      testID="reviewItem">
      <ReviewItemHeader
        actor={actor}
        creationDate={creationDate}
        rating={rating}
        isOwnReview={userId === actor?.id}
        handleReviewEdit={edit}
        handleReviewDeleted={remove}
      />
      {Boolean(text) && (
        <HtmlTextWithLinks text={text} numberOfLines={3} lineHeight={22} textStyle={styles.text} style={styles.body} />
      )}
      {mediaGallery.length > 0 && <ReviewPictures pictures={mediaGallery} isRightToLeft={isRTL(text || actor?.name)} />}
      <Comments count={commentsCount} />
    </Pressable>
  );
}

/** The whole card leads to them. */
function Comments({ count }: { count: number }) {
  const { t, p } = useTexts();
  const direction = turnedRow(useIsRightToLeft());
  const look = { size: 14, lineHeight: 18 };
  const color = count > 0 ? vardumColors.azure : vardumColors.b60;
  return (
    <View style={[direction, styles.footer]}>
      <View style={[direction, styles.comment]}>
        <VardumIcon name="comment" size={18} color={vardumColors.b60} />
        <Text {...look} color={vardumColors.b60}>
          {t('page.view.reviews.comment_button')}
        </Text>
      </View>
      <View style={[direction, styles.comment]}>
        <Text {...look} color={color}>
          {p(count, 'page.view.reviews.comments')}
        </Text>
        {count > 0 && <AwesomeIcon name="caret-up" weight="solid" size={12} color={color} />}
      </View>
    </View>
  );
}

export const reviewCard = { marginTop: 5, marginHorizontal: 15, marginBottom: 10, padding: 15, borderRadius: 15 };

const styles = StyleSheet.create({
  first: { marginTop: 15 },
  body: { marginTop: 10 },
  text: { fontSize: 16, lineHeight: 22, color: vardumColors.b30 },
  footer: {
    justifyContent: 'space-between',
    marginTop: 15,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: vardumColors.b90,
  },
  comment: { gap: 6 },
});
