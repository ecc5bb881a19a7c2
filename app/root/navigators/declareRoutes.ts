import type { NavigatorDeclaration, RouteDeclaration } from '@/shell/navigation/navigatorDeclaration';

/** A navigator of the navigation library, as far as its routes go. */
type Navigator = { config: { initialRouteName?: string; screens?: object } };

const isNavigator = (value: unknown): value is Navigator =>
  typeof value === 'object' && value !== null && 'config' in value;

function declareRoute(route: object): RouteDeclaration {
  const screen: unknown = 'screen' in route ? route.screen : route;
  return {
    navigator: isNavigator(screen) ? declareRoutes(screen) : undefined,
    isLocal: 'linking' in route && route.linking === null,
  };
}

/** Reads a navigator's own declaration, so that its routes are said once. */
export function declareRoutes({ config }: Navigator): NavigatorDeclaration {
  const routes = Object.entries(config.screens ?? {});
  return {
    initialRoute: config.initialRouteName ?? routes[0]?.[0] ?? '',
    routes: new Map(routes.map(([name, route]) => [name, declareRoute(route)])),
  };
}
