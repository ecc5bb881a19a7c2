/** What a navigator's declaration tells of one of its routes. */
export type RouteDeclaration = {
  /** The navigator that the route holds, if it isn't a plain screen. */
  navigator?: NavigatorDeclaration;
  /** Helps the screens beside it only, and is never what a link from elsewhere means. */
  isLocal?: boolean;
};

/** Everything that a navigator can show, open or not. */
export type NavigatorDeclaration = { initialRoute: string; routes: ReadonlyMap<string, RouteDeclaration> };

/** The names that lead from a navigator down to a route, its own routes first. */
export function findPathBelow(navigator: NavigatorDeclaration, name: string): string[] | undefined {
  const route = navigator.routes.get(name);
  if (route && !route.isLocal) return [name];
  for (const [outerName, outer] of navigator.routes) {
    const path = outer.navigator && findPathBelow(outer.navigator, name);
    if (path) return [outerName, ...path];
  }
  return undefined;
}

/** A path that ends at a navigator goes on to the screen that opens first in it. */
export function completePath(navigator: NavigatorDeclaration, path: readonly string[]): string[] {
  const [name, ...rest] = path.length > 0 ? path : [navigator.initialRoute];
  if (name === undefined) return [];
  const inner = navigator.routes.get(name)?.navigator;
  return inner ? [name, ...completePath(inner, rest)] : [name];
}

/** What one sees of a route: the screen itself, or the first one of the flow that it holds. */
export const findFirstScreen = (navigator: NavigatorDeclaration, name: string) =>
  completePath(navigator, findPathBelow(navigator, name) ?? [name]).at(-1);
