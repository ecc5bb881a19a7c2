import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { Reference } from './groups';
import { idOf } from './ids';
import type { Page, Review } from './pages';
import type { Picture } from './pictures';
import type { Address } from './places';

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
  /** Taken out of the feeds; its board keeps it. */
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
