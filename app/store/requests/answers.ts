import type { CommentRecord, CommentThread } from '@/core/records/comment';
import type { ActorRecord, IdentityRecord, LinkPreview, MediaRecord } from '@/core/records/common';
import type {
  EventRecord,
  GroupRecord,
  ListItemRecord,
  ListItemThread,
  ListRecord,
  OpenedPage,
  PageRecord,
  ReviewRecord,
  SentList,
} from '@/core/records/community';
import type {
  AppTotals,
  CommunityRecord,
  MemberMedia,
  MemberRecord,
  NationalityGroupRecord,
  NeighborhoodRecord,
  SavedThemeTotal,
  UserPresetRecord,
  ProfileEdit,
  ProfileRecord,
  UserRecord,
} from '@/core/records/member';
import type { NotificationRecord } from '@/core/records/notification';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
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
  'events.setRSVP': { rsvpCounts?: Record<string, number>; invitees?: ActorRecord[] };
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
  'auth.getFacebookProfileImage': { url: string };
  'auth.getSuggestedCountries': SuggestedCountries;
  'auth.isEmailAddressExists': { exists?: boolean };
  /** A list where no community is exactly the city's. */
  'auth.matchedCommunity': CommunityRecord | CommunityRecord[] | null;
  /** The groups of exactly the pair, and active ones that are offered where it has none. */
  'auth.matchedNationality': { matches?: NationalityGroupRecord[]; suggestions?: NationalityGroupRecord[] };
  'comments.likedBy': ActorRecord[];
  'events.getEvent': EventRecord;
  'events.getSuggested': EventRecord[];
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
  'groups.getManaged': GroupRecord[];
  'groups.getManagedAndRecent': GroupRecord[];
  'groups.getMembered': GroupRecord[];
  'groups.getSuggested': GroupRecord[];
  'lists.getList': SentList;
  'lists.getListItem': ListItemThread;
  'lists.getListItems': ListItemRecord[];
  'lists.getLists': ListRecord[];
  /** The hosted address of the copy. */
  'media.upload': string;
  'neighborhoods.getNeighborhoods': NeighborhoodRecord[];
  'notifications.notifications': NotificationRecord[];
  'pages.getPage': OpenedPage;
  'posts.getPost': { post: PostRecord; comments?: CommentThread[]; likes?: unknown };
  'posts.getPosts': PostRecord[];
  'posts.thankedBy': ActorRecord[];
  'profile.getProfile': ProfileRecord;
  'regions.getRegions': { id: string; name: string }[];
  'scheduledPosts.getPosts': PostRecord[];
  'stories.getStories': StoryRecord[];
  'themes.getItemsByThemes': { distinctEntityTypes?: string[] };
  'userPresets.getUserPresets': UserPresetRecord[];
  'users.getChatStatus': Record<string, ChatStatus>;
  'users.getStatusWithFriendshipStatus': Record<string, { chatStatus?: ChatStatus; friendshipStatus?: number }>;
  'users.getConnectedAccounts': MemberRecord[];
  'users.getUserHookedEntities': IdentityRecord[];
  'users.getUsers': MemberRecord[];
};
