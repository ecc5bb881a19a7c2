/*
 * Joins the state types of the slices into the type of the whole store. Its keys are also the
 * first names of slot paths: the path helpers derive from this type what may follow a key, and the
 * slot reducers read and write below it. Renaming a key therefore also touches paths that are
 * written as plain text, such as "groups.suggested".
 */
import type { ActivationsState } from './slices/activations';
import type { ApiCommandsState } from './slices/apiCommands';
import type { AuthState } from './slices/auth';
import type { CommentsState } from './slices/comments';
import type { CommunityFeedState } from './slices/communityFeed';
import type { DealsState } from './slices/deals';
import type { EntityFeedState } from './slices/entityFeed';
import type { EventsState } from './slices/events';
import type { FriendshipsState } from './slices/friendships';
import type { GeneralState } from './slices/general';
import type { GroupsState } from './slices/groups';
import type { InboxState } from './slices/inbox';
import type { ListsState } from './slices/lists';
import type { MediaState } from './slices/media';
import type { MentionsState } from './slices/mentions';
import type { NavStateState } from './slices/navState';
import type { NeighborhoodFeedState } from './slices/neighborhoodFeed';
import type { NeighborhoodsState } from './slices/neighborhoods';
import type { NewsFeedState } from './slices/newsFeed';
import type { NotificationsState } from './slices/notifications';
import type { PagesState } from './slices/pages';
import type { PostPageState } from './slices/postPage';
import type { PostsState } from './slices/posts';
import type { ProfileState } from './slices/profile';
import type { ResultsState } from './slices/results';
import type { ScheduledPostsState } from './slices/scheduledPosts';
import type { SearchState } from './slices/search';
import type { SearchAddressState } from './slices/searchAddress';
import type { SolutionsState } from './slices/solutions';
import type { StoriesState } from './slices/stories';
import type { SuggestedItemsState } from './slices/suggestedItems';
import type { ThemesState } from './slices/themes';
import type { UploadsState } from './slices/uploads';
import type { UrlScrapingState } from './slices/urlScraping';
import type { UsersState } from './slices/users';

/**
 * Everything the app knows of the server. Besides what its own reducer writes, a slice may hold the result slots that
 * screens create at a path inside it.
 */
export interface StoreState {
  apiCommands: ApiCommandsState;
  auth: AuthState;
  /**
   * The likers of a comment are kept beside the records, under the comment's id followed by
   * "/likeBy".
   */
  comments: CommentsState;
  communityFeed: CommunityFeedState;
  entityFeed: EntityFeedState;
  events: EventsState;
  friendships: FriendshipsState;
  /**
   * Members are kept twice: those to manage under "members" and then the group's id, those to look
   * at under the id and then "members".
   */
  groups: GroupsState;
  inbox: InboxState;
  general: GeneralState;
  /**
   * In `byId`, null stands for a deleted list, and no slot is written below it.
   */
  lists: ListsState;
  mentions: MentionsState;
  navState: NavStateState;
  neighborhoods: NeighborhoodsState;
  neighborhoodFeed: NeighborhoodFeedState;
  /**
   * The slice is itself a paged list, so its path is the one name "newsFeed".
   */
  newsFeed: NewsFeedState;
  notifications: NotificationsState;
  pages: PagesState;
  /**
   * Has the type of the community feed but is a slice of its own.
   */
  personalizedFeed: CommunityFeedState;
  posts: PostsState;
  /**
   * Holds slots at two depths: the thankers beside a post's record, and the items of a shared list
   * deep inside it.
   */
  postPage: PostPageState;
  profile: ProfileState;
  results: ResultsState;
  deals: DealsState;
  search: SearchState;
  searchAddress: SearchAddressState;
  suggestedItems: SuggestedItemsState;
  themes: ThemesState;
  uploads: UploadsState;
  urlScraping: UrlScrapingState;
  users: UsersState;
  scheduledPosts: ScheduledPostsState;
  solutions: SolutionsState;
  stories: StoriesState;
  media: MediaState;
  activations: ActivationsState;
}
