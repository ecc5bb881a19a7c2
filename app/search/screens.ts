import type { FeatureScreens } from '@/shell/navigation/featureScreens';

export const searchScreens = {
  Search: { load: async () => (await import('./Search/Search')).Search },
} satisfies FeatureScreens;
