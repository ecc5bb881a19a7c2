import { clamp } from '@/core/collections';
import { postTypes } from '@/core/vocabulary/content';

export type PostPlace = { postType?: string; isPostPage?: boolean };

/** How high the media of a post stand, unless there is only one. */
export function getImageHeight({ postType, isPostPage = false }: PostPlace) {
  if (postType !== postTypes.DEAL) return 220;
  return isPostPage ? 280 : 200;
}

/** The widest phones. Wider screens show no less of a picture. */
const PHONE = 414;

export const getWideScale = (width: number) => Math.max(1, width / PHONE);

/** A picture alone keeps its shape, but neither a tower nor a ribbon. */
export function getSingleHeight({ width, ratio, ...place }: PostPlace & { width: number; ratio?: number }) {
  const height = getImageHeight(place) * getWideScale(width);
  return clamp(width / (ratio || 1), place.postType === postTypes.DEAL ? height : 100, height + 2);
}
