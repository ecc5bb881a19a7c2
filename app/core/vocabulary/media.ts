import type { ValueOf } from './tables';

export const mediaTypes = {
  IMAGE: 'image',
  VIDEO: 'video',
} as const;
export type MediaType = ValueOf<typeof mediaTypes>;

export const mediaSourceTypes = {
  GALLERY: 'gallery',
  CAMERA: 'camera',
  UNSPLASH: 'unsplash',
  FACEBOOK: 'facebook',
} as const;
export type MediaSourceType = ValueOf<typeof mediaSourceTypes>;

export const fetchTypes = {
  UPLOAD: 'upload',
  DOWNLOAD: 'download',
} as const;
export type FetchType = ValueOf<typeof fetchTypes>;

/** "cancelSignaled": a cancel was asked for and the transfer has not stopped yet. */
export const uploadStateTypes = {
  UPLOADING: 'uploading',
  SUCCEED: 'succeed',
  CANCEL_SIGNALED: 'cancelSignaled',
  CANCELLED: 'cancelled',
  FAILED: 'failed',
} as const;
export type UploadState = ValueOf<typeof uploadStateTypes>;

/** How far the server is with a video. */
export const videoStatus = {
  UPLOADED: 0,
  ENCODING_STARTED: 1,
  ENCODING_PROGRESS: 2,
  ENCODING_COMPLETED: 3,
  ENCODING_ERROR: 4,
} as const;
export type VideoStatus = ValueOf<typeof videoStatus>;
