import { baseOutsourceMediaService } from '@/components/media/stockPhotos/baseOutsourceMediaService';
import { useMediaUpload } from '@/components/media/useMediaUpload';
import { useFailedUploads } from '@/components/shared/attachedMedia/useFailedUploads';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { mediaSourceTypes, mediaTypes } from '@/core/vocabulary/media';

import type { OpenedEditor } from './openEditor';
import type { EditorMediaItem, MediaEditorProps } from '../contract';
import { getShownMedia } from '../types/shownFields';

const { POST, STORY, LIST } = entityTypes;
const { GUIDE, DEAL } = postTypes;

/** These have a cover, or the pictures of a business; the other types share theirs. */
const typesWithOwn = [GUIDE, LIST, DEAL] as const;
type Gallery = (typeof typesWithOwn)[number] | 'shared';
const getGallery = (postType?: string): Gallery => typesWithOwn.find(type => type === postType) ?? 'shared';

/** What stands in a gallery that hasn't begun yet. */
const notBegun: EditorMediaItem[] = [];

type Options = {
  opened: OpenedEditor;
  postType?: string;
  isStory: boolean;
  isAnswerInPicture: boolean;
  onPicked: () => void;
};

/** What is attached to the post, and how far the uploads are. */
export function useEditorMedia({ opened, postType = '', isStory, isAnswerInPicture, onPicked }: Options) {
  const first = getGallery(opened.form.postType);
  const begin = (gallery: Gallery) => ({
    initialMedias: gallery === first ? opened.attachedMedia : notBegun,
    entityType: POST,
  });
  const all: Record<Gallery, ReturnType<typeof useMediaUpload>> = {
    shared: useMediaUpload(begin('shared')),
    [GUIDE]: useMediaUpload(begin(GUIDE)),
    [LIST]: useMediaUpload(begin(LIST)),
    [DEAL]: useMediaUpload(begin(DEAL)),
  };
  const shown = getGallery(postType);
  const { attachedMedias, ...media } = all[shown];
  const isBegun = attachedMedias !== notBegun;
  const { isPicking, isUploading, uploadIdsStatus } = isBegun ? media : all[first];
  // It begins with the pictures that the post had first, once these have come online or failed.
  if (!isBegun && !isPicking && !isUploading) media.replaceMedias([...getShownMedia(all[first].attachedMedias, shown)]);
  const failures = useFailedUploads(getShownMedia(attachedMedias, postType));

  const onAddMedia: MediaEditorProps['onAddMedia'] = (mediaType, { maxFiles } = {}) => {
    const withStockPhotos = baseOutsourceMediaService.getSupportedEntityTypes({ source: mediaSourceTypes.UNSPLASH });
    void media.upload({
      onPicked,
      mediaType,
      maxFiles,
      postType,
      multiple: postType !== GUIDE && !isStory && !isAnswerInPicture,
      entityType: isStory ? STORY : POST,
      withUnsplash: isStory || withStockPhotos.includes(postType),
    });
  };
  const setMedia: MediaEditorProps['setMedia'] = ({ media: item }) =>
    media.replaceMedias(item?.url ? [{ type: mediaTypes.IMAGE, ...item, localUri: item.url }] : []);

  return {
    hasPicked: Object.values(all).some(each => each.attachedMedias.some(({ uploadId }) => uploadId)),
    attachedMedia: attachedMedias,
    onAddMedia,
    onRemoveMedia: media.removeMedia,
    onRetryMedia: media.retry,
    setMedia,
    replaceMedias: media.replaceMedias,
    isPicking,
    isUploading,
    uploadIds: Object.keys(uploadIdsStatus),
    failures,
  };
}
