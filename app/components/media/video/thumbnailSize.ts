/** How much room a picture or a video has: alone, beside another one, or in a corner. */
export type ThumbnailSize = 'big' | 'medium' | 'small';
