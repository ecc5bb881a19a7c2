import { entityTypes, postTypes } from './content';
import { pageRoleTypes } from './pages';
import { screenGroupNames, screenNames } from './routes';
import { lookupTable, type ValueOf } from './tables';

export const storyActions = {
  NAVIGATE: 'navigate',
  CREATE: 'create',
} as const;
export type StoryAction = ValueOf<typeof storyActions>;

/** Where the target of a story or a solution leads, by its lower-case name; a post type leads to a bare route. */
export const storyAndSolutionNavigationScreen = lookupTable({
  [entityTypes.PAGE]: { screenName: screenNames.PageView },
  [entityTypes.EVENT]: { screenName: screenNames.EventView },
  [entityTypes.GROUP]: { screenName: screenNames.GroupView },
  [entityTypes.LIST]: { screenName: screenNames.ListView },
  experts: { screenName: screenNames.Pages, screenParams: { type: pageRoleTypes.EXPERT } },
  [postTypes.GUIDE]: screenNames.PostListsView,
});

/** Where a story leads that invites to create something. */
export const storyCreateScreen = lookupTable({
  [entityTypes.POST]: screenNames.PostEditor,
  [entityTypes.PAGE]: screenGroupNames.CREATE_PAGE_MODAL,
  [entityTypes.GROUP]: screenGroupNames.CREATE_GROUP_MODAL,
  [entityTypes.EVENT]: screenGroupNames.CREATE_EVENT_MODAL,
});

/** Targets of stories and solutions that are no routes. */
export const storyAndSolutionNestedScreenAliases = { POSTS_LOBBY: 'PostsLobby', CUSTOM_LINK: 'CustomLink' } as const;

type Target = { action?: StoryAction; screenName: string; screenParams?: Record<string, unknown> };

function findRoute({ screenName, screenParams }: Target, route: string | undefined) {
  if (route === storyAndSolutionNestedScreenAliases.POSTS_LOBBY && screenParams?.postType) {
    const lobby = storyAndSolutionNavigationScreen[String(screenParams.postType)];
    return typeof lobby === 'string' ? lobby : screenNames.CityResults;
  }
  return screenName === storyAndSolutionNestedScreenAliases.CUSTOM_LINK ? screenNames.WebView : route;
}

/** Where a story or a "screen" solution leads; no `screenName` for a creation that the app has no screen for. */
export function resolveScreenTarget(target: Target): { screenName?: string; screenParams: Record<string, unknown> } {
  const { action = storyActions.NAVIGATE, screenName, screenParams } = target;
  const name = screenName.toLowerCase();
  if (action === storyActions.CREATE) {
    return { screenName: findRoute(target, storyCreateScreen[name]), screenParams: { ...screenParams } };
  }
  const entry = storyAndSolutionNavigationScreen[name];
  if (typeof entry === 'string') return { screenName: entry, screenParams: { postType: name, ...screenParams } };
  return {
    screenName: findRoute(target, entry?.screenName ?? screenName),
    screenParams: { ...entry?.screenParams, ...screenParams },
  };
}
