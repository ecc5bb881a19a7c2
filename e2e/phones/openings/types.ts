import type { RouteName, RouteParams } from '@/shell/navigation/routeParams';

/** What routes are opened with, once for each kind of opening. Those that aren't here open without anything. */
export type Openings = { [Name in RouteName]?: RouteParams[Name][] };

/** For routes that hand back what the member has done there. */
export const nothing = () => {};
