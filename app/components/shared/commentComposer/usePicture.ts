import { createKeptState } from '@/components/kit/hooks/keptState';
import { NativeMediaPicker } from '@/components/media/NativeMediaPicker';
import type { MediaExtraInfo } from '@/components/media/photoCredits';
import { cancelUpload, createUploadId, upload } from '@/components/media/upload';
import { getFilePathFromLocalUri } from '@/core/values';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes, uploadStateTypes } from '@/core/vocabulary/media';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

/** The one picture of a comment. It can be sent once it has a `url`. */
export type AttachedPicture = {
  /** What the composer shows of it: here, or online. */
  uri: string;
  url?: string;
  uploadId?: string;
  hasFailed?: boolean;
  extraInfo?: MediaExtraInfo;
};

const useKeptPicture = createKeptState<AttachedPicture | undefined>(undefined);

/**
 * The picture below a thread. One of the device is uploaded as soon as it is picked; one from the web has its address
 * already.
 */
export function usePicture(threadId: string) {
  const dispatch = useAppDispatch();
  const [picture, setPicture] = useKeptPicture(threadId);

  const pick = async (onPicked: () => void) => {
    const [picked] = [
      await NativeMediaPicker.show({
        mediaType: mediaTypes.IMAGE,
        withUnsplash: true,
        entityType: entityTypes.COMMENT,
      }),
    ].flat();
    if (!picked) return;
    onPicked();
    const { localUri, remoteUri: url, thumbnailUri, fileName = '', extraInfo } = picked;
    if (url) setPicture(() => ({ uri: thumbnailUri ?? url, url, extraInfo }));
    if (url || !localUri) return;

    const uploadId = createUploadId();
    setPicture(() => ({ uri: localUri, uploadId }));
    const filePath = getFilePathFromLocalUri(localUri);
    const result = await dispatch(upload({ entityType: entityTypes.COMMENT, fileName, filePath, uploadId }));
    const hasFailed = result.err === uploadStateTypes.FAILED;
    // The member may have taken another one meanwhile.
    setPicture(current => (current?.uploadId === uploadId ? { ...current, url: result.url, hasFailed } : current));
    if (hasFailed) ErrorModal.showAlert();
  };

  const remove = () => {
    if (picture?.uploadId && !picture.url) dispatch(cancelUpload({ uploadId: picture.uploadId }));
    setPicture(() => undefined);
  };

  return { picture, setPicture, pick, remove };
}
