import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { pick } from '@/core/collections';
import type { PageRecord, ReviewRecord } from '@/core/records/community';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { deleteReview, editReview } from '@/store/actions/reviewActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

type OwnReview = {
  reviewId: string;
  page?: Partial<PageRecord>;
  /** With what the server holds now. The store and the page's rating have followed already. */
  onEdited?: (review: ReviewRecord) => void;
  onDeleted?: () => void;
};

/** What members do with the review that they have written. */
export function useOwnReview({ reviewId, page, onEdited, onDeleted }: OwnReview) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId);
  const pageId = page?.id ?? '';

  const edit = () =>
    navigationService.navigate(screenNames.ReviewEditor, {
      page: { ...page, didRate: true },
      dataFetcherParams: { userId, pageId },
      onEdit: ({ payload: edited, ...review }) => {
        const payload = pick(edited, 'id', 'text', 'mediaGallery', 'rating');
        dispatch(editReview({ ...review, pageId, payload }));
        onEdited?.(edited);
      },
    });
  const { submit: remove } = useSubmit(async () => {
    await dispatch(deleteReview({ pageId, reviewId }));
    onDeleted?.();
  });
  return { edit, remove: () => void remove() };
}
