import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const searchScreens = {
  Search: stillToBuild,
} satisfies FeatureScreens;
