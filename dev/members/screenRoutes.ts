import type { NavigatorDeclaration } from '@/shell/navigation/navigatorDeclaration';

/** Every screen that can be opened from anywhere. */
export const getScreenRoutes = ({ routes }: NavigatorDeclaration): string[] =>
  [...routes].flatMap(([name, { navigator, isLocal }]) => {
    if (isLocal) return [];
    return navigator ? getScreenRoutes(navigator) : [name];
  });
