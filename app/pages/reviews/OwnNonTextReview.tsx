import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import type { ReviewRecord } from '@/core/records/community';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { reviewCard } from './ReviewItem';
import { ReviewItemHeader } from './ReviewItemHeader';
import { useOwnReview } from './useOwnReview';

type Props = { data: ReviewRecord; onChange?: () => void };

/** The member has only given stars yet, and is invited to say more. */
export function OwnNonTextReview({ data: { id, page, ...header }, onChange }: Props) {
  const { t } = useTexts();
  const { edit, remove } = useOwnReview({ reviewId: id, page, onEdited: onChange, onDeleted: onChange });
  return (
    <View style={[commonStyles.shadow, reviewCard, styles.card]} testID="ownRating">
      <ReviewItemHeader
        isOwnReview
        actor={header.actor}
        creationDate={header.creationDate}
        rating={header.rating}
        handleReviewEdit={edit}
        handleReviewDeleted={remove}
      />
      <NewTextButton customColor={vardumColors.green} onPress={edit} textStyle={styles.label}>
        {t('page.view.reviews.non_text_button')}
      </NewTextButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 15, marginTop: 15 },
  label: { color: vardumColors.white },
});
