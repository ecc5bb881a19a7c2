import type { CommentRecord, CommentThread } from '@/core/records/comment';
import type { ActorRecord, IdentityRecord, ItemEntry, LinkPreview, MediaRecord } from '@/core/records/common';
import type {
  EventRecord,
  GroupRecord,
  ListItemRecord,
  ListItemThread,
  ListRecord,
  OpenedPage,
  PageRecord,
  ReviewRecord,
  RsvpCounts,
  SentList,
  TransferQuotes,
} from '@/core/records/community';
import type {
  AppTotals,
  CommunityRecord,
  CommunitySettings,
  MemberMedia,
  MemberRecord,
  NationalityGroupRecord,
  NeighborhoodRecord,
  SavedThemeTotal,
  UserPresetRecord,
  ProfileEdit,
  ProfileRecord,
  UserRecord,
  UserTotals,
} from '@/core/records/member';
import type { NotificationRecord } from '@/core/records/notification';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
import type { SolutionRecord } from '@/core/records/schemes';
import type { StoryRecord } from '@/core/records/story';
import type { ChatStatus } from '@/core/vocabulary/chat';

/** The member who signs in; the token stands beside it in the envelope. */
export type AuthAnswer = { user: UserRecord; newUser?: boolean };

/** Everything about the member's session, asked for at the start and on each return. */
export type FlowInitData = {
  user: UserRecord;
  token: string;
  community?: CommunityRecord;
  nationalityGroup?: NationalityGroupRecord;
  featureFlags?: Record<string, boolean>;
  tempLocked?: unknown;
  unseenNotifications?: number;
  friendRequests?: number;
  totals?: AppTotals & { savedThemes?: SavedThemeTotal[] };
};

type GroupMembership = { membersCount: number; pendingCount: number; members?: { memberType: string }[] };

type UploadToken = { params: { key: string; [field: string]: string }; uploadEndpoint: string };

/** What the `data` of a command's answer holds, where the app reads it. */
export type CommandAnswers = {
  'auth.signIn': AuthAnswer;
  'auth.fbSignIn': AuthAnswer;
  'auth.appleSignIn': AuthAnswer;
  'auth.signUp': AuthAnswer;
  'auth.fbSignUp': AuthAnswer;
  'auth.appleSignUp': AuthAnswer;
  'auth.impersonate': AuthAnswer;
  'auth.impersonateBeam': AuthAnswer;
  'auth.refreshUserData': FlowInitData;
  'comments.create': CommentRecord;
  'events.create': EventRecord;
  'events.edit': Partial<EventRecord>;
  'events.editImage': { media: MediaRecord };
  'events.setRSVP': { rsvpCounts?: RsvpCounts; invitees?: ActorRecord[] };
  'groups.addMembers': GroupMembership;
  'groups.changeMembersRole': GroupMembership;
  'groups.create': GroupRecord;
  'groups.edit': Partial<GroupRecord>;
  'groups.editImage': { media: MediaRecord };
  'groups.join': GroupMembership;
  'groups.leave': GroupMembership;
  'groups.removeMembers': GroupMembership;
  'inbox.getIdentityToken': { identity_token: string };
  'lists.addItemToList': ListItemRecord;
  'lists.create': ListRecord;
  /** What is left. */
  'lists.deleteListItem': Pick<ListRecord, 'totalContributors' | 'totalItems' | 'totalVotes' | 'filteredTotals'>;
  'lists.edit': ListRecord;
  'lists.editListItem': ListItemRecord;
  'pages.create': PageRecord;
  'pages.edit': Partial<PageRecord>;
  'posts.create': PostRecord;
  'posts.edit': PostRecord;
  'profile.editImage': { media: MemberMedia };
  'profile.editProfile': ProfileEdit;
  'reviews.create': ReviewRecord;
  'reviews.edit': ReviewRecord;
  'scraping.scrapeUrl': LinkPreview;
  'stories.create': StoryRecord;
  'stories.edit': StoryRecord;
  'themes.unsave': { removedTags: string[] };
  'uploads.getImageObject': { media: MediaRecord };
  'uploads.gettoken': UploadToken;
  'userPresets.create': UserPresetRecord;
  'userPresets.edit': UserPresetRecord;
  'users.setInstagramToken': { token: string };
};

/** A country by its numeric code, and the codes of those at the other end of the way. */
type CountrySuggestion = { countryCode: number; suggestedOrigins?: number[] };

export type SuggestedCountries = {
  suggestedOrigins?: CountrySuggestion[];
  suggestedDestinations?: CountrySuggestion[];
};

/** What the `data` of a query's answer holds, by domain and key. */
export type QueryAnswers = {
  'activations.getActivation': ActivationRecord;
  'activations.getActivations': ActivationRecord[];
  'auth.getCommunitySettings': CommunitySettings;
  'auth.getFacebookProfileImage': { url: string };
  'auth.getSuggestedCountries': SuggestedCountries;
  'auth.isEmailAddressExists': { exists?: boolean };
  /** A list where no community is exactly the city's. */
  'auth.matchedCommunity': CommunityRecord | CommunityRecord[] | null;
  /** The groups of exactly the pair, and active ones that are offered where it has none. */
  'auth.matchedNationality': { matches?: NationalityGroupRecord[]; suggestions?: NationalityGroupRecord[] };
  'carousels.getCarousels': { id: string }[];
  'carousels.getEntities': ItemEntry[];
  'comments.likedBy': ActorRecord[];
  'events.get': EventRecord[];
  'events.getEvent': EventRecord;
  'events.getHoods': NeighborhoodRecord[];
  'events.getInviteesList': MemberRecord[];
  'events.getSuggested': EventRecord[];
  'events.getSuggestedEventsTags': string[];
  'events.getUserEvents': EventRecord[];
  'feed.community': PostRecord[];
  'feed.entity': PostRecord[];
  'feed.nationality': PostRecord[];
  'feed.neighborhood': PostRecord[];
  'feed.news': PostRecord[];
  'friendships.friends': MemberRecord[];
  'friendships.mutual': MemberRecord[];
  'friendships.recommended': MemberRecord[];
  'friendships.requests': MemberRecord[];
  'groups.getGroup': GroupRecord;
  'groups.getHighlightedEntities': ItemEntry[];
  'groups.getManaged': GroupRecord[];
  'groups.getManagedAndRecent': GroupRecord[];
  'groups.getMembered': GroupRecord[];
  'groups.getMembers': MemberRecord[];
  'groups.getPendingMembers': MemberRecord[];
  'groups.getSuggested': GroupRecord[];
  'groups.getSuggestedGroupsTags': string[];
  'groups.getUserGroupsOrFeaturedGroups': GroupRecord[];
  'lists.getCommunitiesTotalItems': { id: string; totalItems: number }[];
  'lists.getList': SentList;
  'lists.getListContributors': ActorRecord[];
  'lists.getListItem': ListItemThread;
  'lists.getListItemComments': CommentThread[];
  'lists.getListItemSavers': ActorRecord[];
  'lists.getListItemVoters': ActorRecord[];
  'lists.getListItems': ListItemRecord[];
  'lists.getListSavers': ActorRecord[];
  'lists.getLists': ItemEntry[];
  'lists.getSavedListItems': ItemEntry[];
  'lists.getSavedLists': ItemEntry[];
  'lists.isListHasPageItem': boolean;
  /** The hosted address of the copy. */
  'media.upload': string;
  /** Of the services API. */
  'money.getTransferQuotes': TransferQuotes;
  'neighborhoods.getNeighborhoodEntities': ItemEntry[];
  'neighborhoods.getNeighborhoods': NeighborhoodRecord[];
  'notifications.notifications': NotificationRecord[];
  'pages.follows': MemberRecord[];
  'pages.getByCategory': PageRecord[];
  'pages.getFollowed': PageRecord[];
  'pages.getOwned': PageRecord[];
  'pages.getOwnedAndFollowed': PageRecord[];
  'pages.getPage': OpenedPage;
  'pages.getPages': PageRecord[];
  'pages.getSuggestedPagesByTheme': PageRecord[];
  'pages.getSuggestedPagesTags': string[];
  'pages.saves': MemberRecord[];
  'pages.user': PageRecord[];
  'posts.getComments': CommentThread[];
  'posts.getDistinctTagsByPostTypeAndContext': string[];
  'posts.getHoodsByPosts': NeighborhoodRecord[];
  'posts.getPost': { post: PostRecord; comments?: CommentThread[]; likes?: unknown };
  'posts.getPosts': PostRecord[];
  'posts.getSavedPosts': PostRecord[];
  'posts.savedBy': ActorRecord[];
  'posts.thankedBy': ActorRecord[];
  'profile.getProfile': ProfileRecord;
  'regions.getRegions': { id: string; name: string }[];
  'reviews.getReview': { review: ReviewRecord; comments?: CommentThread[] };
  'reviews.getReviews': ReviewRecord[];
  'scheduledPosts.getPosts': PostRecord[];
  'solutions.getSections': SolutionRecord[];
  'solutions.getTree': SolutionRecord[];
  'stories.getStories': StoryRecord[];
  'themes.getItemsByThemes': { distinctEntityTypes?: string[] };
  'themes.getUserSavedItemsByThemes': ItemEntry[];
  'userPresets.getUserPresets': UserPresetRecord[];
  'users.around': MemberRecord[];
  'users.getChatStatus': Record<string, ChatStatus>;
  'users.getConnectedAccounts': MemberRecord[];
  'users.getHoodsByUsers': NeighborhoodRecord[];
  'users.getReferrers': MemberRecord[];
  'users.getStatusWithFriendshipStatus': Record<string, { chatStatus?: ChatStatus; friendshipStatus?: number }>;
  'users.getUserHookedEntities': IdentityRecord[];
  'users.getUserTotals': UserTotals;
  'users.getUsers': MemberRecord[];
};
