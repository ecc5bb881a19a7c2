import { mediaTypes, type MediaType } from '@/core/vocabulary/media';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';

import { toPickedMedia, type PickedMedia } from './pickedMedia';

type Request = { mediaType: MediaType; path: string; options?: { width?: number; height?: number } };

export const ImageCropper = {
  /** Lets the member cut a picture to size; a video stays as it is. Fails when the member cancels. */
  async openCropper({ mediaType, path, options }: Request): Promise<PickedMedia> {
    const isImage = mediaType === mediaTypes.IMAGE;
    const file = isImage ? await mediaPicker.crop({ path, width: 300, height: 400, ...options }) : { path, mime: '' };
    return toPickedMedia(file, mediaType);
  },
};
