import { postTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { suggestedItemTypes } from '@/core/vocabulary/suggestions';
import { navigationService } from '@/shell/navigation/navigationService';

type PostsOfType = { postType?: string; postSubType?: string; tags?: string; activationId?: string };

const { REAL_ESTATE, JOB, GIVE_TAKE, TIP_REQUEST, PROMOTION, ACTIVATION, RECOMMENDATION } = postTypes;

const typesWithBoard: (string | undefined)[] = [
  REAL_ESTATE,
  JOB,
  GIVE_TAKE,
  TIP_REQUEST,
  PROMOTION,
  ACTIVATION,
  RECOMMENDATION,
];

/** What leads to all posts of a kind; nothing where no screen has them. */
export function navigateToAllPosts({ postType, postSubType, tags, activationId }: PostsOfType) {
  if (postType === postTypes.GUIDE) {
    return () => navigationService.navigate(screenNames.PostListsView, { postType, tags });
  }
  if (!typesWithBoard.includes(postType)) return undefined;
  const board = { postType, initialTab: postSubType, chosenFilter: tags, activationId };
  return () => navigationService.navigate(screenNames.CityResults, board);
}

type Params = { tags?: string };

export const navigateToSuggestedPages = (params?: Params) => navigationService.navigate(screenNames.Pages, params);
export const navigateToSuggestedGroups = (params?: Params) =>
  navigationService.navigate(screenGroupNames.GROUPS_TAB, params, { tabReset: true });
export const navigateToSuggestedEvents = (params?: Params) => navigationService.navigate(screenNames.Events, params);
export const navigateToSuggestedLists = (params?: Params) => navigationService.navigate(screenNames.ListsPage, params);

/** The same for a carousel of any type. */
export function findSeeAll({ type, ...posts }: PostsOfType & { type: string }) {
  switch (type) {
    case suggestedItemTypes.SUGGESTED_POSTS:
      return navigateToAllPosts(posts);
    case suggestedItemTypes.SUGGESTED_PAGES:
      return () => navigateToSuggestedPages();
    case suggestedItemTypes.SUGGESTED_GROUPS:
      return () => navigateToSuggestedGroups();
    case suggestedItemTypes.SUGGESTED_EVENTS:
      return () => navigateToSuggestedEvents();
    case suggestedItemTypes.SUGGESTED_LISTS:
      return () => navigateToSuggestedLists();
    default:
      return undefined;
  }
}
