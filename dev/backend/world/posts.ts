import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getHomeOf, memberId, someMembers } from './members';
import type { Page, Review } from './pages';
import { getClip, getPicture, isShape, scenes, type Picture } from './pictures';
import { createAddress, type Address } from './places';
import { talks } from './talk';
import type { PostRow, Still } from './talk/row';
import type { Time } from './time';

export type Post = {
  id: string;
  /** A member or a page. */
  author: Reference;
  postType: string;
  postSubType: string | null;
  title: string;
  text: string;
  tags: string[];
  media: Picture[];
  templateData: Record<string, unknown>;
  context: Reference | null;
  shared: Reference | null;
  pageId: string | null;
  address: Address | null;
  /** Under which the places service knows the address. */
  placeId: string | null;
  link: object | null;
  createdAt: string;
  scheduledDate: string | null;
  edited: boolean;
  active: boolean;
  pinned: boolean;
  /** Taken out of the feeds by an administrator. */
  isHidden: boolean;
  /** The newest first. */
  likers: string[];
  views: number;
  cq: number;
  isFeatured: boolean;
  contextCountryCode: string[];
  nationalityGroupId: string;
  communityId: string | null;
};

/** When it stands, or will stand, before others. */
export const getPublication = ({ scheduledDate, createdAt }: Post) => scheduledDate ?? createdAt;

export const isWaiting = (post: Post) => Date.parse(getPublication(post)) > Date.now();

export const postId = (name: string) => idOf('post', name);

/** Times within a post's template travel as dates; the tables tell them in hours from now. */
const timeFields = ['startTime', 'endTime', 'startDate', 'endDate', 'minBetweenDate', 'maxBetweenDate'];

const withTimes = (data: Record<string, unknown>, { ahead }: Time) =>
  Object.fromEntries(
    Object.entries(data).map(([field, value]) => [
      field,
      timeFields.includes(field) && typeof value === 'number' ? ahead(value) : value,
    ]),
  );

export const createPost = (fields: Partial<Post> & Pick<Post, 'id' | 'author' | 'nationalityGroupId'>): Post => ({
  postType: postTypes.STATUS_UPDATE,
  postSubType: null,
  title: '',
  text: '',
  tags: [],
  media: [],
  templateData: {},
  context: null,
  shared: null,
  pageId: null,
  address: null,
  placeId: null,
  link: null,
  createdAt: new Date().toISOString(),
  scheduledDate: null,
  edited: false,
  active: true,
  pinned: false,
  isHidden: false,
  likers: [],
  views: 0,
  cq: 0,
  isFeatured: false,
  contextCountryCode: [],
  communityId: null,
  ...fields,
});

/** What the feeds show of a member's review. */
export const createRecommendation = (review: Review, page: Page, fields: Partial<Post> = {}): Post =>
  createPost({
    id: postId(review.id),
    author: { entityType: entityTypes.USER, entityId: review.authorId },
    postType: postTypes.RECOMMENDATION,
    text: review.text,
    media: review.media,
    pageId: page.id,
    templateData: { reviewId: review.id, rating: review.rating },
    createdAt: review.createdAt,
    nationalityGroupId: page.nationalityGroupId,
    communityId: page.communityId,
    ...fields,
  });

function show(still: Still, variant: number): Picture {
  const [name, shape] = still.split(' ');
  const scene = scenes.find(each => each === name);
  return scene ? getPicture(scene, variant, isShape(shape) ? shape : undefined) : getClip('travel');
}

function createFromRow(row: PostRow, time: Time, pages: Map<string, Page>): Post {
  const [name, author, postType, hoursAgo, thanks, text, more = {}] = row;
  const { media = [], hood, templateData = {}, scheduledDate, ...fields } = more;
  const home = typeof author === 'string' ? getHomeOf(author) : pages.get(author.entityId);
  if (!home) throw new Error(`the post ${name} has no author`);
  const { communityId, nationalityGroupId } = home;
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

export function createPosts(time: Time, pages: Map<string, Page>, reviews: Map<string, Review>): Map<string, Post> {
  const written = talks.flatMap(({ posts }) => posts.map(row => createFromRow(row, time, pages)));
  const recommendations = [...reviews.values()].flatMap(review => {
    const page = pages.get(review.pageId);
    if (!page || !review.text) return [];
    const likers = someMembers(`${review.id} thanks`, review.rating * 2, page.communityId ?? undefined).map(memberId);
    return [createRecommendation(review, page, { likers, views: 20 + likers.length * 9 })];
  });
  return new Map([...written, ...recommendations].map(each => [each.id, each]));
}
