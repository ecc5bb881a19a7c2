/*
 * Keeps the state and progress of uploads by their id, each action merging its few fields into the
 * entry of the upload it names.
 */
import { uploadStateTypes, type UploadState } from '@/core/vocabulary/media';

import { createReducer } from '../createReducer';

/** `progress` runs from 0 to 1. */
export type UploadEntry = { state?: UploadState; progress?: number };

/** By upload id; an entry stays after its upload has ended. */
export type UploadsState = Record<string, UploadEntry>;

type Upload = { uploadId: string };

/**
 * Takes the fields first and gives back the handler that writes them.
 */
const set =
  (changes: UploadEntry) =>
  (uploads: UploadsState, { uploadId }: Upload) => {
    // Fields not named stay: cancelled at 0.4, an upload keeps that progress. An unknown id gets a
    // new entry.
    uploads[uploadId] = { ...uploads[uploadId], ...changes };
  };

export const uploadsReducer = createReducer<UploadsState>(
  {},
  {
    UPLOAD_START: set({ state: uploadStateTypes.UPLOADING, progress: 0 }),
    // The value comes with the action, so the handler is made on each call.
    UPLOAD_PROGRESS_UPDATE: (uploads, { uploadId, value }) => set({ progress: value })(uploads, { uploadId }),
    UPLOAD_SUCCESS: set({ state: uploadStateTypes.SUCCEED, progress: 1 }),
    UPLOAD_CANCEL_SIGNAL: set({ state: uploadStateTypes.CANCEL_SIGNALED }),
    UPLOAD_CANCEL: set({ state: uploadStateTypes.CANCELLED }),
    UPLOAD_FAILURE: set({ state: uploadStateTypes.FAILED }),
  },
);
