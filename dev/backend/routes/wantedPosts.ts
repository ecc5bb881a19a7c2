import { entityTypes } from '@/core/vocabulary/content';

import type { World } from '../world';
import { split, type Asked } from './asked';
import { communities } from '../world/communities';
import { getPublication, isWaiting, type Post } from '../world/posts';
import { isOpenTo } from './records/group';
import { getComments } from './records/post';
import { topics } from '../world/topics';
import { getSavers, type Scope } from './records/scope';
import { neighborhoods } from '../world/places';

export const newestFirst = ({ posts }: World) =>
  [...posts.values()].sort((one, other) => getPublication(other).localeCompare(getPublication(one)));

/** Published posts of the viewer's nationality group, without those of closed groups that the viewer isn't in. */
export function getVisiblePosts({ viewer, world }: Scope): Post[] {
  const isOpen = ({ context }: Post) => {
    const group = world.groups.get(context?.entityId ?? '');
    return !group || isOpenTo({ viewer }, group);
  };
  return newestFirst(world).filter(
    post => post.nationalityGroupId === viewer.nationalityGroupId && !isWaiting(post) && isOpen(post),
  );
}

type Filter = (post: Post, value: string, asked: Asked) => boolean;

const template = ({ templateData }: Post, field: string) => Number(templateData[field] ?? NaN);

const countComments = (post: Post, asked: Asked) =>
  getComments(asked, { entityType: entityTypes.POST, entityId: post.id }).length;

const isAmong = (value: string, wanted: string | null | undefined) => split(value).includes(wanted ?? '');

const KILOMETRES_PER_DEGREE = 111;

/** What the request for posts may narrow, by the names in its address; others leave the list as it is. */
const filters: Record<string, Filter> = {
  // A topic stands for all that belongs to it.
  tags: ({ tags }, value) =>
    tags.some(
      tag => isAmong(value, tag) || topics.some(each => isAmong(value, each.tags[0]) && each.subTags.includes(tag)),
    ),
  workFromHome: ({ templateData }) => templateData.workFromHome === true,
  communityId: ({ communityId }, value) => communityId === value,
  nationalityGroupId: ({ nationalityGroupId }, value) => nationalityGroupId === value,
  postType: ({ postType }, value) => postType === value,
  postTypes: ({ postType }, value) => isAmong(value, postType),
  postSubType: ({ postSubType }, value) => postSubType === value,
  featuredIn: ({ isFeatured }) => isFeatured,
  actors: ({ author }, value) => isAmong(value, author.entityId),
  contextId: ({ context, communityId, nationalityGroupId }, value) =>
    [context?.entityId, communityId, nationalityGroupId].includes(value),
  neighborhoodsIds: ({ address }, value) =>
    neighborhoods.some(({ id, street }) => isAmong(value, id) && address?.fullAddress.startsWith(street)),
  startDate: (post, value) => String(post.templateData.endDate ?? value) >= value,
  endDate: (post, value) => String(post.templateData.startDate ?? value) <= value,
  minPrice: (post, value) => template(post, 'price') >= Number(value),
  maxPrice: (post, value) => template(post, 'price') <= Number(value),
  minRooms: (post, value) => template(post, 'rooms') >= Number(value),
  maxRooms: (post, value) => template(post, 'rooms') <= Number(value),
  activationId: ({ templateData }, value) => templateData.activationId === value,
  active: ({ active }) => active,
  minComments: (post, value, asked) => countComments(post, asked) >= Number(value),
  maxComments: (post, value, asked) => countComments(post, asked) <= Number(value),
  savedByUser: ({ id }, _, { viewer, world }) =>
    getSavers(world, { entityType: entityTypes.POST, entityId: id }).includes(viewer.id),
  isExclusive: ({ templateData }) => templateData.isVardumExclusive === true,
  pageId: ({ pageId }, value) => pageId === value,
  // A post without an address is where its community is.
  coordinates: ({ address, communityId }, value, { query }) => {
    const [longitude = 0, latitude = 0] = value.split(',').map(Number);
    const place = address?.coordinates ?? communities.find(({ id }) => id === communityId)?.location;
    if (!place) return false;
    const degrees = Math.hypot(place[0] - longitude, place[1] - latitude);
    return degrees * KILOMETRES_PER_DEGREE <= Number(query.maxDistance || Infinity);
  },
};

/** The posts that the request asks for. */
export const getPosts = (asked: Asked) =>
  Object.entries(asked.query).reduce(
    (posts, [name, value]) => posts.filter(post => filters[name]?.(post, value, asked) ?? true),
    getVisiblePosts(asked),
  );
