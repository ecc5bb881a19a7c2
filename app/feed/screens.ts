import type { FeatureScreens } from '@/shell/navigation/featureScreens';

export const feedScreens = {
  HomeTab: { load: async () => (await import('./home/HomeTab')).HomeTab },
} satisfies FeatureScreens;
