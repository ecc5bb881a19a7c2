import type { MediaType } from '@/core/vocabulary/media';
import type { MediaFile } from '@/platform/mediaPicker/types';

import type { MediaExtraInfo } from './photoCredits';

/** A file of the device has a `localUri`; what is already online has a `remoteUri`. */
export type PickedMedia = {
  mediaType: MediaType;
  localUri?: string;
  remoteUri?: string;
  /** A smaller form of a stock photo, for the screen. */
  thumbnailUri?: string;
  /** To upload under. */
  fileName?: string;
  extraInfo?: MediaExtraInfo;
};

/** The name in an address or a path. Some galleries give GIFs the names of JPEGs, or no ending. */
export function getFileName(path: string, mime = '') {
  const name = path.slice(path.lastIndexOf('/') + 1);
  return mime.includes('gif') ? name.replace(/(\.jpg|\.gif)?$/, '.gif') : name;
}

export const toPickedMedia = ({ path, mime }: MediaFile, mediaType: MediaType): PickedMedia => ({
  localUri: path,
  fileName: getFileName(path, mime),
  mediaType,
});
