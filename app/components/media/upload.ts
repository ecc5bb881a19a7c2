import { uniqueId } from '@/core/collections';
import { fetchTypes, uploadStateTypes } from '@/core/vocabulary/media';
import { localFiles } from '@/platform/localFiles/localFiles';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { apiCommand } from '@/store/requests/apiCommand';
import type { AppThunk } from '@/store/thunk';
import { Logger } from '@/telemetry/log/Logger';

import { uploadTransport } from './uploadTransport';

type UploadFailure = typeof uploadStateTypes.CANCELLED | typeof uploadStateTypes.FAILED;

/** The hosted address, or why there is none. */
export type UploadResult = { url: string; err?: undefined } | { url?: undefined; err: UploadFailure };

type LocalFile = {
  /** The kind of entity that the file is for. */
  entityType: string;
  fileName: string;
  /** As `getFilePathFromLocalUri` gives it. */
  filePath: string;
};

type Upload = LocalFile & {
  uploadId?: string;
  onStart?: (uploadId: string) => void;
  /** Not called when the member has cancelled. */
  onError?: (error: unknown) => void;
  /** Called last, whatever has happened. */
  onFinish?: () => void;
};

const DAY = 24 * 60 * 60 * 1000;

export const createUploadId = () => uniqueId('upload');

const hasBeenCancelled =
  (uploadId: string): AppThunk<boolean> =>
  (_, getState) =>
    getState().uploads[uploadId]?.state === uploadStateTypes.CANCEL_SIGNALED;

const updateProgress = (payload: { uploadId: string; value: number }) =>
  ({ type: 'UPLOAD_PROGRESS_UPDATE', payload }) as const;

/** Asks for a place on the media host and sends the file there. Gives its address. */
const send =
  ({ entityType, fileName, filePath, uploadId }: LocalFile & { uploadId: string }): AppThunk<Promise<string>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('uploads.gettoken', { entityType, filename: fileName }));
    const { params, uploadEndpoint } = data.data;

    // The host reads the form in order, and the file last.
    const body = new FormData();
    for (const [name, value] of Object.entries(params)) body.append(name, value);
    await localFiles.addToForm(body, 'file', { path: filePath, name: fileName });

    if (dispatch(hasBeenCancelled(uploadId))) throw new Error('Cancelled before the file was sent');
    await uploadTransport.fetch({
      fetchId: uploadId,
      fetchType: fetchTypes.UPLOAD,
      method: 'POST',
      url: uploadEndpoint,
      body,
      onProgress: value => dispatch(updateProgress({ uploadId, value })),
    });
    return `${uploadEndpoint}/${params.key}`;
  };

/** Brings a file of the device to the media host. Never fails: the result tells what has happened. */
export const upload =
  ({ uploadId = createUploadId(), onStart, onError, onFinish, ...file }: Upload): AppThunk<Promise<UploadResult>> =>
  async dispatch => {
    const payload = { uploadId };
    dispatch({ type: 'UPLOAD_START', payload });
    onStart?.(uploadId);
    try {
      const url = await dispatch(send({ ...file, uploadId }));
      dispatch({ type: 'UPLOAD_SUCCESS', payload });
      // The screen may go on showing this one from here.
      mediaPicker.clean(DAY).catch(err => Logger.error({ message: 'Failed to delete uploaded files', err }));
      return { url };
    } catch (error) {
      if (dispatch(hasBeenCancelled(uploadId))) {
        dispatch({ type: 'UPLOAD_CANCEL', payload });
        return { err: uploadStateTypes.CANCELLED };
      }
      dispatch({ type: 'UPLOAD_FAILURE', payload });
      onError?.(error);
      return { err: uploadStateTypes.FAILED };
    } finally {
      onFinish?.();
    }
  };

/** Has no effect on a file that has already arrived. */
export const cancelUpload =
  ({ uploadId }: { uploadId: string }): AppThunk =>
  dispatch => {
    dispatch({ type: 'UPLOAD_CANCEL_SIGNAL', payload: { uploadId } });
    uploadTransport.cancel(uploadId);
  };
