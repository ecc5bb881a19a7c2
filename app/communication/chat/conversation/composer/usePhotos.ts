import { useState } from 'react';

import { NativeMediaPicker } from '@/components/media/NativeMediaPicker';
import type { PickedMedia } from '@/components/media/pickedMedia';
import { stayAwakeWhile } from '@/components/media/stayAwakeWhile';
import { createUploadId, upload } from '@/components/media/upload';
import { getFilePathFromLocalUri } from '@/core/values';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';

import type { MessageDraft } from '../../deliver';

/** Sends photos as soon as they are picked, each as a message of its own once it is uploaded. */
export function usePhotos(send: (message: MessageDraft) => Promise<void>) {
  const dispatch = useAppDispatch();
  const [pendingIds, setPendingIds] = useState<readonly string[]>([]);
  const [hasFailed, setHasFailed] = useState(false);

  const uploadPhoto = async ({ localUri = '', fileName = '' }: PickedMedia, uploadId: string) => {
    const filePath = getFilePathFromLocalUri(localUri);
    const { url } = await dispatch(upload({ entityType: entityTypes.CHAT_MESSAGE, fileName, filePath, uploadId }));
    if (!url) throw new Error('The photo is not uploaded');
    const { data } = await dispatch(apiCommand('uploads.getImageObject', { mediaUrl: url }));
    return data.data.media;
  };
  const sendPhoto = async (photo: PickedMedia) => {
    const uploadId = createUploadId();
    setHasFailed(false);
    setPendingIds(ids => [...ids, uploadId]);
    try {
      const { url, type, ratio } = await uploadPhoto(photo, uploadId);
      await send({ attachments: [{ image_url: url, type, ratio }] });
    } catch {
      setHasFailed(true);
    } finally {
      setPendingIds(ids => ids.filter(id => id !== uploadId));
    }
  };

  const pickWith = (pick: () => Promise<PickedMedia | PickedMedia[] | undefined>) => () =>
    void pick()
      .then(picked => [picked ?? []].flat().forEach(photo => void stayAwakeWhile(sendPhoto(photo))))
      .catch(tellFailure);

  return {
    isUploading: pendingIds.length > 0,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
    pickFromGallery: pickWith(() =>
      NativeMediaPicker.openPicker({ mediaType: mediaTypes.IMAGE, options: { multiple: true } }),
    ),
    takeWithCamera: pickWith(() => NativeMediaPicker.openCamera({ mediaType: mediaTypes.IMAGE })),
  };
}
