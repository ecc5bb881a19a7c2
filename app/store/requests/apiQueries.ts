import { friendshipStatusType } from '@/core/vocabulary/members';

import { apiClient } from './apiClient';
import {
  eventsQueries,
  groupsQueries,
  listsQueries,
  pagesQueries,
  postsQueries,
  reviewsQueries,
  themesQueries,
} from './contentQueries';
import { code, constant, date, encoded, flag, joined, list, number, text, unchanged, withDefault } from './fields';
import { paging, pagingBy } from './paging';
import { given, own, requestsThrough } from './requestsThrough';

/** Every read that the app sends to the main API. */
const api = requestsThrough(apiClient);

const authQueries = {
  getSuggestedCountries: api.get('/nationalityGroups/suggestedCountries'),
  getFacebookProfileImage: api.get('/auth/getFacebookProfileImage/', { query: { accessToken: text } }),
  /** Asks the server to send the e-mail that resets the password. */
  forgotPassword: api.get('/auth/forgotPassword/', { query: { email: encoded } }),
  isEmailAddressExists: api.get('/auth/isEmailAddressExists/:email'),
  getCommunitySettings: api.get('/flow/communitySettings/:communityId'),
  matchedCommunity: api.get('/communities/matchedCommunity/', {
    optional: {
      originCountryCode: code,
      destinationCountryCode: code,
      nationalityGroupId: text,
      destinationCityId: text,
    },
  }),
  matchedNationality: api.get('/nationalityGroups/byOriginAndDestination/', {
    optional: { originCode: code, destinationCode: code },
  }),
};

const activationsQueries = {
  getActivation: api.get('/activations/:activationId'),
  getActivations: api.get('/activations/journey/:userId', { query: paging }),
};

const carouselsQueries = {
  getCarousels: api.get('/carousels', {
    optional: { targeting: text, ...paging, nationalityGroupId: text, communityId: text },
  }),
  getEntities: api.get('/carousels/:id/entities/', { query: paging, optional: { communityId: text } }),
};

const friendshipsQueries = {
  friends: own(
    given(
      ({ userId }: { userId?: string | null }) => ({ userId: userId || 'me' }),
      api.get('/friendships/friends/:userId', {
        optional: {
          excludePageId: text,
          excludeGroupId: text,
          excludeEventId: text,
          excludeMutual: flag,
          searchTerm: encoded,
          ...paging,
        },
      }),
    ),
    ({ userId }) => !userId,
  ),
  mutual: api.get('/friendships/mutual/:id', { query: paging }),
  requests: api.get('/friendships/friendRequests', { query: paging }),
  recommended: api.get('/friendships/recommended', { query: paging }),
};

/** The variants of the personal feed. */
const personalized = unchanged<boolean | 'v1' | 'v2' | 'v3'>();

const communityFeed = {
  query: paging,
  optional: { contextId: text, communityId: text, contextCountryCode: list },
};
const wholeCommunityFeed = api.get('/feeds/community/', communityFeed);
const communityFeedOfOneType = given(
  ({ communityId, postType }: { communityId: string; postType: string }) => ({ feed: `${communityId}_${postType}` }),
  api.get('/feeds/community/:feed', communityFeed),
);

const feedQueries = {
  neighborhood: api.get('/feeds/neighborhood/:neighborhoodId', { query: paging }),
  news: own(
    api.get('/feeds/newsfeed', {
      query: paging,
      optional: { communityId: text, contextCountryCode: list, personalized, v: text },
    }),
  ),
  nationality: own(api.get('/feeds/nationality_group/:nationalityGroupId', { query: paging, optional: { v: text } })),
  community: own(
    ({ communityId, postType, ...params }: Parameters<typeof wholeCommunityFeed>[0] & { postType?: string }) =>
      communityId && postType
        ? communityFeedOfOneType({ communityId, postType, ...params })
        : wholeCommunityFeed({ communityId, ...params }),
  ),
  /** The feed of one group, page or member. */
  entity: api.get('/feeds/activities/:id', { query: paging, optional: { personalized, firstPostId: text } }),
};

const profileQueries = {
  getProfile: api.get('/users/:userId'),
};

const notificationsQueries = {
  notifications: api.get('/feeds/notification', { query: paging }),
};

const commentsQueries = {
  likedBy: api.get('/comments/:commentId/likes'),
};

const usersQueries = {
  around: given(
    ({ type }: { type?: string }) => ({ locationType: type }),
    api.get('/users/around', { optional: { locationType: text, latitude: number, longitude: number, ...paging } }),
  ),
  getUserHookedEntities: own(
    api.get('/users/hookedEntities', {
      optional: { ownedEntitiesTypes: list, hookedEntitiesTypes: list, ...paging },
    }),
  ),
  getChatStatus: api.get('/users/chat/status/', { query: { chatUserIds: list } }),
  getStatusWithFriendshipStatus: api.get('/users/chat/statusWithFriendshipStatus/', { query: { chatUserIds: list } }),
  getReferrers: api.get('/users/referrers', { optional: { ...pagingBy(100), withRedeemedCount: constant('true') } }),
  getUserTotals: api.get('/users/:userId/totals'),
  getHoodsByUsers: api.get('/users/hoods', { optional: { ...paging, communityId: text } }),
  /** Friends and others are asked for apart; with both chosen, or neither, everyone is. */
  getUsers: given(
    ({ friendshipStatuses }: { friendshipStatuses?: readonly number[] | null }) => ({
      friends: friendshipStatuses?.length === 1 ? String(friendshipStatuses[0] === friendshipStatusType.FRIENDS) : null,
    }),
    api.get('/users', {
      optional: {
        contextCountryCode: list,
        communityId: text,
        crossCommunity: flag,
        neighborhoodsIds: joined,
        genders: joined,
        friends: text,
        relationshipStatuses: joined,
        minAge: number,
        maxAge: number,
        roles: list,
        minCreatedAt: date,
        maxCreatedAt: date,
        ...paging,
      },
    }),
  ),
  getConnectedAccounts: api.get('/users/connectedAccounts'),
};

const neighborhoodsQueries = {
  getNeighborhoods: api.get('/neighborhoods', {
    query: paging,
    optional: {
      populated: withDefault(flag, true),
      firstNeighborhoodId: text,
      destinationTagNames: list,
      googlePlaceId: text,
    },
  }),
  getNeighborhoodEntities: api.get('/neighborhoods/:neighborhoodId/entities', {
    query: paging,
    optional: { entityType: text, entitySubType: text, savedByUserId: text },
  }),
};

const scheduledPostsQueries = {
  getPosts: own(api.get('/scheduledPosts', { optional: { postType: text, ...paging } })),
};

const solutionsQueries = {
  getTree: api.get('/solutionTrees'),
  getSections: api.get('/solutionTrees/withSections'),
};

const storiesQueries = {
  getStories: api.get('/stories', { optional: paging }),
};

const mediaQueries = {
  /** Has the server fetch a picture that is online already; the answer is its new address. */
  upload: api.post('/uploads/media', { body: { mediaUrl: text, entityType: text } }),
};

const userPresetsQueries = {
  getUserPresets: own(api.get('/userPresets/user/me', { optional: { entityType: text, postType: text } })),
};

const regionsQueries = {
  getRegions: api.get('/regions', { query: paging, optional: { ids: joined } }),
};

export const apiQueries = {
  auth: authQueries,
  activations: activationsQueries,
  carousels: carouselsQueries,
  friendships: friendshipsQueries,
  feed: feedQueries,
  profile: profileQueries,
  pages: pagesQueries,
  groups: groupsQueries,
  posts: postsQueries,
  notifications: notificationsQueries,
  events: eventsQueries,
  comments: commentsQueries,
  users: usersQueries,
  lists: listsQueries,
  themes: themesQueries,
  neighborhoods: neighborhoodsQueries,
  scheduledPosts: scheduledPostsQueries,
  solutions: solutionsQueries,
  stories: storiesQueries,
  media: mediaQueries,
  reviews: reviewsQueries,
  userPresets: userPresetsQueries,
  regions: regionsQueries,
};

export type ApiQueries = typeof apiQueries;
