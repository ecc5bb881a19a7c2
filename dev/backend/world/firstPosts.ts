/*
 * Turns the rows of the talk tables and the written reviews of pages into one map of posts, keyed
 * by post id. Each row goes through createFromRow, which takes the home from the author, draws the
 * likers and counts hours into dates with the given Time. The pages must be complete beforehand,
 * since a page that writes a post and a page under review are both looked up in their map.
 */
import { entityTypes } from '@/core/vocabulary/content';

import { getHomeOf, memberId, someMembers } from './members';
import type { Page, Review } from './pages';
import { getClip, getPicture, isShape, scenes, type Picture } from './pictures';
import { createAddress } from './places';
import { createPost, createRecommendation, postId, type Post } from './posts';
import { talks } from './talk';
import type { PostRow, Still } from './talk/row';
import type { Time } from './time';

/** Times within a post's template travel as dates; the tables tell them in hours from now. */
const timeFields = ['startTime', 'endTime', 'startDate', 'endDate', 'minBetweenDate', 'maxBetweenDate'];

/**
 * Only a number directly in a listed field is converted: `startTime: 48` becomes ahead(48), while
 * text there, or a number in another field, passes unchanged.
 */
const withTimes = (data: Record<string, unknown>, { ahead }: Time) =>
  Object.fromEntries(
    Object.entries(data).map(([field, value]) => [
      field,
      timeFields.includes(field) && typeof value === 'number' ? ahead(value) : value,
    ]),
  );

function show(still: Still, variant: number): Picture {
  const [name, shape] = still.split(' ');
  const scene = scenes.find(each => each === name);
  // A word that names no scene ends up as the travel clip; an unknown shape is dropped and the
  // picture asked for without one.
  return scene ? getPicture(scene, variant, isShape(shape) ? shape : undefined) : getClip('travel');
}

function createFromRow(row: PostRow, time: Time, pages: Map<string, Page>): Post {
  const [name, author, postType, hoursAgo, thanks, text, more = {}] = row;
  const { media = [], hood, templateData = {}, scheduledDate, ...fields } = more;
  const home = typeof author === 'string' ? getHomeOf(author) : pages.get(author.entityId);
  if (!home) throw new Error(`the post ${name} has no author`);
  const { communityId, nationalityGroupId } = home;
  // The remaining fields are spread last and so win over the computed ones. A scheduled row has
  // negative hours: -48 gives createdAt ago(0) and scheduledDate ahead(48).
  return createPost({
    communityId,
    nationalityGroupId,
    id: postId(name),
    author: typeof author === 'string' ? { entityType: entityTypes.USER, entityId: memberId(author) } : author,
    postType,
    text,
    media: media.map((still, index) => show(still, index + name.length)),
    templateData: withTimes(templateData, time),
    address: hood ? createAddress(fields.title ?? name, hood) : null,
    createdAt: time.ago(Math.max(hoursAgo, 0)),
    scheduledDate: scheduledDate ? time.ahead(-hoursAgo) : null,
    likers: someMembers(`${name} thanks`, thanks, communityId ?? undefined).map(memberId),
    views: 20 + thanks * 9,
    ...fields,
  });
}

/** The posts with which the community begins: what the tables tell, and what members have said of pages. */
export function createPosts(time: Time, pages: Map<string, Page>, reviews: Map<string, Review>): Map<string, Post> {
  const written = talks.flatMap(({ posts }) => posts.map(row => createFromRow(row, time, pages)));
  const recommendations = [...reviews.values()].flatMap(review => {
    const page = pages.get(review.pageId);
    if (!page || !review.text) return [];
    // A rating of 5 asks for 10 likers, and 10 likers give 20 + 90 = 110 views. A page without a
    // community draws from maya's, the default of someMembers.
    const likers = someMembers(`${review.id} thanks`, review.rating * 2, page.communityId ?? undefined).map(memberId);
    return [createRecommendation(review, page, { likers, views: 20 + likers.length * 9 })];
  });
  return new Map([...written, ...recommendations].map(each => [each.id, each]));
}
