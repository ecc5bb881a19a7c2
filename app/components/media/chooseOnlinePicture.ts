import { mediaSourceTypes, mediaTypes } from '@/core/vocabulary/media';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { NativeMediaPicker } from './NativeMediaPicker';
import { baseOutsourceMediaService } from './stockPhotos/baseOutsourceMediaService';

export type OnlinePicture = { mediaUrl: string; extraInfo?: object | null };

type Options = {
  /** What the picture is for. */
  entityType: string;
  onChosen: (picture: OnlinePicture) => unknown;
  withFacebook?: boolean;
  /** Adds a row that removes the present picture. */
  onDelete?: () => void;
};

/** Lets the member choose a picture that is online: a stock photo as it is, a file once it is uploaded. */
export async function chooseOnlinePicture({ entityType, onChosen, withFacebook, onDelete }: Options) {
  const withUnsplash = baseOutsourceMediaService
    .getSupportedEntityTypes({ source: mediaSourceTypes.UNSPLASH })
    .includes(entityType);
  const picked = await NativeMediaPicker.show({
    mediaType: mediaTypes.IMAGE,
    entityType,
    withUnsplash,
    withFacebook,
    onDelete,
  });
  const [picture] = [picked].flat();
  if (!picture) return;
  const { localUri, remoteUri, fileName, extraInfo } = picture;
  if (remoteUri) {
    onChosen({ mediaUrl: remoteUri, extraInfo });
    return;
  }
  navigationService.navigate(screenNames.ImageUpload, {
    localUri,
    fileName,
    entityType,
    onComplete: ({ mediaUrl }: OnlinePicture) => onChosen({ mediaUrl }),
  });
}
