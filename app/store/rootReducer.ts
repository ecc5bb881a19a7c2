import { combineReducers } from 'redux';

import type { StoreAction } from './actionTypes';
import { activationsReducer } from './slices/activations';
import { apiCommandsReducer } from './slices/apiCommands';
import { authReducer } from './slices/auth';
import { commentsReducer } from './slices/comments';
import { communityFeedReducer } from './slices/communityFeed';
import { dealsReducer } from './slices/deals';
import { entityFeedReducer } from './slices/entityFeed';
import { eventsReducer } from './slices/events';
import { friendshipsReducer } from './slices/friendships';
import { generalReducer } from './slices/general';
import { groupsReducer } from './slices/groups';
import { inboxReducer } from './slices/inbox';
import { listsReducer } from './slices/lists';
import { mediaReducer } from './slices/media';
import { mentionsReducer } from './slices/mentions';
import { navStateReducer } from './slices/navState';
import { neighborhoodFeedReducer } from './slices/neighborhoodFeed';
import { neighborhoodsReducer } from './slices/neighborhoods';
import { newsFeedReducer } from './slices/newsFeed';
import { notificationsReducer } from './slices/notifications';
import { pagesReducer } from './slices/pages';
import { postPageReducer } from './slices/postPage';
import { postsReducer } from './slices/posts';
import { profileReducer } from './slices/profile';
import { resultsReducer } from './slices/results';
import { scheduledPostsReducer } from './slices/scheduledPosts';
import { searchReducer } from './slices/search';
import { searchAddressReducer } from './slices/searchAddress';
import { solutionsReducer } from './slices/solutions';
import { storiesReducer } from './slices/stories';
import { suggestedItemsReducer } from './slices/suggestedItems';
import { themesReducer } from './slices/themes';
import { uploadsReducer } from './slices/uploads';
import { urlScrapingReducer } from './slices/urlScraping';
import { usersReducer } from './slices/users';
import { infiniteScrollReducer } from './slots/infiniteScrollSlots';
import { queryStateReducer } from './slots/querySlots';
import type { StoreState } from './state';

const slicesReducer = combineReducers({
  apiCommands: apiCommandsReducer,
  auth: authReducer,
  comments: commentsReducer,
  communityFeed: communityFeedReducer,
  entityFeed: entityFeedReducer,
  events: eventsReducer,
  friendships: friendshipsReducer,
  groups: groupsReducer,
  inbox: inboxReducer,
  general: generalReducer,
  lists: listsReducer,
  mentions: mentionsReducer,
  navState: navStateReducer,
  neighborhoods: neighborhoodsReducer,
  neighborhoodFeed: neighborhoodFeedReducer,
  newsFeed: newsFeedReducer,
  notifications: notificationsReducer,
  pages: pagesReducer,
  personalizedFeed: communityFeedReducer,
  posts: postsReducer,
  postPage: postPageReducer,
  profile: profileReducer,
  results: resultsReducer,
  deals: dealsReducer,
  search: searchReducer,
  searchAddress: searchAddressReducer,
  suggestedItems: suggestedItemsReducer,
  themes: themesReducer,
  uploads: uploadsReducer,
  urlScraping: urlScrapingReducer,
  users: usersReducer,
  scheduledPosts: scheduledPostsReducer,
  solutions: solutionsReducer,
  stories: storiesReducer,
  media: mediaReducer,
  activations: activationsReducer,
});

const initialState = slicesReducer(undefined, { type: 'RESET_STORE' });

/**
 * What is left of the state before the slices see the action: sign-out empties it, a reset keeps the session and what
 * is true of the device whoever uses it.
 */
function stateBefore(state: StoreState | undefined, action: StoreAction): StoreState | undefined {
  if (action.type === 'AUTH/LOGOUT_SUCCESS') return undefined;
  if (action.type === 'RESET_STORE' && state) {
    return {
      ...initialState,
      auth: state.auth,
      general: {
        ...initialState.general,
        annotations: state.general.annotations,
        isOnline: state.general.isOnline,
      },
    };
  }
  return state;
}

/** The slices each see their own part; the two slot reducers then write results at paths anywhere in the state. */
export function rootReducer(state: StoreState | undefined, action: StoreAction): StoreState {
  const slices = slicesReducer(stateBefore(state, action), action);
  return infiniteScrollReducer(queryStateReducer(slices, action), action);
}
