import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getFilePathFromLocalUri } from '@/core/values';
import type { MediaType } from '@/core/vocabulary/media';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { NativeMediaPicker } from './NativeMediaPicker';
import type { MediaExtraInfo } from './photoCredits';
import type { PickedMedia } from './pickedMedia';
import { stayAwakeWhile } from './stayAwakeWhile';
import { cancelUpload, createUploadId, upload as uploadFile, type UploadResult } from './upload';

export type AttachedMedia = {
  type: MediaType;
  /** What the screen shows of it: here, or online. */
  localUri?: string;
  remoteUri?: string;
  fileName?: string;
  uploadId?: string;
  extraInfo?: MediaExtraInfo | null;
  /** The hosted address, once there is one. */
  url?: string;
  err?: UploadResult['err'];
  /** Of what was online before it was attached. */
  id?: string;
};

type Options = { initialMedias?: AttachedMedia[]; entityType: string; withUnsplash?: boolean };

type Request = {
  mediaType: MediaType;
  multiple?: boolean;
  maxFiles?: number;
  postType?: string;
  /** What the pick is for, where that is told apart from what the files belong to. */
  entityType?: string;
  withUnsplash?: boolean;
  /** Something was picked, and is attached. */
  onPicked?: () => void;
};

type Place = { index: number };

const attach = ({ mediaType, thumbnailUri, remoteUri, ...media }: PickedMedia): AttachedMedia => {
  const online = thumbnailUri ?? remoteUri;
  return {
    ...media,
    type: mediaType,
    localUri: media.localUri ?? online,
    remoteUri: online,
    url: remoteUri,
    uploadId: createUploadId(),
  };
};

/**
 * The pictures or videos that a screen collects; each is uploaded as soon as it is picked. What is removed, or left
 * behind with the screen, is uploaded no further.
 */
export function useMediaUpload({ initialMedias = [], entityType, withUnsplash }: Options) {
  const dispatch = useAppDispatch();
  const [attachedMedias, setAttachedMedias] = useState(initialMedias);
  const [uploadIdsStatus, setUploadIdsStatus] = useState<Record<string, boolean>>({});
  const [isPicking, setIsPicking] = useState(false);
  const isLeft = useRef(false);

  const stop = (uploadId = '') => {
    if (uploadIdsStatus[uploadId]) dispatch(cancelUpload({ uploadId }));
  };
  const stopAll = useEffectEvent(() => Object.keys(uploadIdsStatus).forEach(stop));
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      stopAll();
    };
  }, []);

  const uploadMedia = async ({ localUri, url, fileName = '', uploadId }: AttachedMedia) => {
    if (!localUri || !uploadId || url) return;
    const setRunning = (isRunning: boolean) => setUploadIdsStatus(status => ({ ...status, [uploadId]: isRunning }));
    setRunning(true);
    const filePath = getFilePathFromLocalUri(localUri);
    const result = await dispatch(uploadFile({ entityType, fileName, filePath, uploadId }));
    // Nobody is to see the upload ended and its address missing, so both change at once.
    setAttachedMedias(medias => medias.map(media => (media.uploadId === uploadId ? { ...media, ...result } : media)));
    setRunning(false);
  };

  /** Attaches what the member picks, and gives the uploads that have begun. */
  const pick = async ({ multiple = true, maxFiles = 5, onPicked, ...request }: Request) => {
    const options = { multiple, maxFiles };
    const picked = await NativeMediaPicker.show({ options, entityType, withUnsplash, ...request });
    const added = [picked ?? []].flat().map(attach);
    if (added.length === 0 || isLeft.current) return [];
    if (!multiple) attachedMedias.forEach(({ uploadId }) => stop(uploadId));
    setAttachedMedias(medias => (multiple ? [...medias, ...added] : added));
    onPicked?.();
    return added.map(uploadMedia);
  };
  const pickAndUpload = async (request: Request) => {
    setIsPicking(true);
    const uploads = await pick(request).finally(() => setIsPicking(false));
    await Promise.all(uploads);
  };

  return {
    attachedMedias,
    /** Resolves when all that was picked has been uploaded, or has its `err`. */
    upload: (request: Request) => stayAwakeWhile(pickAndUpload(request)).catch(() => ErrorModal.showAlert()),
    /** For what couldn't be uploaded. */
    retry: ({ index }: Place) => {
      const failed = attachedMedias[index];
      if (!failed?.err) return;
      const { err: _, ...again } = failed;
      setAttachedMedias(medias => medias.map(media => (media === failed ? again : media)));
      void stayAwakeWhile(uploadMedia(again));
    },
    removeMedia: ({ index }: Place) => {
      stop(attachedMedias[index]?.uploadId);
      setAttachedMedias(medias => medias.filter((_, position) => position !== index));
    },
    replaceMedias: (medias: AttachedMedia[]) => {
      attachedMedias.forEach(({ uploadId }) => stop(uploadId));
      setAttachedMedias(medias);
    },
    /** Until it is attached: a phone takes its time to prepare what was picked. */
    isPicking,
    isUploading: Object.values(uploadIdsStatus).includes(true),
    uploadIdsStatus,
  };
}
