import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const mediaScreens = {
  MediaModal: stillToBuild,
  MediaGalleryModal: stillToBuild,
  PostVideoModal: stillToBuild,
  Medias: stillToBuild,
} satisfies FeatureScreens;
