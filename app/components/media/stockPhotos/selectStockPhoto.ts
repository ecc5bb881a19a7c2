import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { mediaTypes } from '@/core/vocabulary/media';
import { closeOutsourceMediaPickerModal } from '@/store/actions/generalActions';
import type { StockPhotoPicker } from '@/store/overlays';
import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { baseOutsourceMediaService } from './baseOutsourceMediaService';

type Original = {
  originalUrl: string;
  source: string;
  entityType?: string;
  /** Tells the provider that its photo is used. */
  acknowledgmentAction?: () => void;
};

/** Lets the server copy a photo to the app's media host. Gives the copy's address. */
export const getStaticMediaUrl =
  ({ originalUrl, source, entityType, acknowledgmentAction }: Original): AppThunk<Promise<string>> =>
  async dispatch => {
    acknowledgmentAction?.();
    const { data } = await dispatch(
      apiQuery({ query: { domain: 'media', key: 'upload', params: { entityType, mediaUrl: originalUrl } } }),
    );
    const imageUrl = data.data;
    analytics.actionEvents
      .uploadMedia({ type: mediaTypes.IMAGE, source, imageUrl, componentName: entityType })
      .dispatch();
    return imageUrl;
  };

/** Gives whoever opened the picker a copy of the photo, and closes it; neither, once the member has closed it. */
export const selectStockPhoto =
  (picker: StockPhotoPicker, image: StockPhotoRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { source, entityType, onMediaSelect } = picker;
    const mediaUrl = await dispatch(
      getStaticMediaUrl({
        originalUrl: image.urls.raw,
        source,
        entityType,
        acknowledgmentAction: () => baseOutsourceMediaService.triggerDownload({ source, image }),
      }),
    );
    // By now it may even be open again, for another picture.
    if (getState().general.mediaModal !== picker) return;
    const extraInfo = baseOutsourceMediaService.getMediaInfo({ source, image });
    onMediaSelect({ thumbnailUri: image.urls.regular, mediaUrl, extraInfo });
    dispatch(closeOutsourceMediaPickerModal());
  };
