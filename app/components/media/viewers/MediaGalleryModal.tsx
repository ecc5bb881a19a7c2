import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';

import { FullScreenMediaGallerySlider } from '../gallery/FullScreenMediaGallerySlider';

type Props = ScreenProps<'MediaGalleryModal'>;

export function MediaGalleryModal({ route }: Props) {
  const gallery = useNeededParam(route.params.medias, route);
  return gallery && <FullScreenMediaGallerySlider gallery={gallery} initialSlide={route.params.initialSlide} />;
}
