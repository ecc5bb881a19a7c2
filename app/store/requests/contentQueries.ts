import { compact, without } from '@/core/collections';
import { jobTypes } from '@/core/vocabulary/content';
import { allPlaceholderFilterType } from '@/core/vocabulary/filters';
import { groupRoleTypes, groupType } from '@/core/vocabulary/groups';
import { featuredTypes } from '@/core/vocabulary/suggestions';

import { apiClient } from './apiClient';
import {
  code,
  constant,
  date,
  encoded,
  field,
  flag,
  joined,
  list,
  number,
  spokenFlag,
  text,
  withDefault,
} from './fields';
import { paging, pagingBy } from './paging';
import { given, own, requestsThrough } from './requestsThrough';

/** The reads behind boards, lobbies, entity screens and saved items. */
const api = requestsThrough(apiClient);

const COMMENTS_PER_PAGE = 100;

/** A tag, several, or several joined by ",". */
type Tags = string | readonly string[] | null;

type SuggestedPagesFilter = { roles?: Tags; theme?: string | null; nationalityGroupId?: string | null };

export const pagesQueries = {
  getPages: api.get('/pages', { optional: { tags: encoded, roles: joined, featuredIn: text, ...paging, sort: text } }),
  getSuggestedPagesByTheme: given(
    ({ roles, theme, nationalityGroupId }: SuggestedPagesFilter) => ({
      tags: theme,
      featuredIn: roles || theme ? null : featuredTypes.SOLUTIONS,
      nationalOnly: nationalityGroupId && 'false',
    }),
    api.get('/pages', {
      optional: {
        ...paging,
        roles: list,
        tags: encoded,
        featuredIn: text,
        nationalityGroupId: text,
        nationalOnly: text,
      },
    }),
  ),
  getByCategory: api.get('/pages/', { query: { categoryId: text, ...paging } }),
  getPage: api.get('/pages/:pageId'),
  follows: given(
    ({ searchTerm }: { searchTerm?: string | null }) => ({ name: searchTerm }),
    api.get('/pages/:pageId/follows', { query: paging, optional: { excludeEventId: text, name: encoded } }),
  ),
  saves: api.get('/pages/:pageId/saves', { query: paging }),
  user: api.get('/pages/user/:userId', { query: paging }),
  getNewReviews: given(
    ({ reviewId }: { reviewId?: string | null }) => ({ referenceId: reviewId }),
    api.get('/pages/:pageId/references', { query: paging, optional: { referenceId: text } }),
  ),
  getOwned: api.get('/pages/user/:userId', { query: { userStatusType: constant(0), ...paging } }),
  getFollowed: api.get('/pages/user/:userId', { query: { userStatusType: constant(1), ...paging } }),
  getOwnedAndFollowed: api.get('/pages/user/:userId', { query: { userStatusType: constant(2), ...paging } }),
  getSuggestedPagesTags: api.get('/pages/distinctTags'),
};

const onlyGroups = { ...paging, groupType: constant(groupType.GROUP) };

export const groupsQueries = {
  getSuggested: given(
    ({ theme, tags }: { theme?: Tags; tags?: Tags }) => ({ tagsFilter: compact([theme, tags].flat()).join() }),
    api.get('/groups/', { query: onlyGroups, optional: { tagsFilter: encoded, featuredIn: text, sort: text } }),
  ),
  getSuggestedGroupsTags: api.get('/groups/distinctTags'),
  getManaged: api.get('/groups/user/:userId/', {
    query: { memberTypeFilter: constant(groupRoleTypes.OWNER), ...paging },
  }),
  getManagedAndRecent: api.get('/groups/user/:userId/', { query: onlyGroups }),
  getUserGroupsOrFeaturedGroups: own(api.get('/groups/userGroupsOrFeatured', { query: paging })),
  getMembered: api.get('/groups/user/:userId/', {
    query: { memberTypeFilter: constant(groupRoleTypes.IN_THE_GROUP), ...paging },
    optional: { groupType: text },
  }),
  getGroup: api.get('/groups/:groupId'),
  getMembers: given(
    ({ name, searchTerm }: { name?: string | null; searchTerm?: string | null }) => ({ name: name ?? searchTerm }),
    api.get('/groups/:groupId/members/', { query: paging, optional: { excludeEventId: text, name: encoded } }),
  ),
  getPendingMembers: api.get('/groups/:groupId/members/', {
    query: { memberTypeFilter: constant(groupRoleTypes.PENDING), ...paging },
    optional: { name: encoded },
  }),
  getHighlightedEntities: api.get('/groups/:groupId/recommended/', { query: pagingBy(20) }),
};

/** Working from home is chosen among the job tags, but travels on its own. */
const splitJobTags = ({ tags }: { tags?: Tags }) => {
  const all = typeof tags === 'string' ? tags.split(',') : (tags ?? []);
  return {
    workFromHome: all.includes(jobTypes.WORK_FROM_HOME),
    tags: without(all, jobTypes.WORK_FROM_HOME).join(),
  };
};

export const postsQueries = {
  getPosts: own(
    given(
      splitJobTags,
      api.get('/posts', {
        optional: {
          workFromHome: flag,
          tags: encoded,
          communityId: text,
          nationalityGroupId: text,
          nationalOnly: spokenFlag,
          postType: text,
          postTypes: joined,
          postSubType: text,
          ...paging,
          featuredIn: text,
          date,
          actors: joined,
          contextId: text,
          neighborhoodsIds: joined,
          startDate: date,
          endDate: date,
          minPrice: number,
          maxPrice: number,
          minRooms: number,
          maxRooms: number,
          activationId: text,
          active: flag,
          sort: text,
          minComments: number,
          maxComments: number,
          savedByUser: flag,
          isExclusive: flag,
          pageId: text,
          maxDistance: number,
          coordinates: list,
        },
      }),
    ),
    ({ savedByUser }) => Boolean(savedByUser),
  ),
  thankedBy: api.get('/posts/:postId/likes', { query: paging }),
  savedBy: api.get('/posts/:postId/savers', { query: paging }),
  getPost: api.get('/posts/:postId'),
  getDistinctTagsByPostTypeAndContext: api.get('/posts/distinctTags', {
    optional: { postType: text, contextId: text },
  }),
  getSavedPosts: api.get('/posts/saved/:userId', {
    optional: { postType: text, tags: encoded, contextId: text, ...paging },
  }),
  getComments: api.get('/posts/:postId/comments', { query: { perPage: withDefault(number, COMMENTS_PER_PAGE) } }),
  getHoodsByPosts: api.get('/posts/hoods', {
    optional: { communityId: text, tags: encoded, postType: text, postSubType: text, contextId: text, ...paging },
  }),
};

export const eventsQueries = {
  get: api.get('/events/', { query: paging, optional: { featuredIn: text } }),
  getSuggested: given(
    ({ theme }: { theme?: Tags }) => ({ tagsFilter: theme }),
    api.get('/events/suggested/', {
      query: paging,
      optional: {
        communityId: text,
        nationalityGroupId: text,
        nationalOnly: spokenFlag,
        neighborhoodsIds: joined,
        tagsFilter: list,
        fromStartDateTime: date,
        toEndDateTime: date,
      },
    }),
  ),
  getUserEvents: given(
    ({ userId = 'me' }: { userId?: string }) => ({ userId }),
    api.get('/events/user/:userId', { query: paging, optional: { userRoleFilter: code, timestampFilter: code } }),
  ),
  getHoods: api.get('/events/hoods', { optional: { communityId: text } }),
  getEvent: api.get('/events/:eventId'),
  getSuggestedEventsTags: api.get('/events/suggested/distinctTags'),
  getInviteesList: api.get('/events/:eventId/invitees/', { query: { inviteeRSVPFilter: code, ...paging } }),
};

/** Every community is asked for by naming none. */
const oneCommunity = field<string>(id => (id === allPlaceholderFilterType.id ? null : id));

export const listsQueries = {
  getLists: api.get('/lists/', {
    query: { ...paging, tags: joined },
    optional: { collaborative: flag, featuredIn: text, contextId: text, sort: text },
  }),
  getList: api.get('/lists/:listId', {
    optional: {
      sortBy: text,
      location: joined,
      filterByCommunityId: oneCommunity,
      withoutItems: withDefault(flag, true),
    },
  }),
  getListItems: api.get('/lists/:listId/items', {
    query: pagingBy(50),
    optional: { sortBy: text, isSlimDataRequest: flag, location: joined, filterByCommunityId: oneCommunity },
  }),
  getListItem: api.get('/lists/items/:listItemId'),
  getCommunitiesTotalItems: api.get('/lists/:listId/communitiesTotals'),
  getSavedLists: api.get('/lists/saved/:userId/', { query: paging }),
  getSavedListItems: api.get('/lists/items/saved/:userId/', { query: paging }),
  getListContributors: api.get('/lists/:listId/contributors', { query: paging }),
  getListSavers: api.get('/lists/:listId/savers', { query: paging }),
  getListItemSavers: api.get('/lists/:listId/:listItemId/savers', { query: paging }),
  getListItemVoters: api.get('/lists/:listId/:listItemId/voters', { query: paging }),
  getListItemComments: api.get('/lists/:listId/:listItemId/comments', {
    query: { perPage: withDefault(number, COMMENTS_PER_PAGE) },
  }),
  isListHasPageItem: api.get('/lists/:listId/itemExists', { query: { pageId: text } }),
};

export const themesQueries = {
  getUserSavedItemsByThemes: api.get('/themes/user/:userId', {
    query: paging,
    optional: { themes: joined, entityTypes: joined, featured: flag },
  }),
  getItemsByThemes: api.get('/themes/', {
    query: paging,
    optional: {
      themes: joined,
      entityTypes: joined,
      featured: flag,
      featuredIn: text,
      tags: list,
      isDistinctEntityTypes: flag,
      tagsToExclude: list,
    },
  }),
};

export const reviewsQueries = {
  getReview: api.get('/reviews/:reviewId'),
  getReviews: api.get('/reviews', { optional: { ...paging, pageId: text, userId: text } }),
};
