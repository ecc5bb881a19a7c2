import { getDeviceInfoForRegistration, getDeviceType, getDeviceUUID } from '@/core/device';
import type { UserPresetRecord, UserSettings } from '@/core/records/member';
import { joinArrayToString } from '@/core/text/serverValues';
import { storyActions } from '@/core/vocabulary/screenTargets';

import { apiClient } from './apiClient';
import {
  code,
  constant,
  date,
  encoded,
  flag,
  joined,
  list,
  number,
  text,
  unchanged,
  whenPresent,
  withDefault,
} from './fields';
import { noteChange, noteCommand } from './readUpToDate';
import { given, requestsThrough } from './requestsThrough';

/** Every write that the app sends to the main API. Reads that are on their way hear of it. */
const api = requestsThrough(apiClient, noteCommand);

/** Thanks, votes, comments and the like. They bring nothing to the member's own lists, which don't wait for them. */
const remark = requestsThrough(apiClient, noteChange);

/** What the app sends of its own accord or for a later command, and no read tells of. */
const upkeep = requestsThrough(apiClient);

/** What each way of signing up tells, and what all of them tell. */
type SignUpDetails = {
  email?: string;
  password?: string;
  accessToken?: string;
  appleIdToken?: string;
  appleId?: string;
  firstName?: string | null;
  lastName?: string | null;
  originCountryCode?: string | number | null;
  originPlaceSearchCountryFilter?: string | null;
  originCountryName?: string | null;
  destinationCountryCode?: string | number | null;
  destinationCountryName?: string | null;
  settings?: { language?: string | null };
  referrer?: { id?: string; linkType?: string; refData?: unknown } | null;
};

const withDeviceInfo = (details: SignUpDetails) => ({ ...details, deviceInfo: getDeviceInfoForRegistration() });

const authCommands = {
  signIn: upkeep.post('/auth/login', { body: (credentials: { email: string; password: string }) => credentials }),
  fbSignIn: upkeep.post('/auth/fbLogin', { body: { accessToken: text } }),
  appleSignIn: upkeep.post('/auth/appleLogin', {
    body: (credentials: Pick<SignUpDetails, 'firstName' | 'lastName' | 'appleIdToken' | 'appleId'>) => credentials,
  }),
  logout: upkeep.post('/auth/logout'),
  signUp: upkeep.post('/auth/signup', { body: withDeviceInfo }),
  fbSignUp: upkeep.post('/auth/fbSignup', { body: withDeviceInfo }),
  appleSignUp: upkeep.post('/auth/appleSignup', { body: withDeviceInfo }),
  addDeviceToken: upkeep.post('/users/deviceToken', {
    body: ({ token }: { token: string }) => ({ token, deviceType: getDeviceType(), deviceId: getDeviceUUID() }),
  }),
  removeDeviceToken: upkeep.delete('/users/deviceToken', { body: { token: text } }),
  changePassword: upkeep.put('/users/changePassword', {
    body: { oldPassword: withDefault(text, ''), newPassword: text },
  }),
  impersonate: upkeep.post('/auth/impersonate', { body: { userId: text } }),
  impersonateBeam: upkeep.post('/auth/impersonate/beam', { optional: { nationalityGroupId: text, communityId: text } }),
  refreshUserData: upkeep.post('/flow/init', { body: () => ({ deviceType: getDeviceType() }) }),
  onboarded: upkeep.post('/flow/onboarded'),
};

const friendshipsCommands = {
  invite: api.post('/friendships/invite', { body: { toIds: joined } }),
  approve: api.post('/friendships/approve', { body: { toId: text } }),
  unfriend: api.post('/friendships/unfriend', { body: { toId: text } }),
};

const postsCommands = {
  create: api.post('/posts', {
    body: {
      contextId: text,
      contextType: text,
      text,
      postType: text,
      mediaGallery: unchanged(),
      title: text,
      scrapedUrlId: text,
      sharedEntityType: text,
      sharedEntityId: text,
      isAddressGooglePlaceId: flag,
      locationId: text,
      postSubType: text,
      tags: joined,
      templateData: unchanged(),
      pageId: text,
      url: text,
      phoneNumber: text,
      publisherId: text,
      publisherType: text,
      scheduledDate: date,
      contextCountryCode: list,
    },
  }),
  edit: api.put('/posts/:postId/withHistory', {
    body: {
      text,
      postType: text,
      mediaGallery: unchanged(),
      title: text,
      scrapedUrlId: text,
      locationId: text,
      postSubType: text,
      tags: joined,
      templateData: unchanged(),
      pageId: text,
      scheduledDate: date,
      isScheduled: flag,
      active: flag,
      contextCountryCode: list,
      translatedLanguage: text,
    },
  }),
  like: remark.post('/posts/:postId/likes', { body: {} }),
  unlike: remark.delete('/posts/:postId/likes'),
  delete: api.delete('/posts/:postId', { body: { isScheduled: flag } }),
  removeFromFeed: api.put('/posts/:postId/removeFromFeed'),
  pin: api.post('/posts/:postId/pin'),
  unpin: api.post('/posts/:postId/unpin'),
  /** "1" raises the post, "-1" lowers it. */
  contentQuality: remark.put('/posts/:postId/cq', { body: { direction: text } }),
};

const reportsCommands = {
  create: remark.post('/reports/create', {
    body: { entityId: text, entityType: text, reportType: code, description: withDefault(text, '') },
  }),
};

const uploadsCommands = {
  gettoken: upkeep.post('/uploads/gettoken', { body: { entityType: text, filename: text } }),
  getImageObject: upkeep.post('/uploads/mediaObject', { body: { mediaUrl: text, width: number, height: number } }),
};

/** What changes; null empties a field. Names that only the screens show are not sent. */
type EditedProfile = {
  name?: { firstName?: string | null; lastName?: string | null };
  /** A day, as "YYYY-MM-DD". */
  birthday?: string | null;
  settings?: UserSettings;
  /** Codes of `relationshipType` and `genderType`. */
  relationship?: number | null;
  numOfKids?: number | null;
  gender?: number | null;
  workDetails?: { place?: string | null; title?: string | null };
  user?: {
    name?: string;
    journey?: {
      arrivedDate?: string | null;
      origin?: string | null;
      originGoogleId?: string | null;
      currentlyLiveIn?: string | null;
      currentlyLiveInId?: string | null;
      originCountryName?: string | null;
      originPlaceSearchCountryFilter?: string | null;
      destinationCityName?: string | null;
      destinationCityGooglePlaceId?: string | null;
      destinationCityId?: string | null;
      destinationCountryName?: string | null;
      destinationCountryCode?: number | string | null;
      destinationCountryAlpha2?: string | null;
    };
  };
  bio?: string | null;
  communityId?: string | null;
};

const profileCommands = {
  editProfile: given(
    ({ id = 'me' }: { id?: string }) => ({ id }),
    api.put('/users/:id/profile', {
      body: ({ name, settings = {}, workDetails, user, ...profile }: EditedProfile) => ({
        firstName: name?.firstName,
        lastName: name?.lastName,
        birthday: profile.birthday,
        relationship: profile.relationship,
        numOfKids: profile.numOfKids,
        gender: profile.gender,
        settings,
        workPlace: workDetails?.place,
        workTitle: workDetails?.title,
        journeyArrivedDate: user?.journey?.arrivedDate,
        originGoogleId: user?.journey?.originGoogleId,
        neighborhoodId: user?.journey?.currentlyLiveInId,
        originCountryName: user?.journey?.originCountryName,
        originPlaceSearchCountryFilter: user?.journey?.originPlaceSearchCountryFilter,
        destinationCityName: user?.journey?.destinationCityName,
        destinationCityGooglePlaceId: user?.journey?.destinationCityGooglePlaceId,
        destinationCityId: user?.journey?.destinationCityId,
        destinationCountryName: user?.journey?.destinationCountryName,
        destinationCountryCode: user?.journey?.destinationCountryCode,
        destinationCountryAlpha2: user?.journey?.destinationCountryAlpha2,
        bio: profile.bio,
        communityId: profile.communityId,
      }),
    }),
  ),
  editImage: api.put('/users/:userId/media', { body: { imageUrl: text } }),
};

type NewComment = {
  contextEntity: { type: string; id: string };
  text?: string;
  mediaUrl?: string | null;
  extraMediaInfo?: object | null;
  publisherType?: string;
  publisherId?: string;
};

const commentsCommands = {
  create: remark.post('/comments', {
    body: ({ contextEntity, text, mediaUrl, extraMediaInfo, publisherType, publisherId }: NewComment) => ({
      entityType: contextEntity.type,
      entityId: contextEntity.id,
      text,
      mediaUrl,
      extraMediaInfo,
      publisherType,
      publisherId,
    }),
  }),
  like: remark.post('/comments/:commentId/likes', { body: {} }),
  unlike: remark.delete('/comments/:commentId/likes'),
  delete: remark.delete('/comments/:commentId'),
  edit: remark.put('/comments/:commentId', { body: { text } }),
};

const pagesCommands = {
  create: api.post('/pages', {
    body: {
      name: text,
      claimed: flag,
      about: text,
      isAddressGooglePlaceId: flag,
      googleId: text,
      addressLine2: text,
      phoneNumber: text,
      website: text,
      tags: joined,
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      contextCountryCode: list,
      spokenLanguages: list,
      createWithoutOwnership: whenPresent(flag),
    },
  }),
  edit: api.put('/pages/:pageId', {
    body: {
      pageId: text,
      name: text,
      about: text,
      isAddressGooglePlaceId: flag,
      googleId: text,
      addressLine2: text,
      phoneNumber: text,
      website: text,
      tags: joined,
      openingHours: unchanged(),
      contextCountryCode: list,
      translatedLanguage: text,
      spokenLanguages: list,
    },
  }),
  editImage: api.put('/pages/:pageId/media', { body: { mediaUrl: text, extraMediaInfo: unchanged() } }),
  delete: api.delete('/pages/:pageId'),
  claim: api.put('/pages/:pageId/claim', { body: { claimerText: text } }),
  addFollowers: api.post('/pages/:pageId/follows', { body: { userIds: joined } }),
  unfollow: api.delete('/pages/:pageId/follows'),
  addReview: api.post('/pages/:pageId/reviews/', { body: { pageId: text, text } }),
  followMany: api.post('/pages/user/:userId/follow', {
    body: ({ pageIds }: { pageIds: string | readonly string[] }) => ({ pagesIds: joinArrayToString(pageIds) }),
  }),
};

const groupsCommands = {
  create: api.post('/groups', {
    body: {
      name: text,
      privacyType: text,
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      membersIds: joined,
      description: text,
      tags: joined,
      contextCountryCode: list,
    },
  }),
  editImage: api.put('/groups/:groupId/media', { body: { mediaUrl: text, extraMediaInfo: unchanged() } }),
  edit: api.put('/groups/:groupId', {
    body: {
      groupId: text,
      tags: withDefault(joined, []),
      name: text,
      description: text,
      rules: withDefault(unchanged<string | readonly object[]>(), ''),
      privacyType: text,
      contextCountryCode: list,
      hideMemberList: withDefault(flag, false),
      headerItems: withDefault(joined, []),
      allowedPostTypes: withDefault(joined, []),
    },
  }),
  join: api.put('/groups/:groupId/join/', { body: { groupId: text } }),
  leave: api.put('/groups/:groupId/leave/', { body: { groupId: text } }),
  delete: api.delete('/groups/:groupId'),
  addMembers: api.post('/groups/:groupId/members', { body: { groupId: text, membersIds: joined } }),
  changeMembersRole: api.put('/groups/:groupId/members', {
    body: { groupId: text, membersIds: joined, memberType: text },
  }),
  removeMembers: api.delete('/groups/:groupId/members', { query: { membersIds: joined } }),
  highlightEntity: api.put('/groups/:groupId/recommended/', { body: { entityId: text, entityType: text } }),
  dehighlightEntity: api.delete('/groups/:groupId/recommended/', { query: { entityId: text } }),
  follow: api.post('/groups/follow', { body: { groupsIds: list } }),
};

const notificationsCommands = {
  /** One notification as read, or all of them as seen. */
  markItems: remark.post('/feeds/notification/markItems', {
    body: (marks: { markRead?: string; markSeen?: 'true' }) => marks,
  }),
};

const scrapingCommands = {
  scrapeUrl: upkeep.get('/scrapedUrls/preview', { query: { url: encoded } }),
};

const inboxCommands = {
  getIdentityToken: upkeep.post('/flow/getChatToken', { body: { nonce: text } }),
};

const eventsCommands = {
  create: api.post('/events', {
    body: {
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      name: text,
      website: text,
      startTime: date,
      endTime: date,
      privacyType: text,
      description: text,
      tags: joined,
      googleId: text,
      hostEntityId: text,
      hostEntityType: text,
      contextId: text,
      contextType: text,
      contextCountryCode: list,
      hostType: text,
    },
  }),
  edit: api.put('/events/:eventId', {
    body: {
      name: text,
      website: text,
      startTime: date,
      endTime: date,
      googleId: text,
      tags: joined,
      description: text,
      privacyType: text,
      hostEntityId: text,
      hostEntityType: text,
      contextCountryCode: list,
      hostType: text,
    },
  }),
  editImage: api.put('/events/:eventId/media', { body: { mediaUrl: text, extraMediaInfo: unchanged() } }),
  setRSVP: api.put('/events/:eventId/RSVP/:rsvpStatus'),
  addInvitees: api.post('/events/:eventId/invitees', { body: { eventId: text, inviteesIds: joined } }),
  delete: api.delete('/events/:eventId'),
};

type WaitingMember = { userId?: string; fromCountry?: unknown; toCountry?: unknown; email?: string | null };

const waitingListCommands = {
  add: api.post('/waitingList', {
    body: ({ userId, fromCountry, toCountry, email = '' }: WaitingMember) => ({
      userId,
      fromCountry,
      toCountry,
      email,
      deviceInfo: getDeviceInfoForRegistration(),
    }),
  }),
};

const usersCommands = {
  chatBlockUser: api.post('/users/:chatParticipantId/chat/block/'),
  chatUnblockUser: api.post('/users/:chatParticipantId/chat/unblock/'),
  chatAllowUser: api.post('/users/:chatParticipantId/chat/allow/'),
  setBadgeNumber: upkeep.post('/users/me/setBadge', { body: { badgeNumber: number } }),
  verifyEmail: api.post('/users/verifyEmail', { body: { emailToValidate: text } }),
  changeEmail: api.put('/users/changeEmail', { body: { email: text } }),
  delete: api.delete('/users/:userId'),
  setInstagramToken: api.post('/users/instagramToken', { body: { code: text } }),
  deleteInstagramToken: api.delete('/users/instagramToken', { body: { token: text } }),
};

const listsCommands = {
  create: api.post('/lists', {
    body: {
      contextId: text,
      contextType: text,
      name: text,
      description: text,
      collaborative: flag,
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      publisherId: text,
      publisherType: text,
      items: unchanged(),
      tags: joined,
      viewType: text,
      contextCountryCode: list,
      regionIds: whenPresent(list),
    },
  }),
  edit: api.put('/lists/:listId', {
    body: {
      name: text,
      description: text,
      collaborative: flag,
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      items: unchanged(),
      tags: joined,
      viewType: text,
      contextCountryCode: list,
      regionIds: whenPresent(list),
    },
  }),
  delete: api.delete('/lists/:listId'),
  vote: remark.post('/lists/:listId/:listItemId/vote'),
  unVote: remark.delete('/lists/:listId/:listItemId/vote'),
  addItemToList: api.post('/lists/:listId/item', {
    body: {
      title: text,
      description: text,
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      scrapedUrlId: text,
      pageId: text,
      isAddressGooglePlaceId: flag,
      googlePlaceId: text,
      publisherId: text,
      publisherType: text,
      phoneNumber: text,
      filterByCommunityId: text,
      tags: joined,
    },
  }),
  editListItem: api.put('/lists/:listId/:listItemId', {
    body: {
      title: text,
      description: text,
      mediaUrl: text,
      extraMediaInfo: unchanged(),
      scrapedUrlId: text,
      pageId: text,
      isAddressGooglePlaceId: flag,
      googlePlaceId: text,
      publisherId: text,
      publisherType: text,
    },
  }),
  deleteListItem: api.delete('/lists/:listId/:listItemId', { optional: { filterByCommunityId: text } }),
};

const themesCommands = {
  save: api.post('/entities/save', {
    body: {
      entityType: text,
      entityId: text,
      contextEntityId: text,
      contextEntityType: text,
      tags: joined,
      isPrivate: constant(false),
    },
  }),
  unsave: api.delete('/entities/unsave', { query: { entityId: text, entityType: text } }),
};

const refProgramCommands = {
  redeem: api.post('/refProgram/redeemRequest', { body: { requesterEmail: text, userIdsToRedeem: list } }),
};

const chatCommands = {
  hideMessage: api.post('/chatMessages/:messageId/hide'),
};

const story = {
  preText: text,
  text,
  media: unchanged(),
  rank: number,
  communityId: text,
  nationalityGroupId: text,
  contextCountryCode: list,
  screenName: text,
  screenParams: unchanged(),
  actionType: withDefault(text, storyActions.NAVIGATE),
  active: withDefault(flag, true),
  translatedLanguage: text,
};

const storiesCommands = {
  create: api.post('/stories', { body: story }),
  edit: api.put('/stories/:storyId', { body: story }),
  delete: api.delete('/stories/:storyId'),
};

type SentReview = {
  /** One to five stars. */
  rating?: number;
  text?: string | null;
  mediaGallery?: { mediaUrl: string }[];
  pageId?: string;
  /** Where it is written: the type is a value of `reviewContextTypes`. */
  contextId?: string;
  contextType?: string;
  publisherId?: string;
  publisherType: string;
};

const onlyReview = ({ data }: { data: SentReview }) => data;

const reviewsCommands = {
  create: api.post('/reviews', { body: onlyReview }),
  edit: api.put('/reviews/:reviewId', { body: onlyReview }),
  delete: api.delete('/reviews/:reviewId'),
};

const onlyPreset = ({ data }: { data: Partial<UserPresetRecord> }) => data;

const userPresetsCommands = {
  create: api.post('/userPresets', { body: onlyPreset }),
  edit: api.put('/userPresets/:presetId', { body: onlyPreset }),
  delete: api.delete('/userPresets/:presetId'),
};

export const apiCommands = {
  auth: authCommands,
  friendships: friendshipsCommands,
  posts: postsCommands,
  reports: reportsCommands,
  uploads: uploadsCommands,
  profile: profileCommands,
  comments: commentsCommands,
  pages: pagesCommands,
  groups: groupsCommands,
  notifications: notificationsCommands,
  scraping: scrapingCommands,
  inbox: inboxCommands,
  events: eventsCommands,
  waitingList: waitingListCommands,
  users: usersCommands,
  lists: listsCommands,
  themes: themesCommands,
  refProgram: refProgramCommands,
  chat: chatCommands,
  stories: storiesCommands,
  reviews: reviewsCommands,
  userPresets: userPresetsCommands,
};

export type ApiCommands = typeof apiCommands;
