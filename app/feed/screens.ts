import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Home: { subTab?: string };
  }
}

export const feedScreens = {
  HomeTab: screenOf('Home', { load: async () => (await import('./home/HomeTab')).HomeTab, isTabRoot: true }),
} satisfies FeatureScreens;
