export {
  mediaTypes,
  type MediaType,
  mediaSourceTypes,
  type MediaSourceType,
  fetchTypes,
  type FetchType,
  uploadStateTypes,
  type UploadState,
  videoStatus,
  type VideoStatus,
} from './content';
