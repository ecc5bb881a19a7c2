import { baseOutsourceMediaService } from '@/components/media/stockPhotos/baseOutsourceMediaService';
import { useMediaUpload } from '@/components/media/useMediaUpload';
import { useFailedUploads } from '@/components/shared/attachedMedia/useFailedUploads';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { mediaSourceTypes, mediaTypes } from '@/core/vocabulary/media';

import type { EditorMediaItem, MediaEditorProps } from '../contract';
import { getShownMedia } from '../types/shownFields';

type Options = {
  initialMedias: EditorMediaItem[];
  postType?: string;
  isStory: boolean;
  isAnswerInPicture: boolean;
  onPicked: () => void;
};

/** What is attached to the post, and how far the uploads are. */
export function useEditorMedia({ initialMedias, postType = '', isStory, isAnswerInPicture, onPicked }: Options) {
  const { POST, STORY } = entityTypes;
  const { attachedMedias, uploadIdsStatus, ...media } = useMediaUpload({ initialMedias, entityType: POST });
  const failures = useFailedUploads(getShownMedia(attachedMedias, postType));

  const onAddMedia: MediaEditorProps['onAddMedia'] = (mediaType, { maxFiles } = {}) => {
    const withStockPhotos = baseOutsourceMediaService.getSupportedEntityTypes({ source: mediaSourceTypes.UNSPLASH });
    void media.upload({
      onPicked,
      mediaType,
      maxFiles,
      postType,
      multiple: postType !== postTypes.GUIDE && !isStory && !isAnswerInPicture,
      entityType: isStory ? STORY : POST,
      withUnsplash: isStory || withStockPhotos.includes(postType),
    });
  };
  const setMedia: MediaEditorProps['setMedia'] = ({ media: item }) =>
    media.replaceMedias(item?.url ? [{ type: mediaTypes.IMAGE, ...item, localUri: item.url }] : []);

  return {
    attachedMedia: attachedMedias,
    onAddMedia,
    onRemoveMedia: media.removeMedia,
    onRetryMedia: media.retry,
    setMedia,
    replaceMedias: media.replaceMedias,
    isPicking: media.isPicking,
    isUploading: media.isUploading,
    uploadIds: Object.keys(uploadIdsStatus),
    failures,
  };
}
