import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const feedScreens = {
  HomeTab: stillToBuild,
} satisfies FeatureScreens;
