import type { CommentRecord, CommentThread, MentionRecord } from '@/core/records/comment';
import type { ActorRecord, LinkPreview, LinkRecord, MediaRecord } from '@/core/records/common';
import type {
  EventRecord,
  GroupRecord,
  ListItemRecord,
  ListItemThread,
  ListRecord,
  PageRecord,
  ReviewRecord,
  RsvpCounts,
  SentList,
} from '@/core/records/community';
import type {
  AppTotals,
  CommunityRecord,
  JourneyRecord,
  MemberMedia,
  MemberRecord,
  NationalityGroupRecord,
  OwnPlace,
  ProfileEdit,
  Referrer,
  SavedThemeTotal,
  UserPresetRecord,
  UserRecord,
  UserSettings,
} from '@/core/records/member';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
import type { AddressHit, AddressSearch, Mention, SearchHit, SearchOfType } from '@/core/records/search';
import type { StoryRecord } from '@/core/records/story';
import type { ChatStatus, ChatTabType } from '@/core/vocabulary/chat';
import type { InviteesListType } from '@/core/vocabulary/events';
import type { SearchType } from '@/core/vocabulary/filters';
import type { AnnotationType, SnackbarType } from '@/core/vocabulary/interface';
import type { CommunityRoleType } from '@/core/vocabulary/members';
import type { ChatClient } from '@/platform/hostedChat/types';

import type { ActionSheetDefinition } from './actionSheet';
import type { AnnotationContent, StockPhotoPicker } from './overlays';

type Nothing = undefined;
type Failure = { err: unknown };

type PostId = { postId: string };
type GroupId = { groupId: string };
type EventId = { eventId: string };
type PageId = { pageId: string };
type ReviewId = PageId & { reviewId: string };
type ListId = { listId: string };
type ListItemId = ListId & { listItemId: string };
type UserId = { userId: string };

/** The new content of an edited post; what a caller doesn't name stays. */
type EditedPost = {
  id: string;
  payload?: PostRecord['payload'];
  link?: LinkRecord | null;
  mentionsList?: MentionRecord[];
  tags?: string[];
  postLocation?: string | null;
  contextCountryCode?: string[] | null;
  scheduledDate?: string | null;
};

/** Of any kind of entity; posts included. */
type Saving = {
  entityId: string;
  entityType: string;
  saved: boolean;
  actor: ActorRecord;
  /** The themes that it came under or left. */
  tags?: string[];
  /** The list of a list item. */
  parentId?: string;
  /** What the entity was reached through, such as the post that shares it. */
  context?: { entityId?: string; entityType?: string; entity?: Pick<PostRecord, 'actor' | 'payload'> };
};

type ListTotals = Pick<ListRecord, 'totalContributors' | 'totalItems' | 'filteredTotals'>;

type Vote = ListItemId & { voted: boolean; voter: ActorRecord; sortByVotes?: boolean };

type Highlight = GroupId & { entityId: string; entityType: string; entityData?: unknown };

/** What a comment is written under: a post, another comment, a list item or a page's review. */
export type CommentContext = {
  id: string;
  type: string;
  /** Of a review. */
  pageId?: string;
  // Of a post
  postType?: string;
  postSubType?: string;
  name?: string;
};
type CommentPlace = { contextEntity: CommentContext; topContextEntity: CommentContext };

type EditedStory = { id: string; data: Partial<StoryRecord> };

type SearchTerms = { searchTerms: string[] };
type SearchTypes = { searchTypes: SearchType[] };

/** With the key of the screen that the searches belong to, where several screens may search the same types. */
type OwnSearches = SearchTypes & { openedBy?: string };

type UploadId = { uploadId: string };

/** Where the result is kept; a read without a place leaves it to its caller. */
type Read = { reducerStatePath?: string; query: object };
type ReadStart = Read & { options: { resetData?: boolean } };
type ReadSuccess = Read & { data: unknown; totalCount?: number; options?: object };

type PageRead = { reducerStatePath: string; query: { params: { page: number; perPage: number } } };
/** The answer's envelope; its list may hold ids in place of records. */
type PageSuccess = PageRead & {
  data: { data: unknown[]; totalCount?: number; hasMore?: boolean; v?: string; pinnedOnTop?: string[] };
};

/**
 * Every action that reducers know, with what it carries. Types are global: two modules that dispatch one string
 * dispatch one action.
 *
 * A record is loaded in several slices: in its table, in lists, inside the posts that share it. A change of it is one
 * action, and every slice answers that action for the copies it holds, with the functions of `slices/copies`. Whoever
 * changes a record dispatches once and needs not know where it is loaded.
 */
export type ActionPayloads = {
  // The whole store
  RESET_STORE: Nothing;
  /** Records of an answer, by table and id. */
  ADD_ENTITIES: {
    data: {
      posts?: Record<string, PostRecord>;
      lists?: Record<string, SentList>;
      groups?: Record<string, GroupRecord>;
      events?: Record<string, EventRecord>;
    };
  };

  // Requests
  API_COMMAND_REQUEST: { command: string; params?: unknown };
  API_COMMAND_SUCCESS: { command: string; res?: unknown };
  API_COMMAND_FAILURE: { command: string; err?: unknown };
  API_QUERY_REQUEST: ReadStart;
  API_QUERY_SUCCESS: ReadSuccess;
  API_QUERY_FAILURE: Read & Failure;
  SERVICES_QUERY_REQUEST: ReadStart;
  SERVICES_QUERY_SUCCESS: ReadSuccess;
  SERVICES_QUERY_FAILURE: Read & Failure;
  'INFINITY_SCROLL/RESET': Pick<PageRead, 'reducerStatePath'>;
  'INFINITY_SCROLL/FETCH_TOP_REQUEST': PageRead;
  'INFINITY_SCROLL/FETCH_TOP_SUCCESS': PageSuccess;
  'INFINITY_SCROLL/FETCH_TOP_FAILURE': PageRead & Failure;
  'INFINITY_SCROLL/FETCH_BOTTOM_REQUEST': PageRead;
  'INFINITY_SCROLL/FETCH_BOTTOM_SUCCESS': PageSuccess;
  'INFINITY_SCROLL/FETCH_BOTTOM_FAILURE': PageRead & Failure;

  // The session and its member
  'AUTH/SIGN_IN_BEGIN': Nothing;
  'AUTH/SIGN_IN_SUCCESS': Nothing;
  'AUTH/SIGN_IN_FAILURE': Failure;
  'AUTH/SIGN_UP_BEGIN': Nothing;
  'AUTH/SIGN_UP_SUCCESS': Nothing;
  'AUTH/SIGN_UP_FAILURE': Failure;
  'AUTH/LOGOUT_BEGIN': Nothing;
  'AUTH/LOGOUT_SUCCESS': Nothing;
  'AUTH/LOGOUT_FAILURE': Failure;
  'AUTH/SET_USER': UserRecord;
  'AUTH/SET_TOKEN': { token: string };
  'AUTH/RESET_USER': Nothing;
  'AUTH/SET_COMMUNITY': { community: CommunityRecord };
  'AUTH/EDIT_IMAGES': { media: MemberMedia };
  UPDATE_USER_LANGUAGE: string;
  CHANGE_SETTINGS: UserSettings;
  SETTLE_SETTINGS: Nothing;
  UPDATE_USER_DESTINATION_NEIGHBORHOOD: { destinationNeighborhood: JourneyRecord['neighborhood'] };
  TURN_ON_NEW_USER_WELCOME: Nothing;
  TURN_OFF_NEW_USER_WELCOME: Nothing;
  ADDED_TO_WAITING_LIST: Nothing;
  LOAD_FEATURE_FLAGS: Record<string, boolean> | null | undefined;
  UPDATE_SERVER_FEATURE_FLAGS: Record<string, boolean> | null | undefined;
  CHANGE_FEATURE_FLAG: { flag: string; flagState: boolean };
  UPDATE_PERMISSION: { permission: string; permissionState: boolean };
  SET_HIDDEN_PINNED_ITEMS: { hiddenPinnedItems: string[] };
  /** Hidden for good, or until a time. */
  SET_HIDDEN_POSTS: { hiddenPosts: Record<string, true | { expiration?: number }> };
  UPDATE_APP_TOTALS: AppTotals;
  ADD_BRANCH_REFERER_DATA: Record<string, unknown>;
  UPDATE_REFERRER: { referrer: Referrer };
  SET_USER_PRESETS: { loaded: boolean; data: UserPresetRecord[] };
  CREATE_USER_PRESET: { data: UserPresetRecord };
  UPDATE_USER_PRESET: { data: UserPresetRecord };
  DELETE_USER_PRESET: { presetId: string };

  // Profiles and friends
  'PROFILE/EDIT_IMAGE': UserId & { media: MemberMedia };
  PROFILE_UPDATE: UserId & { data: ProfileEdit };
  SET_INSTAGRAM_TOKEN: UserId & { token: string };
  DELETE_INSTAGRAM_TOKEN: UserId;
  UPDATE_FRIEND_REQUESTS: { friendRequests: number };
  MARK_AS_SEEN: Nothing;
  REMOVE_FROM_FRIEND_REQUESTS: UserId;
  /** To where it stood. */
  RETURN_FRIEND_REQUEST: { requester: MemberRecord; place: number };
  /** Of the signed-in member with another. */
  UPDATE_FRIEND_STATUS: UserId & { friendshipStatus: number };
  RESET_USERS: Nothing;

  // Posts
  /** The new post is in the table already. */
  ADD_POST: { newPost: PostRecord; additionalData?: { activation?: ActivationRecord } };
  ADD_HIDDEN_POST: PostId;
  HIDE_POST_FROM_FEED: PostId;
  DELETE_POST: PostId;
  UPDATE_POST: EditedPost;
  UPDATE_POST_MEDIA_GALLERY: PostId & { mediaGallery: MediaRecord[] };
  /** Of a post, wherever it stands, inside a post that shares it too. */
  LIKE_POST: PostId & { liked: boolean; actor: ActorRecord };
  BOOST_UP: PostId;
  BOOST_DOWN: PostId;
  PIN_POST: PostId & { pinned: boolean };
  /** Of the signed-in member with the post's author. */
  UPDATE_FRIENDSHIP_STATUS: PostId & { friendshipStatus: number };
  UPDATE_COMMENTS_COUNTER: PostId & { add: number };
  GET_POST_PENDING: PostId;
  /** The answer to `postId`; the post may come under another id of its own. */
  GET_POST_SUCCESS: PostId & { post: PostRecord; comments?: CommentThread[]; likes?: unknown };
  GET_POST_FAILURE: PostId & Failure;
  ADD_SCHEDULED_POST: { newPost: PostRecord };
  UPDATE_SCHEDULED_POST: EditedPost;
  DELETE_SCHEDULED_POST: PostId;
  ACTIVATION_LOADED: { activation: ActivationRecord };
  'RESULTS/RESET': Nothing;
  'DEALS/RESET': Nothing;
  CREATE_STORY: EditedStory;
  EDIT_STORY: EditedStory;
  DEACTIVATE_STORY: { id: string };
  DELETE_STORY: { id: string };

  // Comments
  /** `tempId` stands for the comment until the server has answered. */
  ADD_COMMENT_PENDING: CommentPlace & {
    tempId: string;
    actor: ActorRecord;
    text: string;
    mentions?: MentionRecord[];
    media?: MediaRecord;
  };
  ADD_COMMENT_SUCCESS: CommentPlace & { tempId: string; data: { data: CommentRecord } };
  ADD_COMMENT_FAILED: CommentPlace & { commentId: string };
  /** The comment and its replies are counted. */
  DELETE_COMMENT: CommentPlace & { commentId: string; numberOfCommentsDeleted: number };
  UPDATE_COMMENT: { commentId: string; text: string; mentionsList?: MentionRecord[] };
  LIKE_COMMENT: { commentId: string; liked: boolean };

  // Saved entities and themes
  SAVE: Saving;
  UNSAVE: Saving;
  SET_SAVED_THEMES_TOTALS: { savedThemes: SavedThemeTotal[] };
  RESET_ALL_THEME_ITEMS: Nothing;
  REMOVE_SOLUTITON_CAROUSEL: { type: string; id: string };

  // Groups
  GROUP_LOADED: { group: GroupRecord };
  GROUP_CREATE: { group: GroupRecord };
  GROUP_EDIT: GroupId & { patch: Partial<GroupRecord> };
  GROUP_DELETE: GroupId;
  /** Of the signed-in member, who is not added while the request waits for approval. */
  GROUP_JOIN_OR_LEAVE: GroupId & {
    member: MemberRecord;
    addMember: boolean;
    patch: Pick<GroupRecord, 'pendingCount' | 'memberType'>;
  };
  GROUP_HIGHLIGHT_ITEM: Highlight;
  GROUP_DEHIGHLIGHTED_ITEM: Highlight;
  GROUP_RESET_SUGGESTED_GROUPS: Nothing;
  /** By group, as HTTP dates; absent when the device knows of no visit. */
  SET_GROUPS_LAST_VISIT: { visitedGroups?: Record<string, string> };

  // Events
  EVENT_LOADED: { event: EventRecord };
  EVENT_CREATE: { event: EventRecord };
  EVENT_EDIT: EventId & { patch: Partial<EventRecord> };
  EVENT_DELETE: EventId;
  /** The signed-in member's answer to an event, with the server's new counts. */
  EVENT_SET_RSVP: EventId & {
    rsvpStatus: number;
    oldRSVP?: number;
    rsvpCounts: RsvpCounts;
    invitees?: ActorRecord[];
    tags?: string[];
  };
  EVENT_INVITE_GUESTS: EventId & { invitees: ActorRecord[] };
  EVENT_CLEAR_INVITEES: Nothing;
  /** Of the signed-in member with a guest in one of the lists of guests. */
  EVENT_UPDATE_FRIENDSHIP_STATUS: { friendId: string; friendshipStatus: number; listType: InviteesListType };
  EVENT_RESET_MY_EVENTS: Nothing;
  EVENT_RESET_SUGGESTED_EVENTS: Nothing;

  // Pages
  /** `patch` tells what changes in each copy from that copy's own values. */
  'PAGES/PATCH_PAGE': PageId & { patch: (copy: { page: PageRecord }) => Partial<PageRecord> };
  'PAGES/CREATE_REVIEW': PageId & { payload: ReviewRecord };
  'PAGES/EDIT_REVIEW': ReviewId & { payload: Partial<ReviewRecord> };
  'PAGES/DELETE_REVIEW': ReviewId;
  'PAGES/REVIEW_COMMENTS_LOADED': ReviewId & { comments?: CommentThread[] };
  'PAGES/DELETE_PAGE': PageId;
  'PAGES/LIST_FOLLOWED': PageId & { followed: boolean };
  'PAGES/RESET_OWN_PAGES': Nothing;
  'PAGES/RESET_SUGGESTED_PAGES': Nothing;

  // Lists
  LIST_LOADED: SentList;
  LIST_CREATE: SentList;
  LIST_UPDATE: ListId & { delta: object };
  LIST_DELETE: ListId;
  LIST_ITEM_LOADED: ListItemThread;
  LIST_ADDED_ITEM: ListId & { newItem: ListItemRecord & ListTotals };
  LIST_ITEM_EDIT: ListItemId & { editedItem: Partial<ListItemRecord> };
  LIST_ITEM_DELETE: ListItemId & { data: ListTotals & Pick<ListRecord, 'totalVotes'> };
  LIST_ITEM_VOTE: Vote;
  LIST_ITEM_UNVOTE: Vote;
  RESET_LIST_ITEMS_AND_TOTALS: ListId;
  RESET_LISTS: Nothing;

  // Searches
  INIT_SEARCH: OwnSearches & { earlier?: SearchOfType };
  CLEAR_SEARCH: SearchTypes;
  REMOVE_SEARCH: OwnSearches;
  SEARCH_START: {
    searchType: SearchType;
    query: string;
    page: number;
    singleEntityType?: string;
    showOnlyPostTypes?: string[];
  };
  /** Without results when the search failed. */
  SEARCH: {
    searchType: SearchType;
    results?: SearchHit[];
    query: string;
    page: number;
    resultsNumberPages?: number;
    resultsHits?: number;
  };
  /** What the member has searched for last, newest first. */
  INIT_SEARCH_TERMS: SearchTerms;
  ADD_SEARCH_TERM: SearchTerms;
  INIT_SEARCH_ADDRESS: Partial<AddressSearch>;
  TYPE_ADDRESS: { typed: string };
  SEARCH_ADDRESS_START: { query: string };
  SEARCH_ADDRESS: { results?: AddressHit[]; query: string };
  CLEAR_SEARCH_ADDRESS: Nothing;
  SEARCH_MENTION_START: { query: string; page: number };
  SEARCH_MENTION: {
    results?: SearchHit[];
    query: string;
    page: number;
    resultsNumberPages?: number;
    resultsHits?: number;
  };
  CLEAR_SEARCH_MENTIONS: Nothing;
  ADD_NEW_MENTION: Mention;
  UPDATE_MENTIONS_LIST: Mention[] | undefined;
  CLEAR_MENTIONS_LIST: Nothing;

  // Chats and notifications
  'INBOX/SET_CLIENT': { client: ChatClient | null };
  'INBOX/UPDATE_CHAT_STATUS': { data: Record<string, ChatStatus> };
  'INBOX/UPDATE_UNREAD_CHATS': { unreadChats: number };
  'INBOX/UPDATE_TABS_UNREAD_CHATS': Partial<Record<ChatTabType, number | string>>;
  'INBOX/INCREASE_TAB_UNREAD_CHATS': { tab: ChatTabType };
  'INBOX/DECREASE_TAB_UNREAD_CHATS': { tab: ChatTabType };
  'COMMUNICATIONS/MARK_AS_READ': { id: string };
  'COMMUNICATIONS/MARK_ALL_AS_SEEN': Nothing;
  'COMMUNICATIONS/UPDATE_UNSEEN_NOTIFICATIONS': { unseenNotifications: number };

  // Uploads and link previews
  UPLOAD_START: UploadId;
  /** From 0 to 1. */
  UPLOAD_PROGRESS_UPDATE: UploadId & { value: number };
  UPLOAD_SUCCESS: UploadId;
  UPLOAD_CANCEL_SIGNAL: UploadId;
  UPLOAD_CANCEL: UploadId;
  UPLOAD_FAILURE: UploadId;
  SCRAPING_START: Nothing;
  SCRAPING_SUCCESS: { data: LinkPreview };
  SCRAPING_FAILURE: Nothing;
  SCRAPING_CANCEL: Nothing;
  SCRAPING_CLEAR: Nothing;

  // The overlays of the root view, and what else concerns every screen
  CONNECTION_CHANGED: { online: boolean };
  OPEN_ACTION_SHEET: { data: ActionSheetDefinition };
  CLOSE_ACTION_SHEET: Nothing;
  SHOW_SNACKBAR: { snackbarType: SnackbarType; componentProps: Record<string, unknown> };
  HIDE_SNACKBAR: { snackbarType: SnackbarType };
  SET_SELECTED_COMMUNITY: { selectedCommunity: Partial<CommunityRecord> };
  RESET_SELECTED_COMMUNITY: Nothing;
  SET_SELECTED_CONTEXT_COUNTRY_CODE: { selectedContextCountryCode: number[] };
  RESET_SELECTED_CONTEXT_COUNTRY_CODE: Nothing;
  SET_SELECTED_NATIONALITY: { selectedNationalityGroup: Partial<NationalityGroupRecord>; ownPlace?: OwnPlace };
  RESET_SELECTED_NATIONALITY: Nothing;
  SHOW_FRIEND_REQUEST_LIMIT_MODAL: Nothing;
  CLOSE_FRIEND_REQUEST_LIMIT_MODAL: Nothing;
  SHOW_COMMUNITY_ROLE_MODAL: { type: CommunityRoleType; badgeOriginalType: string };
  CLOSE_COMMUNITY_ROLE_MODAL: Nothing;
  SHOW_OUTSOURCE_MEDIA_PICKER_MODAL: StockPhotoPicker;
  CLOSE_OUTSOURCE_MEDIA_PICKER_MODAL: Nothing;
  SHOW_TOP_LEVEL_MODAL: { annotationsModalProps?: AnnotationContent; annotationType?: AnnotationType };
  CLOSE_TOP_LEVEL_MODAL: Nothing;
  /** Coach marks, by name, that the member has seen. */
  UPDATE_ANNOTATIONS: { changes: Record<string, boolean> };
  UPDATE_HAS_VIEWED_DEALS: { value?: boolean };
  TOGGLE_APP_MENU: Nothing;
};

export type ActionType = keyof ActionPayloads;

/** A plain action. `payload` is left off where its type carries nothing. */
export type StoreAction<Type extends ActionType = ActionType> = {
  [Each in Type]: undefined extends ActionPayloads[Each]
    ? { type: Each; payload?: ActionPayloads[Each] }
    : { type: Each; payload: ActionPayloads[Each] };
}[Type];
