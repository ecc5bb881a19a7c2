import type { FeatureScreens } from '@/shell/navigation/featureScreens';

export const mediaScreens = {
  MediaModal: { load: async () => (await import('./viewers')).MediaModal },
  MediaGalleryModal: { load: async () => (await import('./viewers')).MediaGalleryModal },
  PostVideoModal: { load: async () => (await import('./viewers')).PostVideoModal },
  Medias: { load: async () => (await import('./viewers')).Medias },
} satisfies FeatureScreens;
