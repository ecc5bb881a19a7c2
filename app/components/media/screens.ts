import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';

import type { MediaItem } from './mediaItem';
import type { MediaExtraInfo } from './photoCredits';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    MediaModal: { mediaUri?: string; mediaRatio?: number; extraInfo?: MediaExtraInfo | null };
    MediaGalleryModal: { medias?: MediaItem[]; initialSlide?: number };
    PostVideoModal: { media?: MediaItem };
    Medias: { medias?: MediaItem[]; totalMediaItems?: number; postId?: string };
  }
}

export const mediaScreens = {
  MediaModal: screenOf('MediaModal', {
    load: async () => (await import('./viewers')).MediaModal,
    records: { extraInfo: true },
  }),
  MediaGalleryModal: screenOf('MediaGalleryModal', {
    load: async () => (await import('./viewers')).MediaGalleryModal,
    records: { medias: true },
  }),
  PostVideoModal: screenOf('PostVideoModal', {
    load: async () => (await import('./viewers')).PostVideoModal,
    records: { media: true },
  }),
  Medias: screenOf('Medias', {
    load: async () => (await import('./viewers')).Medias,
    header: () => ({ hasBackButton: true, isHideSearch: true }),
    records: { medias: true },
  }),
} satisfies FeatureScreens;
