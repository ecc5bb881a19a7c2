import type { ScreenProps } from '@/shell/navigation/screenProps';

import { FullScreenMediaGallerySlider } from '../gallery/FullScreenMediaGallerySlider';

type Props = ScreenProps<'MediaGalleryModal'>;

export const MediaGalleryModal = ({ route: { params } }: Props) => (
  <FullScreenMediaGallerySlider gallery={params.medias} initialSlide={params.initialSlide} />
);
