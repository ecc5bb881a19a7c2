import type { MediaItem } from '@/components/media/mediaItem';
import { mediaTypes } from '@/core/vocabulary/media';

import type { EditorMediaItem } from '../contract';

/** Pictures and videos that a post has already. */
export const attachOnline = (gallery: readonly MediaItem[]): EditorMediaItem[] =>
  gallery.map(({ type, url, id, extraInfo }) => ({
    type: type || mediaTypes.IMAGE,
    url,
    localUri: url,
    id,
    extraInfo,
  }));
