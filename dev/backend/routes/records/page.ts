/*
 * Builds the records of pages and of their reviews, each as the scope's viewer sees it.
 * describePage gathers a page's reviews and savers from the world to work out rating, counts and
 * the viewer's rights. describeReview goes the other way, from a review to its full page record,
 * and borrows its thanks from the recommending post. Reviews, savers and comments are filtered out
 * of whole tables on each call, and nothing is cached.
 */
import { isAppAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';

import { describeActors, describeThanks, getSavers, type Scope } from './scope';
import type { World } from '../../world';
import type { Page, Review } from '../../world/pages';
import { getMap } from '../../world/pictures';
import { postId } from '../../world/posts';

export const getReviews = ({ reviews }: World, pageId: string) =>
  [...reviews.values()].filter(review => review.pageId === pageId);

function describeRating(reviews: Review[]) {
  // Matches the rating exactly, so a rating counts towards one step at most.
  const count = (stars: number) => reviews.filter(({ rating }) => rating === stars).length;
  const sum = reviews.reduce((total, { rating }) => total + rating, 0);
  // Ratings 5, 4 and 3 sum to 12 and average 4. Without reviews the average is 0, where the bare
  // division would give NaN.
  return {
    avgRating: reviews.length > 0 ? sum / reviews.length : 0,
    ratingsBreakdown: { r1: count(1), r2: count(2), r3: count(3), r4: count(4), r5: count(5) },
  };
}

/**
 * What is destructured here stays out of the ...page spread: creatorId and the raw followers do
 * not reach the record, while communityId and nationalityGroupId are put back by hand.
 */
export function describePage(scope: Scope, { creatorId, followers, communityId, nationalityGroupId, ...page }: Page) {
  const { world, viewer } = scope;
  const reviews = getReviews(world, page.id);
  // Includes members who saved a list item that recommends the page, not just those who saved the
  // page itself.
  const savers = getSavers(world, { entityType: entityTypes.PAGE, entityId: page.id });
  const isOwner = page.owners.includes(viewer.id);
  // The maker keeps edit rights while nobody owns the page, and loses them once it has an owner,
  // unless they are that owner or an app admin.
  const isUnownedByMaker = page.owners.length === 0 && creatorId === viewer.id;
  const [creator] = describeActors(scope, [creatorId]);
  // The spread comes first, so that owners becomes objects instead of plain ids. The slug turns
  // each run of non-word characters into one hyphen: "Joe's Bar" gives "joe-s-bar".
  return {
    ...page,
    entityType: entityTypes.PAGE,
    communityId,
    nationalityGroupId,
    themeColor: '7e86f5',
    thumbnail: page.media.thumbnail,
    mapUrl: page.address ? getMap(page.address.coordinates) : undefined,
    owners: page.owners.map(userId => ({ userId })),
    isOwner,
    ownedByYou: isOwner,
    hasEditPermissions: isOwner || isUnownedByMaker || isAppAdmin(viewer),
    creator,
    saved: savers.includes(viewer.id),
    totalSaves: savers.length,
    followed: followers.includes(viewer.id),
    totalFollowed: followers.length,
    rating: describeRating(reviews),
    reviewsCount: reviews.length,
    didRate: reviews.some(({ authorId }) => authorId === viewer.id),
    urlSlug: page.name.toLowerCase().replace(/\W+/g, '-'),
  };
}

export function describeReview(scope: Scope, review: Review) {
  const { world } = scope;
  const page = world.pages.get(review.pageId);
  const [actor] = describeActors(scope, [review.authorId]);
  const comments = [...world.comments.values()].filter(({ about }) => about.entityId === review.id);
  // Members thank for it as the post that recommends the page; without words it has none.
  const recommendation = world.posts.get(postId(review.id));
  // Without a recommending post the spread adds nothing, so liked, likes and likers are absent
  // from the record rather than zero. The comment count covers direct comments and leaves out
  // replies to them.
  return {
    id: review.id,
    ...(recommendation && describeThanks(scope, recommendation)),
    rating: review.rating,
    text: review.text,
    mediaGallery: review.media,
    creationDate: review.createdAt,
    actor,
    commentsCount: comments.length,
    page: page && describePage(scope, page),
    context: { id: review.pageId, type: entityTypes.PAGE },
  };
}
