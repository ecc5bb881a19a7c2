import { useEffect, useState } from 'react';

import type { PageRecord, ReviewRecord } from '@/core/records/community';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { selectMemberId } from '@/store/selectors/member';

import { hasContent } from '../reviews/hasContent';

/**
 * The member's own review while it is nothing but stars: the list of reviews shows only those with words or pictures.
 * Whatever the member does with it changes the page's rating, and it is read anew.
 */
export function useOwnRating({ id: pageId, didRate = false, rating }: PageRecord): ReviewRecord | undefined {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId);
  const [ownReview, setOwnReview] = useState<ReviewRecord>();

  useEffect(() => {
    if (!didRate) return;
    let isLatest = true;
    const keep = (review?: ReviewRecord) => {
      if (isLatest) setOwnReview(review);
    };
    dispatch(apiQuery({ query: { domain: 'reviews', key: 'getReviews', params: { pageId, userId } } })).then(
      ({ data }) => keep(data.data[0]),
      // The request reports its own failure.
      () => keep(undefined),
    );
    return () => void (isLatest = false);
  }, [dispatch, pageId, userId, didRate, rating]);

  return didRate && ownReview && !hasContent(ownReview) ? ownReview : undefined;
}
