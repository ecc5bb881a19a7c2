import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { getFilePathFromLocalUri } from '@/core/values';
import type { MediaType } from '@/core/vocabulary/content';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { NativeMediaPicker } from './NativeMediaPicker';
import type { MediaExtraInfo } from './photoCredits';
import type { PickedMedia } from './pickedMedia';
import { stayAwakeWhile } from './stayAwakeWhile';
import { createUploadId, upload as uploadFile, type UploadResult } from './upload';

export type AttachedMedia = {
  type: MediaType;
  /** What the screen shows of it: here, or online. */
  localUri?: string;
  remoteUri?: string;
  fileName?: string;
  uploadId?: string;
  extraInfo?: MediaExtraInfo;
  /** The hosted address, once there is one. */
  url?: string;
  err?: UploadResult['err'];
};

type Options = { initialMedias?: AttachedMedia[]; entityType: string; withUnsplash?: boolean };

type Request = { mediaType: MediaType; multiple?: boolean; maxFiles?: number };

const attach = ({ mediaType, thumbnailUri, remoteUri, ...media }: PickedMedia): AttachedMedia => ({
  ...media,
  type: mediaType,
  remoteUri: thumbnailUri ?? remoteUri,
  url: remoteUri,
  uploadId: createUploadId(),
});

/** The pictures or videos that a screen collects; each is uploaded as soon as it is picked. */
export function useMediaUpload({ initialMedias = [], entityType, withUnsplash }: Options) {
  const dispatch = useAppDispatch();
  const [attachedMedias, setAttachedMedias] = useState(initialMedias);
  const [uploadIdsStatus, setUploadIdsStatus] = useState<Record<string, boolean>>({});

  const uploadMedia = async ({ localUri, fileName = '', uploadId }: AttachedMedia) => {
    if (!localUri || !uploadId) return;
    const setRunning = (isRunning: boolean) => setUploadIdsStatus(status => ({ ...status, [uploadId]: isRunning }));
    setRunning(true);
    const filePath = getFilePathFromLocalUri(localUri);
    const result = await dispatch(uploadFile({ entityType, fileName, filePath, uploadId }));
    // Nobody is to see the upload ended and its address missing, so both change at once.
    setAttachedMedias(medias => medias.map(media => (media.uploadId === uploadId ? { ...media, ...result } : media)));
    setRunning(false);
  };

  const pickAndUpload = async ({ mediaType, multiple = true, maxFiles = 5 }: Request) => {
    const options = { multiple, maxFiles };
    const picked = await NativeMediaPicker.show({ mediaType, options, entityType, withUnsplash });
    const added = [picked ?? []].flat().map(attach);
    if (added.length === 0) return;
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setAttachedMedias(medias => (multiple ? [...medias, ...added] : added));
    await Promise.all(added.map(uploadMedia));
  };

  return {
    attachedMedias,
    /** Resolves when all that was picked has been uploaded, or has its `err`. */
    upload: (request: Request) => stayAwakeWhile(pickAndUpload(request)).catch(() => ErrorModal.showAlert()),
    removeMedia: ({ index }: { index: number }) => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      setAttachedMedias(medias => medias.filter((_, position) => position !== index));
    },
    isUploading: Object.values(uploadIdsStatus).includes(true),
    uploadIdsStatus,
  };
}
