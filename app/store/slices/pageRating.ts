import { sumBy } from '@/core/collections';
import type { PageRecord, RatingsBreakdown } from '@/core/records/community';

const stars = ['r1', 'r2', 'r3', 'r4', 'r5'] as const;

/** One to five stars. */
type Rating = number | undefined;

function count(breakdown: RatingsBreakdown, rating: Rating, step: number) {
  const star = rating && stars[rating - 1];
  if (star) breakdown[star] = Math.max(0, breakdown[star] + step);
}

/** `prevRating` is what the same member gave before. */
type Change = { page: PageRecord; rating?: Rating; prevRating?: Rating; reviewsCount?: number };

/** A page's rating after a review has come, changed or gone. */
export function recomputePageRating({ page, rating, prevRating, reviewsCount }: Change): PageRecord['rating'] {
  if (!page.rating?.ratingsBreakdown) return page.rating;
  const ratingsBreakdown = { ...page.rating.ratingsBreakdown };
  count(ratingsBreakdown, rating, 1);
  count(ratingsBreakdown, prevRating, -1);
  const total = sumBy(stars, star => ratingsBreakdown[star] * (stars.indexOf(star) + 1));
  return { avgRating: total / (reviewsCount || 1), ratingsBreakdown };
}
