import type { ScreenProps } from '@/shell/navigation/screenProps';

import { FullScreenMediaGallerySlider } from '../gallery/FullScreenMediaGallerySlider';
import type { MediaItem } from '../mediaItem';

type Props = ScreenProps<{ medias?: MediaItem[]; initialSlide?: number }>;

export const MediaGalleryModal = ({ route: { params } }: Props) => (
  <FullScreenMediaGallerySlider gallery={params.medias} initialSlide={params.initialSlide} />
);
