import { storyActions, type StoryAction } from './content';
import {
  screenNames,
  storyAndSolutionNavigationScreen,
  storyAndSolutionNestedScreenAliases,
  storyCreateScreen,
} from './routes';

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
  const definition = typeof entry === 'object' ? entry : undefined;
  return {
    screenName: findRoute(target, definition?.screenName ?? screenName),
    screenParams: { ...definition?.screenParams, ...screenParams },
  };
}

export { storyActions, type StoryAction } from './content';
export { storyAndSolutionNavigationScreen, storyCreateScreen, storyAndSolutionNestedScreenAliases } from './routes';
