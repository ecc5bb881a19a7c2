import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { pageRoleTypes } from '@/core/vocabulary/pages';
import { suggestedSolutionsTypes } from '@/core/vocabulary/solutions';
import { featuredTypes } from '@/core/vocabulary/suggestions';
import type { QueryDescriptor } from '@/store/requests/apiQuery';

export type CarouselKind = {
  type: string;
  entityType: string;
  /** The name of the heading in the catalog. */
  header: string;
  describe: (tag: string) => QueryDescriptor;
};

const { SUGGESTED_LISTS, SUGGESTED_EXPERTS, SUGGESTED_GUIDES, SUGGESTED_GROUPS, SUGGESTED_COMMUNITY_POSTS } =
  suggestedSolutionsTypes;
const { LIST, PAGE, POST, GROUP } = entityTypes;
const { GUIDE, STATUS_UPDATE, NEWS, PROMOTION, TIP_REQUEST } = postTypes;

const recommend = (tag: string) => ({
  featuredIn: featuredTypes.SOLUTIONS,
  tags: [tag],
  perPage: 10,
  sort: 'rank',
});

/** What is recommended for a solution, a carousel of each, in their order. */
export const carouselKinds: CarouselKind[] = [
  {
    type: SUGGESTED_LISTS,
    entityType: LIST,
    header: 'lists',
    describe: tag => ({ domain: 'lists', key: 'getLists', params: recommend(tag) }),
  },
  {
    type: SUGGESTED_EXPERTS,
    entityType: PAGE,
    header: 'pages',
    describe: tag => ({
      domain: 'pages',
      key: 'getPages',
      params: { ...recommend(tag), roles: [pageRoleTypes.EXPERT] },
    }),
  },
  {
    type: SUGGESTED_GUIDES,
    entityType: POST,
    header: 'guides',
    describe: tag => ({ domain: 'posts', key: 'getPosts', params: { ...recommend(tag), postType: GUIDE } }),
  },
  {
    type: SUGGESTED_GROUPS,
    entityType: GROUP,
    header: 'groups',
    describe: tag => ({ domain: 'groups', key: 'getSuggested', params: recommend(tag) }),
  },
  {
    type: SUGGESTED_COMMUNITY_POSTS,
    entityType: POST,
    header: 'posts',
    describe: tag => ({
      domain: 'posts',
      key: 'getPosts',
      params: { ...recommend(tag), postTypes: [STATUS_UPDATE, NEWS, PROMOTION, TIP_REQUEST] },
    }),
  },
];
